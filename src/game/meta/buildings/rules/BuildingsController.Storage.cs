namespace orvanta.buildings;

// What lies in the buildings, and how it leaves them.
public sealed partial class BuildingsController
{
    /// <summary>How much of a resource the player can hold: the storage of the buildings that store it without producing it.</summary>
    public int CalculateMaxCapacity(string resource) => BuildingsWithTemplates()
        .Where(each => each.Building.IsStanding)
        .Select(each => each.Template.OutputAt(each.Building.level))
        .Where(output => output.Resource == resource && output.Rate == 0)
        .Sum(output => output.Storage);

    /// <summary>How much of a resource waits in buildings to be collected.</summary>
    public int CalculateCurrentAmount(string resource) => BuildingsWithTemplates()
        .Where(each => each.Template.StoredResourceAt(each.Building.level) == resource)
        .Sum(each => each.Building.storedResources);

    /// <summary>Moves all that a building holds to the player. What has accrued while its storage was full is lost.</summary>
    public int CollectResources(string id) => CollectResourcesInternal(id);

    public int CollectResourcesInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return 0;

        var output = template.OutputAt(building.level);
        var amount = building.storedResources;
        var fullness = template.produce_when_full ? amount : amount + resources.Get(output.Resource);
        if (fullness >= output.Storage)
            building.lastProductionTime = time;
        building.storedResources = 0;
        resources.Store(output.Resource, amount);
        RecordSuccess(recordOperation, building, [(output.Resource, amount)]);
        return amount;
    }

    /// <summary>Takes at most what a building holds out of it; the player gets none of it.</summary>
    public int RemoveResources(string id, int amount) => RemoveResourcesInternal(id, amount);

    public int RemoveResourcesInternal(string id, int amount, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return 0;

        var removed = Math.Min(building.storedResources, Math.Max(0, amount));
        building.storedResources -= removed;
        RecordSuccess(recordOperation, building, [(template.OutputAt(building.level).Resource, -removed)]);
        return removed;
    }
}
