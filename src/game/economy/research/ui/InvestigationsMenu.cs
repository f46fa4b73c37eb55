using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>Everything that the studio can research, a tab for each kind.</summary>
public sealed partial class InvestigationsMenu : KinetraMenu
{
    readonly InvestigationsSubsection[] subsections =
    [
        new(eInvestigationType.MOVIES, "Movies"),
        new(eInvestigationType.ECONOMY, "Economy"),
        new(eInvestigationType.BUILDING, "Building"),
    ];

    SubsectionNavigationWidget subsectionNavigation = null!;
    (double Money, int IdeaPoints, int Gems, int Tab) shown;

    public override bool HideCamera => true;

    public override bool ShowHeader => true;

    protected override IEnumerable<IWidget> Widgets => [subsectionNavigation, .. subsections];

    [Inject]
    IInvestigationsService InvestigationsService { get; set; } = null!;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    /// <summary>All that decides which buttons and tabs bear a mark, as long as no research begins or ends.</summary>
    (double, int, int, int) Situation =>
        (Currency.MoneyAmount, Currency.IdeaPointsAmount, Currency.GemsAmount, subsectionNavigation.CurrentIndex);

    public void SetData(IInvestigationsMenuListener listener)
    {
        foreach (var tab in subsections)
            tab.SetData(InvestigationsService.Find(tab.Type), listener);
    }

    public void ShowSubsection(int index) => subsectionNavigation.ShowSubsection(index);

    public void ShowSubsection(eInvestigationType type) => ShowSubsection(Array.FindIndex(subsections, tab => tab.Type == type));

    /// <summary>Sorts all buttons onto their shelves anew.</summary>
    public void ReSpawnWidgets()
    {
        foreach (var tab in subsections)
            tab.SpawnWidgets();
        Refresh();
    }

    public void Refresh()
    {
        shown = Situation;
        subsectionNavigation.Refresh();
        foreach (var (index, tab) in subsections.Index())
        {
            tab.RefreshUpgradeIcon(isShown: index == shown.Tab);
            tab.RefreshUpgradingIcon();
        }
    }

    protected override void PreShow()
    {
        base.PreShow();
        ShowSubsection(subsectionNavigation.CurrentIndex);
        ReSpawnWidgets();
        foreach (var tab in subsections)
            tab.ScrollToTop();
    }

    /// <summary>Money and ideas come in while the player reads.</summary>
    protected override void TickInternal(float deltaTime)
    {
        subsectionNavigation.Tick(deltaTime);
        if (shown != Situation)
            Refresh();
    }
}

/// <summary>Hears which research the player wants to know more about.</summary>
public interface IInvestigationsMenuListener
{
    void OnInvestigationSelected(KinetraInvestigationController investigation);
}
