/*
 * Keeps the platform's schedule empty while the player is in the game and fills it on leaving. A
 * pause or quit gathers stored notifications, reminders and those of the generators, and hands the
 * future ones to the service; a return cancels them. Stored ones stay in StoredNotifications until
 * their date passes, so they are scheduled afresh at the next pause. OnStart has to run first, as
 * it loads that storage and connects the service's events.
 */
using Orvanta.Core.Push;

namespace Orvanta.Core.Notifications;

/// <summary>Schedules all notifications when the player leaves, and cancels them when the player is back.</summary>
public sealed class LocalPushNotificationApi(
    ILocalNotificationService service,
    StoredNotifications stored,
    Reminders reminders,
    LocalPushNotificationAnalytics clickReporter,
    PushTokenRegistration pushRegistration,
    TimeProvider clock) : Component, IApplicationListener
{
    const string Profile = "core_notification_profile";
    const int NotScheduled = -1;

    readonly List<LocalPushNotificationGenerator> notificacionGenerators = [];
    /// <summary>
    /// Until OnStart has loaded the storage, a pause must be ignored: sending ends with a save,
    /// which would overwrite the stored notifications with an empty set.
    /// </summary>
    bool initialized;
    /// <summary>
    /// Holds the last state acted on, so a quit that follows a pause doesn't schedule a second
    /// time.
    /// </summary>
    bool notificationsSent;

    public NotificationsReceived NotificationsReceived { get; private set; } = new();

    DateTime Now => clock.GetLocalNow().DateTime;

    /// <summary>Stores a notification that is scheduled at every pause until its time has passed, and returns its id.</summary>
    public int CreateNotification(string title, string subTitle, string tickerText, string trackingType, double seconds)
    {
        // Takes the lowest free id: with 0, 1 and 3 in use it is 2. Ids of removed notifications
        // are therefore used again.
        var id = Enumerable.Range(0, int.MaxValue).First(free => !stored.Pending.ContainsKey(free));
        stored.Pending[id] = CreateFakeNotification(title, subTitle, tickerText, trackingType, seconds) with { dictionaryId = id };
        stored.Save();
        return id;
    }

    /// <summary>A notification that isn't stored, for generators.</summary>
    public PendingNotification CreateFakeNotification(
        string title, string subTitle, string tickerText, string trackingType, double seconds) =>
        new(title, subTitle, tickerText, trackingType, Now.AddSeconds(seconds));

    public void RemoveNotification(int id)
    {
        stored.Pending.Remove(id);
        stored.Save();
    }

    public void SubscribeNotificationGenerator(LocalPushNotificationGenerator generator) => notificacionGenerators.Add(generator);

    public void UnsubscribeNotificationGenerator(LocalPushNotificationGenerator generator) => notificacionGenerators.Remove(generator);

    public void OnPauseChanged(bool isPaused)
    {
        if (!initialized || notificationsSent == isPaused)
            return;
        notificationsSent = isPaused;
        if (isPaused)
            SendNotifications();
        else
            CancelNotifications();
    }

    public void OnQuit() => OnPauseChanged(true);

    protected override void OnStart()
    {
        initialized = true;
        if (!service.IsInitialized)
        {
            // Handlers go on before Initialize, because a service may raise Initialized from
            // within that call, as DesktopNotificationService does.
            service.Initialized += ClearBadge;
            service.Clicked += OnClicked;
            service.Received += OnReceived;
            service.Initialize(willHandleReceived: true);
        }
        pushRegistration.SubscribeToBus();
        // Loading must precede CancelNotifications, which saves. A start counts as a return, so
        // whatever an earlier run left scheduled is dropped.
        stored.Load();
        CancelNotifications();
    }

    protected override void OnDestroy()
    {
        service.Initialized -= ClearBadge;
        service.Clicked -= OnClicked;
        service.Received -= OnReceived;
        pushRegistration.Dispose();
    }

    void SendNotifications()
    {
        // One reading of the clock serves the reminders, the filter, the delays and the clean-up,
        // so they agree on what is past.
        var now = Now;
        PendingNotification[] all =
        [
            .. stored.Pending.Values,
            .. reminders.After(now),
            .. notificacionGenerators.SelectMany(generator => generator.GenerateNotifications() ?? []),
        ];
        // Compares dates after PendingNotification has moved them out of the night. Sorting makes
        // the service's ids follow the order in which notifications fall due.
        foreach (var pending in all.Where(each => each.date > now).OrderBy(each => each.date))
            stored.ScheduledIds.Add(Schedule(pending, now));
        ForgetPastAndSave(now);
    }

    int Schedule(PendingNotification pending, DateTime now)
    {
        if (!service.IsInitialized)
            return NotScheduled;
        var userData = new Dictionary<string, string> { [LocalPushNotificationAnalytics.TrackingType] = pending.trackingType };
        if (pending.imageUrl != "")
            userData["image_url"] = pending.imageUrl;
        // The service was emptied on the last return, so the count yields 0, 1, 2 and so on. A
        // repeated id would replace the earlier notification.
        var id = service.ScheduledCount;
        // The cast drops fractions of a second: 90.7 becomes 90.
        service.Schedule(
            new LocalNotification(id, pending.title, pending.subTitle) { UserData = userData, Profile = Profile },
            TimeSpan.FromSeconds((long)(pending.date - now).TotalSeconds));
        return id;
    }

    void CancelNotifications()
    {
        if (service.IsInitialized)
        {
            service.CancelAll();
            ClearBadge();
        }
        stored.ScheduledIds.Clear();
        ForgetPastAndSave(Now);
    }

    void ForgetPastAndSave(DateTime now)
    {
        // Removing entries inside the loop is allowed, since Dictionary.Remove doesn't invalidate
        // the enumerator in modern .NET.
        foreach (var (id, pending) in stored.Pending)
            if (pending.date <= now)
                stored.Pending.Remove(id);
        // Saves even when nothing was removed, because both callers have just changed
        // ScheduledIds.
        stored.Save();
    }

    void ClearBadge() => service.Badge = 0;

    void OnClicked(LocalNotification clicked)
    {
        // The copy replaces the click and keeps the notifications received last.
        NotificationsReceived = NotificationsReceived with { clickedNotification = clicked };
        clickReporter.SendNotificationEvent(clicked);
    }

    void OnReceived(IReadOnlyList<LocalNotification> received) =>
        NotificationsReceived = NotificationsReceived with { receivedNotifications = [.. received] };
}
