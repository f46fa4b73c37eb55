namespace Orvanta.Kinetra.UI;

partial class InvestigationsMenu
{
    public override UIObject Build() => new MenuRoot(this, new SlideBottomMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(Title())
        {
            new TabBar([.. subsections.Select(tab => tab.BuildTab())]).As(out subsectionNavigation),
            new Pages().Holding(subsections.Select(tab => tab.BuildPage())),
        },
    };

    /// <summary>The sheet covers the header, so its title shows the purse; in a tall window the purse takes the picture's place.</summary>
    TitleBar Title() => new TitleBar("UI_RESEARCH", "research")
    {
        new ResourcePill("ResearchMoney", "icon_money").Wide(290).Keep(out money),
        new ResourcePill("ResearchIdeaPoints", "icon_idea_points").Wide(200).Keep(out ideaPoints),
    }.As(out closeButton).As(out Image picture).Adapting(isWide => picture.Object.IsActive = isWide);
}
