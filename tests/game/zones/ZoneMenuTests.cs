/*
 * Plays through the menus of buildings as a player would: a test builds a zone, opens its menu,
 * clicks buttons by name, and checks texts, money, levels and the menu on top. The helpers at the
 * end bring the screen to common starting points. The screen begins with 100,000 in money and a
 * free builder. Menus take up changes made behind their back only after a Wait or a Refresh, so
 * these come between a change and its check. Server answers must be prepared before the click that
 * asks for them.
 */
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneMenuTests : IDisposable
{
    readonly StudioScreen studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_lot_is_built_and_then_shows_who_may_work_there()
    {
        var set = studio.Build("F01_LOCAL01", level: 0);
        studio.Open(set);
        studio.Click("BuildButton");
        // The set costs 500, so 100,000 becomes 99,500, and the only builder is taken.
        Assert.Equal((99_500, true, false), (studio.Money.MoneyAmount, set.IsBuilding, studio.Builders.ThereIsAnyIdle));
        studio.Wait(seconds: 10);
        Assert.Equal((1, true), (set.Level, studio.Builders.ThereIsAnyIdle));
        // Nothing was clicked since the build began: when it ends, the zone menu takes the place
        // of the build menu by itself.
        Assert.IsType<ZoneMenu>(studio.UI.CurrentMenu);
    }

    [Theory]
    [InlineData("poor", "BuildButton", 0)]
    [InlineData("no builder", "BuildButton", 0)]
    [InlineData("poor", "UpgradeButton", 1)]
    [InlineData("no builder", "UpgradeButton", 1)]
    public void Nothing_is_built_without_money_or_builders(string missing, string button, int level)
    {
        // Spending 99,999 of the 100,000 leaves 1, too little for either level.
        if (missing == "poor")
            studio.Money.SpendMoney(99_999, "", default);
        else
            studio.Builders.All.Clear();
        var (set, money) = (studio.Build("F01_LOCAL01", level), studio.Money.MoneyAmount);
        studio.Open(set);
        studio.Click(button);
        Assert.Equal((false, money), (set.IsBuilding, studio.Money.MoneyAmount));

        // Both the builder and the money are supplied whichever was missing, and after a Wait the
        // same button must work without the menu being opened again.
        studio.Builders.All.Add(new());
        studio.Money.AddMoney(99_999, "", default);
        studio.Wait();
        studio.Click(button);
        Assert.True(set.IsBuilding);
    }

    [Fact]
    public void Workplaces_are_set_up_for_free_even_while_all_builders_are_busy()
    {
        studio.Builders.All.Clear();
        var set = studio.Build("F01_LOCAL01", level: 1);
        studio.Open(set);
        Assert.Equal(["Hire", "free"], studio.TextsOf("HireButton0"));
        studio.Click("HireButton0");
        // Find throws when nothing has that name, so this says that the hire button is gone as
        // soon as the workplace is being set up.
        Assert.Throws<InvalidOperationException>(() => studio.Game.Find("HireButton0"));
        studio.Wait(seconds: 10);
        Assert.Equal((1, 100_000), (set.Hierarchy.Children[0].model.level, studio.Money.MoneyAmount));
        Assert.Equal(["Improve"], studio.TextsOf("ImproveButton0"));
    }

    [Fact]
    public void Workplaces_appear_when_they_can_be_set_up()
    {
        var office = studio.Build("F01_HEADQUARTERS", level: 1, staffed: 1);
        studio.Open(office);
        Assert.Throws<InvalidOperationException>(() => studio.Game.Find("HireButton1"));
        // The second workplace depends on this statistic and not on the office's own level, which
        // stays 1. The open menu shows the change after Refresh.
        studio.Get<IStatisticsSystem>().SetInt("F01_HEADQUARTERS_LVL", 3);
        studio.Get<IZoneMenuController>().Refresh();
        Assert.NotNull(studio.Game.Find("HireButton1"));
    }

    [Fact]
    public void Improvements_complete_a_level_and_then_it_can_be_raised()
    {
        // Purchases on the way to a full tier claim prizes from the server, so an answer has to be
        // ready before the first click.
        studio.Web.Accept();
        var desk = OpenImprovements();
        // Two improvements with three levels each make six purchases, after which the tier is
        // full.
        for (var i = 0; i < 3; i++)
        {
            studio.Click("BuyButton0");
            studio.Click("BuyButton1");
        }
        Assert.True(desk.Upgrades.TierIsAtMax);
        Assert.Equal([3, 3], desk.Upgrades.Upgrades.Select(upgrade => upgrade.Level));
        Assert.Contains("Raise the building to level 2 first", studio.TextsOf("ImprovementTierMenu"));

        // Only the statistic is raised, and that is enough to lift the obstacle; the office itself
        // isn't rebuilt.
        studio.Get<IStatisticsSystem>().SetInt("F01_HEADQUARTERS_LVL", 2);
        studio.Wait();
        studio.Click("NextLevelButton");
        Assert.True(desk.IsBuilding);
        studio.Wait(seconds: 100);
        // At level 2 the desk has a new tier, so its progress begins at 0 again and there is
        // something to buy.
        Assert.Equal((2, 0f), (desk.Level, desk.Upgrades.Progress));
        Assert.NotNull(studio.Game.Find("BuyButton0"));
    }

    [Theory]
    [InlineData(1, "Raise the building to level 2 first")]
    [InlineData(2, "Ready for level 2")]
    public void A_building_tells_which_workplaces_can_be_raised(int level, string expected)
    {
        // The workplace is fully improved in both rows, so only the level of the building decides
        // between the two texts.
        OpenWithFullImprovements(level);
        Assert.Contains(expected, studio.TextsOf("ZoneMenu"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_workplace_can_be_raised_as_soon_as_a_builder_comes_home(bool needsOnlyBuilders)
    {
        // Without prerequisites the builders are the only thing that can hold the workplace back,
        // which checks that the menu notices their return in that case too.
        if (needsOnlyBuilders)
            studio.GameData.zones["F01_HEADQUARTERS_BOOTH_01"].prerequisitesLevels = [];
        OpenWithFullImprovements(level: 2);
        studio.Builders.All.Clear();
        studio.Wait();
        // With no builder left the text has to stand exactly twice in the menu.
        Assert.Equal(2, studio.TextsOf("ZoneMenu").Count(text => text == "All builders are busy"));

        studio.Builders.All.Add(new());
        studio.Wait();
        Assert.Contains("Ready for level 2", studio.TextsOf("ZoneMenu"));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(1, false)]
    public void Improvements_promise_a_next_level_only_where_there_is_one(int maxLevel, bool isPromised)
    {
        // The workplace is at level 1, so a limit of 2 leaves one level to promise and a limit of
        // 1 leaves none.
        studio.GameData.zones["F01_HEADQUARTERS_BOOTH_01"].maxLevel = maxLevel;
        OpenImprovements();
        Assert.Equal(isPromised, studio.TextsOf("ImprovementTierMenu").Any(text => text.EndsWith("reach the next level")));
    }

    [Fact]
    public void Improvements_that_are_too_dear_cannot_be_bought()
    {
        studio.Money.SpendMoney(99_999, "", default);
        var desk = OpenImprovements();
        studio.Click("BuyButton0");
        // Calls the controller directly after the click, so the purchase must be refused there as
        // well and not just by the button. Level 0 and the last 1 in money stay as they were.
        studio.Get<ImprovementTierMenuController>().OnLevelUpUpgrade(desk.Upgrades.Upgrades[0]);
        Assert.Equal((0, 1), (desk.Upgrades.Upgrades[0].Level, studio.Money.MoneyAmount));
    }

    /// <summary>
    /// LastGivenPrize counts from 0, and -1 means that none was given. Result 1 pays 300 and marks
    /// the prize as given. Error 50001 marks it without paying, and 50002 leaves it unmarked.
    /// </summary>
    [Theory]
    [InlineData("{\"result\":1}", 0, 300)]
    [InlineData("{\"result\":2,\"errorCode\":50001}", 0, 0)]
    [InlineData("{\"result\":2,\"errorCode\":50002}", -1, 0)]
    public void A_prize_on_the_way_is_given_once(string answer, int lastGiven, int prize)
    {
        studio.Web.Reply(answer);
        var desk = OpenImprovements();
        studio.Click("BuyButton0");
        studio.Click("BuyButton0");
        // A prize lies halfway through the tier: two of the six purchases ask for nothing, and the
        // third sends a single claim.
        Assert.Empty(studio.Web.Asked);
        studio.Click("BuyButton1");
        Assert.Equal(["OfficeRoom/ClaimPrize"], studio.Web.Asked);
        Assert.Equal(lastGiven, desk.Upgrades.Tier!.model.LastGivenPrize);
        Assert.Equal(prize > 0, studio.HasHeard($"ResourcesEffectsService.AddMoneyAnimated {prize} "));
        Assert.IsType<ImprovementTierMenu>(studio.UI.CurrentMenu);
    }

    [Fact]
    public void A_prize_from_another_day_doesnt_bar_the_last_one()
    {
        var desk = OpenImprovements();
        // Levels 3 and 2 are five of the six purchases, set without claiming the prize on the way.
        // The click on BuyButton1 is the sixth and fills the tier, so both prizes are due at once.
        foreach (var (upgrade, bought) in desk.Upgrades.Upgrades.Zip([3, 2]))
            upgrade.SetLevel(bought);
        // The first claim is told 50001 and the second succeeds. The refused one must count as
        // settled, so that the last prize, number 1, is still asked for and shown.
        studio.Web.Answer = _ => new(false, 200, studio.Web.Asked.Count == 1 ? "{\"result\":2,\"errorCode\":50001}" : "{\"result\":1}");
        studio.Click("BuyButton1");
        studio.Wait();
        Assert.Equal((2, 1), (studio.Web.Asked.Count, desk.Upgrades.Tier!.model.LastGivenPrize));
        Assert.True(studio.HasHeard("ResourcesEffectsService.ShowGemsExplosion"));
    }

    [Theory]
    [InlineData("F01_LOCAL01", 0)]
    [InlineData("F01_HEADQUARTERS", 4)]
    public void Gems_finish_a_build_at_once(string id, int level)
    {
        studio.Web.Accept();
        var zone = StartBuild(id, level);
        studio.Click("CompleteButton");
        studio.Wait();
        Assert.Equal(level + 1, zone.Level);
        Assert.Equal(["User/UsePremium"], studio.Web.Asked);
        Assert.IsType<ZoneMenu>(studio.UI.CurrentMenu);
    }

    [Fact]
    public void Builders_go_on_when_the_server_refuses_the_gems()
    {
        // A refusal opens the error popup over the zone menu and leaves the build running;
        // accepting it leads back to that menu.
        studio.Web.Reply("{\"result\":2,\"errorCode\":1}");
        var zone = StartBuild("F01_HEADQUARTERS", level: 4);
        studio.Click("CompleteButton");
        studio.Wait();
        Assert.True(zone.IsBuilding);
        Assert.IsType<ErrorPopup>(studio.UI.CurrentMenu);
        studio.Click("AcceptButton");
        Assert.IsType<ZoneMenu>(studio.UI.CurrentMenu);
    }

    [Theory]
    [InlineData("before the popup stands")]
    [InlineData("before the server answers")]
    public void A_build_that_ends_while_the_player_pays_opens_the_finished_building(string moment)
    {
        var zone = StartBuild("F01_LOCAL01", level: 0);
        // This hook ends the build while the request is being answered. In the other row the build
        // ends before a request is sent, so the server must not be asked at all.
        studio.Web.Accept(before: () => studio.Get<Orvanta.Zones.IZonesSystem>().Tick(100));
        studio.Game.Click("CompleteButton");
        // The Tick has to fall between the click and the first Wait, since the popup gets its turn
        // during the Wait.
        if (moment == "before the popup stands")
            studio.Get<Orvanta.Zones.IZonesSystem>().Tick(100);
        studio.Wait();
        studio.Wait();
        // The level is 1 in both rows: a payment that comes too late must not add a second level.
        Assert.Equal((1, moment == "before the popup stands" ? 0 : 1), (zone.Level, studio.Web.Asked.Count));
        Assert.IsType<ZoneMenu>(studio.UI.CurrentMenu);
        // Nothing may be left under the zone menu, or closing it would bring back a menu of the
        // build that is over.
        Assert.Null(studio.UI.NextMenuInStack);
    }

    [Fact]
    public void The_menu_says_what_stands_in_the_way()
    {
        // Level 2 asks for a research that hasn't been done, so the menu first names that
        // research.
        studio.GameData.zones["F01_HEADQUARTERS"].prerequisitesLevels = [2];
        studio.GameData.zones["F01_HEADQUARTERS"].prerequisites = "[WALLS_INVESTIGATION_RESEARCHED]";
        studio.GameData.zones["F01_HEADQUARTERS"].prerequisitesValues = "[1]";
        studio.Open(studio.Build("F01_HEADQUARTERS", level: 1));
        Assert.Equal(["Research needed: WALLS_NAME"], studio.TextsOf("Reason"));
        // Missing builders take the place of the research as the one reason shown, and the hint at
        // the shop is added only while more builders can be had.
        studio.Builders.All.Clear();
        studio.Wait();
        Assert.Equal(["All builders are busy"], studio.TextsOf("Reason"));
        studio.Builders.HasMaxBuilders = false;
        studio.Wait();
        Assert.Equal(["All builders are busy. The shop has more."], studio.TextsOf("Reason"));
    }

    /// <summary>
    /// An unbuilt zone shows a silhouette whatever it is. A built one shows its sign, which
    /// F01_LOCAL02 shares with F01_LOCAL01, and a workplace shows a character.
    /// </summary>
    [Theory]
    [InlineData("F01_HEADQUARTERS", 0, "sprite_character_sillouette")]
    [InlineData("F01_HEADQUARTERS", 1, "icon_headquarters_color")]
    [InlineData("F01_LOCAL02", 1, "icon_local01_color")]
    [InlineData("F01_LOCAL02_BOOTH_01", 1, "sprite_character_local_2")]
    public void Buildings_have_signs_and_workplaces_faces(string id, int level, string picture)
    {
        var sign = new ZoneIconBackgroundWidget();
        studio.Game.Add(sign.Build(100));
        sign.SetData(studio.Build(id, level));
        Assert.Equal(picture, sign.GetIconName());
    }

    [Fact]
    public void Whatever_menus_speak_of_has_its_texts()
    {
        // The ids come from the game data itself, so a zone or an improvement added without its
        // texts fails here. Workplaces, known by _BOOTH_ in their id, need only a name.
        var (texts, zones) = (studio.Game.Engine.Texts, studio.GameData.zones.Keys);
        Assert.All(zones, id => Assert.True(texts.Has($"UI_{id}_NAME")));
        Assert.All(zones.Where(id => !id.Contains("_BOOTH_", StringComparison.Ordinal)),
            id => Assert.True(texts.Has($"UI_{id}_DESC") && texts.Has($"UI_{id}_BUILD_DESC")));
        Assert.All(studio.GameData.upgrades.Keys,
            id => Assert.True(texts.Has($"UI_{id}_NAME", "UPGRADES") && texts.Has($"UI_{id}_DESC", "UPGRADES")));
    }

    /// <summary>Opens an office whose only employee has all improvements of the first level.</summary>
    void OpenWithFullImprovements(int level)
    {
        var building = studio.Build("F01_HEADQUARTERS", level, staffed: 1);
        // Set along with the level because the requirements of workplaces read this statistic, and
        // Build alone doesn't satisfy them.
        studio.Get<IStatisticsSystem>().SetInt("F01_HEADQUARTERS_LVL", level);
        // Raising the improvements directly takes no money and claims no prizes, so callers need
        // no server answer.
        foreach (var upgrade in ((KinetraZoneController)building.Hierarchy.Children[0]).Upgrades.Upgrades)
            while (!upgrade.IsAtMaxLevel)
                upgrade.LevelUp();
        studio.Open(building);
    }

    KinetraZoneController OpenImprovements()
    {
        var office = studio.Build("F01_HEADQUARTERS", level: 1, staffed: 1);
        studio.Open(office);
        studio.Click("ImproveButton0");
        // With staffed: 1 the first child is the workplace that ImproveButton0 opened, so callers
        // can check the same one they click on.
        return (KinetraZoneController)office.Hierarchy.Children[0];
    }

    /// <summary>Builds go on for as long as the player needs to read the next button.</summary>
    KinetraZoneController StartBuild(string id, int level)
    {
        var zone = studio.Build(id, level);
        studio.Open(zone);
        studio.Click(level == 0 ? "BuildButton" : "UpgradeButton");
        // Without this pause a click on CompleteButton would follow the start at once and be
        // ignored as a double click.
        studio.Wait();
        return zone;
    }
}
