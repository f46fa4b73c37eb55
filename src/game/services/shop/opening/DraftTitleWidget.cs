using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Names the box that is being opened, with one to three stars for its tier.</summary>
public sealed class DraftTitleWidget : Component
{
    const string LONG_NAME_KEY = "UI_GACHA_LONG_NAME";
    const string GACHA_PREFIX = "UI_GACHA";
    const float FadeDuration = .5f;

    readonly Icon[] stars = [.. Enum.GetValues<eGachaRarity>().Select(_ => Icon.Glyph("star_glyph", Palette.Gold, 64))];

    CanvasGroup canvasGroup = null!;
    Label draftName = null!;
    Sequence? fade;

    public UIObject Build() => new Column(8, justify: StackAlign.Center)
    {
        this,
        new Canvas(),
        (canvasGroup = new CanvasGroup()),
        Text.Hero("", Palette.White, TextAlignment.Center).As(out draftName),
        new Row(12, justify: StackAlign.Center).Holding(stars),
    };

    /// <summary>Such as "Basic box".</summary>
    public static string NameOf(eGachaRarity rarity, Localization texts) =>
        string.Format(texts.Get(LONG_NAME_KEY), texts.Get($"{GACHA_PREFIX}_{rarity}"));

    public void SetGacha(string gachaID)
    {
        var rarity = gachaID.Contains("BASIC") ? eGachaRarity.BASIC
            : gachaID.Contains("ADVANCED") ? eGachaRarity.ADVANCED
            : eGachaRarity.MYTHIC;
        SetData(new DraftTierSetup(NameOf(rarity, Engine.Texts), (int)rarity + 1));
    }

    public void SetData(DraftTierSetup setup)
    {
        SetTitle(setup.name);
        SetTier(setup.tier);
    }

    public void SetTitle(string title) => draftName.Text = title;

    public void SetTier(int numberOfStars)
    {
        foreach (var (index, star) in stars.Index())
            star.IsActive = index < numberOfStars;
    }

    public void Show() => Play(canvasGroup.FadeIn(FadeDuration));

    public void Hide() => Play(canvasGroup.FadeOut(FadeDuration));

    /// <summary>The next box follows at once; the end of the old fade would switch its title off.</summary>
    void Play(Sequence next)
    {
        fade?.Kill();
        fade = next;
    }

    /// <param name="tier">1 to 3.</param>
    public sealed record DraftTierSetup(string name, int tier);
}
