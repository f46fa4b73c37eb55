namespace Orvanta.Kinetra.Server;

// What the server itself reads of the design records; the names are those of the data.

/// <summary>Something that a studio can hold, such as gems or builders.</summary>
sealed record ResourceDefinition(
    string id,
    int initial,
    bool premium,
    bool interpolate_conversion,
    int[] premium_conversion_range,
    int[] premium_conversion_value,
    int min_warehouse_capacity)
{
    /// <summary>What an amount costs in gems: by steps, or along the line between the two nearest points of the table.</summary>
    public int PriceInGems(int amount)
    {
        if (!interpolate_conversion)
            return premium_conversion_value.ElementAtOrDefault(Array.FindLastIndex(premium_conversion_range, bound => bound <= amount));

        var upper = Array.FindIndex(premium_conversion_range, bound => bound > amount);
        if (upper < 0)
            upper = premium_conversion_range.Length - 1;
        var (lowerBound, lowerPrice) = upper == 0 ? (0, 0) : (premium_conversion_range[upper - 1], premium_conversion_value[upper - 1]);
        var way = (amount - lowerBound) / (double)(premium_conversion_range[upper] - lowerBound);
        return (int)Math.Ceiling(lowerPrice * (1 - way) + premium_conversion_value[upper] * way);
    }
}

/// <summary>A product bought with real money.</summary>
sealed record InAppDefinition(
    string resource1, int amount1, string resource2, int amount2, string resource3, int amount3, string[]? fill_warehouses);

/// <summary>A product paid with what the studio holds.</summary>
sealed record InGameDefinition(string resource, int amount, string result_resource, int amount_result);

sealed record QuestGroupDefinition(string id, int start_date, int end_date, string[] quests);

sealed record QuestDefinition(string id, string[] reward_resource, int[] reward_amount, int[] goal_value);

/// <param name="sceneId">The building's id in the city, where it differs from the template's.</param>
sealed record ZoneDefinition(string id, string? sceneId, string[]? tiers);

sealed record TierDefinition(int[] prize, string[] prizeResource);

sealed record BoosterDefinition(float[] probabilities, float[] minAmount, float[] maxAmount);

sealed record ConfigDefinition(float required_version);
