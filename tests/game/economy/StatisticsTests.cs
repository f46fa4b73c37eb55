/*
 * Checks the statistics store, the progress services that write to it, and the requirements of
 * zones and upgrades that read from it. The constructor adds test zones, both requisites services
 * and a list of builders to an economy fixture. Tests build zones at a chosen level, report or set
 * progress, and then read the numbers or ask whether a level's requirements are met.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Game.Tests.Zones;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Economy;

public sealed class StatisticsTests : IDisposable
{
    readonly EconomyFixture economy;
    readonly IZonesSystem zones;
    readonly KinetraStatisticsService progress;

    public StatisticsTests()
    {
        economy = new EconomyFixture(builder =>
        {
            builder.RegisterModule<TestZonesInstaller>();
            builder.BindSingle<IZonesRequisitesService, ZonesRequisitesService>();
            builder.BindSingle<IUpgradeRequisitesService, UpgradeRequisitesService>();
            // One shared instance, so a test that clears its All list takes the builders away from
            // the requisites services as well.
            builder.BindSingle<TestBuilders>();
            builder.RegisterInstance(Substitute.For<IContactListService>());
        });
        zones = economy.Studio.Get<IZonesSystem>();
        progress = economy.Studio.Get<KinetraStatisticsService>();
    }

    IStatisticsSystem Statistics => economy.Statistics;

    public void Dispose() => economy.Dispose();

    [Fact]
    public void Zones_are_counted_by_the_highest_level_they_reached()
    {
        var (first, second) = (zones.Build("F01", level: 2, type: "Local"), zones.Build("F02", level: 4, type: "Local"));
        zones.Build("HQ", level: 5);
        // The level 4 zone is reported before the level 2 zone, so LOCAL_LVL has to keep the
        // higher value. A zone also counts for the levels below its own: one reached level 4, two
        // reached level 2.
        progress.SetZoneStatistics(second);
        progress.SetZoneStatistics(first);
        Assert.Equal([4, 1, 2], Read("LOCAL_LVL", "LOCAL_LVL_4_COUNT", "LOCAL_LVL_2_COUNT"));

        first.AddUpgrade("A X X GLOBAL", 0, 1, 2, 3).SetLevel(3);
        var upgrade = first.AddUpgrade("b X X GLOBAL", 0, 1, 2, 3);
        upgrade.SetLevel(2);
        // Only the second upgrade is reported, but the total adds up those of the zone, 3 + 2 = 5.
        // The id's small "b" becomes a capital in the statistic's name.
        progress.SetZoneUpgradeStatistics(first, upgrade);
        Assert.Equal([2, 5], Read("LOCAL_UPGRADE_B X X GLOBAL_LVL", "LOCAL_UPGRADE_TOTAL_LVL"));
    }

    [Fact]
    public void A_research_is_known_once_and_counted_each_time()
    {
        var research = new InvestigationStaticModel { Id = "I_Spy" };
        progress.SetInvestigationStatistics(research);
        progress.SetInvestigationStatistics(research);
        Assert.Equal([2, 1], Read("TOTAL_INVESTIGATIONS_RESEARCHED_AMOUNT", "I_Spy_INVESTIGATION_RESEARCHED"));
    }

    [Fact]
    public void The_save_keeps_what_was_reached_when_it_was_written()
    {
        Statistics.AddInt("A", 2);
        Statistics.AddFloat("B", .5f);
        Statistics.Save();
        // Brings A to 7 in memory only. Initialize reads the save again, so the 2 that was written
        // comes back.
        Statistics.AddInt("A", 5);
        Statistics.Initialize();
        Assert.Equal((2, .5f), (Statistics.GetInt("A"), Statistics.GetFloat("B")));
        Statistics.Dispose();
        Assert.Equal(2, economy.SavedStatistics.intValues["A"]);
    }

    [Theory]
    [InlineData(2, true, eRequirementResult.PREREQUISITES_NOT_MET)]
    [InlineData(3, true, eRequirementResult.OK)]
    [InlineData(3, false, eRequirementResult.NO_BUILDERS_AVAILABLE)]
    public void A_level_asks_for_progress_first_and_for_builders_then(int films, bool hasBuilder, eRequirementResult expected)
    {
        if (!hasBuilder)
            economy.Studio.Get<TestBuilders>().All.Clear();
        Statistics.SetInt("FILMS", films);
        var zone = zones.Build("HQ");
        // The key is the level to be reached. The threshold of 2.5 is compared as a fraction: 2
        // films fall short, 3 are enough, and then the builders decide.
        zone.Prerequisites[2] = new PrerequisitesSetup(["FILMS"], [2.5f]);
        Assert.Equal(expected, economy.Studio.Get<IZonesRequisitesService>().MeetRequirements(zone, 2));
    }

    [Fact]
    public void Builders_matter_only_to_levels_that_ask_for_something_and_take_time()
    {
        var requirements = economy.Studio.Get<IZonesRequisitesService>();
        economy.Studio.Get<TestBuilders>().All.Clear();
        var young = zones.Build("YOUNG", level: 1);
        // Without an entry for the level, no builder is needed. An empty entry, as set next, asks
        // for no statistics but does bring the builders into play.
        Assert.Equal(eRequirementResult.OK, requirements.MeetRequirements(young, 2));
        young.Prerequisites[2] = new PrerequisitesSetup([], []);
        Assert.Equal(eRequirementResult.NO_BUILDERS_AVAILABLE, requirements.MeetRequirements(young, 2));

        var zone = zones.Build("HQ", level: 4);
        // Level 5 has an empty entry too, but its build duration in the test template is 0, so the
        // missing builders do not matter.
        zone.Prerequisites[5] = new PrerequisitesSetup([], []);
        Assert.Equal(eRequirementResult.OK, requirements.MeetRequirements(zone, 5));
        Assert.True(requirements.MeetBuildingRequirements(zone));
        // MeetBuildingRequirements looks at the entry for level 1, although this zone already
        // stands at level 4.
        zone.Prerequisites[1] = new PrerequisitesSetup(["FILMS"], [1]);
        Assert.False(requirements.MeetBuildingRequirements(zone));
    }

    [Fact]
    public void Upgrades_may_ask_for_progress_as_well()
    {
        var requirements = economy.Studio.Get<IUpgradeRequisitesService>();
        var upgrade = zones.Build("HQ").AddUpgrade("A X X GLOBAL", 0, 1);
        upgrade.PrerequisitesByLevel[1] = new PrerequisitesSetup(["FILMS"], [1]);
        Assert.False(requirements.MeetRequirements("HQ", upgrade, 1));
        // Level 2 has no entry and "NOWHERE" is no existing zone; both count as met.
        Assert.True(requirements.MeetRequirements("HQ", upgrade, 2));
        Assert.True(requirements.MeetRequirements("NOWHERE", upgrade, 1));
    }

    IEnumerable<int> Read(params string[] ids) => ids.Select(Statistics.GetInt);
}
