/*
 * Checks that ContentCheck accepts good data and names each fault by file, id and field, and that
 * GameContent.Load refuses files it can't use. Most tests take the small data of TestContent.Maps,
 * spoil one spot, wrap it in a GameContent and compare the faults found. The tests for the version
 * and for unusable files write temporary folders instead, because these matters arise on loading.
 * That the small data has no faults by itself is the ground on which the other tests stand.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

public sealed class ContentCheckTests
{
    /// <summary>
    /// Runs over the data files that lie beside the test assembly, so a fault in the game's content
    /// fails here with its own description.
    /// </summary>
    [Fact]
    public void The_game_data_can_be_played()
        => Assert.Empty(ContentCheck.FindFaults(GameContent.Load(Path.Combine(AppContext.BaseDirectory, "content", "data"))));

    /// <summary>
    /// The baseline for the cases below: if this fails, tests that compare the whole list of faults
    /// fail with it.
    /// </summary>
    [Fact]
    public void The_least_data_has_no_faults() => Assert.Empty(ContentCheck.FindFaults(new GameContent(TestContent.Maps)));

    /// <summary>One value of good data is spoilt (or taken away); the fault names file, id and field.</summary>
    [Theory]
    [InlineData("resources.gems", null, "resources.json lacks gems")]
    [InlineData("resources.builder.premium", "true", "resources.json: builder: premium is for gems alone")]
    [InlineData("resources.gems.initial", "-1", "resources.json: gems: initial must be 0 or more")]
    [InlineData("resources.time.premium_conversion_range", "[0, 10]",
        "resources.json: time: premium_conversion_value must be as long as premium_conversion_range")]
    [InlineData("resources.time.premium_conversion_range", "[0, 10, 10]",
        "resources.json: time: premium_conversion_range must rise from entry to entry")]
    [InlineData("characters.MAIN_PLAYER.hp", "[1]", "characters.json: MAIN_PLAYER: hp needs 2 entries")]
    [InlineData("leveling.FLAT", null, "characters.json: MAIN_PLAYER: hp_curve names \"FLAT\", which leveling.json lacks")]
    [InlineData("leveling.FLAT.curve", "[]", "leveling.json: FLAT: curve must not be empty")]
    [InlineData("config.config", null, "config.json lacks config")]
    [InlineData("questGroups.NEW_QUEST_GROUP_MAIN.quests", """["FILM", "FLIM"]""",
        "questGroups.json: NEW_QUEST_GROUP_MAIN: quests names \"FLIM\", which quests.json lacks")]
    [InlineData("quests.FILM.goal_value", "[0]", "quests.json: FILM: goal_value must be above 0")]
    [InlineData("quests.FILM.goal_check", "[\"CHECK_LUCK\"]", "quests.json: FILM: goal_check must be CHECK_STATISTIC")]
    [InlineData("quests.FILM.goal_parameter", "[\"RESEARCH_LVL\"]",
        "quests.json: FILM: goal_value asks for RESEARCH_LVL 3, which no studio reaches")]
    [InlineData("quests.FILM.goal_context", "[]", "quests.json: FILM: goal_context must be as long as goal_value")]
    [InlineData("inGames.HOUR.resource", "\"gold\"", "inGames.json: HOUR: resource names \"gold\", which resources.json lacks")]
    [InlineData("boosters.BOOSTER_GEMS.probabilities", "[90]", "boosters.json: BOOSTER_GEMS: probabilities must add up to 100")]
    [InlineData("boosters.BOOSTER_GEMS.maxAmount", "[2]", "boosters.json: BOOSTER_GEMS: maxAmount must not be below minAmount")]
    [InlineData("zones.RESEARCH.moneyCost", "[100]", "zones.json: RESEARCH: moneyCost needs maxLevel entries")]
    [InlineData("upgrades.DESK.bonusValue", "[0]", "upgrades.json: DESK: bonusValue needs maxLevel + 1 entries")]
    [InlineData("upgrades.DESK.scopeTypeRaw", "\"EVERYWHERE\"", "upgrades.json: DESK: scopeTypeRaw must be GLOBAL or LOCAL")]
    [InlineData("upgrades.DESK.levelUpCost", "[]", "upgrades.json: DESK: levelUpCost needs maxLevel entries")]
    [InlineData("zones.RESEARCH.tiers", "[\"NONE\"]", "zones.json: RESEARCH: tiers names \"NONE\", which improvementTiers.json lacks")]
    [InlineData("resources.builder.initial", "0", "resources.json: builder: initial must be 1 or more, or nothing can be built")]
    [InlineData("zones.RESEARCH", """
        { "zoneType": "RESEARCH", "controllerType": "RESEARCH", "maxLevel": 2, "moneyCost": [1, 2], "buildDuration": [1, 2],
          "prerequisitesLevels": [2], "prerequisites": "[RESEARCH_LVL]", "prerequisitesValues": "[3]" }
        """, "zones.json: RESEARCH: prerequisites asks for RESEARCH_LVL 3, which no building reaches")]
    [InlineData("upgrades.DESK.maxLevel", "0", "zones.json: RESEARCH: tiers has nothing to buy in TIER: see upgrades.json, maxLevelPerTier")]
    [InlineData("zones.RESEARCH.buildDuration", null, "zones.json: RESEARCH: buildDuration is missing")]
    [InlineData("zones.RESEARCH.maxLevel", "1.5", "zones.json: RESEARCH: maxLevel must be a whole number up to 2147483647")]
    [InlineData("quests.FILM.reward_amount[1]", "3000000000",
        "quests.json: FILM: reward_amount must be a list, and each entry a whole number up to 2147483647")]
    [InlineData("upgrades.DESK.levelUpCost[0]", "\"many\"", "upgrades.json: DESK: levelUpCost must be a list, and each entry a number")]
    [InlineData("resources.gems.premium", "\"yes\"", "resources.json: gems: premium must be true or false")]
    [InlineData("inApps.PACK.code", "null", "inApps.json: PACK: code must be a text")]
    [InlineData("leveling.FLAT", """{ "curve": [0], "curev": [1] }""", "leveling.json: FLAT: curev is no field that the game knows")]
    public void Finds_what_would_stall_the_game(string path, string? spoilt, string fault)
    {
        // The tree is changed in place, so the cases count on TestContent.Maps giving each of them
        // a tree of its own.
        var maps = TestContent.Maps;
        // A path that matches nothing yields null and ends the test with an exception, so a
        // mistyped path can't pass for a found fault.
        var value = maps.SelectToken(path)!;
        // A C# null takes the field away, while the text "null" puts a JSON null in its place, as
        // for the code of PACK. SelectToken returns the value, not the property around it;
        // removing the parent takes name and value together, since Json.NET doesn't let a property
        // lose its value alone.
        if (spoilt is null)
            value.Parent!.Remove();
        else
            value.Replace(JToken.Parse(spoilt));

        // The full text must match, but other faults may stand beside it. Limits show in the
        // numbers: 3000000000 exceeds the 2147483647 of an int, probabilities of 90 miss the sum
        // of 100, and RESEARCH_LVL 3 is out of reach when RESEARCH ends at level 2.
        Assert.Contains(fault, ContentCheck.FindFaults(new GameContent(maps)));
    }

    [Fact]
    public void Finds_two_products_with_the_same_sku()
    {
        var maps = TestContent.Maps;
        // The copy differs from PACK in its key alone, so the shared sku is the one fault
        // expected. It is added after PACK, and the later product is the one blamed.
        maps["inApps"]!["TWIN"] = maps["inApps"]!["PACK"]!.DeepClone();

        Assert.Equal(["inApps.json: TWIN: sku is that of PACK too"], ContentCheck.FindFaults(new GameContent(maps)));
    }

    [Fact]
    public void Finds_a_manager_whose_product_hires_somebody_else()
    {
        var maps = TestContent.Maps;
        // PACK exists among the products, so the reference itself holds; the fault is that buying
        // it doesn't bring NIGHT.
        maps["managers"] = JObject.Parse("""{ "NIGHT": { "type": "CASH_AFK", "value": 2, "inappid": "PACK" } }""");

        Assert.Contains(
            "managers.json: NIGHT: inappid names PACK, which doesn't hire this manager", ContentCheck.FindFaults(new GameContent(maps)));
    }

    [Fact]
    public void Finds_buildings_without_a_place_and_places_without_a_building()
    {
        var plan = JObject.Parse("""{ "zones": [{ "id": "RESEARCH", "workplaces": ["DESK_01"] }] }""");
        // The same data has no faults without a city plan, so these four come from comparing it
        // with the plan. No city uses the scene CITY; the plan's DESK_01 is no zone; RESEARCH
        // looks for the place RESEARCH_1 but the plan offers RESEARCH; and as a building, not a
        // workplace, RESEARCH may have no tiers.
        var faults = ContentCheck.FindFaults(new GameContent(TestContent.Maps, new Dictionary<string, JObject> { ["CITY"] = plan }));
        Assert.Equal(
        [
            "cities.json lacks a city with the sceneName CITY",
            "CITY.json: DESK_01: zones.json lacks DESK_01",
            "zones.json: RESEARCH: sceneId must be that of a place in a city: none has RESEARCH_1",
            "zones.json: RESEARCH: tiers must be empty: only workplaces can be improved",
        ], faults);
    }

    /// <summary>
    /// The first case passes no faults, so params gives an empty array and the list must be empty.
    /// A required version of 0.1 equals APP_VERSION and is allowed; 0.2 is above it.
    /// </summary>
    [Theory]
    [InlineData(0.1)]
    [InlineData(0.2, "config.json: config: required_version must not be above 0.1, the APP_VERSION in settings/game.json: "
        + "the game would be locked out")]
    public void The_data_must_let_its_own_game_in(double required, params string[] faults)
    {
        var folder = Directory.CreateTempSubdirectory("kinetra");
        var maps = TestContent.Maps;
        maps["config"]!["config"]!["required_version"] = required;
        var data = TestContent.Write(Path.Combine(folder.FullName, "data"), maps);
        // Load gets the data folder alone and finds the settings folder beside it, so both must
        // share one parent.
        File.WriteAllText(Path.Combine(folder.CreateSubdirectory("settings").FullName, "game.json"), """{ "APP_VERSION": 0.1 }""");

        Assert.Equal(faults, ContentCheck.FindFaults(GameContent.Load(data)));

        folder.Delete(recursive: true);
    }

    [Theory]
    [InlineData("quest.json", "{}", "is of no kind that the game knows")]
    [InlineData("quests.json", """{ "FILM": {}, "FILM": {} }""", "FILM")]
    [InlineData("quests.json", """{ "FILM": """, "quests.json")]
    public void A_file_that_can_not_be_used_is_named(string name, string text, string advice)
    {
        // The folder holds nothing but the one bad file, so the exception has to come from reading
        // it and not from the later check of contents.
        var folder = Directory.CreateTempSubdirectory("kinetra");
        File.WriteAllText(Path.Combine(folder.FullName, name), text);

        // The three cases are an unknown file name, a key given twice and JSON that breaks off.
        // Json.NET by default lets the last of two equal keys win without a word, so the loader
        // has to refuse them itself; the message names the key that is doubled.
        Assert.Contains(advice, Assert.Throws<ServerStartException>(() => GameContent.Load(folder.FullName)).Message);

        folder.Delete(recursive: true);
    }
}
