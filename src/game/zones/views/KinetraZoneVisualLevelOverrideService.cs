namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lets several levels of a building share a look: each look begins at a level and lasts until the next one begins.</summary>
public sealed class KinetraZoneVisualLevelOverrideService
{
    readonly List<LevelSetup> levelOverrides = [];

    public void Initialize() => levelOverrides.Clear();

    public void Dispose() => Clear();

    public void Clear() => levelOverrides.Clear();

    /// <param name="visualLevels">The levels at which the looks begin, the first look being 0.</param>
    public void SetLevelsOverride(int[]? visualLevels)
    {
        for (var i = 0; i < visualLevels?.Length; i++)
            levelOverrides.Add(new LevelSetup(visualLevels[i], i));
    }

    /// <summary>Without any looks written down, every level has its own.</summary>
    public int FindFinalVisualLevel(int level)
    {
        if (levelOverrides.Count == 0)
            return level;
        if (levelOverrides.FindIndex(setup => setup.originalLevel == level) is >= 0 and var exact)
            return levelOverrides[exact].finalLevel;
        if (level > levelOverrides[^1].originalLevel)
            return levelOverrides[^1].finalLevel;
        var next = levelOverrides.FindIndex(setup => setup.originalLevel >= level);
        return levelOverrides[Math.Max(0, next - 1)].finalLevel;
    }

    readonly record struct LevelSetup(int originalLevel, int finalLevel);
}
