using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Statistics;

public static class StatisticsExtensions
{
    /// <summary>Keeps the highest value ever seen.</summary>
    public static void ReplaceIfHigher(this IStatisticsSystem statistics, string id, int value)
    {
        if (statistics.GetInt(id) < value)
            statistics.SetInt(id, value);
    }

    /// <inheritdoc cref="ReplaceIfHigher(IStatisticsSystem, string, int)"/>
    public static void ReplaceIfHigher(this IStatisticsSystem statistics, string id, double value)
    {
        if (statistics.GetDouble(id) < value)
            statistics.SetDouble(id, value);
    }

    /// <summary>Whether the player has done what a level asks for; a level that isn't listed asks for nothing.</summary>
    public static bool Meet(
        this IStatisticsSystem statistics, IReadOnlyDictionary<int, PrerequisitesSetup> prerequisitesByLevel, int level) =>
        !prerequisitesByLevel.TryGetValue(level, out var asked)
        || asked.names.Zip(asked.values).All(goal => goal.Second <= statistics.GetInt(goal.First));
}
