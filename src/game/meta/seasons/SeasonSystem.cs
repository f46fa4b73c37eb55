using orvanta.coreserver.controllers;
using Orvanta.Core.Game.Base.Model.Seasons;

namespace Orvanta.Core.Game.Base.System;

/// <summary>Tells where a season stands in its current period, in seconds, and which rewards a player has earned.</summary>
/// <remarks>
/// The device's UTC date chooses the period, and the server's clock says how much of it has passed. For a season that doesn't
/// exist, every answer is 0, false or null.
/// </remarks>
public sealed class SeasonSystem(
    IWarehouse<ISeason> seasons, IRankingController rankingController, ServerTimeController serverTime, TimeProvider deviceClock)
{
    int Now => serverTime.GetServerTimestamp();

    public ISeason? GetFirstNotFinishedSeason() => seasons.FirstOrDefault(season => Now < PeriodOf(season).End);

    public bool HasFinished(string seasonId) => Ask(seasonId, period => Now >= period.End);

    public bool HasStarted(string seasonId) => Ask(seasonId, period => Now >= period.CompetitionStart);

    public bool IsPreSeason(string seasonId) => Ask(seasonId, period => Now < period.CompetitionStart);

    public int CalculateDuration(string seasonId, bool includePreSeason) =>
        Ask(seasonId, period => period.End - period.GetStart(includePreSeason));

    public int CalculatePreSeasonDuration(string seasonId) => Ask(seasonId, period => period.CompetitionStart - period.Start);

    public int CalculateSecondsElapsed(string seasonId, bool includePreSeason) =>
        Ask(seasonId, period => Now - period.GetStart(includePreSeason));

    /// <summary>Negative once the season has finished.</summary>
    public int CalculateSecondsRemaining(string seasonId) => Ask(seasonId, period => period.End - Now);

    public int CalculatePreSeasonSecondsRemaining(string seasonId) => Ask(seasonId, period => Math.Max(0, period.CompetitionStart - Now));

    /// <summary>The first reward of the season that fits the player's place in the ranking.</summary>
    public ISeasonReward? SelectReward(string userId, string rankingId, string seasonId)
    {
        if (seasons.Find(seasonId) is not { } season || rankingController.GetRanking(rankingId) is not { } ranking)
            return null;

        var places = ranking.Index().Where(place => place.Item.id_user == userId).ToList();
        return season.FirstOrDefault(reward =>
            places.Exists(place => Fits(reward, place.Item.ranking_score, place.Index, ranking.GetRankingCount())));
    }

    /// <summary>One element for each named ranking of the season; null where the player has earned nothing.</summary>
    public IEnumerable<ISeasonReward?> SelectRewards(string userId, string seasonId)
    {
        if (seasons.Find(seasonId) is not { } season)
            return [];

        return Enumerable.Range(0, season.RankingsCount)
            .Select(season.GetRankingName)
            .Where(rankingId => rankingId != "")
            .Select(rankingId => SelectReward(userId, rankingId, seasonId));
    }

    /// <summary>A lone player has no percentile, and so earns no reward by percentage.</summary>
    static bool Fits(ISeasonReward reward, int score, int index, int players) => reward switch
    {
        { MinElo: > 0 } or { MaxElo: > 0 } => score >= reward.MinElo && score < reward.MaxElo,
        { Position: > 0 } => index < reward.Position,
        { Percentage: > 0 } => players > 1 && (float)index / (players - 1) * 100 <= reward.Percentage,
        _ => false,
    };

    T Ask<T>(string seasonId, Func<Period, T> question) where T : struct =>
        seasons.Find(seasonId) is { } season ? question(PeriodOf(season)) : default;

    /// <summary>A monthly season ends as the last day of the month begins.</summary>
    Period PeriodOf(ISeason season)
    {
        var today = deviceClock.GetUtcNow().UtcDateTime.Date;
        var monday = today.StartOfWeek(DayOfWeek.Monday);
        var firstOfMonth = today.AddDays(1 - today.Day);
        var (start, end) = season.Period switch
        {
            ESeasonPeriod.WEEKLY => (monday, monday.AddDays(7)),
            ESeasonPeriod.MONTHLY => (firstOfMonth, firstOfMonth.AddMonths(1).AddDays(-1)),
            _ => (today, today.AddDays(1)),
        };
        return new Period((int)start.ToTimestamp(), (int)start.ToTimestamp() + season.PreSeasonDuration, (int)end.ToTimestamp());
    }

    /// <summary>In Unix seconds; the pre-season lies between the two starts.</summary>
    readonly record struct Period(int Start, int CompetitionStart, int End)
    {
        public int GetStart(bool includePreSeason) => includePreSeason ? Start : CompetitionStart;
    }
}
