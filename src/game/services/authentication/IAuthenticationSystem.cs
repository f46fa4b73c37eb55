namespace orvanta.authentication;

/// <summary>The player's account with the platform's games service.</summary>
public interface IAuthenticationSystem
{
    /// <summary>The preference that is 1 once the player has signed in.</summary>
    const string HasBeenAuthenticated = "HasBeenAuthenticated";

    string SocialNetworkName { get; }

    /// <summary>Signs the player in; one of the two hears the player's id there, or what went wrong.</summary>
    void Authenticate(Action<string>? onSucceed, Action<string>? onError);

    bool IsAuthenticated();

    /// <summary>Nothing while nobody is signed in.</summary>
    string? GetUserId();

    void SignOff();
}
