using Orvanta.Core.Analytics;

namespace Orvanta.Core.Notifications;

/// <summary>Reports which kind of notification has brought the player back.</summary>
public sealed class LocalPushNotificationAnalytics(IAnalyticsProvider analytics)
{
    /// <summary>The key of a notification's kind in its user data.</summary>
    public const string TrackingType = "TrackingType";

    public void SendNotificationEvent(LocalNotification? clicked)
    {
        if (clicked?.UserData?.GetValueOrDefault(TrackingType) is { Length: > 0 } trackingType)
            analytics.SendEvent(new DesignEvent(trackingType, new Dictionary<string, string>(), ["NOTIFICATION_CLICK"]));
    }
}

/// <summary>What the notification service has reported last.</summary>
public sealed record NotificationsReceived(
    LocalNotification? clickedNotification = null, IReadOnlyList<LocalNotification>? receivedNotifications = null);
