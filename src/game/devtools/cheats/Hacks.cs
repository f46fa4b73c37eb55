namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>
/// The cheats of one feature. They work through the game's own services, without the costs and checks of its menus. The
/// <see cref="CheatPanel"/> gives every public method a button and every public field a text field.
/// </summary>
public abstract class Hacks : Component
{
    /// <summary>Not the verbose log, which is compiled out: what a cheat prints is often all that it does.</summary>
    protected EngineLog Log => Engine.Log;
}

/// <summary>Gives a cheat that takes a number one button for each of these.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PresetsAttribute(params float[] values) : Attribute
{
    public IReadOnlyList<float> Values => values;
}
