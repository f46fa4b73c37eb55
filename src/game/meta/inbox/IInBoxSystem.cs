using Orvanta.Core.Game.Base.Model.Inbox;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.Game.Base.Systems;

/// <summary>The messages that the server has sent to the player. Only its replies change them.</summary>
public interface IInBoxSystem
{
    void Refresh(Action<CallInBoxRefresh>? onOk, Action<CallInBoxRefresh>? onFail);

    void Delete(string messageId, Action<CallInBoxDelete>? onOk, Action<CallInBoxDelete>? onFail);

    /// <summary>Asks for the rewards of a message; the call brings them as its prizes.</summary>
    void Claim(string messageId, Action<CallInBoxClaim>? onOk, Action<CallInBoxClaim>? onFail);

    /// <summary>Hears the count now, and again whenever a reply changes it.</summary>
    IDisposable SubscribeToMessageCount(Action<int> subscription);

    List<string> GetMessagesIds();

    /// <summary>As the server counts them, which may be more than it has sent.</summary>
    int GetMessageCount();

    Message? GetMessage(string messageId);
}
