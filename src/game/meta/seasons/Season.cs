/*
 * Presents a SeasonStaticModel as a season and keeps the rewards that were added to it. Until
 * AssociateWith is called, the properties read an empty model of its own. The rewards live apart
 * from the template, so replacing the template keeps them.
 */
using System.Collections;

namespace Orvanta.Core.Game.Base.Model.Seasons;

/// <inheritdoc/>
public sealed class Season : ISeason
{
    readonly List<ISeasonReward> rewards = [];

    public SeasonStaticModel Template { get; private set; } = new();

    public string Id
    {
        get => Template.id;
        // This writes into the associated template itself, so other holders of that object see the
        // new id.
        set => Template.id = value;
    }

    public ESeasonMode Mode => Template.mode.ToEnum(ESeasonMode.Synchronous);

    public ESeasonPeriod Period => Template.start.ToEnum(ESeasonPeriod.DAILY);

    public bool ReduceEloOnRestart => Template.elo_reduction;

    public string PrizesPrefix => Template.prizes_prefix;

    public string MessagesLanguageKey => Template.language_key;

    public bool DeleteRankingOnRestart => Template.delete_ranking;

    public int RestartBaseElo => Template.elo_base;

    public float RestartEloFactor => Template.elo_reduce;

    public int RankingsCount => Template.ranking_names.Length;

    public int RewardCount => rewards.Count;

    public int PreSeasonDuration => Template.pre_season_duration;

    public void AssociateWith(SeasonStaticModel template) => Template = template;

    /// <summary>
    /// With two names, -1 and 2 both give an empty string, which SeasonSystem.SelectRewards skips.
    /// </summary>
    public string GetRankingName(int rankingPosition) => Template.ranking_names.ElementAtOrDefault(rankingPosition) ?? "";

    public bool IsWeekDayIgnored(int dayIndex) => Template.ignore_week_days.Contains(dayIndex);

    public void AddReward(ISeasonReward? reward)
    {
        // Order matters: SeasonSystem.SelectReward takes the first reward that fits, so the better
        // ones must be added first.
        if (reward != null)
            rewards.Add(reward);
    }

    public bool HasReward(ISeasonReward? reward) => reward != null && rewards.Contains(reward);

    public IEnumerator<ISeasonReward> GetEnumerator() => rewards.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
