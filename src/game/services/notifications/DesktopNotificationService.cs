namespace Orvanta.Core.Notifications;

/// <summary>
/// Keeps the schedule in memory and hands what falls due to the desktop's notifier, if there is one. Nothing is shown once the
/// program has ended. It watches the wall clock, since a timer would stand still while the computer sleeps.
/// </summary>
public sealed class DesktopNotificationService(TimeProvider clock) : Component, ILocalNotificationService, IUpdated, IApplicationListener
{
    readonly List<(LocalNotification Notification, DateTimeOffset Due)> scheduled = [];
    bool isReceivedHandled;

    public event Action? Initialized;

    public event Action<LocalNotification>? Clicked;

    public event Action<IReadOnlyList<LocalNotification>>? Received;

    public bool IsInitialized { get; private set; }

    public int ScheduledCount => scheduled.Count;

    /// <summary>Only kept: a window's icon has no badge.</summary>
    public int Badge { get; set; }

    public void Initialize(bool willHandleReceived)
    {
        isReceivedHandled = willHandleReceived;
        IsInitialized = true;
        Initialized?.Invoke();
    }

    public void Schedule(LocalNotification notification, TimeSpan delay)
    {
        Cancel(notification.Id);
        scheduled.Add((notification, clock.GetUtcNow() + delay));
    }

    public void Cancel(int id) => scheduled.RemoveAll(each => each.Notification.Id == id);

    public void CancelAll() => scheduled.Clear();

    void IApplicationListener.WhilePaused() => TakeDue().ForEach(Show);

    void IUpdated.Update(float delta)
    {
        if (scheduled.Count == 0 || TakeDue() is not [_, ..] due)
            return;
        if (!isReceivedHandled)
            due.ForEach(Show);
        Received?.Invoke(due);
    }

    List<LocalNotification> TakeDue()
    {
        var now = clock.GetUtcNow();
        var due = scheduled.Where(each => each.Due <= now).Select(each => each.Notification).ToList();
        scheduled.RemoveAll(each => each.Due <= now);
        return due;
    }

    void Show(LocalNotification notification)
    {
        var mainThread = Engine.MainThread;
        Engine.Application.Notifier?.Show(notification.Title, notification.Body, () => mainThread.Post(ReportClick));

        void ReportClick() => Clicked?.Invoke(notification);
    }
}
