using Orvanta.Core.Analytics;

namespace Orvanta.Core.Push;

/// <summary>Starts the push service, and with it the app-analytics service, which shares its dependencies.</summary>
public sealed class PushMessagingController(
    IPushService push, PushTokenRegistration registration, IAppAnalyticsService appAnalytics, Device device, MainThread mainThread)
{
    /// <param name="next">Runs once on the main thread when the dependencies have been checked, whatever was found.</param>
    public void Initialize(Action next)
    {
        push.CheckDependencies(status => mainThread.Post(() => OnChecked(status, next)));
        registration.SubscribeToBus();
    }

    /// <summary>Stops waiting for logins, until the next <see cref="Initialize"/>.</summary>
    public void Dispose() => registration.UnSubscribeFromBus();

    void OnChecked(ePushDependencyStatus status, Action next)
    {
        next();
        if (status == ePushDependencyStatus.Available)
            InitAnalytics();
        else
            Debug.LogError($"#Push# The dependencies can't be resolved: {status}");
    }

    void InitAnalytics()
    {
        appAnalytics.EnableCollection();
        appAnalytics.SetUserProperty("sign_up_method", "Google");
        appAnalytics.SetUserId(device.UniqueId);
        appAnalytics.LogEvent("login");
    }
}
