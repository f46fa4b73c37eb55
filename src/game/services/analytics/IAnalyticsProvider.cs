namespace Orvanta.Core.Analytics;

/// <summary>Something worth counting.</summary>
public interface IEvent;

/// <summary>Takes note of what players do and of what goes wrong. Only <see cref="SendEvent"/> concerns every provider.</summary>
public interface IAnalyticsProvider
{
    void Initialize() { }

    void SetUserId(string userId) { }

    void SetCurrencyCode(string currencyCode) { }

    /// <summary>The game came back from a pause.</summary>
    void Resume() { }

    /// <summary>False when somebody refused the event.</summary>
    bool SendEvent(IEvent analyticsEvent);
}
