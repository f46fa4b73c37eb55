/*
 * Opens the menu of one building and passes the player's choices on, level-ups to the level-up
 * service and improvements to the tier menu. Raising the building and hiring for a workplace take
 * the same path through StartLevelUp, which redraws the menu whether or not the level-up began.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Raises buildings and staffs their workplaces.</summary>
public sealed class ZoneMenuController(ZoneLevelUpService levelUps) : MenuController<ZoneMenu>, IZoneMenuController, IZoneMenuEventsListener
{
    public KinetraZoneController? ShownZone => menu.IsVisible ? menu.Zone : null;

    [Inject]
    ImprovementTierMenuController ImprovementTierMenu { get; set; } = null!;

    public void Show(KinetraZoneController zone)
    {
        menu.SetData(zone);
        ShowMenu();
    }

    public void Refresh()
    {
        // Zone is null until the first Show, and menu.Refresh reads it.
        if (menu.IsVisible)
            menu.Refresh();
    }

    public void OnUpgradeButtonClicked() => StartLevelUp(menu.Zone);

    public void OnCompleteButtonClicked() => levelUps.FinishNow(menu.Zone, menu.Refresh);

    public void OnHireButtonClicked(KinetraZoneController child) => StartLevelUp(child);

    public void OnImproveButtonClicked(KinetraZoneController child) => ImprovementTierMenu.ShowMenu(child);

    void StartLevelUp(KinetraZoneController zone)
    {
        levelUps.TryStartLevelUp(zone);
        menu.Refresh();
    }
}
