/*
 * Checks statistics, rankings and gacha prizes, each through a service taken from the studio.
 * xUnit makes a new instance of the class for each test case, so every case starts with a fresh
 * studio and disposes it. Server replies are prepared before the Play call that needs them, and
 * Step moves time on.
 */
using Orvanta.Core;

namespace Orvanta.Game.Tests.Meta;

public sealed class SmallFrameworksTests : IDisposable
{
    readonly TestStudio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Statistics_change_the_servers_own_record()
    {
        var statistics = studio.Get<IStatisticsProvider>();
        var films = new StatisticsDynamicModel { id = "films", int_value = 4, string_value = "" };
        studio.Get<IGameDynamicModel>().SetStatistic("films", films);

        statistics.AddProgress("films", 3);
        // Negative progress is ignored: 4 + 3 gives 7, and -5 leaves it there.
        statistics.AddProgress("films", -5);

        Assert.Equal(7, statistics.GetProgressValue("films", 0));
        // The change is visible in the very object passed to SetStatistic. The message is the
        // stored empty text, not the default "?", which is only for a statistic that doesn't
        // exist.
        Assert.Equal(("7", ""), (films.GetStringValue(), statistics.GetProgressMessage("films", "?")));
        Assert.Equal("?", statistics.GetProgressValueAsString("none", "?"));
        Assert.Throws<ArgumentException>(() => statistics.AddProgress("none", 1));
    }

    [Fact]
    public void A_ranking_is_fresh_for_half_an_hour_and_replaced_by_the_next()
    {
        var rankings = studio.Get<IRankingController>();
        studio.Web.Reply("""{"result":1,"rankingData":{"rankings":{"all":{"position":2,"ranking":[{"nick":"Ada"},{"nick":"Bea"}]}}}}""");
        var refreshed = 0;
        // A ranking that was never loaded counts as expired.
        Assert.True(rankings.IsRankingExpired("all"));

        studio.Play(() => rankings.RefreshRanking("all", () => refreshed++));
        Assert.Equal(["Ada", "Bea"], rankings.GetRanking("all")!.Select(each => each.nick));
        studio.Step(1000);
        studio.Web.Reply("""{"result":1,"rankingData":{"rankings":{"all":{"ranking":[{"nick":"Bea"}]}}}}""");
        studio.Play(() => rankings.RefreshRanking("all", () => refreshed++));
        studio.Step(1000);

        Assert.Equal((1, 2), (rankings.GetRanking("all")!.GetRankingCount(), refreshed));
        // By now 2000 has passed since the first refresh but only 1000 since the second, so the
        // second one restarted the period. Another 1000 takes it past the 1800 seconds of half an
        // hour.
        Assert.False(rankings.IsRankingExpired("all"));
        studio.Step(1000);
        Assert.True(rankings.IsRankingExpired("all"));
    }

    /// <summary>
    /// Only a name selects a kind. The text "2" gives NONE and isn't read as the number of an enum
    /// member.
    /// </summary>
    [Theory]
    [InlineData("characters", GachaType.CHARACTERS)]
    [InlineData("unknown", GachaType.NONE)]
    [InlineData("2", GachaType.NONE)]
    [InlineData(null, GachaType.NONE)]
    public void A_prize_knows_its_kind_by_name(string? type, GachaType kind)
    {
        var json = studio.Get<IJsonSystem>();
        var prize = json.DeserializeObject<GachaPrizesModel>(json.SerializeObject(new { type, value = 5, extraGems = 2 }))!;

        Assert.Equal((kind, 5, 2), (prize.Type, prize.value, prize.extraGems));
        Assert.StartsWith("""{"type":""", json.SerializeObject(prize));
    }
}
