namespace orvanta.gacha;

/// <summary>One drawn unit.</summary>
public sealed class PrizeResult
{
    public string? type;

    /// <summary>The quantity, between <see cref="min"/> and <see cref="max"/>.</summary>
    public int value;

    public bool highlight;
    public string? json;
    public int max;
    public int min;

    /// <summary>Draws the prize, then its alternative, then the quantity. Without an entry or a prize it stays empty.</summary>
    public PrizeResult(PrizeChest? chestPrize, Category category, Random random)
    {
        if (chestPrize == null || category.GetRandomPrize() is not { } prize)
            return;

        type = prize.type;
        json = prize.json is ['%', .. var alternatives] ? Choose(alternatives.Split(','), random) : prize.json;
        highlight = chestPrize.highlight;
        (value, min, max) = (chestPrize.GetFinalQuantity(), chestPrize.GetMin(), chestPrize.GetMax());
    }

    /// <summary>The same prize, in whatever quantity.</summary>
    public bool Repeats(PrizeResult other) => type == other.type && json == other.json;

    static string Choose(string[] alternatives, Random random) => alternatives[random.Below(alternatives.Length)];
}
