namespace Orvanta.Game.Scripts.Utils;

/// <summary>Lets a scene ask for a frame rate of its own.</summary>
public sealed class SetupTargetFrameRate : Component
{
    public int frameRate { get; init; } = 60;

    protected override void OnAwake() => Engine.Time.TargetFrameRate = frameRate;
}
