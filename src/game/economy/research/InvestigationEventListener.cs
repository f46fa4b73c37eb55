/*
 * Reacts to both ends of a level-up by saving first and then bringing the laboratory, the zone
 * usage and the menus in line with the model. Both handlers share Show, which goes by IsLeveling
 * and not by which event came. A level that takes no time therefore passes through both, the
 * finish first, and leaves the laboratory without its progress widget.
 */
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>Saves when a research begins or ends, and shows it: in the menus, at the laboratory and on a lot that it opens.</summary>
public sealed class InvestigationEventListener(
    KinetraStatisticsService statistics,
    IKinetraSaveService saveService,
    IKinetraMainMenu mainMenu,
    InvestigationsMenuController researchMenus,
    IZonesSystem zones,
    IZoneUsageService zoneUsage,
    StudioJingles jingles) : IInvestigationEventListener
{
    public void OnInvestigationStartedLeveling(InvestigationController investigation)
    {
        saveService.Save();
        Show(investigation);
    }

    public void OnInvestigationFinishedLeveling(InvestigationController investigation)
    {
        statistics.SetInvestigationStatistics(investigation.Model.StaticModel);
        saveService.Save();
        ShowUnlockedZone(investigation.Bonus?.Model);
        Show(investigation);
        jingles.Play(Sounds.ProductUnlocked);
    }

    void ShowUnlockedZone(BonusModel? bonus)
    {
        // The type is text from the design data, compared without regard to case. A missing bonus
        // never matches, which is why it can be used as non-null below.
        if (string.Equals(bonus?.Template.type, nameof(eBonusType.UNLOCK_ZONE), StringComparison.OrdinalIgnoreCase))
            zones.FindFirst(zone => zone.model.template.id == bonus!.ExternalId)?.ShowViewCurrentLevel();
    }

    void Show(InvestigationController investigation)
    {
        var laboratory = zones.FindLaboratory();
        // Without a laboratory the widget is skipped, but zone usage and menus are still
        // refreshed.
        if (investigation is IInProgressService process && investigation.Model.IsLeveling)
            laboratory?.InProgress.ShowInProcessWidget(process);
        else
            laboratory?.InProgress.HideInProcessWidget();
        zoneUsage.UpdateZoneUsage(eKinetraZoneType.RESEARCH, investigation.Model.IsLeveling);
        mainMenu.RefreshInvestigationSlider();
        researchMenus.Refresh();
    }
}
