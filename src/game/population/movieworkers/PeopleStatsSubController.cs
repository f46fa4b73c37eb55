using System.Diagnostics.CodeAnalysis;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Perks;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>What one director or actor brings to a film, with the studio's help, and what they ask for it.</summary>
public sealed class PeopleStatsSubController(
    MovieWorkerController person, StatsSettings settings, IMovieWorkerBonusService bonuses, IPerksCalculatorService perks,
    IReputationService reputation, Random random)
{
    /// <summary>Those of one type stand together, and the types in the order in which they were first met.</summary>
    List<StatModel> stats = [];

    public List<eDirectorPerkStat> DirectorStats => [.. stats.OfType<DirectorStatModel>().Select(stat => stat.DirectorPerk)];

    public List<eActorPerkStat> ActorStats => [.. stats.OfType<ActorStatModel>().Select(stat => stat.ActorPerk)];

    public List<eGenreStat> GenreStats => [.. stats.OfType<GenreStatModel>().Select(stat => stat.GenreStatType)];

    public List<eBaseStat> BaseStats => [.. stats.OfType<BaseStatModel>().Select(stat => stat.BaseStatType)];

    public void Dispose() => stats.Clear();

    public void SetStats(IEnumerable<StatModel> newStats)
    {
        stats = [.. newStats.GroupBy(stat => stat.Type).SelectMany(group => group)];
        UpdateHiringCost();
    }

    public bool TryGetStatModel(eStatType statType, int subStatType, [NotNullWhen(true)] out StatModel? stat)
    {
        stat = stats.Find(stat => stat.Type == statType && stat.GetSpecificEnumValue() == subStatType);
        return stat is not null;
    }

    /// <summary>The fraction by which the studio raises every stat.</summary>
    public float GetStatExternalBonus() => bonuses.GetStatBonusForMovieWorker(person.MovieWorkerModel.PeopleType);

    public float GetStatValue(StatModel stat) => (1 + GetStatExternalBonus()) * stat.Value;

    public float GetStatValue(eStatType statType, int subStatType) =>
        TryGetStatModel(statType, subStatType, out var stat) ? GetStatValue(stat) : 0;

    public int GetGenreStatValue(eGenreStat genre) => RoundUp(GetStatValue(eStatType.GENRE, (int)genre));

    public int GetActorStatValue(eActorPerkStat perk) => RoundUp(GetStatValue(eStatType.ACTOR, (int)perk));

    public int GetDirectorStatValue(eDirectorPerkStat perk) => RoundUp(GetStatValue(eStatType.DIRECTOR, (int)perk));

    public int GetBaseStatValue(eBaseStat baseStat) => RoundUp(GetStatValue(eStatType.BASE, (int)baseStat));

    /// <summary>What the stat's formula makes of its value; 0 for somebody without the stat.</summary>
    public float GetPerkBonus(eStatType statType, int subStatType) =>
        TryGetStatModel(statType, subStatType, out var stat) ? perks.GetPerkBonus(GetStatValue(stat), statType, subStatType) : 0;

    public float GetGenrePerkBonus(eGenreStat genre) => GetPerkBonus(eStatType.GENRE, (int)genre);

    public float GetActorPerkBonus(eActorPerkStat perk) => GetPerkBonus(eStatType.ACTOR, (int)perk);

    public float GetDirectorPerkBonus(eDirectorPerkStat perk) => GetPerkBonus(eStatType.DIRECTOR, (int)perk);

    public int GetAverageStatPower() => stats.Count == 0 ? 0 : RoundUp(stats.Average(GetStatValue));

    /// <summary>Draws the wage anew; it follows the studio's reputation.</summary>
    public void UpdateHiringCost()
    {
        var usual = settings.costEqualizer + settings.costReputationMultiplier * reputation.Amount;
        var cost = usual * random.Within(settings.costRandomizer);
        person.MovieWorkerModel.SetHiringCost(person.MovieWorkerModel.IsPremium ? cost * settings.premiumMultiplier : cost);
    }

    /// <summary>The wage for a recording of so many seconds. Every started minute counts.</summary>
    public float GetTotalHiringCost(float recordingTime) =>
        Math.Max(1, person.MovieWorkerModel.HiringCost * MathF.Ceiling(recordingTime / 60) - bonuses.GetMovieWorkerHiringCostBonus());

    public List<StatPersistentModel> GeneratePersistentData() => stats.ConvertAll(stat => stat.GeneratePersistentData());

    public void LoadPersistentData(IEnumerable<StatPersistentModel> records) =>
        SetStats(records.Select(StatModel.From).OfType<StatModel>());

    static int RoundUp(float value) => (int)MathF.Ceiling(value);
}
