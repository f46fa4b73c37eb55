/*
 * Waits on the message bus for a login or a token request, and then attaches to the push service.
 * The token that service raises goes to the server unless one was already accepted under this game
 * version. The server's answer decides what the preferences remember, and so whether a later token
 * is sent.
 */
using Orvanta.Core.Events;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core.Push;

/// <summary>
/// Listens to the push service from the first login on, and tells the server the token once for each version of the game.
/// </summary>
public sealed class PushTokenRegistration(
    IPushService push, IMessageBus messageBus, CallFactory callFactory, GameSettings gameSettings, GameEngine engine) : IDisposable
{
    /// <summary>The preference with the last token that the server has accepted.</summary>
    public const string LastToken = "last_token";

    const string LastTokenVersion = "last_token_version";

    bool isInitialized;

    IPreferences Preferences => engine.Preferences;

    public void SubscribeToBus()
    {
        // Unsubscribing first keeps repeated calls from stacking up subscriptions.
        UnSubscribeFromBus();
        messageBus.Subscribe<LoginOkEvent>(SetUp);
        messageBus.Subscribe<EventRequestToken>(SetUp);
    }

    public void UnSubscribeFromBus()
    {
        messageBus.UnSubscribe<LoginOkEvent>(SetUp);
        messageBus.UnSubscribe<EventRequestToken>(SetUp);
    }

    public void Dispose() => RemoveHandlers();

    /// <summary>
    /// Generic so that one method serves both events, whose content isn't used. The flag keeps a
    /// second login from attaching the handlers again.
    /// </summary>
    void SetUp<T>(T busEvent)
    {
        if (isInitialized)
            return;
        try
        {
            push.TokenReceived += OnTokenReceived;
            push.MessageReceived += OnMessageReceived;
            isInitialized = true;
        }
        catch (Exception error)
        {
            Debug.LogException(error);
            // Undoes a half-finished attachment and leaves the flag false, so the next event tries
            // again.
            RemoveHandlers();
        }
    }

    void RemoveHandlers()
    {
        push.TokenReceived -= OnTokenReceived;
        push.MessageReceived -= OnMessageReceived;
        isInitialized = false;
    }

    void OnTokenReceived(string token)
    {
        // A missing version reads as -1. If 1.4 was stored and the game is now 1.5, the token is
        // sent again.
        if (Preferences.GetString(LastToken) != "" && Preferences.GetFloat(LastTokenVersion, -1) == gameSettings.APP_VERSION)
            return;
        var update = callFactory.Create<CallUserUpdateToken>();
        update.language = DeviceLanguage.NameOf(engine.DeviceLanguage);
        update.token = token;
        // A failed call deletes the remembered token, so the next one received passes the check
        // above and is sent.
        update.Call(_ => Remember(token), _ => Preferences.Delete(LastToken));
    }

    void Remember(string token)
    {
        Preferences.SetFloat(LastTokenVersion, gameSettings.APP_VERSION);
        Preferences.SetString(LastToken, token);
    }

    static void OnMessageReceived(IReadOnlyDictionary<string, string> data) => Debug.Log($"#Push# A message with {data.Count} entries.");
}
