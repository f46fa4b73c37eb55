namespace Orvanta.Core.Notifications;

/// <summary>Is asked for notifications whenever the player leaves, for as long as its scope lives.</summary>
public abstract class LocalPushNotificationGenerator(LocalPushNotificationApi localPushSystem) : IInitializable, IDisposable
{
    protected LocalPushNotificationApi LocalPushSystem => localPushSystem;

    public void Initialize() => localPushSystem.SubscribeNotificationGenerator(this);

    public void Dispose()
    {
        localPushSystem.UnsubscribeNotificationGenerator(this);
        GC.SuppressFinalize(this);
    }

    public abstract PendingNotification[]? GenerateNotifications();
}
