using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace orvanta.gacha;

/// <summary>Draws the prizes of gachas from their definition. The rules are those of the game server.</summary>
public sealed class GachaController(Random random)
{
    const int RollSides = 10_000;
    const int TriesAgainstRepeats = 15;

    /// <summary>The document that was loaded last.</summary>
    public JObject? definition { get; private set; }

    public Dictionary<string, Category> categories { get; } = [];

    public Dictionary<string, List<Chest>> gachas { get; } = [];

    /// <summary>Adds the document's categories and gachas, in the place of any of the same name.</summary>
    /// <exception cref="JsonException">It is no definition.</exception>
    public void SetDefinition(string json)
    {
        definition = RuleJson.ParseObject(json);
        foreach (var category in definition.Require<JObject>("categories").Properties())
            categories[category.Name] = new Category(category.Value, random);
        foreach (var gacha in definition.Require<JObject>("gachas").Properties())
            gachas[gacha.Name] = [.. gacha.Value.Select(chest => new Chest(chest, random))];
    }

    /// <summary>Chosen by weight; null when no chest has any.</summary>
    public Chest? GetRandomChest(string gachaName)
    {
        var chests = gachas[gachaName];
        var roll = random.Below(chests.Sum(chest => chest.weight));
        foreach (var chest in chests)
        {
            if (roll < chest.weight)
                return chest;
            roll -= chest.weight;
        }
        return null;
    }

    /// <summary>The drawn units as a JSON array; null for an unknown gacha.</summary>
    /// <remarks>What an entry has yielded is used up until the gacha is loaded again.</remarks>
    public string? Launch(string gachaName)
    {
        if (!gachas.ContainsKey(gachaName))
            return null;

        var results = new List<PrizeResult>();
        if (GetRandomChest(gachaName) is { } chest)
        {
            var columns = chest.prizes.ConvertAll(entry => DrawEntry(entry, results));
            if (chest.force_total > 0)
                ForceTotal(chest, columns);
        }
        return JsonConvert.SerializeObject(results);
    }

    /// <summary>Takes a prize out of all later launches.</summary>
    public void RemoveJsonFromCategoriesPrizes(string json)
    {
        foreach (var category in categories.Values)
            category.RemoveJsonFromPrizes(json);
    }

    /// <summary>Pulls the units of the forced columns toward the total, one after the other and each within its range.</summary>
    static void ForceTotal(Chest chest, List<List<PrizeResult>> columns)
    {
        var forced = chest.force_qty_columns.Distinct().SelectMany(column => columns.ElementAtOrDefault(column - 1) ?? []).ToList();
        var missing = chest.force_total - forced.Sum(unit => unit.value);
        foreach (var unit in forced)
        {
            if (missing == 0)
                return;
            var pulled = missing > 0 ? Math.Min(unit.value + missing, unit.max) : Math.Max(unit.value + missing, unit.min);
            missing -= pulled - unit.value;
            unit.value = pulled;
        }
    }

    /// <summary>Adds the entry's units to the results, and returns its column: those that are no repeats, newest first.</summary>
    List<PrizeResult> DrawEntry(PrizeChest entry, List<PrizeResult> results)
    {
        var column = new List<PrizeResult>();
        if (categories.GetValueOrDefault(entry.category ?? "") is not { prizes.Count: > 0 } category)
            return column;

        for (; entry.qty > 0 && entry.probability * RollSides > random.Below(RollSides); entry.qty--)
        {
            var unit = DrawUnit(entry, category, results);
            if (!results.Exists(unit.Repeats))
                column.Insert(0, unit);
            results.Add(unit);
        }
        return column;
    }

    /// <summary>Draws again while the prize repeats an earlier one; the last try stays.</summary>
    PrizeResult DrawUnit(PrizeChest entry, Category category, List<PrizeResult> earlier)
    {
        var unit = new PrizeResult(entry, category, random);
        for (var tries = 1; tries < TriesAgainstRepeats && earlier.Exists(unit.Repeats); tries++)
            unit = new PrizeResult(entry, category, random);
        return unit;
    }
}
