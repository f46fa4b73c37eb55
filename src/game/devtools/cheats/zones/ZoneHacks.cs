/*
 * Opens menus for zones found by id, and raises zones and the upgrades inside them. A zone rises
 * through Raise, which starts a job and finishes it at once, while upgrades rise in repeated
 * sweeps. The mass operations run inside SaveOnceAfter, which holds saving back until all the work
 * is done; the commands for a single zone don't touch the save service.
 */
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Opens the menus of buildings, and raises buildings and their upgrades for free.</summary>
public sealed class ZoneHacks : Hacks
{
    public string zone_to_level_up = "F01_LOCAL_1";

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    ZoneMenuController ZoneMenu { get; set; } = null!;

    [Inject]
    ImprovementTierMenuController ImprovementTierMenu { get; set; } = null!;

    public void OpenImprovementTierMenu()
    {
        if (Zones.Find(zone_to_level_up) is KinetraZoneController zone)
            ImprovementTierMenu.ShowMenu(zone);
    }

    public void LevelUpZone()
    {
        if (Zones.Find(zone_to_level_up) is { } zone)
            Raise(zone);
    }

    public void ShowZoneMenu() => ShowMenuOf("F01_WAREHOUSE_1", "Upgrades");

    public void ShowResearchMenu() => ShowMenuOf("F01_RESEARCH_1", "Research");

    public void ShowMarketingMenu() => ShowMenuOf("F01_MARKETING", "Marketing");

    public void StartBuildLocal2()
    {
        if (Zones.Find("F01_LOCAL_2") is { } zone)
            StartNextLevel(zone);
    }

    public void LevelUpBaseUpgrades() => SaveOnceAfter(() => RaiseUpgrades());

    public void LevelUpAllZones() => SaveOnceAfter(() => RaiseZones(zone => zone.CanLevelUp()));

    public void LevelUpAllZonesAndBaseUpgrades() => SaveOnceAfter(() =>
    {
        bool hasRisen;
        do
        {
            // Zones count as risen when they were below their maximum, so the loop relies on Raise
            // bringing them there in the end.
            hasRisen = RaiseZones(zone => !zone.IsAtMaxLevel);
            // The operator |= runs its right side in any case, so the upgrades get their turn even
            // if zones have risen; || would skip them.
            hasRisen |= RaiseUpgrades();
        }
        while (hasRisen);
    });

    /// <summary>A second job on the same building would keep the first one's builders for good.</summary>
    static void StartNextLevel(ZoneController zone)
    {
        if (!zone.Build.IsBuilding)
            zone.Build.LevelUp();
    }

    static void Raise(ZoneController zone)
    {
        StartNextLevel(zone);
        // Finishes the job just started, or one that was running before; in the latter case
        // StartNextLevel has added none, so the zone gains only the level already under way.
        if (zone.Build.IsBuilding)
            zone.Build.FinishBuildingProcess();
    }

    /// <summary>Raises each upgrade by one level, and tells whether any rose.</summary>
    static bool Sweep(ZoneUpgradesSubController interior)
    {
        var hasRisen = false;
        foreach (var upgrade in interior.Upgrades.Where(upgrade => !upgrade.IsAtMaxLevel).ToList())
        {
            // Only a real gain counts: if LevelUp leaves the level as it was, the sweep can return
            // false and end the caller's loop.
            var before = upgrade.Level;
            upgrade.LevelUp();
            hasRisen |= upgrade.Level > before;
        }
        return hasRisen;
    }

    bool RaiseZones(Predicate<KinetraZoneController> isDue)
    {
        // The result tells whether zones matched, not whether their level changed.
        var due = Zones.Find(isDue);
        due.ForEach(Raise);
        return due.Count > 0;
    }

    bool RaiseUpgrades()
    {
        var hasRisen = false;
        // Sweeps each built zone until its interior allows no more upgrades or a sweep raises
        // nothing. Without the second condition, upgrades that stay at their level would keep the
        // loop running for ever.
        foreach (var zone in Zones.Find<KinetraZoneController>(zone => zone.IsBuilt))
            while (zone.Upgrades.CanInteriorBeUpgraded() && Sweep(zone.Upgrades))
                hasRisen = true;
        return hasRisen;
    }

    void SaveOnceAfter(Action work)
    {
        // Saving is enabled again even if the work throws, but the exception then leaves the
        // method before the final Save.
        SaveService.DisableSave();
        try
        {
            work();
        }
        finally
        {
            SaveService.EnableSave();
        }
        SaveService.Save();
    }

    void ShowMenuOf(string zoneId, string title)
    {
        if (Zones.Find(zoneId) is not KinetraZoneController zone)
            return;
        ZoneMenu.Show(zone);
        Log.Info($"#HACK# Showing {title} Menu");
    }
}
