/*
 * Stands between the game's requests for help and the support library. Each request installs the
 * library and logs the player in again, then opens the screen with the options of the settings.
 * The constructor does the same setup once and subscribes to the library's events and to the push
 * service, whose tokens and messages it forwards. Dispose takes these subscriptions back.
 */
using Orvanta.Core;
using Orvanta.Core.Push;

namespace Orvanta.Kinetra.Modules.Support;

/// <summary>Logs the player in to the support service before each of its screens, and passes it its own push messages.</summary>
public sealed class SupportProvider : IHelpProviderService, IDisposable
{
    readonly UserModel user;
    readonly SupportSettings settings;
    readonly ISupportLibrary library;
    readonly IPushService push;
    readonly IPreferences preferences;

    public SupportProvider(UserModel user, SupportSettings settings, ISupportLibrary library, IPushService push, IPreferences preferences)
    {
        (this.user, this.settings, this.library, this.push, this.preferences) = (user, settings, library, push, preferences);
        ConfigureUser();
        library.Happened += Log;
        push.TokenReceived += library.RegisterDeviceToken;
        push.MessageReceived += OnMessageReceived;
    }

    public void ShowConversation()
    {
        ConfigureUser();
        library.ShowConversation(settings.ScreenMap);
    }

    public void ShowFAQS() => ShowFAQS("");

    /// <param name="section">Empty for all of them.</param>
    public void ShowFAQS(string section)
    {
        ConfigureUser();
        if (section == "")
            library.ShowFAQs(settings.ScreenMap);
        else
            library.ShowFAQSection(section, settings.ScreenMap);
    }

    public void Dispose()
    {
        library.Happened -= Log;
        // Removes what the constructor added, since two delegates for the same method of the same
        // object are equal.
        push.TokenReceived -= library.RegisterDeviceToken;
        push.MessageReceived -= OnMessageReceived;
    }

    static void Log(eSupportEvent happened) => Debug.Log($"#Support# {happened}");

    void ConfigureUser()
    {
        library.Install(settings._apiKey, settings._domainName, settings._appIdAndroid, settings.InstallMap);
        // The id serves as the name too, so the library is given no other name for the player.
        library.Login(new SupportUser(user.id_user, user.id_user));
        // Neither null nor an empty text matches the pattern, so without a stored token nothing is
        // registered here and TokenReceived brings it later.
        if (preferences.GetString(PushTokenRegistration.LastToken) is { Length: > 0 } token)
            library.RegisterDeviceToken(token);
    }

    void OnMessageReceived(IReadOnlyDictionary<string, string> data)
    {
        // Data without an "origin" gives null, which doesn't match, so it is ignored like that of
        // other senders. The library gets a copy of the data.
        if (data.GetValueOrDefault("origin") == library.PushOrigin)
            library.HandlePushNotification(data.ToDictionary());
    }
}
