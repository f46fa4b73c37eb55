namespace orvanta.buildings;

/// <summary>A building that the player owns. Times are whole seconds.</summary>
public sealed class BuildingDynamicModel
{
    public string id = null!;
    public string templateId = null!;

    /// <summary>The highest completed level; -1 while the building is being created.</summary>
    public int level;

    public int storedResources;
    public int lastProductionTime;
    public int startBuildTime;
    public int bIsBuilding;
    public int bIsBoosted;
    public int boostStartTime;
    public int position;
}
