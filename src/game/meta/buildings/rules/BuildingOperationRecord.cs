using orvanta.records;

namespace orvanta.buildings.records;

/// <summary>What an operation did to a building and what it moved. The engine never changes a record that it has published.</summary>
public sealed class BuildingOperationRecord : OperationRecord
{
    public string? buildingDataId;
    public string? buildingTemplateId;
    public List<string> resources = [];

    /// <summary>For the resource at the same index.</summary>
    public List<int> amounts = [];

    public int xp;

    /// <summary>The resources with their amounts, without those of which nothing moved.</summary>
    public IEnumerable<(string Resource, int Amount)> GetMovements() => resources.Zip(amounts).Where(moved => moved.Second != 0);
}
