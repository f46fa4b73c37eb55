/*
 * The contract between the game and its support client. The game installs it, logs a player in and
 * then opens its screens, and the client reports back through one event.
 */
namespace Orvanta.Kinetra.Modules.Support;

public sealed record SupportUser(string Identifier, string Name);

public enum eSupportEvent { ScreenOpened, ScreenClosed, ConversationEnded, UnreadCountChanged, ConversationActive }

/// <summary>The client library of the customer-support service.</summary>
public interface ISupportLibrary
{
    event Action<eSupportEvent> Happened;

    /// <summary>The "origin" of the service's own push messages.</summary>
    string PushOrigin { get; }

    void Install(string apiKey, string domainName, string appId, IReadOnlyDictionary<string, object> options);

    void Login(SupportUser user);

    void RegisterDeviceToken(string token);

    /// <summary>
    /// SupportProvider passes on only data whose "origin" equals PushOrigin, so an implementation
    /// gets no messages of other senders from it.
    /// </summary>
    void HandlePushNotification(IReadOnlyDictionary<string, string> data);

    void ShowConversation(IReadOnlyDictionary<string, object> options);

    void ShowFAQs(IReadOnlyDictionary<string, object> options);

    void ShowFAQSection(string section, IReadOnlyDictionary<string, object> options);
}
