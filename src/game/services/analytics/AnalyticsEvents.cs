namespace Orvanta.Core.Analytics;

/// <summary>Something happened in the game that its designers want counted.</summary>
public sealed record DesignEvent(
    string Name, IReadOnlyDictionary<string, string>? Parameters = null, IReadOnlyList<string>? Categories = null, float? Value = null)
    : IEvent;

public sealed record ErrorEvent(string Name, ErrorEvent.ESeverity Severity, string Message) : IEvent
{
    public enum ESeverity { Info, Warning, Error, Critical, Debug }

    /// <summary>A provider may shorten it to what its service takes.</summary>
    public string Message { get; set; } = Message;
}

/// <summary>The player gained or spent something.</summary>
public sealed record ResourceEvent(
    ResourceEvent.EType OperationType, string ItemType, string ItemId, int ResourceAmount, string ResourceType) : IEvent
{
    public enum EType { Addition, Substraction }
}

/// <summary>The player paid real money.</summary>
/// <param name="ItemType">The kind of product.</param>
/// <param name="ItemId">The product.</param>
/// <param name="Price">In units of the currency, not in cents.</param>
/// <param name="PriceString">As the player read it.</param>
/// <param name="Currency">The code of the currency.</param>
/// <param name="Screen">Where it was bought.</param>
public sealed record BusinessEvent(string ItemType, string ItemId, float Price, string PriceString, string Currency, string Screen)
    : IEvent
{
    /// <summary>The item's id in a form that can be part of an event's name.</summary>
    public string PlainItemId => ItemId.Replace(" ", "").Replace("&", "And");
}

/// <summary>The player is about to pay real money.</summary>
public sealed record CheckoutInitiatedEvent(string itemType, string itemId, float price, string currency) : IEvent
{
    public bool isPaymentInfoAvailable => true;
}

/// <summary>What became of a video that was offered in <paramref name="zone"/>.</summary>
public sealed record VideoAdEvent(VideoAdEvent.VIDEO_AD_EVENT_ACTION action, string zone, string adProvider) : IEvent
{
    public enum VIDEO_AD_EVENT_ACTION { Printed, Cancelled, Saw, Available, NoVideos, MaxVideos }

    public string Name => "VIDEO";

    /// <summary>What the services join into the event's name.</summary>
    /// <param name="anyZone">Stands for the zone in reports on the supply of videos.</param>
    public string[] NameParts(string anyZone) => action switch
    {
        VIDEO_AD_EVENT_ACTION.Saw => [$"{action}", adProvider, zone, Name],
        VIDEO_AD_EVENT_ACTION.Printed or VIDEO_AD_EVENT_ACTION.Cancelled => [$"{action}", zone, Name],
        _ => [$"{action}", anyZone, Name],
    };
}

/// <summary>A watched video has earned <paramref name="Value"/>.</summary>
public sealed record AdWatchEvent(
    string Name, string Currency, double Value, string Precision, string AdNetwork, string Country, string IDFA, string IDFV) : IEvent;

/// <summary>An advertisement was shown, which is worth <paramref name="Value"/>.</summary>
public sealed record AdImpressionEvent(
    string Name, string AdPlatform, string AdSource, string AdUnit, string AdFormat, string Currency, double Value) : IEvent;

public sealed record CompleteRegistrationEvent : IEvent;

public sealed record LoginEvent : IEvent;

public sealed record OpenedFromPushNotificationEvent : IEvent;

public sealed record TutorialCompletionEvent(string tutorialId) : IEvent
{
    public bool success => true;
}

public sealed record LevelAchievedEvent(int level, int score) : IEvent;

/// <summary>The player rated the game. The best possible rating comes first.</summary>
public sealed record RateEvent(float maxRatingValue, float ratingValue) : IEvent
{
    const string AppRate = "APP_RATE";

    public string contentId => AppRate;

    public string contentType => AppRate;
}

public sealed record SocialShareEvent(string description) : IEvent;

public sealed record SocialInviteEvent(string description) : IEvent;

public sealed record AchievementUnlockedEvent(string description) : IEvent;
