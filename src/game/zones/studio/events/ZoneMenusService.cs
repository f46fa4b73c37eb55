using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Opens the menu that suits a building, and keeps open menus true to a building that has risen.</summary>
public sealed class ZoneMenusService
{
    [Inject]
    IBuildMenuController BuildMenu { get; set; } = null!;

    [Inject]
    IZoneMenuController ZoneMenu { get; set; } = null!;

    [Inject]
    IImprovementTierMenuController ImprovementTierMenu { get; set; } = null!;

    [Inject]
    ICreateAFilmMenu CreateAFilmMenu { get; set; } = null!;

    [Inject]
    ITutorialHelper Tutorials { get; set; } = null!;

    public void Open(KinetraZoneController zone)
    {
        if (zone.IsBuilt)
            ZoneMenu.Show(zone);
        else
            BuildMenu.Show(zone);
    }

    public void OnBuildFinished(KinetraZoneController zone)
    {
        if (BuildMenu.ShownZone == zone)
            GoOnToZoneMenu(zone);
        if (CreateAFilmMenu.IsVisible && zone.StaticModel.kinetraZoneType == eKinetraZoneType.RESOURCE)
            CreateAFilmMenu.Refresh();
        if (ZoneMenu.ShownZone is { } shown && (shown == zone || shown == zone.Hierarchy.ParentZone))
            ZoneMenu.Refresh();
        if (ImprovementTierMenu.ShownZone == zone)
            ImprovementTierMenu.SetData(zone);
    }

    /// <summary>There is nothing left to build; a lesson that begins now has the screen to itself.</summary>
    void GoOnToZoneMenu(KinetraZoneController zone)
    {
        if (Tutorials.TryToStartAnyTutorial())
            BuildMenu.HideMenu();
        else
            BuildMenu.GiveWay().OnComplete(() => ZoneMenu.Show(zone));
    }
}
