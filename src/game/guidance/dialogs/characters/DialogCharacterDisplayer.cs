/*
 * Steers a cast of figures so that one at most is visible: Show hides them all, then activates the
 * one whose id matches and colors its images with the current tint.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Holds the whole cast, and shows one of them in a portrait.</summary>
public sealed class DialogCharacterDisplayer(IReadOnlyList<DialogCharacter> characters) : Component
{
    /// <summary>White leaves the figure as it is.</summary>
    public SKColor Tint
    {
        get;
        set
        {
            field = value;
            foreach (var image in Object.GetAllInChildren<Image>())
                image.Color = value;
        }
    } = SKColors.White;

    public DialogCharacter? GetCharacter(string id) => characters.FirstOrDefault(character => character.id == id);

    public void Show(DialogCharacterData data)
    {
        Object.IsActive = true;
        // DialogCharacter.Show turns off only the other faces of its own figure, so whoever was
        // shown before has to be hidden here.
        HideAllCharacters();
        if (GetCharacter(data.characterId) is not { } character)
        {
            // An unknown id leaves the displayer active but empty, and the dialog goes on.
            Engine.Log.Error($"#Dialog# There is no character named {data.characterId}.");
            return;
        }
        character.Show(data.expression, data.focus);
        foreach (var image in character.Object.GetAllInChildren<Image>())
            image.Color = Tint;
    }

    public void Hide()
    {
        Object.IsActive = false;
        HideAllCharacters();
    }

    public void HideAllCharacters()
    {
        foreach (var character in characters)
            character.Hide();
    }
}
