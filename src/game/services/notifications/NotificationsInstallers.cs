using Autofac;

namespace Orvanta.Core.Notifications;

/// <summary>Binds the scheduler and the service below it, which outlive all scenes.</summary>
public sealed class NotificationsInstaller : Module
{
    /// <summary>The object that lets them hear of frames and pauses; it belongs in the lasting scene.</summary>
    public static SceneObject CreateObject(ILifetimeScope services) => new("Notifications")
    {
        services.Resolve<DesktopNotificationService>(),
        services.Resolve<LocalPushNotificationApi>(),
    };

    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<DesktopNotificationService>();
        builder.BindSingle<IPushNotificationProvider, LocalNotificationPackageProvider>();
        builder.BindSingle<StoredNotifications>();
        builder.BindSingle<Reminders>();
        builder.BindSingle<LocalPushNotificationAnalytics>();
        builder.BindSingle<LocalPushNotificationApi>();
    }
}

public sealed class NotificationsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<Kinetra.Game.KinetraNotificationGenerator>();
}
