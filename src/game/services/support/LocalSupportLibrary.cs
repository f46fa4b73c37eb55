using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Support;

/// <summary>
/// Support without a help desk: it opens the game's own help pages. They are the same for everybody and send nothing, so keys, logins
/// and tokens are ignored.
/// </summary>
public sealed class LocalSupportLibrary(HelpSettings help) : ISupportLibrary
{
    public event Action<eSupportEvent>? Happened;

    public string PushOrigin => "support";

    [Inject]
    HelpMenuController HelpMenu { get; set; } = null!;

    public void Install(string apiKey, string domainName, string appId, IReadOnlyDictionary<string, object> options) { }

    public void Login(SupportUser user) { }

    public void RegisterDeviceToken(string token) { }

    public void HandlePushNotification(IReadOnlyDictionary<string, string> data) { }

    public void ShowConversation(IReadOnlyDictionary<string, object> options) => ShowFAQSection(help.contactPage, options);

    public void ShowFAQs(IReadOnlyDictionary<string, object> options) => ShowFAQSection(help.pages[0].id, options);

    public void ShowFAQSection(string section, IReadOnlyDictionary<string, object> options)
    {
        HelpMenu.Show(section, onClosed: () => Happened?.Invoke(eSupportEvent.ScreenClosed));
        Happened?.Invoke(eSupportEvent.ScreenOpened);
    }
}
