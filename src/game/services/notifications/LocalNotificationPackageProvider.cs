/*
 * Passes scheduling and cancelling straight on to the platform's service and keeps no list of its
 * own. Until Initialize has made the service ready, scheduling returns -1 and cancelling does
 * nothing.
 */
namespace Orvanta.Core.Notifications;

/// <summary>The notification provider over the platform's local-notifications service.</summary>
public sealed class LocalNotificationPackageProvider(ILocalNotificationService service, Random random, TimeProvider clock)
    : IPushNotificationProvider
{
    public event Action<string>? NotificationReceivedEvent;

    public void Initialize()
    {
        service.Clicked += OnClicked;
        service.Received += OnReceived;
        // With false the service still shows what falls due while the game is in front; OnReceived
        // then merely passes on the titles.
        service.Initialize(willHandleReceived: false);
    }

    public void Destroy()
    {
        service.Clicked -= OnClicked;
        service.Received -= OnReceived;
    }

    public int ScheduleNotification(NotificationArgs args)
    {
        if (!service.IsInitialized)
            return -1;
        // Random.Next is never negative, so an id can't be mistaken for the -1 of a failure.
        var id = random.Next();
        // Both times are local, and their difference is the delay. A date already past gives a
        // negative one.
        service.Schedule(new LocalNotification(id, args.Title, args.SubTitle), args.Date - clock.GetLocalNow().DateTime);
        return id;
    }

    public void CancelNotification(int id)
    {
        if (service.IsInitialized)
            service.Cancel(id);
    }

    public void CancelAllNotifications()
    {
        if (service.IsInitialized)
            service.CancelAll();
    }

    static void OnClicked(LocalNotification clicked) => Debug.Log($"#LocalPush# Clicked: {clicked.Title}");

    void OnReceived(IReadOnlyList<LocalNotification> received)
    {
        foreach (var notification in received)
            NotificationReceivedEvent?.Invoke(notification.Title);
    }
}
