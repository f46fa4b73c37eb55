/*
 * Spoils one value at a time in the draft and thematic data of the real content, and expects the
 * content check to report that single fault.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

public sealed class StaffRulesTests
{
    /// <summary>
    /// The two raritiesDistribution cases break differently yet share a message: 75 + 20 comes to
    /// only 95, while the other adds up to 100 but has six entries.
    /// </summary>
    [Theory]
    [InlineData("drafts.REGULAR_1.minReputation", "2", "drafts.json lacks a regular draft")]
    [InlineData("drafts.REGULAR_2.directorsAmount", "0", "drafts.json: REGULAR_2: actorsAmount and directorsAmount must be above 0")]
    [InlineData("drafts.REGULAR_2.raritiesDistribution", "[75, 20]", "drafts.json: REGULAR_2: raritiesDistribution needs")]
    [InlineData("drafts.REGULAR_2.raritiesDistribution", "[50, 0, 0, 0, 0, 50]", "drafts.json: REGULAR_2: raritiesDistribution needs")]
    [InlineData("drafts.PREMIUM_BASIC_ACTOR.peopleType", "\"DIRECTOR\"", "drafts.json: PREMIUM_BASIC_ACTOR: peopleType must be")]
    [InlineData("thematics.SPY.actorsCapacity[3]", "5", "thematics.json: SPY: actorsCapacity must not be above 4")]
    public void Finds_what_would_leave_a_film_without_its_crew(string path, string spoilt, string fault)
    {
        var maps = JObject.Parse(GameContent.Load(Path.Combine(AppContext.BaseDirectory, "content", "data")).GameData);
        maps.SelectToken(path)!.Replace(JToken.Parse(spoilt));

        // Single fails on a second fault too, so the unspoilt content must have none.
        Assert.StartsWith(fault, Assert.Single(ContentCheck.FindFaults(new GameContent(maps))));
    }
}
