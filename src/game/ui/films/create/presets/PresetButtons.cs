/*
 * Gives the preset button its three forms, for length, genre and theme. Each reads its own
 * property of the film and counts UNKNOWN as not chosen. BuildDetails creates the labels, and
 * RefreshDetails fills them; the base class asks for picture, name and details only after a choice
 * is made, so the lookups here don't have to deal with UNKNOWN.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>The film's length, with its budget and the focus points that it takes.</summary>
public sealed class LengthButtonWidget() : PresetButtonWidget(ePresetType.LENGTH, "LengthButton", "reel")
{
    readonly LengthFacts facts = new();

    public override bool IsChosen => Film.LengthType != eFilmLengthType.UNKNOWN;

    protected override Sprite? Illustration => statsAdapter.GetLengthTabIllustration(Film.LengthType);

    protected override string ChoiceName => Engine.Texts.NameOf(Film.LengthType);

    protected override UIObject BuildDetails() => facts.Build();

    /// <summary>
    /// The film's own length model is used here, whereas the length card gets its model from the
    /// length service.
    /// </summary>
    protected override void RefreshDetails() => facts.Show(Film.Length.Model, Engine.Texts);
}

/// <summary>The film's genre, with what it promises.</summary>
public sealed class GenreButtonWidget() : PresetButtonWidget(ePresetType.GENRE, "GenreButton", "genre_comedy")
{
    Label mottoLabel = null!;

    public override bool IsChosen => Film.Genre != eGenreStat.UNKNOWN;

    protected override Sprite? Illustration => statsAdapter.GetGenreTabIllustration(Film.Genre);

    protected override string ChoiceName => Engine.Texts.NameOf(Film.Genre);

    protected override UIObject BuildDetails() => Text.Small(alignment: TextAlignment.Center).Wrapping().As(out mottoLabel);

    protected override void RefreshDetails() => mottoLabel.Text = Engine.Texts.MottoOf(Film.Genre);
}

/// <summary>The film's theme, with what its level gives.</summary>
public sealed class ThemeButtonWidget() : PresetButtonWidget(ePresetType.THEME, "ThemeButton", "film_set")
{
    readonly ThemeFacts facts = new();

    public override bool IsChosen => Film.MainThematic != eThematicType.UNKNOWN;

    protected override Sprite? Illustration => statsAdapter.GetThematicTabIllustration(Film.MainThematic);

    protected override string ChoiceName => Engine.Texts.NameOf(Film.MainThematic);

    [Inject]
    IThematicSystem thematicSystem { get; set; } = null!;

    protected override UIObject BuildDetails() => facts.Build();

    /// <summary>
    /// The theme is looked up at each refresh and not kept, so the level and bonus shown are those
    /// of that moment.
    /// </summary>
    protected override void RefreshDetails() => facts.Show(thematicSystem.Thematics[Film.MainThematic], Engine.Texts);
}
