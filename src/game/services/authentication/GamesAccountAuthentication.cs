using Orvanta.Core.Analytics;

namespace orvanta.authentication;

/// <summary>Signs in to the platform's games account, remembers that it worked, and reports the outcome to analytics.</summary>
/// <param name="serviceName">What analytics calls the games service.</param>
public abstract class GamesAccountAuthentication(
    IGamesAccount account, IPreferences preferences, IAnalyticsProvider analytics, string serviceName) : IAuthenticationSystem
{
    Action<string>? onAuthenticationSucceed;
    Action<string>? onAuthenticationError;

    public abstract string SocialNetworkName { get; }

    protected IGamesAccount Account => account;

    /// <summary>A second attempt before the outcome takes over the first one's.</summary>
    public void Authenticate(Action<string>? onSucceed, Action<string>? onError)
    {
        (onAuthenticationSucceed, onAuthenticationError) = (onSucceed, onError);
        account.SignIn(OnOutcome);
    }

    public bool IsAuthenticated() => account.IsAuthenticated;

    public string? GetUserId() => account.IsAuthenticated ? account.UserId : null;

    public abstract void SignOff();

    protected virtual void Remember(bool isSignedIn) => preferences.SetInt(IAuthenticationSystem.HasBeenAuthenticated, isSignedIn ? 1 : 0);

    void OnOutcome(bool isSignedIn, string reason)
    {
        Remember(isSignedIn);
        analytics.SendEvent(
            new DesignEvent(isSignedIn ? "Success" : "Fail", new Dictionary<string, string>(), ["Social", serviceName, "Authentication"]));
        if (isSignedIn)
            onAuthenticationSucceed?.Invoke(account.UserId!);
        else
            onAuthenticationError?.Invoke(reason);
    }
}

/// <summary>The sign-in that the game ships with; the server knows its network by this name.</summary>
public sealed class AndroidAuthenticationSystem(IGamesAccount account, IPreferences preferences, IAnalyticsProvider analytics)
    : GamesAccountAuthentication(account, preferences, analytics, "Google Play Game Services")
{
    public override string SocialNetworkName => "GooglePlay";

    public override void SignOff()
    {
        Account.SignOut();
        Remember(isSignedIn: false);
    }
}

/// <summary>For a platform that keeps the player signed in: a sign-in that has worked once is never forgotten.</summary>
public sealed class IOsAuthenticationSystem(IGamesAccount account, IPreferences preferences, IAnalyticsProvider analytics)
    : GamesAccountAuthentication(account, preferences, analytics, "Game Center")
{
    public override string SocialNetworkName => "GameCenter";

    public override void SignOff() { }

    protected override void Remember(bool isSignedIn)
    {
        if (isSignedIn)
            base.Remember(isSignedIn);
    }
}
