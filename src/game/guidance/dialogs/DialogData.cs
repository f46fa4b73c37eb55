using System.Numerics;

namespace Orvanta.Kinetra.Modules.Dialogs;

public enum eTextSpeed { Normal, Slow, Fast }

/// <summary>Where a portrait stands, comes in or leaves.</summary>
public enum eCharacterAlignment { Left, Right, Center }

/// <summary>Where the title plate stands.</summary>
public enum eAlignment { Left, Right, Center }

/// <summary>One line that is said.</summary>
/// <param name="colorCode">Ends the keys under which the color library has the box's colors.</param>
public sealed record DialogMessageData(
    string messageKey = "", string sheet = "", eTextSpeed speed = eTextSpeed.Normal, string colorCode = DialogMessageData.DefaultColors)
{
    public const string DefaultColors = "DEFAULT";

    /// <summary>Stands for {0} in the text.</summary>
    public string format { get; init; } = "";

    /// <summary>Characters a second.</summary>
    public float textSpeed => speed switch { eTextSpeed.Slow => 20, eTextSpeed.Fast => 45, _ => 30 };

    public string Message(Localization texts) =>
        format == "" ? texts.Get(messageKey, sheet) : string.Format(texts.Get(messageKey, sheet), format);
}

/// <summary>The plate that tells who speaks.</summary>
public sealed record DialogTitleData(
    string titleKey, string titleSheet, eAlignment alignment = eAlignment.Left, string colorCode = DialogMessageData.DefaultColors)
{
    public string Title(Localization texts) => texts.Get(titleKey, titleSheet);
}

/// <summary>Which of the popup's message boxes is used.</summary>
public sealed record DialogBoxData(int boxType = 0);

/// <summary>How somebody stands in a dialog.</summary>
/// <param name="entryPoint">Where a new portrait comes in.</param>
/// <param name="offset">Added to the place of its alignment.</param>
public sealed record DialogCharacterData(
    string characterId,
    string expression,
    bool focus = false,
    bool flipped = false,
    eCharacterAlignment entryPoint = eCharacterAlignment.Left,
    eCharacterAlignment alignment = eCharacterAlignment.Left,
    Vector2 offset = default);

/// <summary>A line together with its speaker.</summary>
public sealed record DialogData(DialogMessageData message, DialogCharacterData character, DialogTitleData title);
