/*
 * Decides from two stored flags whether to attempt a sign-in, then races the platform's answer
 * against a timer. Success, failure or the timeout completes the task, whichever comes first. Only
 * a success in time subscribes to the login event; its handler then checks the account link, and
 * updates it if the check finds that none exists.
 */
using System.Collections;
using orvanta.authentication;
using Orvanta.Core.Events;
using Orvanta.Core.Server;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>
/// Signs the player in to the platform's games account, and ties that to their account on the server after the login. Whoever
/// never signed in is asked once; nobody waits longer than a few seconds.
/// </summary>
public sealed class TaskAuthenticate : Task
{
    const float SOCIAL_AUTH_TIMEOUT_SECONDS = 5;
    const string HasTriedAuthentication = "HasTriedAuthentication";

    bool hasTimedOut;

    [Inject]
    IAuthenticationSystem AuthenticateSystem { get; set; } = null!;

    [Inject]
    UserModel UserModel { get; set; } = null!;

    [Inject]
    GamesAccountLink Link { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    [Inject]
    CoreServerSettings ServerSettings { get; set; } = null!;

    protected override void DoStart()
    {
        // True only when the stored flag is 1 but the system isn't signed in now. Such a player is
        // tried again even if HasTriedAuthentication is set; with both flags at 0 the first run
        // tries, and later ones complete at once.
        var wasSignedIn = IsSet(IAuthenticationSystem.HasBeenAuthenticated) && !AuthenticateSystem.IsAuthenticated();
        if (ServerSettings.AvoidSocialLinking || !wasSignedIn && IsSet(HasTriedAuthentication))
        {
            Complete();
            return;
        }
        StartRoutine(CompleteAfterTimeout());
        if (!wasSignedIn)
            Engine.Preferences.SetInt(HasTriedAuthentication, 1);
        AuthenticateSystem.Authenticate(OnAuthenticateSuccess, OnAuthenticateFailed);
    }

    bool IsSet(string flag) => Engine.Preferences.GetInt(flag) == 1;

    IEnumerator CompleteAfterTimeout()
    {
        hasTimedOut = false;
        yield return Wait.Seconds(SOCIAL_AUTH_TIMEOUT_SECONDS);
        if (IsCompleted)
            yield break;
        // From here on a late answer is ignored: it neither subscribes nor completes the task a
        // second time.
        hasTimedOut = true;
        Complete();
    }

    void OnAuthenticateSuccess(string userId)
    {
        if (hasTimedOut)
            return;
        // Must come before Complete, which lets the login step start: its event has to find this
        // handler.
        MessageBus.Subscribe<LoginOkEvent>(OnLoginOk);
        Complete();
    }

    void OnAuthenticateFailed(string error)
    {
        if (!hasTimedOut)
            Complete();
    }

    void OnLoginOk(LoginOkEvent login)
    {
        MessageBus.UnSubscribe<LoginOkEvent>(OnLoginOk);
        if (!UserModel.IsUserModelLinked && AuthenticateSystem.IsAuthenticated())
            Link.Check(onFail: OnCheckFailed);
    }

    void OnCheckFailed(CallBase check)
    {
        // Any other error leaves the link untouched.
        if (check.errorCode == ErrorCodes.SocialNetworkLinkDoesNotExist)
            Link.Update();
    }
}
