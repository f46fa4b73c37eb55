using SkiaSharp;

namespace Orvanta.Core.Notifications;

/// <param name="Date">In local time.</param>
public sealed record NotificationArgs(string Title, string SubTitle, DateTime Date)
{
    public string TickerText { get; init; } = "";

    public string TrackingType { get; init; } = "";

    public int BadgeNumber { get; init; }

    public SKColor NotificationColor { get; init; }
}

/// <summary>Schedules single notifications at once, without the night rule and the storage of the scheduler.</summary>
public interface IPushNotificationProvider
{
    /// <summary>Carries the notification's title.</summary>
    event Action<string> NotificationReceivedEvent;

    void Initialize();

    void Destroy();

    /// <summary>For services that have to be polled.</summary>
    void CheckForNotifications() { }

    /// <summary>Returns the notification's id, or -1 when it couldn't be scheduled.</summary>
    int ScheduleNotification(NotificationArgs args);

    void CancelNotification(int id);

    void CancelAllNotifications();
}
