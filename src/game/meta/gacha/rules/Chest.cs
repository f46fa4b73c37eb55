using Newtonsoft.Json.Linq;

namespace orvanta.gacha;

/// <summary>One possible outcome of a gacha: the entries that are drawn together.</summary>
public sealed class Chest(JToken definition, Random random)
{
    public string? id = (string?)definition["id"];
    public int weight = (int?)definition["weight"] ?? 0;

    /// <summary>When above 0, the units of the forced columns are made to add up to it, as far as their ranges allow.</summary>
    public int force_total = (int?)definition["force_total"] ?? 0;

    public List<PrizeChest> prizes = [.. definition.Require<JArray>("prizes").Select(entry => new PrizeChest(entry, random))];

    /// <summary>Positions in <see cref="prizes"/>, counted from 1.</summary>
    public List<int> force_qty_columns = [.. (definition["force_total_columns"] as JArray ?? []).Select(column => (int?)column ?? 0)];
}

/// <summary>One entry of a chest: which category it draws from, how often, and how much each time.</summary>
public sealed class PrizeChest(JToken definition, Random random)
{
    public string? category = (string?)definition["category"];

    /// <summary>How many units it can still yield; each drawn unit lowers it.</summary>
    public int qty = (int?)definition["qty"] ?? 0;

    /// <summary>The quantity of one unit: "2-5", or a single number.</summary>
    public string? force_qty = (string?)definition["force_qty"];

    /// <summary>The chance of each unit. It is certain without the key, and impossible with a null.</summary>
    public double probability = definition["probability"] is { } given ? (double?)given ?? 0 : 1;

    /// <summary>Its key is misspelled in all existing documents.</summary>
    public bool highlight = (bool?)definition["hightlight"] ?? false;

    string[] Bounds => (force_qty ?? "").Split('-');

    public int GetMin() => RuleNumbers.ReadInteger(Bounds[0]) ?? 0;

    public int GetMax() => Bounds is [_, var upper, ..] ? RuleNumbers.ReadInteger(upper) ?? 0 : GetMin();

    public int GetFinalQuantity() => GetMin() + random.Below(GetMax() - GetMin() + 1);
}
