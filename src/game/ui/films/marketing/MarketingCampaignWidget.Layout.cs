/*
 * Builds the campaign card with the parts for all states in one column, where Refresh later
 * switches on those that fit. Build must therefore run before SetData, which writes to the labels
 * and refreshes at once.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class MarketingCampaignWidget
{
    public const float Width = 220;

    /// <summary>
    /// Shared by the facts, the progress panel and the locked text, which take each other's place,
    /// so the card does not jump when the state changes.
    /// </summary>
    const float FactsHeight = 76;
    /// <summary>
    /// Gives the price buttons and the done panel the height of a small button, for the same
    /// reason.
    /// </summary>
    const float ButtonHeight = ButtonLook.SmallHeight;

    public UIObject Build() => new Inset(gap: 6, padding: 10)
    {
        this,
        new Row(justify: StackAlign.Center) { new Icon(size: 104).As(out campaignIcon) },
        Icon.Glyph("lock", Palette.SecondInk, 40).On(Anchors.TopRight, -32, -32).Keep(out lockedImage),
        Text.Strong(alignment: TextAlignment.Center).As(out titleLabel),
        new Column(0, justify: StackAlign.Center)
        {
            new Row(8, justify: StackAlign.Center) { new Icon("icon_hype", 36), Text.Small("", Palette.Ink).As(out hypeLabel) },
            new Row(8, justify: StackAlign.Center) { Icon.Glyph("clock", Palette.SecondInk, 28), Text.Small().As(out durationLabel) },
        }.High(FactsHeight).Keep(out campaignDataPanel),
        new Column(4, justify: StackAlign.Center)
        {
            Text.Small("", Palette.Ink, TextAlignment.Center).As(out remainingTimeLabel),
            new ProgressBar(height: 24).As(out remainingTimeProgressFill),
        }.High(FactsHeight).Keep(out progressPanel),
        Text.Small(alignment: TextAlignment.Center).Wrapping().As(out lockedLabel).High(FactsHeight),
        new ActionButton("ResearchButton", "UI_CAMPAIGN_RESEARCH", ButtonKind.Quiet, isSmall: true).As(out researchButton),
        new PriceButton("LaunchButton").As(out launchButton).High(ButtonHeight),
        new PriceButton("CompleteButton", BuyButton.eCurrencyType.GEMS).As(out completeButton).High(ButtonHeight),
        new Row(8, justify: StackAlign.Center) { Icon.Glyph("check", Palette.Green, 36), Text.Strong("UI_CAMPAIGN_DONE", Palette.Green) }
            .High(ButtonHeight).Keep(out donePanel),
    };
}
