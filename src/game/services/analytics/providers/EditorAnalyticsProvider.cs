namespace Orvanta.Core.Analytics;

/// <summary>Writes events to the debug log, for developers who want to watch them instead of sending them.</summary>
public sealed class EditorAnalyticsProvider : IAnalyticsProvider
{
    /// <summary>Null for an event that this provider refuses.</summary>
    public static string? Describe(IEvent? analyticsEvent) => analyticsEvent switch
    {
        DesignEvent design => $"#Analytics# [Design -> {string.Join('/', [.. design.Categories ?? [], design.Name])}]"
            + string.Concat(design.Parameters?.Select(each => $"\n{each.Key}:{each.Value}") ?? [])
            + (design.Value is { } value ? $"\n{value}" : ""),
        ResourceEvent moved => $"#Analytics# [Resource -> {(moved.OperationType == ResourceEvent.EType.Addition ? '+' : '-')}"
            + $"{moved.ResourceAmount} {moved.ResourceType} in {moved.ItemId} ({moved.ItemType})",
        ErrorEvent error => $"#Analytics# [Error -> {error.Name}: {error.Message}",
        BusinessEvent sale => $"#Analytics# [Business -> Purchased {sale.ItemId} ({sale.ItemType}) for {sale.PriceString} ",
        _ => null,
    };

    public bool SendEvent(IEvent analyticsEvent)
    {
        if (Describe(analyticsEvent) is not { } line)
            return false;
        Debug.Log(line);
        return true;
    }
}
