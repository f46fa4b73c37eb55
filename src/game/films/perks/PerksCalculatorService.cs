using Orvanta.Kinetra.Modules.Expressions;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Perks;

/// <summary>Tells how much a movie worker's perk or talent for a genre is worth.</summary>
public interface IPerksCalculatorService
{
    /// <param name="subStatType">The number of the genre, actor's perk or director's perk.</param>
    float GetPerkBonus(float statValue, eStatType statType, int subStatType);
}

/// <inheritdoc/>
public sealed class PerksCalculatorService(StatsSettings settings, IExpressionsService expressions, EngineLog log)
    : IPerksCalculatorService
{
    readonly Dictionary<(eStatType, int), Parser> parsers = [];

    public float GetPerkBonus(float statValue, eStatType statType, int subStatType)
    {
        if (parsers.TryGetValue((statType, subStatType), out var parser))
            return parser.Evaluate(statValue);

        if (!settings.TryGetPerkFormula(statType, subStatType, out var formula))
        {
            log.Warning($"Could not found any formula for the stat {statType} - {subStatType}");
            return 0;
        }

        parser = parsers[(statType, subStatType)] = expressions.CreateParser(formula);
        return parser.Evaluate(statValue);
    }
}
