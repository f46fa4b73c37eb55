using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>One tab of the research menu. On top stands what can be researched next: the cheapest first, what costs gems last.</summary>
/// <param name="type">The researches that it shows.</param>
/// <param name="name">Tutorials and tests find the tab by this, followed by "Tab".</param>
public sealed class InvestigationsSubsection(eInvestigationType type, string name) : NavigationSubsection, IWidget
{
    readonly ResearchShelf open = new("UI_RESEARCH_OPEN");
    readonly ResearchShelf later = new("UI_RESEARCH_LATER");
    readonly ResearchShelf finished = new("UI_RESEARCH_FINISHED");

    ScrollView scrollView = null!;
    UIObject upgradeIcon = null!;
    UIObject upgradingIcon = null!;
    List<KinetraInvestigationController> investigations = [];
    List<ResearchButtonWidget> widgets = [];
    IInvestigationsMenuListener listener = null!;

    public eInvestigationType Type => type;

    ResearchShelf[] Shelves => [open, later, finished];

    [Inject]
    IZonesSystem ZonesSystem { get; set; } = null!;

    public Tab BuildTab() => new(name + "Tab", "UI_RESEARCH_TAB_" + type, this)
    {
        new Row(padding: new Padding(16, 0, 0, 0)) { new Badge("!", Palette.Gold) }.Keep(out upgradeIcon),
        new Row(padding: new Padding(16, 0, 0, 0)) { new Icon("time", 48) }.Keep(out upgradingIcon),
    };

    public UIObject BuildPage() => new PageRoot(this)
    {
        new ScrollArea(gap: 32).Holding(Shelves.Select(shelf => shelf.Build())).As(out scrollView),
    };

    public void SetData(List<KinetraInvestigationController> researches, IInvestigationsMenuListener menuListener) =>
        (investigations, listener) = (researches, menuListener);

    public void SpawnWidgets()
    {
        var listed = investigations.Where(IsListed).ToLookup(ShelfOf);
        open.Show(listed[open].OrderBy(research => research.IsPremium).ThenBy(research => research.MoneyCost), listener);
        later.Show(listed[later], listener);
        finished.Show(listed[finished], listener);
        widgets = [.. Shelves.SelectMany(shelf => shelf.Buttons)];
    }

    public void DespawnWidget()
    {
        foreach (var shelf in Shelves)
            shelf.Clear();
        widgets = [];
    }

    public void ScrollToTop() => scrollView.GoToStart();

    public override void Refresh()
    {
        foreach (var widget in widgets)
            widget.Refresh();
    }

    /// <summary>Gems are kept for as long as the player likes, so what they buy calls nobody.</summary>
    /// <param name="isShown">The tab that is open needs no badge: its buttons have their own.</param>
    public void RefreshUpgradeIcon(bool isShown) =>
        upgradeIcon.IsActive = !isShown && widgets.Exists(widget => !widget.Investigation.IsPremium && widget.CanStartInvestigation());

    public void RefreshUpgradingIcon() => upgradingIcon.IsActive = widgets.Exists(widget => widget.Investigation.Model.IsLeveling);

    protected override void DisposeInternal() => DespawnWidget();

    protected override void TickInternal(float deltaTime)
    {
        foreach (var widget in widgets)
            widget.Tick(deltaTime);
    }

    ResearchShelf ShelfOf(KinetraInvestigationController research) =>
        research.Model.IsAtMaxLevel ? finished : research.PreviousInvestigationResearched() ? open : later;

    /// <summary>A building's premium upgrade is offered only once the building stands.</summary>
    bool IsListed(KinetraInvestigationController research) =>
        research.BonusType != eBonusType.PREMIUM_UPGRADE
        || ZonesSystem.FindFirst<KinetraZoneController>(zone => zone.ID == research.BonusExternalID) is { IsBuilt: true };
}
