namespace Orvanta.Core.Notifications;

/// <summary>The reminders that every player gets, whatever their studio is doing.</summary>
public sealed class NotificationSettings
{
    public PlayNotification[] playNotifications { get; init; } = [];

    public WakeUpNotification[] wakeUpNotifications { get; init; } = [];
}

/// <summary>Comes some days after the player has left; in development mode, as many minutes after.</summary>
public sealed record PlayNotification(int daysWithoutPlaying, string titleKey, string tickerKey, string trackingType);

/// <summary>Comes at a local hour, some days after the day on which the player registered.</summary>
public sealed record WakeUpNotification(int daysFromRegister, int hour, string titleKey, string tickerKey, string trackingType);
