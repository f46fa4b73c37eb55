namespace Orvanta.Core.Analytics;

public sealed record DesignEvent(
    string Name, IReadOnlyDictionary<string, string>? Parameters = null, IReadOnlyList<string>? Categories = null, float? Value = null)
    : IEvent;

public sealed record ErrorEvent(string Name, ErrorEvent.ESeverity Severity, string Message) : IEvent
{
    public enum ESeverity { Info, Warning, Error, Critical, Debug }
}

/// <summary>The player gained or spent something.</summary>
public sealed record ResourceEvent(
    ResourceEvent.EType OperationType, string ItemType, string ItemId, int ResourceAmount, string ResourceType) : IEvent
{
    public enum EType { Addition, Substraction }
}

public sealed record CompleteRegistrationEvent : IEvent;
