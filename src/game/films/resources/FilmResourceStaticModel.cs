namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>What a film needs to be made, such as its photography: price, time, and how much of it points call for.</summary>
public sealed class FilmResourceStaticModel
{
    public string id = "";

    /// <summary>Money for one unit.</summary>
    public float baseProductionCost;

    /// <summary>Seconds for one unit.</summary>
    public float baseProductionTime;

    public int baseMaxPoints;

    /// <summary>From so many points on, the film needs the amount at the same place of the next list.</summary>
    public int[] productionPointsThresholds = [];

    public int[] productionPointsAmounts = [];

    /// <summary>The genres and themes that the next list speaks of.</summary>
    public string[] genresRelationIds = [];

    public float[] qualityMultipliers = [];
}
