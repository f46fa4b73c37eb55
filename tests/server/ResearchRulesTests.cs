using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

public sealed class ResearchRulesTests
{
    [Theory]
    [InlineData("investigations.I_UNLOCK_FX.Bonus", "\"B_MAGIC\"", "investigations.json: I_UNLOCK_FX: Bonus names \"B_MAGIC\"")]
    [InlineData("investigations.I_UNLOCK_FX.type", "\"UNKNOWN\"", "investigations.json: I_UNLOCK_FX: type")]
    [InlineData("investigations.I_UNLOCK_FX.ideaPointsCost", "[]", "investigations.json: I_UNLOCK_FX: ideaPointsCost needs one entry less")]
    [InlineData("investigations.*.LevelUpCost[1]", "0", "investigations.json: I_UNLOCK_FX: ideaPointsCost must not exceed the sum")]
    [InlineData("investigations.I_UNLOCK_FX.previousInvestigation", "\"I_UNLOCK_SET_3\"",
        "investigations.json: I_UNLOCK_FX: previousInvestigation leads in a circle")]
    [InlineData("bonuses.B_ROYALTIES_LVL_1.bonus", "[]", "bonuses.json: B_ROYALTIES_LVL_1: bonus needs a value")]
    [InlineData("bonuses.B_UNLOCK_GHOST_LVL_1.externalId", "\"GHOSTS\"", "bonuses.json: B_UNLOCK_GHOST_LVL_1: externalId names \"GHOSTS\"")]
    [InlineData("campaigns.CAMPAIGN_MAGAZINE.unlockedByDefault", "false",
        "campaigns.json: CAMPAIGN_MAGAZINE: unlockedByDefault must be true")]
    [InlineData("investigations.I_UNLOCK_GHOST_LVL_1.Bonus", "\"B_UNLOCK_CITY_LVL_1\"",
        "thematics.json: GHOST: initialLevel must be above 0")]
    [InlineData("managers.MANAGER_AFK_1.type", "\"cash_afk\"", "managers.json: MANAGER_AFK_1: type")]
    public void Finds_what_would_stall_research(string path, string spoilt, string fault)
    {
        var maps = JObject.Parse(GameContent.Load(Path.Combine(AppContext.BaseDirectory, "content", "data")).GameData);
        foreach (var value in maps.SelectTokens(path).ToList())
            value.Replace(JToken.Parse(spoilt));

        Assert.Contains(ContentCheck.FindFaults(new GameContent(maps)), found => found.StartsWith(fault, StringComparison.Ordinal));
    }
}
