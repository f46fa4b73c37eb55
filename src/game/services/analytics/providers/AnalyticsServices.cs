namespace Orvanta.Core.Analytics;

public enum eResourceFlow { Source, Sink }

/// <summary>The outside service that designers read: what players do, earn and spend, and what goes wrong.</summary>
public interface IGameplayAnalyticsService
{
    /// <summary>The currencies that resource events may name, from the service's configuration.</summary>
    IList<string> ResourceCurrencies { get; }

    void Start();

    void AddDesignEvent(string eventId, float? value = null);

    /// <param name="amount">In minor units, such as cents.</param>
    void AddBusinessEvent(string currency, int amount, string itemType, string itemId, string cartType);

    void AddResourceEvent(eResourceFlow flow, string currency, int amount, string itemType, string itemId);

    void AddErrorEvent(ErrorEvent.ESeverity severity, string message);
}

/// <summary>The outside service that counts named events of the app. It ignores them until collection is enabled.</summary>
public interface IAppAnalyticsService
{
    void EnableCollection();

    void SetUserId(string userId);

    void SetUserProperty(string name, string value);

    /// <summary>Throws when the service doesn't accept the event.</summary>
    void LogEvent(string name, IReadOnlyDictionary<string, object>? parameters = null);
}

/// <summary>The app-events service of a social network.</summary>
public interface ISocialAppEventsService
{
    bool IsInitialized { get; }

    void Initialize(Action onInitialized);

    void ActivateApp();

    void LogAppEvent(string name, float? value = null, IReadOnlyDictionary<string, object>? parameters = null);

    void LogPurchase(float amount, string currency, IReadOnlyDictionary<string, object> parameters);
}

/// <summary>The outside service that tells which campaign brought a player.</summary>
public interface IAttributionService
{
    bool IsDebug { set; }

    void Initialize(string appKey, string appId, AttributionCallbackObject callbacks);

    void Start();

    void SetCustomerUserId(string userId);

    void SetCurrencyCode(string currencyCode);

    void SendEvent(string name, IReadOnlyDictionary<string, string> values);

    /// <summary>Writes to the service's own log.</summary>
    void Log(string callback, string text);
}
