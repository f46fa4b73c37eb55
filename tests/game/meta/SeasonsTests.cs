/*
 * Checks how SeasonSystem times a season and picks its rewards. Each test makes its own studio,
 * fills it through AddRanking and AddSeason, and then asks about the season by the id "s". Timing
 * tests stop the clock with MetaStudio.At, so elapsed and remaining seconds can be compared
 * exactly. Rankings and rewards have to be in place before the system is asked to select.
 */
using System.Globalization;
using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Seasons;
using Orvanta.Core.Game.Base.System;

namespace Orvanta.Game.Tests.Meta;

public sealed class SeasonsTests
{
    const int Hour = 3600;
    const int Day = 24 * Hour;

    /// <summary>
    /// Day and week start at midnight UTC, the week on Monday: 2025-04-20 is a Sunday, six days and
    /// an hour in. A month runs one day short, 28 days for February 2024, so noon on 30 April lies
    /// 12 hours past the end. Case doesn't matter, and "yearly" gives the same one-day span as
    /// "DAILY".
    /// </summary>
    [Theory]
    [InlineData("DAILY", "2025-04-16 10:00", Day, 10 * Hour)]
    [InlineData("yearly", "2025-04-16 00:30", Day, Hour / 2)]
    [InlineData("weekly", "2025-04-20 01:00", 7 * Day, 6 * Day + Hour)]
    [InlineData("WEEKLY", "2025-04-21 01:00", 7 * Day, Hour)]
    [InlineData("MONTHLY", "2024-02-02 00:00", 28 * Day, Day)]
    [InlineData("MONTHLY", "2025-04-30 12:00", 29 * Day, 29 * Day + 12 * Hour)]
    public void A_period_runs_between_midnights_and_begins_with_the_pre_season(string period, string now, int duration, int elapsed)
    {
        // The "Z" makes the text UTC; without it Parse would assume the time zone of the machine
        // and shift every expected value.
        using var studio = MetaStudio.At((int)DateTimeOffset.Parse(now + "Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds());
        var season = AddSeason(studio, new() { start = period, pre_season_duration = Hour });
        var seasons = studio.Get<SeasonSystem>();

        Assert.Equal((duration, duration - Hour), (seasons.CalculateDuration("s", true), seasons.CalculateDuration("s", false)));
        Assert.Equal((elapsed, elapsed - Hour), (seasons.CalculateSecondsElapsed("s", true), seasons.CalculateSecondsElapsed("s", false)));
        // The remaining time isn't cut off at zero: in the last row it is 29 days minus 29.5 days,
        // or -12 hours. The remaining pre-season below does stop at zero.
        Assert.Equal((duration - elapsed, Hour), (seasons.CalculateSecondsRemaining("s"), seasons.CalculatePreSeasonDuration("s")));
        Assert.Equal(Math.Max(0, Hour - elapsed), seasons.CalculatePreSeasonSecondsRemaining("s"));
        // The boundary belongs to the season: with exactly one hour elapsed, as on Monday at
        // 01:00, the pre-season is over and the season has started.
        Assert.Equal((elapsed < Hour, elapsed >= Hour), (seasons.IsPreSeason("s"), seasons.HasStarted("s")));
        Assert.Equal(elapsed > duration, seasons.HasFinished("s"));
        Assert.Same(elapsed > duration ? null : season, seasons.GetFirstNotFinishedSeason());
    }

    [Fact]
    public void A_missing_season_has_no_times_and_no_rewards()
    {
        using var studio = new TestStudio();
        var seasons = studio.Get<SeasonSystem>();

        // An unknown id answers with zero and false instead of throwing, so a missing season is
        // neither started nor finished.
        Assert.Equal((0, false, false), (seasons.CalculateSecondsRemaining("s"), seasons.HasStarted("s"), seasons.HasFinished("s")));
        Assert.Empty(seasons.SelectRewards("ada", "s"));
    }

    /// <summary>
    /// Players a to e have 500 down to 100 points. The range 200 to 400 pays c and d, so the lower
    /// bound counts and the upper doesn't. A range that fits nobody (200 to 0) pays nobody, even
    /// with a generous position and percentage. For percentages, c stands two of four steps below
    /// the first, which is 50: 50 reaches c and 49 doesn't.
    /// </summary>
    [Theory]
    [InlineData(200, 400, 1, 1, "cd")]
    [InlineData(200, 0, 5, 100, "")]
    [InlineData(0, 0, 3, 100, "abc")]
    [InlineData(0, 0, 0, 50, "abc")]
    [InlineData(0, 0, 0, 49, "ab")]
    [InlineData(0, 0, 0, 0, "")]
    public void A_reward_goes_by_rating_or_else_position_or_else_percentage(int min, int max, int position, int percent, string winners)
    {
        using var studio = new TestStudio();
        AddRanking(studio, "all", "abcde");
        AddSeason(studio, new(), new SeasonRewardStaticModel { min_elo = min, max_elo = max, position = position, percent = percent });

        // The letter z is not in the ranking, so it also shows that an unranked user gets null.
        var rewarded = "abcdez".Where(user => studio.Get<SeasonSystem>().SelectReward($"{user}", "all", "s") != null);

        Assert.Equal(winners, string.Concat(rewarded));
    }

    [Fact]
    public void Each_named_ranking_pays_the_first_reward_that_fits()
    {
        using var studio = new TestStudio();
        AddRanking(studio, "lonely", "a");
        AddRanking(studio, "all", "ab");
        AddSeason(studio, new() { ranking_names = ["lonely", "", "all", "missing"] },
            new() { id = "gold", percent = 10, resources = ["gems"], amounts = [5] }, new() { id = "silver", percent = 100 });

        var rewards = studio.Get<SeasonSystem>().SelectRewards("a", "s").ToList();

        // Results follow the order of the names, and "missing" still leaves a null after gold. A
        // player alone in a ranking gets nothing, although silver covers 100 percent. In "all",
        // both rewards fit a, and the first one registered on the season wins.
        Assert.Equal([null, "gold", null], rewards.Select(reward => reward?.Id));
        var gold = rewards[1]!;
        Assert.Equal(("gems", 5), (gold.GetResourceName(0), gold.GetResourceAmount(0)));
        // An index outside the reward's lists, even a negative one, gives a neutral name and a
        // zero amount instead of an exception.
        Assert.Equal(("none", 0, "", 0), (gold.GetResourceName(1), gold.GetResourceAmount(-1), gold.GetItemName(0), gold.GetItemAmount(0)));
    }

    /// <summary>One player for each letter; the first has 500 points and each next one 100 less.</summary>
    static void AddRanking(TestStudio studio, string id, string users) => studio.Get<RankingController>().rankings[id] = new RankingModel
    {
        ranking = [.. users.Select((user, place) => new RankingItemModel { id_user = $"{user}", ranking_score = 500 - 100 * place })],
    };

    static ISeason AddSeason(TestStudio studio, SeasonStaticModel template, params SeasonRewardStaticModel[] rewards)
    {
        foreach (var design in rewards)
        {
            var reward = studio.Get<SeasonRewardFactory>()();
            // The reward gets its id from the design, so this has to come before Register, which
            // uses that id as the key.
            reward.AssociateWith(design);
            studio.Get<IWarehouse<ISeasonReward>>().Register(reward.Id, reward);
        }

        var season = studio.Get<SeasonFactory>()();
        season.AssociateWith(template);
        studio.Get<IWarehouse<ISeason>>().RegisterAndResolve("s", season);
        return season;
    }
}
