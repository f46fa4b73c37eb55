using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The shop's card for a heap of gems.</summary>
public sealed class GemPackWidget : ShopBaseWidget
{
    /// <summary>Marks the heap with the most gems for its price.</summary>
    public bool IsBestValue { get; init; }

    public UIObject Build()
    {
        var card = new Offer(IsBestValue)
        {
            this,
            new Display("ground_gems", new Icon(PictureOf(inAppStaticId), 210)).High(240),
            Text.Strong($"UI_{inAppStaticId}_NAME", Palette.SecondInk, TextAlignment.Center),
            (gemsFigure = new Row(10, justify: StackAlign.Center) { new Icon("icon_gems", 48), Text.Number() }),
            new ActionButton("Buy_" + inAppStaticId, kind: ButtonKind.Buy).As(out buyButton).As(out priceLabel),
        };
        if (IsBestValue)
            card.Add(new Chip(Palette.Gold) { Text.Small("UI_SHOP_BEST_VALUE", Palette.Ink) }.Wide(230).On(Anchors.Top));
        return card;
    }
}
