/*
 * Answers sign-in requests at once, without a games account, as the constructor's flag decides.
 */
namespace orvanta.authentication;

/// <summary>Stands in for the games account while developing: it signs in one made-up player, or nobody.</summary>
public sealed class EditorAuthenticationSystem(IPreferences preferences, bool forceEditorSocial = false) : IAuthenticationSystem
{
    const string ForcedEditorSocialUserId = "cecvpbTgukjpMitgNi187755";

    bool authenticated;

    public string SocialNetworkName => "Editor";

    public void Authenticate(Action<string>? onSucceed, Action<string>? onError)
    {
        // Set before either callback runs, so that a callback already sees the new state. A failed
        // attempt also ends an earlier sign-in, but like SignOff it leaves the preference alone.
        authenticated = forceEditorSocial;
        if (!authenticated)
        {
            onError?.Invoke("Force user social is false, so authentication error");
            return;
        }

        preferences.SetInt(IAuthenticationSystem.HasBeenAuthenticated, 1);
        onSucceed?.Invoke(ForcedEditorSocialUserId);
    }

    public bool IsAuthenticated() => authenticated;

    public string? GetUserId() => authenticated ? ForcedEditorSocialUserId : null;

    public void SignOff() => authenticated = false;
}
