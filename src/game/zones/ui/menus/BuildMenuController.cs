/*
 * Opens the build menu for a lot and passes the player's choices on to the level-up service. Show
 * prepares the menu, the menu reports clicks back here, and a finished build is handed to
 * ZoneMenus.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Sends builders to empty lots.</summary>
public sealed class BuildMenuController(ZoneLevelUpService levelUps, ZoneFocusService focus)
    : MenuController<BuildMenu>, IBuildMenuController, IBuildMenuEventsListener
{
    /// <summary>While something lies over the menu it can't be left: then it counts as closed.</summary>
    public KinetraZoneController? ShownZone =>
        menu is { IsVisible: true, IsTransitioning: false } && uiSystem.TopMostMenu == menu ? menu.Zone : null;

    [Inject]
    ZoneMenusService ZoneMenus { get; set; } = null!;

    public void Show(KinetraZoneController zone)
    {
        // Refresh reads the zone, so the data comes first, and both precede showing.
        menu.SetData(zone);
        menu.Refresh();
        ShowMenu();
    }

    public Sequence GiveWay()
    {
        // Set before hiding, so the flag already stands when the menu starts to leave.
        focus.IsWaiting = true;
        return HideMenu();
    }

    public void OnBuildButtonClicked() => levelUps.TryStartLevelUp(menu.Zone);

    public void OnFinishButtonClicked() => levelUps.FinishNow(menu.Zone, menu.Refresh, asksServerWhenFree: false);

    public void OnBuiltMeanwhile() => ZoneMenus.OnBuildFinished(menu.Zone);
}
