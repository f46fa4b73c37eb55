namespace Orvanta.Core.Analytics;

/// <summary>Writes what the gameplay-analytics service would get into the journal.</summary>
public sealed class LocalGameplayAnalytics(AnalyticsJournal journal, AnalyticsSettings settings) : IGameplayAnalyticsService
{
    const string Service = "gameplay";

    public IList<string> ResourceCurrencies { get; } = [.. settings.resourceCurrencies];

    public void Start() => journal.Add(Service, "start");

    public void AddDesignEvent(string eventId, float? value = null) =>
        journal.Add(Service, "design", eventId, value is null ? null : new { value });

    public void AddBusinessEvent(string currency, int amount, string itemType, string itemId, string cartType) =>
        journal.Add(Service, "business", values: new { currency, amount, itemType, itemId, cartType });

    public void AddResourceEvent(eResourceFlow flow, string currency, int amount, string itemType, string itemId) =>
        journal.Add(Service, "resource", NameOf(flow), new { currency, amount, itemType, itemId });

    public void AddErrorEvent(ErrorEvent.ESeverity severity, string message) =>
        journal.Add(Service, "error", NameOf(severity), new { message });

    static string NameOf(Enum member) => member.ToString().ToLowerInvariant();
}

/// <summary>Writes what the app-analytics service would get into the journal.</summary>
public sealed class LocalAppAnalytics(AnalyticsJournal journal) : IAppAnalyticsService
{
    const string Service = "app";

    bool isCollecting;

    public void EnableCollection() => isCollecting = true;

    /// <summary>The id names this computer; it is kept out of a file that may be passed around.</summary>
    public void SetUserId(string userId) => journal.Add(Service, "user");

    public void SetUserProperty(string name, string value) => journal.Add(Service, "property", name, new { value });

    public void LogEvent(string name, IReadOnlyDictionary<string, object>? parameters = null)
    {
        if (isCollecting)
            journal.Add(Service, "event", name, parameters);
    }
}

/// <summary>Writes what the social network would get into the journal.</summary>
public sealed class LocalSocialAppEvents(AnalyticsJournal journal) : ISocialAppEventsService
{
    const string Service = "social";

    public bool IsInitialized { get; private set; }

    public void Initialize(Action onInitialized)
    {
        IsInitialized = true;
        onInitialized();
    }

    public void ActivateApp() => journal.Add(Service, "activation");

    public void LogAppEvent(string name, float? value = null, IReadOnlyDictionary<string, object>? parameters = null) =>
        journal.Add(Service, "event", name, new { value, parameters });

    public void LogPurchase(float amount, string currency, IReadOnlyDictionary<string, object> parameters) =>
        journal.Add(Service, "purchase", values: new { amount, currency, parameters });
}

/// <summary>Writes what the attribution service would get into the journal. No campaign has brought any player here.</summary>
public sealed class LocalAttribution(AnalyticsJournal journal) : IAttributionService
{
    const string Service = "attribution";

    AttributionCallbackObject? callbacks;

    /// <summary>Whether the service's own log goes into the journal too.</summary>
    public bool IsDebug { get; set; }

    public void Initialize(string appKey, string appId, AttributionCallbackObject callbacks) => this.callbacks = callbacks;

    public void Start()
    {
        journal.Add(Service, "start");
        callbacks?.OnConversionDataSuccess("""{"status":"organic"}""");
    }

    /// <summary>The id names the player's account; it is kept out of a file that may be passed around.</summary>
    public void SetCustomerUserId(string userId) => journal.Add(Service, "user");

    public void SetCurrencyCode(string currencyCode) => journal.Add(Service, "currency", currencyCode);

    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) => journal.Add(Service, "event", name, values);

    public void Log(string callback, string text)
    {
        if (IsDebug)
            journal.Add(Service, "log", callback, new { text });
    }
}
