using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class FilmInfoWidget
{
    public UIObject Build() => card.Build(
        center: new Column(12)
        {
            Text.Head().As(out movieNameLabel),
            new Row(12)
            {
                new Icon(size: 56).As(out genreIcon),
                new Icon(size: 56).As(out themeIcon),
                new Badge(color: Palette.Plum).As(out lengthTypeLabel),
                Text.Small(color: Palette.Ink).As(out lengthLabel).Grow(),
            },
            new Row(20) { resourcePoints },
            new Row(20)
            {
                new Fact("hype").As(out filmHypeLabel),
                new Fact("quality").As(out localQualityLabel),
                new Fact("money").As(out filmCostLabel),
            },
        },
        east: new Column
        {
            new Column
            {
                new Row(justify: StackAlign.Center) { new Fact("time").As(out remainingTimeLabel) },
                new PriceButton("CompleteButton", BuyButton.eCurrencyType.GEMS).As(out completeButton),
            }.Keep(out finishGemsPanel),
            new Column
            {
                Text.Small("UI_FILM_READY", Palette.Ink, TextAlignment.Center).Wrapping(),
                new ActionButton("ReleaseButton", "UI_FILM_PREMIERE", isSmall: true).As(out releaseButton),
            }.Keep(out releasePanel),
        }).With(this);
}
