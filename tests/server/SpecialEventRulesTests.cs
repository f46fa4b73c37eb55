/*
 * Checks that the content check catches broken special event data. Each case loads the real
 * content, overwrites one value by its JSON path and expects a fault that names the file and
 * record concerned.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

public sealed class SpecialEventRulesTests
{
    [Theory]
    [InlineData("specialEvents.GOAT.options[0]", "\"GOAT_RIDE\"", "specialEvents.json: GOAT: options names \"GOAT_RIDE\"")]
    [InlineData("specialEvents.TRAILER.options", "[\"TRAILER_BIGGER\", \"TRAILER_AWARDS\"]", "specialEvents.json: TRAILER: options needs")]
    [InlineData("specialEventOptions.GOAT_CAST.rewards[0]", "\"HAY\"", "specialEventOptions.json: GOAT_CAST: rewards names \"HAY\"")]
    [InlineData("specialEventOptions.TRAILER_AWARDS.prerequisitesValues", "[]", "specialEventOptions.json: TRAILER_AWARDS: prerequisitesV")]
    [InlineData("specialEventRewards.HYPE_SMALL.rewardType", "0", "specialEventRewards.json: HYPE_SMALL: rewardType must be")]
    [InlineData("specialEventRewards.RETAKES.externalId", "\"CATERING\"", "specialEventRewards.json: RETAKES: externalId must be")]
    public void Finds_an_event_that_cannot_be_played(string path, string spoilt, string fault)
    {
        var maps = JObject.Parse(GameContent.Load(Path.Combine(AppContext.BaseDirectory, "content", "data")).GameData);
        // The spoilt text is itself JSON, so a string carries its own quotes. A path that matches
        // nothing gives null and ends the case with an exception.
        maps.SelectToken(path)!.Replace(JToken.Parse(spoilt));

        Assert.StartsWith(fault, Assert.Single(ContentCheck.FindFaults(new GameContent(maps))));
    }
}
