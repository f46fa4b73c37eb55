/*
 * Builds the popup's tree of UI objects and, on the way, fills the fields of the class's other
 * half through As and Keep. Those fields are null until Build has run, so SetData and Refresh may
 * only come after it. The blocks for a running research, a finished one and one on offer all exist
 * side by side, and Refresh switches them on and off.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class InvestigationPopup
{
    /// <summary>
    /// One number serves both the icon's own Build and the width it takes in the row, so the two
    /// change together.
    /// </summary>
    const float PictureSize = 320;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar(icon: "research").As(out closeButton).As(out investigationName), gap: 24)
        {
            new Row(32)
            {
                investigationIcon.Build(PictureSize).Wide(PictureSize),
                Text.Body().As(out investigationDescription).Share(),
            },
            new Reason().As(out alertMessage).Keep(out alertParent),
            new Inset(12)
            {
                new Row { Text.Strong("UI_RESEARCH_RUNNING").Grow(), Text.Number().As(out investigatingDuration) },
                new ProgressBar().As(out investigatingSlider),
            }.Keep(out investigatingParent),
            new Inset
            {
                new Row(justify: StackAlign.Center) { Icon.Glyph("check", Palette.Green), Text.Head("UI_RESEARCH_DONE", Palette.Green) },
            }.Keep(out maxLevelParent),
            new Row(32)
            {
                new Row
                {
                    new Icon("time", 72),
                    new Column(0) { Text.Small("UI_RESEARCH_TIME"), Text.Strong().As(out investigationDuration) },
                },
                new ResearchButton("InvestigateButton").As(out buyButton).Grow(),
            }.Keep(out offer),
            new PriceButton("CompleteButton", BuyButton.eCurrencyType.GEMS, "UI_FINISH_NOW").As(out completeButton),
        },
    };
}
