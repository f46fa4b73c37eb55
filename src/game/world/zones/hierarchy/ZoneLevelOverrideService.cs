namespace Orvanta.Zones;

/// <summary>
/// Tells which look belongs to which level. Levels between and beyond the given ones keep the distance of the nearest one below.
/// </summary>
public sealed class ZoneLevelOverrideService
{
    readonly SortedList<int, int> levelOverrides = [];

    public void Add(int originalLevel, int finalLevel) => levelOverrides[originalLevel] = finalLevel;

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

    public int FindFinalLevel(int originalLevel)
    {
        for (var i = levelOverrides.Count - 1; i >= 0; i--)
            if (levelOverrides.GetKeyAtIndex(i) <= originalLevel)
                return originalLevel + levelOverrides.GetValueAtIndex(i) - levelOverrides.GetKeyAtIndex(i);
        return originalLevel;
    }
}
