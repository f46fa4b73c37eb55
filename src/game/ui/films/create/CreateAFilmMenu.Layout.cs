/*
 * Lays out the film creation menu: poster and summary on the left, the pages of the steps on the
 * right, with a foot line and navigation below them. The steps array supplies the pages, the
 * number of marks in the title bar and the submenus of the navigation, so a step added there
 * reaches all three in the same order.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class CreateAFilmMenu
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new WideSheet(Title())
        {
            new Halves(
                new Showcase(poster.Build(inTall: 270, inWide: 600), summary.Build()),
                new Column(4) { new Pages().Holding(steps.Select(step => step.Build())), footLine, Footer() },
                firstShare: .285f),
        },
    };

    TitleBar Title() => new TitleBar("UI_CREATEAFILM_TITLE", "clapper", note: "") { new StepMarks(steps.Length).As(out stepMarks) }
        .Noting(out stepLabel).As(out closeButton);

    Row Footer()
    {
        var footer = new Row(20)
        {
            new IconButton("PreviousButton", "back", ButtonKind.Quiet, ButtonLook.Height).As(out ButtonBase previous),
            resumeBar.Build().Grow(),
            new ActionButton("NextButton", glyph: "next").As(out ButtonBase next).As(out Label nextLabel).Wide(300, 420),
        };
        // Attached after the row has been built, because the out variables for the two buttons and
        // the label get their values in the row's initializer. The widget receives both label keys
        // and all colors, so the next button can change its look and text without the menu's help.
        return footer.With(navigationWidget = new SubmenuNavigationWidget
        {
            submenus = steps,
            previousButton = previous,
            nextButton = next,
            nextButtonLabel = nextLabel,
            unfilledColor = Palette.Disabled,
            nextColor = Palette.Coral,
            startColor = Palette.Green,
            nextLabelKey = "UI_CREATEAFILM_NEXT",
            startLabelKey = "UI_CREATEAFILM_START",
        });
    }
}
