namespace Orvanta.Core.Game.Base.Model.Seasons;

/// <summary>The design of a season.</summary>
public sealed class SeasonStaticModel
{
    public string id = "";

    /// <summary>The name of an <see cref="ESeasonMode"/>.</summary>
    public string mode = "";

    public bool elo_reduction;
    public string prizes_prefix = "";
    public string[] ranking_names = [];

    /// <summary>The name of an <see cref="ESeasonPeriod"/>.</summary>
    public string start = "";

    public int[] ignore_week_days = [];
    public string language_key = "";
    public bool delete_ranking;
    public int elo_base;
    public float elo_reduce;

    /// <summary>Seconds.</summary>
    public int pre_season_duration;
}

/// <summary>The design of a season's reward: who earns it, and what it brings.</summary>
public sealed class SeasonRewardStaticModel
{
    public string id = "";
    public int percent;
    public int position;
    public int min_elo;
    public int max_elo;
    public string[] resources = [];
    public int[] amounts = [];
    public string[] items = [];
    public int[] item_amounts = [];
    public string gacha = "";
    public string rank = "";
}
