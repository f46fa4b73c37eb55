using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A button with a price, green for money and teal for gems.</summary>
public sealed class PriceButton : PushButton
{
    /// <param name="key">What the player gets for it, where the price alone doesn't say that.</param>
    public PriceButton(string name, BuyButton.eCurrencyType currency = BuyButton.eCurrencyType.MONEY, string key = "")
        : this(name, currency, key, new Icon(size: 48), Text.Button("", SKColors.White)) { }

    PriceButton(string name, BuyButton.eCurrencyType currency, string key, Icon icon, Text price)
        : base(name, ButtonKind.Buy, Offer(key, icon, price), Behaviour(currency, icon, price, hasLabel: key != "")) =>
        this.High(ButtonLook.Height);

    static Row Offer(string key, Icon icon, Text price) => key == ""
        ? new Row(14, justify: StackAlign.Center) { icon, price }
        : new Row(14, justify: StackAlign.Center) { Text.Button(key, SKColors.White), icon, price };

    static BuyButton Behaviour(BuyButton.eCurrencyType currency, Icon icon, Text price, bool hasLabel) => new()
    {
        currencyType = currency,
        overrideColors = true,
        resourceImage = icon.Get<Image>()!,
        valueLabel = price.Get<Label>()!,
        hasLabel = hasLabel,
    };
}
