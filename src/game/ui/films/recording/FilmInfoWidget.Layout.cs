/*
 * Lays out the card of a film on a set by handing three parts to LocalCard: the poster, the facts
 * and the actions. LocalCard adds the frame, level badge and colored grounds. Build assigns the
 * controls that SetData and Refresh write to, so it comes before both.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class FilmInfoWidget
{
    const float PosterWidth = 118;

    /// <summary>
    /// LocalCard takes the image for the mascot from the emblem, so the emblem has to offer one.
    /// The root is made by LocalCard, which is why this widget is attached to it at the end.
    /// </summary>
    public UIObject Build() => card.Build(
        emblem: new FilmPoster(PosterWidth) { new Icon(size: 64).On(Anchors.BottomRight, -14, 14) }.As(out poster),
        center: new Column(10)
        {
            Text.Strong().Wrapping().As(out movieNameLabel),
            new Row(12)
            {
                new Icon(size: 48).As(out genreIcon),
                new Icon(size: 48).As(out themeIcon),
                new Badge(color: Palette.Plum).As(out lengthTypeLabel),
                Text.Small(color: Palette.Ink).As(out lengthLabel).Grow(),
            },
            new TileGrid(minimumCellWidth: 180, gap: 10) { resourcePoints }.Keep(out resourcePointsContainer),
            new Row(20)
            {
                new Fact("hype").As(out filmHypeLabel),
                new Fact("quality").As(out localQualityLabel).Keep(out localQuality),
                new Fact("money").As(out filmCostLabel),
            },
        },
        east: new Column
        {
            new Column
            {
                // This panel and the release panel share the column; Refresh shows one of them,
                // depending on whether production is finished.
                new Row(justify: StackAlign.Center) { new Fact("time").As(out remainingTimeLabel) },
                new PriceButton("CompleteFilmButton", BuyButton.eCurrencyType.GEMS).As(out completeButton),
            }.Keep(out finishGemsPanel),
            new Column
            {
                Text.Small("UI_FILM_READY", Palette.Ink, TextAlignment.Center).Wrapping(),
                new ActionButton("ReleaseFilmButton", "UI_FILM_PREMIERE").As(out releaseButton),
            }.Keep(out releasePanel),
        }).With(this);
}
