/*
 * Brings characters on, takes them off and alters them from within a state machine. Each action
 * supplies a Run, which DialogBaseAction calls when the state is entered. A change goes through
 * one path: ChangeDialogCharacter fetches the character's current data, lets the derived class
 * alter a copy, and shows the character again with the result.
 */
using System.Numerics;

namespace Orvanta.Kinetra.Modules.Dialogs;

public sealed class ShowDialogCharacter : DialogBaseAction
{
    public required Setting<string> characterId { get; init; }

    public required Setting<string> expression { get; init; }

    public Setting<bool> focus { get; init; }

    public Setting<bool> flipped { get; init; }

    public eCharacterAlignment entryPoint { get; init; }

    public eCharacterAlignment alignment { get; init; }

    public Setting<Vector2> offset { get; init; }

    /// <summary>
    /// Entry point and alignment may differ here, whereas a script's character line passes its one
    /// position for both.
    /// </summary>
    protected override void Run() => DialogService.ShowCharacter(
        new DialogCharacterData(characterId.Value, expression.Value, focus.Value, flipped.Value, entryPoint, alignment, offset.Value));
}

public sealed class HideDialogCharacter : DialogBaseAction
{
    public required Setting<string> characterId { get; init; }

    public eCharacterAlignment exitPoint { get; init; }

    protected override void Run() => DialogService.HideCharacter(characterId.Value, exitPoint);
}

/// <summary>Changes something about a character, if they take part in the dialog.</summary>
public abstract class ChangeDialogCharacter : DialogBaseAction
{
    public required Setting<string> characterId { get; init; }

    /// <summary>
    /// Sealed, so that derived actions decide only what changes and can't leave out the check for a
    /// missing character.
    /// </summary>
    protected sealed override void Run()
    {
        // Without data for that character nothing is shown, and the step still finishes, so a
        // graph can't tell from it whether the change took place.
        if (DialogService.GetActiveCharacterData(characterId.Value) is { } data)
            DialogService.ShowCharacter(Change(data));
    }

    /// <summary>
    /// Returns the altered copy and leaves the rest of the data as it came, or the character would
    /// lose it when shown again.
    /// </summary>
    protected abstract DialogCharacterData Change(DialogCharacterData data);
}

public sealed class ChangeDialogCharacterAlignment : ChangeDialogCharacter
{
    public eCharacterAlignment alignment { get; init; }

    public Setting<Vector2> offset { get; init; }

    /// <summary>
    /// The offset is replaced along with the alignment, so one set earlier doesn't survive the
    /// move.
    /// </summary>
    protected override DialogCharacterData Change(DialogCharacterData data) => data with { alignment = alignment, offset = offset.Value };
}

public sealed class ChangeDialogCharacterExpression : ChangeDialogCharacter
{
    public required Setting<string> expression { get; init; }

    protected override DialogCharacterData Change(DialogCharacterData data) => data with { expression = expression.Value };
}

public sealed class ChangeDialogCharacterFocus : ChangeDialogCharacter
{
    public Setting<bool> focus { get; init; }

    protected override DialogCharacterData Change(DialogCharacterData data) => data with { focus = focus.Value };
}
