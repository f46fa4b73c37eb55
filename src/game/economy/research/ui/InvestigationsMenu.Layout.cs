/*
 * Builds the research menu, taking tabs and pages from the same array of subsections, so that both
 * stand in the same order and one index fits both.
 */
namespace Orvanta.Kinetra.UI;

partial class InvestigationsMenu
{
    public override UIObject Build() => new MenuRoot(this, new SlideBottomMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar("UI_RESEARCH", "research", "UI_RESEARCH_NOTE").As(out closeButton))
        {
            new TabBar([.. subsections.Select(tab => tab.BuildTab())]).As(out subsectionNavigation),
            new Pages().Holding(subsections.Select(tab => tab.BuildPage())),
        },
    };
}
