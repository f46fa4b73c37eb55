/*
 * Answers zone events by bringing up to date what depends on the buildings: builders, paths,
 * statistics, income, menus and the save. A click opens a menu, or follows a locked lot's sign,
 * which can send the click on to another building. A finished build or improvement changes the
 * zone and its income first and is saved afterwards. Taps on film signs carry just an id, so the
 * film is looked up among those in production.
 */
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What the studio does when something happens to one of its buildings.</summary>
public sealed class KinetraZonesEventsListenerProxy : IZonesEventsListenerProxy, IKinetraZonesEventsListener
{
    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    ZoneMenusService Menus { get; set; } = null!;

    [Inject]
    LotGoals Goals { get; set; } = null!;

    [Inject]
    IInvestigationsMenuController ResearchMenu { get; set; } = null!;

    [Inject]
    ITutorialsService Tutorials { get; set; } = null!;

    [Inject]
    IBuildersSystem Builders { get; set; } = null!;

    [Inject]
    IBuildersHeaderWidget BuildersHeader { get; set; } = null!;

    [Inject]
    IInvestigationsService Investigations { get; set; } = null!;

    [Inject]
    IKinetraMainMenu MainMenu { get; set; } = null!;

    [Inject]
    IKinetraPathfindingSystem Paths { get; set; } = null!;

    [Inject]
    KinetraStatisticsService Statistics { get; set; } = null!;

    [Inject]
    ZonesPassiveIncomeService Incomes { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IDialogEventService Dialogs { get; set; } = null!;

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IReleasePopupController ReleasePopup { get; set; } = null!;

    [Inject]
    IFinishFilmPopupController FinishFilmPopup { get; set; } = null!;

    [Inject]
    ISoundService Sounds { get; set; } = null!;

    public void OnZoneClicked(ZoneController zone)
    {
        if (zone is not KinetraZoneController building)
            return;
        // Neither built nor open for building, so there is no menu to show for it, and no click
        // event is sent.
        if (!building.IsBuilt && !building.IsBuildable)
        {
            FollowSign(building);
            return;
        }
        Dialogs.SendEvent(building.ID + "_CLICKED");
        Menus.Open(building);
    }

    public void OnZoneBuildStarted(ZoneController zone)
    {
        // Only a zone without a builder is given an idle one; a builder already at work here
        // stays, and no second one is taken.
        if (Builders.IsZoneFree(zone.model.id))
        {
            Builders.PutToWork(Builders.AnyIdle, zone);
            BuildersHeader.Refresh();
        }
        Paths.Rebuild();
        SaveService.Save();
    }

    public void OnZoneBuildFinished(ZoneController zone)
    {
        if (zone is not KinetraZoneController building)
            return;
        // Has to come before the save, because the zone's record includes the tier that is
        // refreshed here.
        RefreshZoneController(building);
        // Built children go through the same refresh, hiring included; a child whose staff has
        // reached its capacity gains nobody.
        foreach (var child in building.Hierarchy.Find<KinetraZoneController>(child => child.IsBuilt))
            RefreshZoneController(child);
        SaveService.Save();
        Investigations.InvalidateInvestigationBuildingLevel();
        Builders.Release(building);
        MainMenu.RefreshResearchButtonAvailability();
        Menus.OnBuildFinished(building);
        BuildersHeader.Refresh();
        // Asked only now that the building stands, so that lots which became buildable through it
        // are redrawn too.
        foreach (var lot in Zones.Find<KinetraZoneController>(lot => lot.IsBuildable))
            lot.ShowViewCurrentLevel();
        Paths.Rebuild();
        // Named by model.id, the zone's key in the save, whereas the click event uses ID, which is
        // saved as the template.
        Dialogs.SendEvent("ZONE_BUILT/" + building.model.id);
    }

    public void OnUpgradeLevelUp(KinetraZoneController zone, UpgradeController upgrade)
    {
        Statistics.SetLevelUpUpgradeStatistics(zone, upgrade);
        Statistics.SetUpgradesZoneCount(zone);
        if (upgrade.IsPremium)
            zone.View?.ActivePremiumUpgrade();
        // An improvement can change what the zone earns by itself, so its income is entered anew,
        // or removed if there is none.
        Incomes.Refresh(zone);
        SaveService.Save();
    }

    public void OnLocalReadyTap(int filmID)
    {
        // An id that is not among the films in production is ignored, so a late tap opens nothing.
        if (!Films.FilmsInProduction.TryGetValue(filmID, out var film))
            return;
        ReleasePopup.Show(film);
        Sounds.PlaySound("ui_releaseMovie");
    }

    public void OnFilmInProcessTap(int filmID)
    {
        if (Films.FilmsInProduction.TryGetValue(filmID, out var film))
            FinishFilmPopup.ShowMenu(film);
    }

    public void OnZoneInteriorChanged(KinetraZoneController zone) => Paths.Rebuild();

    public void OnResourceEmployeeCountChanged(eFilmResourceType resourceType) => Films.RefreshProductionTime(resourceType);

    /// <summary>A building that has risen sells new improvements and earns by them, has its employee, and counts for quests.</summary>
    void RefreshZoneController(KinetraZoneController zone)
    {
        zone.Upgrades.RefreshTier();
        Incomes.Refresh(zone);
        // Free of charge, and at most one person per call, so repeated refreshes can't exceed the
        // capacity.
        zone.Employees.HireInitialEmployees();
        Statistics.SetLevelUpZoneStatistics(zone);
        Statistics.SetLevelUpZoneTypeStatistics(zone);
    }

    /// <summary>
    /// A locked lot leads to what its sign names, which hangs there outside of lessons. What has to be researched needs a laboratory first.
    /// </summary>
    void FollowSign(KinetraZoneController lot)
    {
        if (Tutorials.IsAnyTutorialRunning)
            return;
        var research = Goals.FindResearch(lot);
        // Research opens its menu once the laboratory is built; until then the click goes to the
        // laboratory. Without research it goes to the building the goal names, and if there is
        // none, nothing happens. A target that is locked itself comes back here and leads on to
        // its own goal, so goals must not run in a circle.
        if (research is not null && Zones.FindLaboratory() is { IsBuilt: true })
            ResearchMenu.Show(research);
        else if ((research is null ? Goals.FindBuilding(lot) : Zones.FindLaboratory()) is { } building)
            OnZoneClicked(building);
    }
}
