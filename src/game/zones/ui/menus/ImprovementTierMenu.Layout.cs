/*
 * Puts the tier status above a list of improvements that scrolls once it is higher than
 * ListHeight, and fills the title field.
 */
namespace Orvanta.Kinetra.UI;

partial class ImprovementTierMenu
{
    const float ListHeight = 700;

    public override UIObject Build() => new MenuRoot(this, new SlideBottomMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Drawer(new TitleBar(icon: "staff").As(out closeButton).Titled(out title))
        {
            tierStatus.Build(),
            new ScrollArea { upgradesList.Build() }.UpTo(ListHeight),
        },
    };
}
