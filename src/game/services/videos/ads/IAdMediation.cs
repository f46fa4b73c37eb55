namespace Orvanta.Core.VideoAds;

/// <summary>The outside service that finds and plays rewarded videos. It calls back on the main thread.</summary>
public interface IAdMediation
{
    /// <summary>Identifies the service in analytics.</summary>
    string Name { get; }

    bool IsRewardedVideoAvailable { get; }

    bool IsOfferwallAvailable { get; }

    /// <summary>The service loads videos by itself from now on, and reports to the listener until <see cref="Disconnect"/>.</summary>
    void Connect(AdMediationSession session, IAdMediationListener listener);

    void Disconnect();

    void ShowRewardedVideo();

    void ShowOfferwall();

    void ReportPause(bool isPaused);
}

/// <param name="IsDebugging">The service should check its set-up and log what it does.</param>
public sealed record AdMediationSession(string AppKey, string UserId, bool IsDebugging);

/// <summary>A video that is watched to its end is opened, started, ended, rewarded and closed, in this order.</summary>
public interface IAdMediationListener
{
    void OnAvailabilityChanged(bool isAvailable);

    void OnOpened();

    void OnStarted();

    void OnEnded();

    void OnRewarded();

    void OnClosed();

    void OnShowFailed(EError error);

    void OnImpression(AdImpression? impression);

    void OnOfferwallOpened();

    void OnOfferwallClosed();
}

/// <summary>What showing one video has earned, in US dollars, and who paid for it.</summary>
public sealed record AdImpression(double Revenue, string Precision, string AdNetwork, string Country, string AdUnit, string InstanceId);

/// <summary>The failure codes of the mediation service; it may report others too.</summary>
public enum EError
{
    VideoNotLoaded = -1,
    NoAdsToShow = 509,
    ServerResponseFailed = 510,
    NoInternetConnection = 520,
    PlacementCapReached = 524,
    DailyCapReached = 526,
}

/// <summary>The game's application keys at the mediation service.</summary>
public sealed class AdMediationSettings
{
    public string androidGameId = "";
    public string iosGameId = "";

    public string gameId => OperatingSystem.IsAndroid() ? androidGameId : iosGameId;
}
