namespace Orvanta.Core.Notifications;

/// <summary>A notification as the platform knows it.</summary>
public sealed record LocalNotification(int Id, string Title, string Body)
{
    public const int KeepBadge = -1;

    /// <summary>Comes back with a click.</summary>
    public IReadOnlyDictionary<string, string>? UserData { get; init; }

    /// <summary>Names its icon and sound; null for the default.</summary>
    public string? Profile { get; init; }

    public int Badge { get; init; } = KeepBadge;
}

/// <summary>The platform's service that shows notifications at a later time. Its events are raised on the main thread.</summary>
public interface ILocalNotificationService
{
    event Action Initialized;

    event Action<LocalNotification> Clicked;

    /// <summary>Notifications fell due while the game was in front.</summary>
    event Action<IReadOnlyList<LocalNotification>> Received;

    bool IsInitialized { get; }

    int ScheduledCount { get; }

    /// <summary>The number on the game's icon.</summary>
    int Badge { set; }

    /// <param name="willHandleReceived">Whether the game deals with those that fall due in front, so that they aren't shown.</param>
    void Initialize(bool willHandleReceived);

    /// <summary>Replaces a scheduled notification of the same id.</summary>
    void Schedule(LocalNotification notification, TimeSpan delay);

    void Cancel(int id);

    void CancelAll();
}
