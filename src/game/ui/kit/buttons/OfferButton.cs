/*
 * Builds a buy button through chained constructors, because the same texts and icons must go both
 * into the layout and into the behaviours that work with them. The public one makes the parts, the
 * next arranges them with Content and hands their Image and Label components to a BuyButton, and
 * the last passes both to PushButton.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Says what the player gets, how long it takes and what it costs, through its <see cref="ExtendedLabelButton"/>.</summary>
public sealed class OfferButton : PushButton
{
    const float Height = 128;

    public OfferButton(string name)
        : this(name, Text.Button("", SKColors.White), Icon.Glyph("clock", SKColors.White, 32), Text.Small("", SKColors.White),
            new Icon(size: 52), Text.Button("", SKColors.White))
    { }

    /// <summary>
    /// The body runs after the base constructor has added the BuyButton, so Get finds it here and
    /// the ExtendedLabelButton refers to that same instance.
    /// </summary>
    OfferButton(string name, Text gain, Icon extensionIcon, Text extension, Icon currency, Text price)
        : this(name, Content(gain, extensionIcon, extension, currency, price), new BuyButton
        {
            overrideColors = true, resourceImage = currency.Get<Image>()!, valueLabel = price.Get<Label>()!,
        }) =>
        Add(new ExtendedLabelButton
        {
            buyButton = Get<BuyButton>()!,
            buttonLabel = gain.Get<Label>()!,
            extensionIcon = extensionIcon.Get<Image>()!,
            extensionLabel = extension.Get<Label>()!,
        });

    OfferButton(string name, UIObject content, BuyButton behaviour) : base(name, ButtonKind.Buy, content, behaviour) => this.High(Height);

    static Row Content(Text gain, Icon extensionIcon, Text extension, Icon currency, Text price) => new(24, justify: StackAlign.Center)
    {
        new Column(0, align: StackAlign.Center) { gain, new Row(8) { extensionIcon, extension } },
        new Row(12) { currency, price },
    };
}
