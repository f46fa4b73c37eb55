/*
 * Checks the rules for starting a build, for finishing it at once with gems, and for what a
 * building shows meanwhile. TryStartLevelUp tests the obstacles, takes the money and occupies a
 * builder, while FinishNow goes through a popup and a server request that need a Step to complete.
 * Many tests begin the build with zone.Build.LevelUp instead, which goes round the service with
 * its payment and its guard against double clicks.
 */
using NSubstitute;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneLevelUpTests : IDisposable
{
    readonly ZonesFixture studio = new();
    readonly ZoneLevelUpService levelUps;

    public ZoneLevelUpTests() => levelUps = studio.Get<ZoneLevelUpService>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_building_is_paid_and_then_rises()
    {
        // The first level costs 100 and the second 200, so 350 falls to 250 and then to 50. The
        // ten seconds between them finish the first build and free the builder for the second.
        studio.Earn(350);
        var headquarters = studio.Build("HQ");
        Assert.True(levelUps.TryStartLevelUp(headquarters));
        Assert.Equal((250, true), (studio.Money.MoneyAmount, headquarters.IsBuilding));
        Assert.Same(headquarters, studio.Builders.All[0].WorkingZone);
        studio.Step(seconds: 10);
        Assert.Equal((1, true), (headquarters.Level, studio.Builders.ThereIsAnyIdle));
        Assert.True(levelUps.TryStartLevelUp(headquarters));
        Assert.Equal(50, studio.Money.MoneyAmount);
    }

    [Theory]
    [InlineData("too poor")]
    [InlineData("being built")]
    [InlineData("at its highest level")]
    [InlineData("no builder")]
    [InlineData("in something that isn't built")]
    [InlineData("not improved enough")]
    [InlineData("asks for more")]
    public void A_building_that_may_not_rise_costs_nothing(string obstacle)
    {
        // Rising from level 1 to 2 costs 200, so 199 is one short. The other cases get 1000, so
        // that money can't be what stops them.
        studio.Earn(obstacle == "too poor" ? 199 : 1000);
        studio.AddTier("TIER", "LIGHTS", 0);
        var design = studio.Design("HQ");
        design.tiers = obstacle == "not improved enough" ? ["TIER"] : null;
        if (obstacle == "asks for more")
            (design.prerequisitesLevels, design.prerequisites, design.prerequisitesValues) = ([2], "[FILMS]", "[1]");
        // A parent at level 0 isn't built yet, and that alone must keep the building inside it
        // from rising.
        var parent = studio.Build("LOT", level: obstacle == "in something that isn't built" ? 0 : 1);
        var zone = studio.Build("HQ", level: obstacle == "at its highest level" ? 3 : 1, parent);
        if (obstacle == "being built")
            zone.Build.LevelUp();
        if (obstacle == "no builder")
            studio.Builders.All.Clear();

        // After four seconds a running build has made some progress, so a refused call that
        // started it over would show. Money and progress are read after this step, which leaves
        // only the call itself to change them.
        studio.Step(seconds: 4);
        var (money, progress) = (studio.Money.MoneyAmount, zone.Build.Progress);
        Assert.False(levelUps.TryStartLevelUp(zone));
        Assert.Equal((money, progress), (studio.Money.MoneyAmount, zone.Build.Progress));
    }

    [Fact]
    public void Workplaces_are_free_and_need_no_builder()
    {
        studio.Builders.All.Clear();
        // Costs are listed by the level the desk rises from: 0 to set it up and 20 for the next.
        // It begins with no builders and nothing earned, while the ordinary LOT at the end is
        // refused in the same state.
        studio.Design("DESK").moneyCost = [0, 20];
        var desk = studio.Build("DESK", parent: studio.Build("HQ", level: 1));
        Assert.True(levelUps.TryStartLevelUp(desk));
        Assert.True(desk.IsBuilding);
        Assert.False(levelUps.TryStartLevelUp(studio.Build("LOT")));
    }

    [Fact]
    public void Gems_finish_the_build_that_was_clicked()
    {
        var refreshed = 0;
        var zone = studio.Build("HQ");
        zone.Build.LevelUp();
        // The answer is prepared before FinishNow, because the request goes out during the Step.
        // One request must finish the build and call the refresh once.
        studio.Web.Accept();
        levelUps.FinishNow(zone, () => refreshed++);
        studio.Step();
        Assert.Equal((1, 1), (zone.Level, refreshed));
        Assert.Equal(["User/UsePremium"], studio.Web.Asked);
    }

    [Fact]
    public void A_double_click_begins_a_build_but_pays_no_gems()
    {
        studio.Earn(1000);
        var zone = studio.Build("HQ");
        Assert.True(levelUps.TryStartLevelUp(zone));
        // This comes in the same moment as the start, like the second half of a double click, so
        // it has to be ignored: the build goes on and the server isn't asked.
        levelUps.FinishNow(zone, () => { });
        studio.Step();
        Assert.True(zone.IsBuilding);
        Assert.Empty(studio.Web.Asked);
    }

    [Fact]
    public void Nothing_is_paid_when_the_builders_are_faster_than_the_popup()
    {
        var refreshed = 0;
        var zone = studio.Build("HQ");
        zone.Build.LevelUp();
        levelUps.FinishNow(zone, () => refreshed++);
        // Ticking only the buildings ends the build after FinishNow was called but before the
        // popup gets its turn in Step. The popup must then close and the menu refresh, without a
        // request.
        studio.Zones.Tick(10);
        studio.Step();
        Assert.Equal((1, 1, false), (zone.Level, refreshed, studio.Get<TestLoadingPopup>().IsOpen));
        Assert.Empty(studio.Web.Asked);
    }

    [Fact]
    public void A_late_payment_finishes_nothing_else()
    {
        var refreshed = 0;
        var zone = studio.Build("HQ");
        zone.Build.LevelUp();
        // The build ends by itself while the request is under way. The payment that arrives
        // afterwards must not raise the building again, so the level is 1 and not 2.
        studio.Web.Accept(before: () => studio.Zones.Tick(10));
        levelUps.FinishNow(zone, () => refreshed++);
        studio.Step();
        Assert.Equal((1, 1), (zone.Level, refreshed));
    }

    [Fact]
    public void The_lesson_about_scripts_gives_the_time_for_free()
    {
        studio.Tutorials.CurrentTutorial.Returns(eKinetraTutorial.Tutorial06);
        var zone = studio.Build("F01_R_SCRIPT");
        zone.Build.LevelUp();
        // With this tutorial running and asksServerWhenFree off, the build ends inside the call.
        // No Step follows and no server answer is prepared.
        levelUps.FinishNow(zone, () => { }, asksServerWhenFree: false);
        Assert.Equal(1, zone.Level);
    }

    [Fact]
    public void What_is_seen_follows_the_build()
    {
        var statistics = studio.Get<IStatisticsSystem>();
        // Level 1 asks for two FILMS. Until then the view shows a plain level 0, and once the
        // statistic is 2 a redraw turns it into a buildable lot.
        var design = studio.Design("HQ");
        (design.prerequisitesLevels, design.prerequisites, design.prerequisitesValues) = ([1], "[FILMS]", "[2]");
        var view = new TestZoneView();
        var zone = studio.Build("HQ", view: view);
        Assert.Equal(["level 0", "no scaffolding"], view.Look());
        statistics.SetInt("FILMS", 2);
        zone.ShowViewCurrentLevel();
        Assert.Equal(["buildable lot", "no scaffolding"], view.Look());

        // The first build shows a construction site in place of the building. From level 1 on, the
        // old level stays visible behind scaffolding.
        zone.Build.LevelUp();
        Assert.Equal(["construction"], view.Look());
        zone.Build.FinishBuildingProcess();
        Assert.Equal(["no scaffolding", "level 1"], view.Look());
        zone.Build.LevelUp();
        Assert.Equal(["scaffolding", "level 1"], view.Look());

        var inner = new TestZoneView();
        // The desk stands in a LOT at level 0, so its own view must not be touched at all.
        var desk = studio.Build("DESK", parent: studio.Build("LOT"), view: inner);
        desk.ShowViewCurrentLevel();
        Assert.Empty(inner.Look());
    }

    [Fact]
    public void Places_are_found_in_a_building_first_and_then_in_its_workplaces()
    {
        // The building gets a single IDLE place, so a search for an EMPLOYEE place has to go down
        // to the desk. The desk brings two places by default, which is why it is listed twice
        // after its parent.
        var headquarters = studio.Build("HQ", level: 1, view: new TestZoneView { Slots = [new TestPlace(eSlotType.IDLE)] });
        var desk = studio.Build("DESK", level: 1, headquarters);
        Assert.Same(desk, headquarters.FindSlotInHierarchy(slot => slot.Type == (int)eSlotType.EMPLOYEE)!.ownerZone);
        Assert.Equal([headquarters, desk, desk], headquarters.FindSlotsInHierarchy(_ => true).Select(slot => slot.ownerZone));
    }

    [Fact]
    public void Designs_that_nobody_knows_make_no_building() => Assert.Null(studio.Zones.Create("HQ_1", "UNKNOWN"));
}
