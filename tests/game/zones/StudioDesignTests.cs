/*
 * Plays the studio's design data through the level-up rules and checks that its numbers and names
 * make sense to the game. The constructor loads the buildings for each test, since xUnit makes a
 * new instance, with a fixture of its own, every time. One test builds the zones and raises them
 * until none is left waiting. The other two read the loaded models: costs and durations must rise,
 * and names must turn into known enum values.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Zones;

/// <summary>Holds the studio's own design data against what the game can make of it.</summary>
public sealed class StudioDesignTests : IDisposable
{
    readonly ZonesFixture studio = new();

    public StudioDesignTests() => studio.GameData.LoadBuildings();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Every_building_can_be_raised_to_its_highest_level_with_its_workplaces()
    {
        studio.Earn(1e9);
        // Research is marked as done beforehand, so that a missing investigation is not what holds
        // a zone back.
        foreach (var research in DesignData.Read<object>("investigations").Keys)
            studio.Get<IStatisticsSystem>().SetInt(research + "_INVESTIGATION_RESEARCHED", 1);
        var levelUps = studio.Get<ZoneLevelUpService>();
        var buildings = studio.GameData.zones.Keys.Where(id => !id.Contains("_BOOTH_")).Select(id => studio.Build(id)).ToList();
        // Buildings are made first because a workplace needs its parent: F01_R_SCRIPT_BOOTH_01
        // goes to the building whose ID, followed by _BOOTH_, begins its own id.
        var workplaces = studio.GameData.zones.Keys.Where(id => id.Contains("_BOOTH_"))
            .Select(id => studio.Build(
                id, parent: buildings.Find(building => id.StartsWith(building.ID + "_BOOTH_", StringComparison.Ordinal))!)).ToList();

        var waiting = new List<KinetraZoneController>([.. buildings, .. workplaces]);
        while (waiting.Count > 0)
        {
            // The predicate also does the work: it raises a zone by at most one level and keeps
            // those that rose. A zone that depends on another gets its next try in a later pass.
            var risen = waiting.FindAll(zone =>
            {
                // Improvements are bought up to their limit before the zone itself tries to rise;
                // an unbuilt zone skips this.
                foreach (var upgrade in zone.Upgrades.Upgrades)
                    while (zone.IsBuilt && !upgrade.IsAtMaxLevel)
                        upgrade.LevelUp();
                if (!levelUps.TryStartLevelUp(zone))
                    return false;
                zone.Build.FinishBuildingProcess();
                return true;
            });
            // A pass in which nothing rises would repeat forever, so the test fails here and names
            // the zones that are stuck.
            Assert.True(risen.Count > 0, "Nothing can rise any more: " + string.Join(", ", waiting.Select(zone => zone.ID)));
            waiting.RemoveAll(zone => zone.IsAtMaxLevel);
        }

        Assert.All(workplaces, workplace => Assert.True(workplace.Employees.HasEmployees));
        Assert.All(workplaces, workplace => Assert.Equal(0, workplace.Model.GetBuildCost(0)));
    }

    [Fact]
    public void Every_level_costs_more_and_takes_longer_than_the_one_before()
    {
        Assert.All(studio.GameData.zones.Values, zone =>
        {
            AssertRising(zone.moneyCost);
            AssertRising(zone.buildDuration!);
        });
        Assert.All(studio.GameData.upgrades.Values, upgrade => AssertRising(upgrade.levelUpCost));

        // Pairs each value with the one after it: 10, 20, 40 gives (10, 20) and (20, 40). Equal
        // neighbours fail, while a list of one value has no pairs and passes.
        static void AssertRising(float[] levels) => Assert.All(levels.Zip(levels.Skip(1)), step => Assert.True(step.First < step.Second));
    }

    [Fact]
    public void Every_name_in_the_designs_is_one_that_the_game_knows()
    {
        Assert.All(studio.GameData.upgrades.Values, upgrade =>
        {
            Assert.NotEqual(eSystemType.NONE, upgrade.systemType);
            Assert.NotEqual(eSubSystemType.NONE, upgrade.subSystemType);
            Assert.NotEqual(eScopeType.NONE, upgrade.scopeType);
            // The raw text must come back as the enum value's own name, so a text that resolved to
            // some other value is caught.
            Assert.Equal(upgrade.resourceTypeRaw, upgrade.resourceType.ToString());
            Assert.Equal(upgrade.valueTypeRaw, upgrade.valueType.ToString());
        });
        Assert.All(
            studio.GameData.improvementTiers.Values.SelectMany(tier => tier.infoData), name => Enum.Parse<eUpgradeInfoDataType>(name));
        Assert.All(studio.GameData.zones.Values, zone =>
        {
            // Parse throws on a name that the enum lacks, and the comparison also refuses UNKNOWN
            // when a design spells it out.
            Assert.NotEqual(eKinetraZoneType.UNKNOWN, Enum.Parse<eKinetraZoneType>(zone.controllerType));
            Assert.Equal(zone.employeePeopleTypeRaw == "", zone.employeeType == eKinetraPeopleType.UNKNOWN);
        });
    }
}
