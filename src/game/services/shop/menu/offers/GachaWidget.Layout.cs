/*
 * Lays out the card of a box and assigns the labels, icons and buttons that the rest of the class
 * fills in. Build has to run before the card is initialized or refreshed, since those fields are
 * null until then. The panel with the chances lies over the picture and starts hidden, as do its
 * lines, which ShowChances turns on one by one.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class GachaWidget
{
    public UIObject Build() => new Offer(gap: 4)
    {
        this,
        new Display("ground_plum", new Icon(PictureOf(rarity), 210).As(out rarityIcon))
        {
            new Chip(Palette.Paper, 76, margin: 8) { new Icon(size: 60).As(out tradeIcon) }.Wide(76).On(Anchors.BottomLeft, 48, 48),
            new Inset(0, 12) { new KinetraButtonBase { animateOnClick = false }, Text.Small("UI_GACHA_CHANCES").High(60) }
                .Holding(infoWidgets.Select(line => line.Build().Hidden())).As(out infoPanel).Filling(-4).Hidden(),
            new IconButton("InfoButton", "info", ButtonKind.Quiet, 64).As(out infoButton).On(Anchors.TopRight, -40, -40),
        }.High(260),
        Text.Strong(alignment: TextAlignment.Center).As(out nameLabel),
        Text.Small(alignment: TextAlignment.Center).As(out tradeLabel),
        Text.Small("", Palette.HintInk, TextAlignment.Center).As(out shortageLabel).High(40),
        new PriceButton("BuyButton", BuyButton.eCurrencyType.GEMS).As(out buyButton),
    };
}
