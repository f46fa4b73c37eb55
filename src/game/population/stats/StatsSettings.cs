using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.Serialization;
using Orvanta.Kinetra.Modules.Expressions;

namespace Orvanta.Kinetra.Modules.Stats;

/// <summary>How good directors and actors are, what their perks bring, and what they ask for.</summary>
public sealed class StatsSettings
{
    /// <summary>Bounds of the random factor of genres and perks.</summary>
    public float minRandomMultiplier, maxRandomMultiplier;

    /// <summary>Scales genres and perks; <see cref="statEqualizingValue"/> is taken off afterwards.</summary>
    public float formulaMultiplier, statEqualizingValue;

    /// <summary>Wage, fame and skill are each (equalizer + multiplier × reputation) × a random factor within the randomizer.</summary>
    public float costReputationMultiplier, costEqualizer;

    public float fameReputationMultiplier, fameEqualizer;
    public float skillReputationMultiplier, skillEqualizer;
    public Vector2 costRandomizer, fameRandomizer, skillRandomizer;

    /// <summary>Factor of the wage of those who came from a bought casting.</summary>
    public float premiumMultiplier;

    public float budgetDivider;

    public List<StatsRaritySettings> raritySettings = [];
    public List<LevelUpSettings> levelsSettings = [];

    public List<DirectorPerkExclusivityRule> directorExclusivePerks = [];
    public List<ActorPerkExclusivityRule> actorExclusivePerks = [];

    /// <summary>Perks that nobody is drawn with, unless a casting guarantees them.</summary>
    public List<eDirectorPerkStat> directorExcludedPerks = [];

    public List<eActorPerkStat> actorExcludedPerks = [];

    public List<StatModifier> actorStatsModifiers = [], directorStatsModifiers = [], genreStatsModifiers = [];

    public StatsRaritySettings? GetRaritySettings(eRarityStat rarity) => raritySettings.Find(settings => settings.rarity == rarity);

    /// <summary>Base stats have no formula. Of two formulas for one perk the first counts.</summary>
    public bool TryGetPerkFormula(eStatType statType, int subStatType, [NotNullWhen(true)] out string? formula)
    {
        var modifiers = statType switch
        {
            eStatType.ACTOR => actorStatsModifiers,
            eStatType.DIRECTOR => directorStatsModifiers,
            eStatType.GENRE => genreStatsModifiers,
            _ => [],
        };
        formula = modifiers.Find(modifier => modifier.subStatValue == subStatType)?.formula;
        return formula is not null;
    }

    [OnDeserialized]
    void ValidateModifiers(StreamingContext _)
    {
        actorStatsModifiers = Validate<eActorPerkStat>(actorStatsModifiers, eStatType.ACTOR);
        directorStatsModifiers = Validate<eDirectorPerkStat>(directorStatsModifiers, eStatType.DIRECTOR);
        genreStatsModifiers = Validate<eGenreStat>(genreStatsModifiers, eStatType.GENRE);
    }

    /// <summary>Drops formulas for nothing, and lets every sub-type without one count as it stands.</summary>
    static List<StatModifier> Validate<T>(List<StatModifier> modifiers, eStatType type) where T : struct, Enum
    {
        var names = Enum.GetValues<T>().ToDictionary(subType => Convert.ToInt32(subType), subType => subType.ToString());
        var kept = modifiers.FindAll(modifier =>
            modifier is { statType: not eStatType.UNKNOWN, subStatValue: not 0 }
            && (modifier.statType != type || names.ContainsKey(modifier.subStatValue)));
        var added = names.Keys.Except([0, .. kept.Select(modifier => modifier.subStatValue)])
            .Select(subType => new StatModifier(type, subType, names[subType], "value"));
        return [.. kept.Concat(added).OrderBy(modifier => modifier.subStatValue)];
    }
}

/// <param name="valueGenerationMultiplier">Scales every stat that is drawn for this rarity.</param>
public sealed record StatsRaritySettings(eRarityStat rarity, StatsAmountsSettings amounts, float valueGenerationMultiplier, int maxLevel);

/// <summary>How many stats of each kind somebody is drawn with.</summary>
public sealed record StatsAmountsSettings(int genreStatsAmount, int perkStatsAmount, int baseStatsAmount);

public sealed record LevelUpSettings(float statBonus, int experienceToLevelUp);

/// <summary>No actor is drawn with two of these perks.</summary>
public sealed record ActorPerkExclusivityRule(List<eActorPerkStat> exclusivePerks);

/// <summary>No director is drawn with two of these perks.</summary>
public sealed record DirectorPerkExclusivityRule(List<eDirectorPerkStat> exclusivePerks);

/// <summary>The formula that turns the value of a genre or a perk into its bonus.</summary>
public sealed record StatModifier(eStatType statType, int subStatValue, string statName, string formula)
{
    public static bool ValidateFormula(string formula) => new Parser(formula).Valid;
}
