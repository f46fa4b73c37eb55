/*
 * Puts the stage in the first share of the window, and in the other the two steps above the
 * buttons that lead through them. Both steps share one stack of pages, and the order of submenus
 * is the order of play: index 0, which PreShow opens, is the reviews.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ReleaseFilmMenu
{
    /// <summary>What a step needs in a tall window; the poster makes do with the rest.</summary>
    const float StepHeight = 930;

    /// <summary>
    /// The sheet's children are created before the argument of With is evaluated, so previous, next
    /// and nextLabel are already set when the navigation widget receives them.
    /// </summary>
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new NightSheet(isWide: true)
        {
            new Halves(
                stage.Build().Grow(),
                new Column(24)
                {
                    new Pages { reviewsSubmenu.Build(), revenueSubmenu.Build() }.High(StepHeight),
                    new Row(24)
                    {
                        new ActionButton("PreviousButton", "UI_RELEASE_REVIEWS", ButtonKind.Quiet).As(out ButtonBase previous).Wide(300),
                        new ActionButton("NextButton").As(out ButtonBase next).As(out Label nextLabel).Grow(),
                    },
                },
                firstShare: .42f),
        }.With(navigationWidget = new SubmenuNavigationWidget
        {
            submenus = [reviewsSubmenu, revenueSubmenu],
            previousButton = previous,
            nextButton = next,
            nextButtonLabel = nextLabel,
            unfilledColor = Palette.Disabled,
            nextColor = Palette.Coral,
            startColor = Palette.Gold,
            nextLabelKey = "UI_RELEASE_NEXT",
            startLabelKey = "UI_RELEASE_COLLECT",
        }),
    };
}
