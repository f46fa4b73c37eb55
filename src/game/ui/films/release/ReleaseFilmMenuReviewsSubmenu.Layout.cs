/*
 * Lays out the critics' page: three figures with a total, bar and stars on top, then four review
 * cards in two rows of two. Build fills the fields that ShowInitialValues and AnimateElements
 * write to, so it has to run before SetData or Refresh.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ReleaseFilmMenuReviewsSubmenu
{
    public UIObject Build() => new PageRoot(this)
    {
        BuildHeader("reputation", "UI_RELEASE_CRITICS_TITLE"),
        new NightPanel(24)
        {
            new Row(8)
            {
                new NightFigure("film_set", "UI_QUALITY_STUDIO", out studioBalanceLabel),
                new NightFigure("actor", "UI_QUALITY_CREW", out workersBalanceLabel),
                new NightFigure("focus_points", "UI_QUALITY_FOCUS", out focusBalanceLabel),
            },
            new Row
            {
                Text.Strong("UI_QUALITY_TOTAL", Palette.White).Enlarged(),
                new ProgressBar(Palette.Gold, 36) { new Sparks("reputation").As(out sliderFX) }.As(out ratingSlider).Share(),
                Text.Number("", Palette.Gold, TextAlignment.Right).Enlarged().As(out objectiveBalanceLabel).Wide(270, 330),
            },
            new Row(justify: StackAlign.Center) { new CriticStars(76, MAX_SCORE).As(out ratingStarsWidget) },
        }.High(296, 360),
        BuildReviews(0, 1),
        BuildReviews(2, 3),
    };

    /// <summary>
    /// A place is both the index into reviewWidgets and the ground of that card's portrait. A place
    /// left out would leave a card without labels for DrawReviews to fill.
    /// </summary>
    Row BuildReviews(params int[] places) =>
        new Row(align: StackAlign.Stretch).Holding(places.Select(place => reviewWidgets[place].Build(place).Share())).Grow().High(0);
}
