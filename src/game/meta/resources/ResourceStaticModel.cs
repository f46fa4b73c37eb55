namespace orvanta.resources;

/// <summary>Something the player holds an amount of: gems, builders, materials.</summary>
public sealed class ResourceStaticModel
{
    public string id = "";
    public string resource = "";

    /// <summary>A kind of worker that is held like a resource.</summary>
    public bool is_worker;

    /// <summary>What a new player starts with.</summary>
    public int initial;

    /// <summary>The currency that is bought with real money.</summary>
    public bool premium;

    public bool is_primary;

    /// <summary>The premium price runs in straight lines between the amounts of the table, or else in steps.</summary>
    public bool interpolate_conversion;

    public int[] premium_conversion_range = [];
    public int[] premium_conversion_value = [];
    public string icon = "";
    public int min_warehouse_capacity;
}
