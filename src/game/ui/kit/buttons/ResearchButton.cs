/*
 * Builds a buy button whose parts are made first and then shared: the public constructor creates
 * them, and the private one puts them in the row and gives the same instances to the
 * BuyButtonInvestigations, so what it changes on them shows on the button.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A button with two prices, the second in idea points; the menu works with its <see cref="BuyButtonInvestigations"/>.</summary>
public sealed class ResearchButton : PushButton
{
    const float IconSize = 48;

    public ResearchButton(string name)
        : this(name, new Icon(size: IconSize), Text.Button("", SKColors.White), Text.Button("", SKColors.White), new Row(14)) { }

    /// <summary>
    /// The behaviour gets the whole pointsPrice row besides its label, so it can reach the icon and
    /// number of the second price together.
    /// </summary>
    ResearchButton(string name, Icon currency, Text price, Text points, Row pointsPrice)
        : base(
            name, ButtonKind.Buy,
            new Row(14, justify: StackAlign.Center)
            {
                Text.Button("UI_RESEARCH_START", SKColors.White), currency, price,
                pointsPrice.Holding([new Icon("icon_idea_points", IconSize), points]),
            },
            new BuyButtonInvestigations
            {
                overrideColors = true,
                resourceImage = currency.Get<Image>()!,
                valueLabel = price.Get<Label>()!,
                investigationLabel = points.Get<Label>()!,
                investigationPrice = pointsPrice,
            }) =>
        this.High(ButtonLook.Height);
}
