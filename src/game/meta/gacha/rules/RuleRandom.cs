namespace orvanta.gacha;

/// <summary>The one way in which the gacha rules draw.</summary>
static class RuleRandom
{
    /// <summary>From 0 to <paramref name="count"/> - 1; 0 when there is nothing to choose from.</summary>
    public static int Below(this Random random, int count) => count < 1 ? 0 : random.Next(count);
}
