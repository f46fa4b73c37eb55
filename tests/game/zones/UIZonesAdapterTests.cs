/*
 * Checks what UIZonesAdapter makes of zones for the menus: formatted upgrade values, sums over
 * workplaces, claimable prizes and the gem price of finishing early. Each test first shapes its
 * designs in the fixture with AddTier and Design, then builds zones from them, because a zone gets
 * its upgrades from the tiers its design names. The adapter comes from the same fixture, so it
 * sees those zones and designs.
 */
using NSubstitute;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Zones;

public sealed class UIZonesAdapterTests : IDisposable
{
    readonly ZonesFixture studio = new();
    readonly UIZonesAdapter adapter;

    public UIZonesAdapterTests() => adapter = studio.Get<UIZonesAdapter>();

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("PERCENTAGE", .2f, "+20%")]
    [InlineData("RAW", 2.5f, "2.5")]
    [InlineData("RAW", 1300, "1,300")]
    public void An_upgrade_shows_what_its_next_level_gives(string valueType, float next, string shown)
    {
        // The values are listed by level. The upgrade starts at level 0, so the next level gives
        // the second value: .2 shown as a percentage is +20%.
        studio.AddTier("TIER", "LIGHTS", 0, next);
        studio.GameData.upgrades["LIGHTS"].valueTypeRaw = valueType;
        studio.Design("HQ").tiers = ["TIER"];
        Assert.Equal(shown, adapter.GetUpgradeValueFormatted(Assert.Single(studio.Build("HQ", level: 1).Upgrades.Upgrades)));
    }

    [Fact]
    public void An_upgrade_that_is_sold_out_shows_what_it_gives_already()
    {
        studio.AddTier("TIER", "LIGHTS", 0, 10, 20, 30);
        studio.Design("HQ").tiers = ["TIER"];
        var upgrade = Assert.Single(studio.Build("HQ", level: 1).Upgrades.Upgrades);
        // Level 2 stands for the third of 0, 10, 20, 30. The expected 20 is thus the present
        // value, where a look ahead would give 30.
        upgrade.SetLevel(2);
        Assert.Equal("20", adapter.GetUpgradeValueFormatted(upgrade));
    }

    [Fact]
    public void Workplaces_add_up_what_they_give()
    {
        studio.AddTier("TIER", "CONTRACTS", 0, 1.5f);
        // The first name yields no line in the expected lists, while HYPE_TIME, which no upgrade
        // feeds, still appears with 0.
        studio.GameData.improvementTiers["TIER"].infoData = ["RESOURCE_PRODUCTION", "OUTSOURCING", "HYPE_TIME"];
        studio.Design("DESK").tiers = studio.Design("CHAIR").tiers = studio.Design("LAMP").tiers = ["TIER"];
        var house = studio.Build("HOUSE", level: 1);
        KinetraZoneController[] rooms = [studio.Build("DESK", 1, house), studio.Build("CHAIR", 1, house), studio.Build("LAMP", 0, house)];
        // LAMP's upgrade rises too although LAMP is at level 0. The house still sums to 3, from
        // 1.5 each for DESK and CHAIR, so an unbuilt workplace adds nothing.
        foreach (var room in rooms)
            room.Upgrades.Upgrades[0].LevelUp();

        Assert.Equal(["icon_outsourcing 1.5", "icon_hype_time 0"], adapter.GetUpgradeInfoData(rooms[0]).Select(Line));
        Assert.Equal(["icon_outsourcing 3", "icon_hype_time 0"], adapter.GetChildrenSummatoryUpgradeInfoData(house).Select(Line));
        // Two rooms are built, one can still be built, and LAMP is third, which is index 2
        // counting from 0.
        Assert.Equal(
            (2, 1, 2), (adapter.GetBuiltChildren(house), adapter.GetBuildableChildren(house), adapter.GetIndexInHierarchy(rooms[2])));

        static string Line(UIZonesAdapter.UpgradeInfoData line) => $"{line.iconName} {line.value}";
    }

    [Fact]
    public void Prizes_are_claimed_until_they_are_given()
    {
        studio.AddTier("TIER", "LIGHTS", 0);
        // The prize is due at half of the tier's progress, which the one purchase below passes.
        studio.GameData.improvementTiers["TIER"].progressPrizes = [.5f];
        studio.Design("HQ").tiers = ["TIER"];
        var zone = studio.Build("HQ", level: 1);
        Assert.False(adapter.CheckClaimRewards("HQ_1", out _, out _, out _));
        var lights = zone.Upgrades.Upgrades[0];
        lights.LevelUp();
        Assert.True(adapter.CheckClaimRewards(lights.parentZoneId, out var tier, out var prize, out UpgradeTierStaticModel design));
        // Tier and prize are both indexes from 0, so the first prize of the first tier reads as 0,
        // 0.
        Assert.Equal((0, 0, "TIER"), (tier, prize, design.id));
        // Claiming does not mark the prize by itself; once its index is stored here, the same
        // question yields false.
        zone.Upgrades.SetLastPrizeGiven(prize);
        Assert.False(adapter.CheckClaimRewards("HQ_1", out _, out _, out _));
    }

    [Fact]
    public void Waiting_costs_gems_except_in_the_lesson_about_it()
    {
        var script = studio.Build("F01_R_SCRIPT");
        script.Build.LevelUp();
        // Half a second into the work, so there is still time left to pay for.
        studio.Zones.Tick(.5f);
        Assert.Equal(10, adapter.GetFinishCost(script));
        // The building job is left as it was, so the change from 10 to 0 comes from the lesson
        // alone.
        studio.Tutorials.CurrentTutorial.Returns(eKinetraTutorial.Tutorial06);
        Assert.Equal(0, adapter.GetFinishCost(script));
    }
}
