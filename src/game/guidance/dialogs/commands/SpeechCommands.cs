using System.Collections;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A line in square brackets: somebody enters, leaves, or takes the word with another face.</summary>
public sealed class DialogCommandCharacter(CommonCommandModel model, IDialogService dialogService) : DialogCommandBase
{
    /// <summary>Longer than the popup's appearance, which a message must not interrupt.</summary>
    const double Pause = .3;

    CharacterData character = null!;
    eCommandType type;

    public enum eCommandType { Unknown, Enter, Exit, Say }

    /// <summary>What the line leaves open stays as the lines above it have set it, except the focus.</summary>
    public override void Parse(string line)
    {
        var words = ScriptWords.OfCharacter(line);
        type = words.Required(0) switch { "ENTER" => eCommandType.Enter, "EXIT" => eCommandType.Exit, _ => eCommandType.Say };
        var nameAt = type == eCommandType.Say ? 0 : 1;
        var before = model.GetCharacter(words.Required(nameAt)) with { Focus = true };
        character = words.From(nameAt + 1).Aggregate(before, Modify);
        model.SetCharacter(character.Character, character);
    }

    public override IEnumerator Process()
    {
        var (name, position, flipped, expression, focus) = character;
        model.SetCharacter(name, character);
        if (name == CommonCommandModel.CHARACTER_NONE)
            yield break;
        if (type == eCommandType.Exit)
            dialogService.HideCharacter(name, position);
        else
            dialogService.ShowCharacter(new DialogCharacterData(name, expression, focus, flipped, position, position));
        yield return Wait.Seconds(Pause);
    }

    static CharacterData Modify(CharacterData character, string modifier) => modifier.ToUpperInvariant() switch
    {
        "LEFT" => character with { Position = eCharacterAlignment.Left },
        "RIGHT" => character with { Position = eCharacterAlignment.Right },
        "CENTER" => character with { Position = eCharacterAlignment.Center },
        "FLIPPED" => character with { Flipped = true },
        "NOT_FLIPPED" => character with { Flipped = false },
        "FOCUS" => character with { Focus = true },
        "LOST_FOCUS" => character with { Focus = false },
        _ => character with { Expression = modifier },
    };
}

/// <summary>A plain line: the key of what the last character says. It lasts until the player has clicked it away.</summary>
public sealed class DialogCommandSay(CommonCommandModel model, IDialogService dialogService) : DialogCommandBase
{
    const string MessageSheet = "DIALOG";
    const string TitleSheet = "CHARACTERS";
    const string NarratorColors = "NARRATOR";

    string stringToSay = "";

    public override eLockType BlockType => eLockType.Background;

    public override void Parse(string line) => stringToSay = line;

    public override IEnumerator Process()
    {
        var speaker = model.GetCharacter(model.LastCharacter);
        var isNarrator = speaker.Character == CommonCommandModel.CHARACTER_NONE;
        var colors = isNarrator ? NarratorColors : DialogMessageData.DefaultColors;
        var message = new DialogMessageData(stringToSay, MessageSheet, eTextSpeed.Normal, colors);
        var title = isNarrator ? null : new DialogTitleData(speaker.Character, TitleSheet, (eAlignment)speaker.Position);
        var isFinished = false;

        // A line in a hidden popup could never be clicked away.
        dialogService.ShowPopup(() => dialogService.ShowMessage(message, title, () => isFinished = true));
        yield return Wait.Until(() => isFinished);
    }
}
