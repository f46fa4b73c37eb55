using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A button with a price, green for money and teal for gems.</summary>
public sealed class PriceButton : PushButton
{
    public PriceButton(string name, BuyButton.eCurrencyType currency = BuyButton.eCurrencyType.MONEY)
        : this(name, currency, new Icon(size: 48), Text.Button("", SKColors.White)) { }

    PriceButton(string name, BuyButton.eCurrencyType currency, Icon icon, Text price)
        : base(name, ButtonKind.Buy, new Row(14, justify: StackAlign.Center) { icon, price }, Behaviour(currency, icon, price)) =>
        this.High(ButtonLook.Height);

    static BuyButton Behaviour(BuyButton.eCurrencyType currency, Icon icon, Text price) => new()
    {
        currencyType = currency,
        overrideColors = true,
        resourceImage = icon.Get<Image>()!,
        valueLabel = price.Get<Label>()!,
    };
}
