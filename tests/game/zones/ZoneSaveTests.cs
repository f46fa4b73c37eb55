/*
 * Checks what the zone save service writes and how saved records bring zones back. A test builds
 * its zones with a ZonesFixture of its own, then either saves them or passes a handwritten record
 * to Load, and reads the outcome from the same zone objects. Records are keyed by zone id, which
 * the fixture forms from the design id and "_1", so the zone is built before its record is loaded.
 */
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneSaveTests : IDisposable
{
    readonly ZonesFixture studio = new();

    IZonesSystemSaveService Saves => studio.Get<IZonesSystemSaveService>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Only_what_is_built_or_being_built_is_stored()
    {
        studio.Build("LOT");
        var house = studio.Build("HOUSE");
        // ROOM has a level, but as a child of HOUSE it gets no key of its own among the saved
        // zones.
        studio.Build("ROOM", level: 2, house);
        studio.Build("HQ", level: 1);
        // HOUSE is still at level 0 and is stored for its running job alone. The tick puts 4 of
        // the job's 10 seconds behind it, hence level 0 with timeElapsed 4.
        house.Build.LevelUp();
        studio.Zones.Tick(4);

        var saved = Saves.Save();
        Assert.Equal(["HOUSE_1", "HQ_1"], saved.Keys);
        var record = saved["HOUSE_1"];
        Assert.Equal(
            ("HOUSE", 0, 4f, "", null),
            (record.templateId, record.level, record.buildJob!.timeElapsed, record.tier.id, record.premiumUpgrade));
    }

    [Fact]
    public void A_building_comes_back_with_the_improvements_of_its_level()
    {
        studio.AddTier("TIER_1", "LIGHTS", 0);
        studio.AddTier("TIER_2", "CAMERAS", 0);
        studio.GameData.upgrades["STATUE"] = new UpgradeStaticModel { id = "STATUE", isPremium = true, maxLevel = 1 };
        // Build makes a default design just for ids it doesn't know, so tiers set here, before
        // building, are those that HQ gets.
        var design = studio.Design("HQ");
        (design.tiers, design.premiumUpgrade) = (["TIER_1", "TIER_2"], "STATUE");
        var (view, otherView) = (new TestZoneView(), new TestZoneView());
        var (zone, other) = (studio.Build("HQ", view: view), studio.Build("LOT", view: otherView));
        Assert.Equal(["LIGHTS"], zone.Upgrades.Upgrades.Select(upgrade => upgrade.ID));

        Load(new KinetraZonePersistentModel
        {
            id = "HQ_1", level = 3, buildJob = new() { duration = 10, timeElapsed = 10 },
            tier = new() { id = "TIER_2", upgrades = [new() { id = "CAMERAS", level = 3 }] },
            premiumUpgrade = new() { id = "STATUE", level = 1 },
        });
        var cameras = Assert.Single(zone.Upgrades.Upgrades);
        // The job was saved with 10 of 10 seconds, so no building work is left. CAMERAS at level 3
        // lies halfway between the tier limits 2 and 4 that AddTier sets, which agrees with a
        // progress of 0.5.
        Assert.Equal((3, false, "CAMERAS", 3, .5f), (zone.Level, zone.IsBuilding, cameras.ID, cameras.Level, zone.Upgrades.Progress));
        Assert.Contains("premium upgrade", view.Shown);
        Assert.Equal(0, other.Level);
        Assert.True(studio.MustScanOnZoneBuilt);
        // The fixture's Rebuild logs "ways found" only while MustScanOnZoneBuilt is true, so a
        // missing entry means that restoring zones led to no scan, though the flag is set again
        // afterwards.
        Assert.DoesNotContain("ways found", studio.Heard);
    }

    [Fact]
    public void Improved_workshops_earn_again_after_a_restart()
    {
        studio.AddTier("TIER", "CONTRACTS", 5, 8);
        studio.Design("PHOTO", eKinetraZoneType.RESOURCE).tiers = ["TIER"];
        studio.Build("PHOTO");
        Load(new KinetraZonePersistentModel
        {
            id = "PHOTO_1", level = 1, tier = new() { id = "TIER", upgrades = [new() { id = "CONTRACTS" }] },
        });
        // Build empties the log when it ends, so this call stems from loading. The income of 5 is
        // the first entry of bonusValue, as the record gives CONTRACTS no level.
        Assert.Contains("EconomyBalanceService.AddExternalIncome PHOTO 5", studio.Heard);
    }

    [Fact]
    public void Nobody_builds_a_level_that_has_left_the_design()
    {
        var zone = studio.Build("HQ");
        // Level 3 is the last of the design, so the saved job, at 4 of 10 seconds, has no level to
        // lead to. It must be dropped, and no builder may stay tied to it.
        Load(new KinetraZonePersistentModel { id = "HQ_1", level = 3, buildJob = new() { duration = 10, timeElapsed = 4 } });
        Assert.Equal((3, false, true), (zone.Level, zone.IsBuilding, studio.Builders.ThereIsAnyIdle));
    }

    [Fact]
    public void An_error_while_loading_doesnt_freeze_the_ways()
    {
        studio.Build("HQ");
        // The null record makes Load throw midway. The flag must be true even then, or later
        // buildings would be left out of the pathfinding.
        Assert.ThrowsAny<Exception>(() => Saves.Load(new Dictionary<string, KinetraZonePersistentModel> { ["HQ_1"] = null! }));
        Assert.True(studio.MustScanOnZoneBuilt);
    }

    void Load(KinetraZonePersistentModel saved) => Saves.Load(new Dictionary<string, KinetraZonePersistentModel> { [saved.id] = saved });
}
