/*
 * Spoils values in the game's own data and expects ContentCheck to report the damage to films,
 * genres, themes and the zones that serve them. Each case gives a JSON path, the new value and the
 * beginning of the fault. The data is loaded and parsed anew for every case, changed in memory and
 * wrapped in a new GameContent, so the cases don't affect each other or the files.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

public sealed class CompositionRulesTests
{
    /// <summary>Values of the game's own data are spoilt; the fault names file, id and field.</summary>
    [Theory]
    [InlineData("genres.*.unlockedByDefault", "false", "genres.json lacks a genre that is unlockedByDefault")]
    [InlineData("thematics.*.initialLevel", "0", "thematics.json lacks a theme with an initialLevel above 0")]
    [InlineData("thematics.SPY.initialLevel", "4", "thematics.json: SPY: initialLevel must lie between 0 and maxLevel")]
    [InlineData("thematics.SPY.actorsCapacity", "[1, 2, 3]", "thematics.json: SPY: actorsCapacity needs maxLevel + 1 entries")]
    [InlineData("thematics.SPY.genreNames[0]", "\"Action\"", "thematics.json: SPY: genreNames must list all seven genres")]
    [InlineData("filmResources.FX.genresRelationIds[0]", "\"AKTION\"", "filmResources.json: FX: genresRelationIds lacks ACTION")]
    [InlineData("filmResources.FX.qualityMultipliers[3]", "1.2", "filmResources.json: FX: qualityMultipliers must be 1, 1.5, 2 or 2.5")]
    [InlineData("filmResources.FX.productionPointsAmounts", "[2, 3, 6, 9]", "filmResources.json: FX: productionPointsAmounts needs one")]
    [InlineData("filmResources.FX.productionPointsThresholds[3]", "40", "filmResources.json: FX: productionPointsThresholds must end")]
    [InlineData("filmResources.FX.baseProductionTime", "0", "filmResources.json: FX: baseProductionTime must be above 0")]
    [InlineData("filmLengths.CLIP.baseBudget", "5000", "filmLengths.json: CLIP: baseBudget is more than the initialMoney of CITY_01")]
    [InlineData("filmLengths.LONG.maximumFocusPoints", "0", "filmLengths.json: LONG: maximumFocusPoints must be above 0")]
    [InlineData("upgrades.HQ_QUALITY.bonusValue[1]", "2", "upgrades.json: HQ_QUALITY: bonusValue must be fractions")]
    [InlineData("zones.F01_R_FX.prerequisites", "\"[I_MAGIC_INVESTIGATION_RESEARCHED]\"",
        "zones.json: F01_R_FX: prerequisites asks for I_MAGIC_INVESTIGATION_RESEARCHED, which investigations.json lacks")]
    public void Finds_what_would_spoil_films(string path, string spoilt, string fault)
    {
        var maps = JObject.Parse(GameContent.Load(Path.Combine(AppContext.BaseDirectory, "content", "data")).GameData);
        // A path with * can match many values: "genres.*.unlockedByDefault" turns off every genre,
        // as one left on would satisfy the rule. ToList ends the search before the first Replace
        // changes the tree it walks through. A path that matches nothing spoils nothing, and the
        // case then fails for want of a fault.
        foreach (var value in maps.SelectTokens(path).ToList())
            value.Replace(JToken.Parse(spoilt));

        // Only the beginning is compared, since some faults go on with further details. Other
        // faults may stand beside it, as one bad value can break several rules.
        Assert.Contains(ContentCheck.FindFaults(new GameContent(maps)), found => found.StartsWith(fault, StringComparison.Ordinal));
    }
}
