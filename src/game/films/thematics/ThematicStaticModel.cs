namespace Orvanta.Kinetra.Modules.Thematics;

/// <summary>What a film can be about: how good it makes a film of each genre, and what its levels cost and give.</summary>
/// <remarks>The lists per level begin with level 0, where the theme is still locked.</remarks>
public sealed class ThematicStaticModel
{
    public string id = "";
    public int maxLevel;
    public int initialLevel;
    public float[] upgradeCost = [];
    public int[] qualityBonus = [];
    public int[] actorsCapacity = [];

    /// <summary>The levels that ask for something, in the order of the groups of the two texts below.</summary>
    public int[]? prerequisitesLevels;

    /// <summary>Names of statistics: [a,b][c].</summary>
    public string? prerequisites;

    /// <summary>The least value of each: [1,2][3].</summary>
    public string? prerequisitesValues;

    /// <summary>The genres that the next two lists speak of.</summary>
    public string[] genreNames = [];

    public float[] genreQualityValue = [];
    public float[] genreMarketSize = [];
}
