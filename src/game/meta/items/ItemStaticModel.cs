namespace Orvanta.Core;

/// <summary>A kind of item: what it does, what it is made of and what it costs.</summary>
/// <remarks>The list properties return copies, so that callers can't change the design data.</remarks>
public sealed class ItemStaticModel
{
    public string id = "";
    public string type = "";
    public bool is_stackable;
    public int stack_size;
    public string[] categories = [];
    public string definition_key = "";
    public string[] stats_modified = [];
    public string[] stats_modified_values = [];

    /// <summary>Items used up in making this one; "none" in the first place means that it can't be made.</summary>
    public string[] crafting_materials = [];

    public int[] crafting_amount = [];
    public string[] crafting_stats = [];
    public int[] crafting_stats_amount = [];
    public string crafting_currency = "";
    public int crafting_cost;
    public string[] find_in_levels = [];
    public int[] sell_price = [];

    public int SellPrice => sell_price is [var first, ..] ? first : 0;

    public string[] Categories => [.. categories ?? []];

    public string[] StatsModified => [.. stats_modified ?? []];

    public string[] StatsModifiedValues => [.. stats_modified_values ?? []];

    public string[] CraftingMaterials => [.. crafting_materials ?? []];

    public int[] CraftingAmount => [.. crafting_amount ?? []];

    public string[] CraftingStats => [.. crafting_stats ?? []];

    public int[] CraftingStatsAmount => [.. crafting_stats_amount ?? []];

    public string[] FindInLevels => [.. find_in_levels ?? []];
}
