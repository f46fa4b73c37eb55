/*
 * Plays the developer scene for buildings through its buttons and checks the labels it writes.
 * Each test starts in a freshly opened scene with three buildings, selects one by its cell (a new
 * building gets cell 3), clicks an action, then reads the Result, Stats, TimeLeft and Resources
 * labels. Those properties look the label up at each read, so they show the state after the last
 * click. Time passes only through the player's clicks and waits, which lets the tests count on
 * building times and boosts.
 */
using orvanta;
using Orvanta.Core;

namespace Orvanta.Game.Tests.DevTools;

public sealed class BuildingsSceneTests() : PlayedScene("buildings")
{
    const string Nothing = "NO BUILDING SELECTED";

    string Result => TextsOf("Result")[0];

    string Stats => TextsOf("Stats")[0];

    string TimeLeft => TextsOf("TimeLeft")[0];

    string Resources => TextsOf("Resources")[0];

    [Fact]
    public void It_opens_with_three_buildings_and_nothing_to_act_on()
    {
        Assert.Equal(["Building MAIN_BUILDING", "Building FIRST_SAWMILL", "Building FIRST_MINE"], TextsOf("Buildings"));
        Assert.Equal(("", Nothing, Nothing), (Result, Stats, TimeLeft));
        Assert.EndsWith("wood: 2000, gold: 1000", Resources);

        foreach (var button in (string[])["Build", "BuildInstantly", "Cancel", "FinishInstantly", "Collect", "Boost"])
        {
            // The label is emptied before each click because the six errors are alike: without
            // this, the message of the previous button would satisfy the check for a button that
            // did nothing.
            Engine.FindOnScreen("Result").Get<Label>()!.Text = "";
            Player.Click(button + "Button", .2f);
            Assert.Equal("ERROR: " + Nothing, Result);
        }
    }

    [Fact]
    public void A_level_is_paid_refused_while_under_way_and_finished_by_itself()
    {
        Player.Click("Cell 1");
        Player.Click("BuildButton", .1f);
        Assert.EndsWith("wood: 1800, gold: 900", Resources);
        // The click lets .1 seconds pass, so the 30-second countdown may already read 29.
        Assert.Matches(@"^BUILD TIME LEFT: (29|30)s, BOOST TIME LEFT: 0s$", TimeLeft);

        Player.Click("BuildButton");
        Assert.Equal($"ERROR: {ErrorCodes.BuildingStateInvalid}", Result);
        Assert.Equal("FIRST_SAWMILL, template: SAWMILL, level: 0", Stats);

        Player.Wait(30);
        // The last thing Result held was the refusal, so SUCCESS here can only come from the first
        // order completing after its 30 seconds. The price is not taken again: 2000 - 200 wood and
        // 1000 - 100 gold still stand.
        Assert.Equal(("SUCCESS", "FIRST_SAWMILL, template: SAWMILL, level: 1"), (Result, Stats));
        Assert.EndsWith("wood: 1800, gold: 900", Resources);
    }

    [Fact]
    public void A_canceled_creation_keeps_its_row_and_loses_the_selection()
    {
        Player.Click("TemplateDropdown");
        Player.Click("MINE");
        Player.Click("CreateButton");
        Player.Click("Cell 3");
        Assert.Matches("^ID.+, template: MINE, level: -1$", Stats);

        Player.Click("CancelButton");

        Assert.Equal(("SUCCESS", Nothing), (Result, Stats));
        // Three buildings at the start plus the canceled one, whose row remains although nothing
        // is selected any more.
        Assert.Equal(4, TextsOf("Buildings").Length);
    }

    [Theory]
    [InlineData("BuildInstantlyButton")]
    [InlineData("BuildButton", "FinishInstantlyButton")]
    public void Gems_raise_a_level_at_once_and_the_account_keeps_them(params string[] buttons)
    {
        var gems = Studio.Server.Gems;
        Player.Click("Cell 2");

        foreach (var button in buttons)
            Player.Click(button);

        Assert.Equal(("SUCCESS", "FIRST_MINE, template: MINE, level: 1"), (Result, Stats));
        // The scene's own count of gems drops into the nineties, while the server's count, read
        // before the first click, must stay the same.
        Assert.Matches(@"gems: 9\d,", Resources);
        Assert.Equal(gems, Studio.Server.Gems);
    }

    [Fact]
    public void A_new_building_produces_and_its_boost_runs_out()
    {
        Player.Click("CreateInstantlyButton");
        Player.Click("Cell 3");
        Player.Click("BoostButton");
        Assert.Matches(@"^BUILD TIME LEFT: 0s, BOOST TIME LEFT: 5\ds$", TimeLeft);

        Player.Wait(20);
        Player.Click("CollectButton");
        // Twenty seconds with the boost bring forty-odd wood, and the digit left open absorbs the
        // time the clicks take.
        Assert.Matches(@"^SUCCESS, resources collected: 4\d, resource id: wood$", Result);
        Assert.Empty(Player.SaveWideAndTall("scene-buildings"));

        // Together with the 20 seconds above this makes at least 65, more than the 50 to 59 the
        // boost had left.
        Player.Wait(45);
        Assert.False(Studio.Game.Get<BuildingSystem>().buildings[3].IsBoosted);
    }

    [Fact]
    public void What_is_collected_stays_with_the_player()
    {
        Player.Click("Cell 1");
        Player.Click("CollectButton");
        Assert.Equal("SUCCESS, resources collected: 200, resource id: wood", Result);
        Assert.EndsWith("wood: 2200, gold: 1000", Resources);

        Player.Click("BuildButton");
        // 2200 - 200 wood and 1000 - 100 gold: the price comes off the collected sum, so the 200
        // wood were really credited and not just displayed.
        Assert.EndsWith("wood: 2000, gold: 900", Resources);
    }

    [Fact]
    public void A_builder_builds_one_house_at_a_time()
    {
        Assert.Contains("builder: 1,", Resources);
        Player.Click("Cell 1");
        Player.Click("BuildButton");
        Assert.Contains("builder: 0,", Resources);

        Player.Click("Cell 2");
        Player.Click("BuildButton");
        Assert.Equal($"ERROR: {ErrorCodes.BuildingsWorkerNotAvailable}", Result);

        // The first house needs 30 seconds; only then is the builder back and the order refused
        // above accepted for the same selected cell.
        Player.Wait(30);
        Assert.Contains("builder: 1,", Resources);
        Player.Click("BuildButton");
        Assert.Equal("SUCCESS", Result);
    }

    [Fact]
    public void A_restart_comes_back_to_the_scene()
    {
        // Kept from before the restart to prove that the old menu is gone, and that the click
        // below reaches a newly made one.
        var before = Engine.Scenes.Find<CityBuildingMenu>()!;

        Studio.Minimize(TimeSpan.FromMinutes(2));

        Assert.False(before.IsAlive);
        Player.Click("Cell 0");
        Assert.StartsWith("MAIN_BUILDING", Stats);
    }
}
