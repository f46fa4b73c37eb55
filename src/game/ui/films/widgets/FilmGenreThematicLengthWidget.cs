/*
 * Shows genre, theme and length side by side. The adapters turn the first two into sprites, while
 * the length goes to a nested widget that writes it as a number. Build must come before SetData,
 * because it creates the icons and the label.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>What kind of film it is, in three small pictures.</summary>
public sealed class FilmGenreThematicLengthWidget : Component
{
    const float IconSize = 64;

    readonly FilmLengthWidget filmLengthWidget = new();

    Image genreIcon = null!;
    Image thematicIcon = null!;

    [Inject]
    UIFilmsAdapter FilmsAdapter { get; set; } = null!;

    [Inject]
    UIThematicsAdapter ThematicsAdapter { get; set; } = null!;

    public UIObject Build() => new TintedCard(padding: 10)
    {
        this,
        new Row(10)
        {
            new Icon(size: IconSize).As(out genreIcon),
            new Icon(size: IconSize).As(out thematicIcon),
            filmLengthWidget.Build(IconSize),
        },
    };

    public void SetData(eGenreStat genre, eThematicType thematic, eFilmLengthType length)
    {
        genreIcon.Sprite = FilmsAdapter.GetGenreSimpleIcon(genre);
        thematicIcon.Sprite = ThematicsAdapter.GetSimpleIconForTheme(thematic);
        filmLengthWidget.SetData(length);
    }
}

/// <summary>A film's length as a number of reels, from 1 for a clip to 5.</summary>
public sealed class FilmLengthWidget : Component
{
    Label lengthLabel = null!;

    public UIObject Build(float iconSize) => new Row(4) { this, new Icon("reel", iconSize), Text.Number().As(out lengthLabel).Wide(28) };

    /// <summary>
    /// The number behind the enum value is the text itself: a value of 3 shows "3". Renumbering the
    /// enum would change what players read.
    /// </summary>
    public void SetData(eFilmLengthType length) => lengthLabel.Text = $"{(int)length}";
}
