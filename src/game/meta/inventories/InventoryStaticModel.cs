namespace Orvanta.Core;

/// <summary>A kind of inventory: how many slots it has at each level and what fits into them.</summary>
public sealed class InventoryStaticModel
{
    public string id = "";

    /// <summary>Whoever owns the inventory wears what lies in it.</summary>
    public bool affect_owner;

    public int[] size = [];
    public string upgrade_resource = "";
    public int[] upgrade_cost = [];

    /// <summary>The category of each slot; the last one holds for all further slots.</summary>
    public string[] slot_groups = [];
}
