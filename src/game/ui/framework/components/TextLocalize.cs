namespace Orvanta.Core;

/// <summary>Writes the text of a key on its object's label, in the language that the player reads at the moment.</summary>
public sealed class TextLocalize : Component
{
    public string? key { get; init; }

    /// <summary>Without one, the screens' own sheet.</summary>
    public string? sheet { get; init; }

    public void Localize()
    {
        var text = string.IsNullOrEmpty(key) ? "" : Engine.Texts.Get(key, string.IsNullOrEmpty(sheet) ? Localization.DefaultSheet : sheet);
        Get<Label>()?.Text = text;
    }

    /// <summary>The game has changed its language already.</summary>
    public void SwitchLanguage(string code) => Localize();

    protected override void OnEnable()
    {
        Engine.Texts.LanguageChanged += Localize;
        Localize();
    }

    protected override void OnDisable() => Engine.Texts.LanguageChanged -= Localize;
}
