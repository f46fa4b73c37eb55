using Newtonsoft.Json.Linq;

namespace orvanta.gacha;

/// <summary>One prize of a category.</summary>
public sealed class PrizeCategory(JToken definition)
{
    public string? type = (string?)definition["type"];

    /// <summary>The payload; "%a,b,c" stands for one of a, b and c.</summary>
    public string json = (string?)definition["json"] ?? "";
}

/// <summary>Prizes that are equally likely to be drawn.</summary>
public sealed class Category(JToken definition, Random random)
{
    public List<PrizeCategory> prizes = [.. definition.Select(prize => new PrizeCategory(prize))];

    /// <summary>Null when the category is empty.</summary>
    public PrizeCategory? GetRandomPrize() => prizes.ElementAtOrDefault(random.Below(prizes.Count));

    public void RemoveJsonFromPrizes(string json) => prizes.RemoveAll(prize => prize.json == json);
}
