/*
 * Draws the list of stats for one candidate. GenerateStats looks up the settings of the rarity,
 * lets Pick choose the sub-types of each kind, has DrawValue roll a number for each and turns name
 * and number into a model through the factory. Perks are drawn only for directors and actors, each
 * with their own enumeration and rules. The guaranteed lists are only read here;
 * PopGuaranteedStat, which shortens them, is not called.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Stats;

/// <summary>Draws what a new director or actor is good at. Rarer people get more stats, and famous studios meet better people.</summary>
public interface IStatsGeneratorService
{
    /// <summary>Genres first, then skill and fame, then perks.</summary>
    List<StatModel> GenerateStats(StatsGenerationSettings settings);
}

public sealed class StatsGeneratorService(StatsSettings statsSettings, IStatModelFactory modelFactory, Random random)
    : IStatsGeneratorService
{
    public List<StatModel> GenerateStats(StatsGenerationSettings settings)
    {
        if (settings.rarity == eRarityStat.UNKNOWN)
            return [];
        if (statsSettings.GetRaritySettings(settings.rarity) is not { amounts: var amounts } rarity)
        {
            Debug.LogError($"Rarity {settings.rarity} not found in rarity settings. Please add correct settings.");
            return [];
        }

        var guaranteed = settings.guaranteedStats;
        List<StatModel> stats = [];
        Add(eStatType.GENRE, Pick(amounts.genreStatsAmount, guaranteed.guaranteedGenreStats, excluded: [], rules: []));
        Add(eStatType.BASE, Pick<eBaseStat>(amounts.baseStatsAmount, guaranteed: [], excluded: [], rules: []));
        if (settings.movieWorkerType == eKinetraPeopleType.DIRECTOR)
        {
            Add(eStatType.DIRECTOR, Pick(amounts.perkStatsAmount, guaranteed.guaranteedDirectorPerks,
                statsSettings.directorExcludedPerks, statsSettings.directorExclusivePerks.ConvertAll(rule => rule.exclusivePerks)));
        }
        if (settings.movieWorkerType == eKinetraPeopleType.ACTOR)
        {
            Add(eStatType.ACTOR, Pick(amounts.perkStatsAmount, guaranteed.guaranteedActorPerks,
                statsSettings.actorExcludedPerks, statsSettings.actorExclusivePerks.ConvertAll(rule => rule.exclusivePerks)));
        }
        return stats;

        void Add<T>(eStatType type, List<T> subTypes) where T : struct, Enum
        {
            foreach (var subType in subTypes)
            {
                var value = DrawValue(subType, settings.reputation, rarity.valueGenerationMultiplier);
                // The cast cuts the fraction off towards zero, so 7.9 becomes 7 and -0.5 becomes
                // 0.
                if (modelFactory.Create(type, subType.ToString(), (int)value) is { } stat)
                    stats.Add(stat);
            }
        }
    }

    /// <summary>At least one, and fewer than the amount when nothing more may be picked. What is guaranteed overrides every rule.</summary>
    List<T> Pick<T>(int amount, List<T> guaranteed, List<T> excluded, List<List<T>> rules) where T : struct, Enum
    {
        List<T> picked = [];
        do
        {
            // Leaves out UNKNOWN, the zero member, and whatever is already picked, so no sub-type
            // comes twice and the choices run out in the end.
            var left = Enum.GetValues<T>().Except([default, .. picked]).ToList();
            // While a guaranteed sub-type is left, only such ones are drawn from. Exclusions and
            // rules apply to the picks after that, and guaranteed picks count for the rules too.
            var choice = left.FindAll(guaranteed.Contains) is { Count: > 0 } promised ? promised : left.FindAll(IsAllowed);
            // Asking for 3 base stats ends here with 2, since only SKILL and FAME can be picked.
            if (choice.Count == 0)
                break;
            picked.Add(random.Pick(choice));
        }
        while (picked.Count < amount);
        return picked;

        // If a rule holds SOLIST and VILLAIN, picking SOLIST bars VILLAIN from the later rounds.
        bool IsAllowed(T stat) => !excluded.Contains(stat) && !rules.Exists(rule => rule.Contains(stat) && rule.Exists(picked.Contains));
    }

    float DrawValue(Enum subType, float reputation, float rarityFactor)
    {
        var rules = statsSettings;
        // Genres and perks fall through to the last case even when their number equals that of
        // FAME or SKILL, since the pattern compares the enumeration type too. There the fourth
        // root flattens reputation, and the equalizing value comes off unscaled: reputation 16,
        // formula multiplier 3, random factor 1, rarity factor 2 and equalizing value 4 give 2 × 3
        // × 1 × 2 - 4 = 8.
        return subType switch
        {
            eBaseStat.FAME =>
                random.Within(rules.fameRandomizer) * (rules.fameEqualizer + rules.fameReputationMultiplier * reputation) * rarityFactor,
            eBaseStat.SKILL =>
                random.Within(rules.skillRandomizer) * (rules.skillEqualizer + rules.skillReputationMultiplier * reputation) * rarityFactor,
            _ => MathF.Sqrt(MathF.Sqrt(reputation)) * rules.formulaMultiplier
                * random.Within(new(rules.minRandomMultiplier, rules.maxRandomMultiplier)) * rarityFactor - rules.statEqualizingValue,
        };
    }
}
