namespace Orvanta.Kinetra.Modules.Trends;

/// <summary>The trend of one theme in the save.</summary>
public sealed class TrendPersistentModel
{
    public int thematicType;
    public float value;
}

/// <summary>All trends in the save.</summary>
public sealed class TrendServicePersistentModel
{
    public List<TrendPersistentModel>? trends = [];
    public int lastTrendChangeTimestamp;
}
