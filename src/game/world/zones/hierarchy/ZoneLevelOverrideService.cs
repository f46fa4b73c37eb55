namespace Orvanta.Zones;

/// <summary>
/// Tells which look belongs to which level. Levels between and beyond the given ones keep the distance of the nearest one below.
/// </summary>
public sealed class ZoneLevelOverrideService
{
    readonly SortedList<int, LevelSetup> levelOverrides = [];

    public void Add(int originalLevel, int finalLevel) => levelOverrides[originalLevel] = new LevelSetup(originalLevel, finalLevel);

    /// <summary>The first entry is the look of level 1.</summary>
    public void Add(int[] overrideLevels)
    {
        for (var i = 0; i < overrideLevels.Length; i++)
            Add(i + 1, overrideLevels[i]);
    }

    public void Add(IEnumerable<KeyValuePair<int, int>> overridesCollection)
    {
        foreach (var (originalLevel, finalLevel) in overridesCollection)
            Add(originalLevel, finalLevel);
    }

    public void Remove(int originalLevel) => levelOverrides.Remove(originalLevel);

    public void Clear() => levelOverrides.Clear();

    public int FindFinalLevel(int originalLevel) =>
        IsBeyondRange(originalLevel) ? ExtrapolateBeyondRange(originalLevel) : InterpolateInsideRange(originalLevel);

    public LevelSetup? FindOverride(int originalLevel) => levelOverrides.GetValueOrDefault(originalLevel);

    /// <summary>What was given for this level, or for the nearest one below it.</summary>
    public LevelSetup? FindPreviousOverride(int originalLevel) =>
        levelOverrides.Values.LastOrDefault(setup => setup.originalLevel <= originalLevel);

    public bool IsBeyondRange(int originalLevel) => levelOverrides.Count == 0 || originalLevel > levelOverrides.Keys[^1];

    public int ExtrapolateBeyondRange(int originalLevel) => originalLevel + (levelOverrides.Values.LastOrDefault()?.Distance ?? 0);

    public int InterpolateInsideRange(int originalLevel) => originalLevel + (FindPreviousOverride(originalLevel)?.Distance ?? 0);

    public sealed record LevelSetup(int originalLevel, int finalLevel)
    {
        internal int Distance => finalLevel - originalLevel;
    }
}
