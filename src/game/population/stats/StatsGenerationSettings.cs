using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Stats;

/// <summary>Who is to be drawn, for a studio of which reputation.</summary>
public readonly record struct StatsGenerationSettings(
    eRarityStat rarity, eKinetraPeopleType movieWorkerType, uint reputation, GuaranteedStatsSettings guaranteedStats);

/// <summary>Stats that the next candidates must have. Each candidate uses up the first of each list.</summary>
public sealed class GuaranteedStatsSettings
{
    public List<eGenreStat> guaranteedGenreStats = [];
    public List<eActorPerkStat> guaranteedActorPerks = [];
    public List<eDirectorPerkStat> guaranteedDirectorPerks = [];

    /// <summary>Guarantees nothing.</summary>
    public static GuaranteedStatsSettings Default => new();

    public void PopGuaranteedStat()
    {
        Pop(guaranteedGenreStats);
        Pop(guaranteedActorPerks);
        Pop(guaranteedDirectorPerks);
    }

    static void Pop<T>(List<T> stats)
    {
        if (stats.Count > 0)
            stats.RemoveAt(0);
    }
}
