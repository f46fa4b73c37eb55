namespace Orvanta.Kinetra.UI;

partial class InvestigationsMenu
{
    public override UIObject Build() => new MenuRoot(this, new SlideBottomMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar("UI_RESEARCH", "research")
        {
            new ResourcePill("ResearchMoney", "icon_money").Keep(out money),
            new ResourcePill("ResearchIdeaPoints", "icon_idea_points").Keep(out ideaPoints),
        }.As(out closeButton))
        {
            new TabBar([.. subsections.Select(tab => tab.BuildTab())]).As(out subsectionNavigation),
            new Pages().Holding(subsections.Select(tab => tab.BuildPage())),
        },
    };
}
