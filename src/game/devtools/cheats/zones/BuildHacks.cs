/*
 * Looks up one zone by its fixed id and shows the build menu for it; if the zone is missing or is
 * no KinetraZoneController, nothing opens and nothing is logged.
 */
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Opens the build menu of the second film set.</summary>
public sealed class BuildHacks : Hacks
{
    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    BuildMenuController BuildMenu { get; set; } = null!;

    public void ShowCreateAFilmMenu()
    {
        if (Zones.Find("F01_LOCAL_2") is not KinetraZoneController zone)
            return;
        BuildMenu.Show(zone);
        Log.Info("#HACK# Showing Build Menu");
    }
}
