/*
 * Reflection over the concrete class of a Hacks component finds its fields and methods once, when
 * the section is made. On each Draw the fields come first and are written back at once, so an
 * operation clicked in the same pass already sees the edited values. CheatPanel skips sections
 * with neither fields nor methods and draws the open one.
 */
using System.Reflection;
using orvanta.gameeditor;
using Orvanta.Kinetra.DevTools;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>The part of the <see cref="CheatPanel"/> that shows one component's values and operations.</summary>
sealed class CheatSection(Hacks hacks)
{
    /// <summary>
    /// DeclaredOnly keeps inherited members of Hacks and Component out of the panel.
    /// </summary>
    const BindingFlags OwnPublic = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;

    readonly FieldInfo[] values = hacks.GetType().GetFields(OwnPublic);
    /// <summary>
    /// Special names include property accessors, which would otherwise show up as buttons.
    /// </summary>
    readonly MethodInfo[] operations = [.. hacks.GetType().GetMethods(OwnPublic).Where(method => !method.IsSpecialName)];

    public string Title => hacks.GetType().Name;

    public bool IsEmpty => values.Length + operations.Length == 0;

    public void Draw()
    {
        foreach (var value in values)
            value.SetValue(hacks, DrawField(value.Name, value.GetValue(hacks)));
        foreach (var operation in operations)
        {
            if (operation.GetCustomAttribute<PresetsAttribute>() is { } presets)
                DrawPresets(operation, presets);
            else if (Gui.Button(operation.Name))
                Run(operation);
        }
    }

    /// <summary>
    /// A null or a type without a case throws, so a cheat's public fields need a non-null value of
    /// a listed type. For uint, a typed -5 is saturated to 0; for string[], "A, , B" becomes two
    /// entries.
    /// </summary>
    static object DrawField(string name, object? value) => value switch
    {
        float amount => GameEditorUI.FloatField(name, amount),
        int count => GameEditorUI.IntField(name, count),
        uint count => uint.CreateSaturating(GameEditorUI.IntField(name, int.CreateSaturating(count))),
        string text => DrawWideField(name, text),
        string[] texts => DrawWideField(name, string.Join(", ", texts))
            .Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries),
        _ => throw new NotSupportedException($"The cheat panel has no field for {name}."),
    };

    /// <summary>Ids are too long to stand beside their label.</summary>
    static string DrawWideField(string name, string text)
    {
        Gui.Label(name);
        return Gui.TextField(name, text);
    }

    void DrawPresets(MethodInfo operation, PresetsAttribute presets)
    {
        Gui.Label(operation.Name);
        using var row = Gui.Row();
        foreach (var value in presets.Values)
            if (Gui.Button($"{value}"))
                Run(operation, value);
    }

    /// <summary>
    /// Without wrapping, a cheat's own exception surfaces instead of a TargetInvocationException.
    /// The arguments must match the method: none for a plain button, one float for a preset.
    /// </summary>
    void Run(MethodInfo operation, params object[] arguments) =>
        operation.Invoke(hacks, BindingFlags.DoNotWrapExceptions, binder: null, arguments, culture: null);
}
