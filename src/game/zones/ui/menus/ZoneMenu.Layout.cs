/*
 * Builds the drawer that holds the building's sign, its own block and a scrolling list of
 * workplaces, film set and marketing, above a backdrop that serves as close button.
 */
namespace Orvanta.Kinetra.UI;

partial class ZoneMenu
{
    const float SignSize = 112;
    const float ListHeight = 770;

    public override UIObject Build() => new MenuRoot(this, new SlideBottomMenuAnimation())
    {
        new Backdrop(strength: 0).As(out backgroundCloseButton),
        new Drawer(new TitleBar().As(out closeButton).Titled(out titleWidget).Signed(zoneParentInfoWidget.BuildSign(SignSize)))
        {
            zoneParentInfoWidget.Build(),
            new ScrollArea { new Column { zoneChildInfoWidgets }, filmSet.Build(), marketing.Build() }.UpTo(ListHeight),
        },
    };
}
