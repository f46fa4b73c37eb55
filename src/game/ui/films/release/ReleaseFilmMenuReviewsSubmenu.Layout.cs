using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ReleaseFilmMenuReviewsSubmenu
{
    public UIObject Build() => new PageRoot(this)
    {
        BuildHeader("reputation", "UI_RELEASE_CRITICS_TITLE"),
        new NightPanel(20)
        {
            new Row(8)
            {
                new NightFigure("film_set", "UI_QUALITY_STUDIO", out studioBalanceLabel),
                new NightFigure("actor", "UI_QUALITY_CREW", out workersBalanceLabel),
                new NightFigure("focus_points", "UI_QUALITY_FOCUS", out focusBalanceLabel),
            },
            new Row
            {
                Text.Strong("UI_QUALITY_TOTAL", Palette.White),
                new ProgressBar(Palette.Gold, 36) { new Sparks("reputation").As(out sliderFX) }.As(out ratingSlider).Share(),
                Text.Number("", Palette.Gold, TextAlignment.Right).As(out objectiveBalanceLabel).Wide(280),
            },
            new Row(justify: StackAlign.Center) { new CriticStars(76, MAX_SCORE).As(out ratingStarsWidget) },
        }.High(290, 400),
        BuildReviews(reviewWidgets[..2]),
        BuildReviews(reviewWidgets[2..]),
    };

    static Row BuildReviews(ReviewWidget[] reviews) =>
        new Row(align: StackAlign.Stretch).Holding(reviews.Select(review => review.Build().Share())).Grow().High(0);
}
