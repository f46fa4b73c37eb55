using System.Collections;

namespace Orvanta.RPG.Stats;

/// <summary>A character's stats by type. It routes each modifier to the stat of its type, and drops those that have none.</summary>
/// <param name="stats">At most one of each type.</param>
public sealed class StatsCollection(IEnumerable<IStat> stats) : IEnumerable<IStat>
{
    readonly Dictionary<StatType, IStat> stats = stats.ToDictionary(stat => stat.Type);

    /// <summary>Replaces a stat of the same type.</summary>
    public void AddStat(IStat stat) => stats[stat.Type] = stat;

    public void AddStats(IEnumerable<IStat> added)
    {
        foreach (var stat in added)
            AddStat(stat);
    }

    public IStat GetStat(StatType type) => stats.GetValueOrDefault(type, Stat.NullStat);

    public bool HasStat(StatType type) => stats.ContainsKey(type);

    public void AddModifier(StatModifier? modifier) => StatFor(modifier).AddModifier(modifier);

    public void AddModifierList(IEnumerable<StatModifier?> modifiers)
    {
        foreach (var modifier in modifiers)
            AddModifier(modifier);
    }

    public void RemoveModifier(StatModifier? modifier) => StatFor(modifier).DeleteModifier(modifier);

    public void RemoveModifierList(IEnumerable<StatModifier?> modifiers)
    {
        foreach (var modifier in modifiers)
            RemoveModifier(modifier);
    }

    public void ClearModifiersOfStat(StatType type) => GetStat(type).ClearModifiers();

    public void Clear() => stats.Clear();

    public IEnumerator<IStat> GetEnumerator() => stats.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    IStat StatFor(StatModifier? modifier) => modifier == null ? Stat.NullStat : GetStat(modifier.type);
}
