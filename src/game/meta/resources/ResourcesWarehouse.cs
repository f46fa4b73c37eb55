using Newtonsoft.Json;

namespace orvanta.resources;

/// <summary>The amounts that the shared rules check, spend and refund, and what each resource is worth in premium currency.</summary>
public sealed class ResourcesWarehouse
{
    /// <summary>Stands where a template asks for no cost or no worker.</summary>
    public const string None = "none";

    /// <summary>Seconds are priced like an amount of this resource.</summary>
    public const string Time = "time";

    public readonly Dictionary<string, int> resources = [];
    public readonly Dictionary<string, ResourceStaticModel> definitions = [];

    /// <param name="json">An array of definitions.</param>
    public void Init(string json) => InitWithArray(JsonConvert.DeserializeObject<ResourceStaticModel[]>(json) ?? []);

    /// <summary>Each of these resources starts over at its initial amount; all others stay.</summary>
    public void InitWithArray(IEnumerable<ResourceStaticModel> resourcesDefinitions)
    {
        foreach (var definition in resourcesDefinitions)
        {
            definitions[definition.id] = definition;
            Set(definition.id, definition.initial);
        }
    }

    public void Set(string resource, int amount) => resources[resource] = amount;

    public int Get(string resource) => resources.GetValueOrDefault(resource);

    public ResourceStaticModel? GetDefinition(string resource) => definitions.GetValueOrDefault(resource);

    public bool Spend(string resource, int amount)
    {
        if (amount < 0 || Get(resource) < amount)
            return false;

        Set(resource, Get(resource) - amount);
        return true;
    }

    public bool Store(string resource, int amount)
    {
        if (amount < 0)
            return false;

        Set(resource, Get(resource) + amount);
        return true;
    }

    public int GetPremium() => Get(GetPremiumId());

    /// <summary>Empty when no resource is the premium currency.</summary>
    public string GetPremiumId() => definitions.Values.LastOrDefault(definition => definition.premium)?.id ?? "";

    /// <exception cref="KeyNotFoundException">The resource has no definition. A price of 0 would give it away.</exception>
    public int CalculateConversionToPremium(string resource, int amount)
    {
        if (amount < 0 || resource == None)
            return 0;

        var table = GetDefinition(resource) ?? throw new KeyNotFoundException($"Resource {resource} has no definition, and so no price.");
        return table.interpolate_conversion
            ? InterpolatedValueByRange(amount, table.premium_conversion_range, table.premium_conversion_value)
            : ValueByRange(amount, table.premium_conversion_range, table.premium_conversion_value);
    }

    /// <summary>The value of the last of the ascending bounds that the amount reaches; 0 below the first.</summary>
    public static int ValueByRange(int amount, int[]? ranges, int[]? values)
    {
        if (ranges == null || values is null or [])
            return 0;

        var reached = LastReached(amount, ranges);
        return reached < 0 ? 0 : values[reached];
    }

    /// <summary>
    /// The value on the straight line between two points of the table, rounded up. The line comes from the origin, and runs on past the
    /// last point; where there is only one point, its value holds from there on.
    /// </summary>
    public static int InterpolatedValueByRange(int amount, int[]? ranges, int[]? values)
    {
        if (ranges is null or [] || values is null or [])
            return 0;

        var upper = Math.Min(LastReached(amount, ranges) + 1, ranges.Length - 1);
        var lower = Math.Max(0, upper - 1);
        var (lowerBound, lowerValue) = amount < ranges[0] ? (0, 0) : (ranges[lower], values[lower]);
        if (lowerBound == ranges[upper])
            return values[upper];

        var t = (double)(amount - lowerBound) / (ranges[upper] - lowerBound);
        return (int)Math.Ceiling(lowerValue * (1 - t) + values[upper] * t);
    }

    static int LastReached(int amount, int[] ranges) => Array.FindLastIndex(ranges, bound => bound <= amount);
}
