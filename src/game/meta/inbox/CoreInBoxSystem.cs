/*
 * Sends inbox calls to the server and answers queries from the inbox in the dynamic model.
 * Deleting or claiming removes nothing locally; callers see the change once a reply has updated
 * the model. Queries also work before there is an inbox, giving empty lists, a count of 0 or null.
 */
using Orvanta.Core.Game.Base.Model.Inbox;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;
using R3;

namespace Orvanta.Core.Game.Base.Systems;

/// <inheritdoc/>
/// <remarks>A reply replaces the inbox as a whole, so it is looked up anew at each use.</remarks>
public sealed class CoreInBoxSystem(IGameDynamicModel dynamicModel, CallFactory callFactory, IMessageBus messageBus, EngineLog log)
    : IInBoxSystem
{
    Dictionary<string, Message>? Messages => dynamicModel.GetInbox()?.messages;

    public void Refresh(Action<CallInBoxRefresh>? onOk, Action<CallInBoxRefresh>? onFail) =>
        Send(callFactory.Create<CallInBoxRefresh>(), onOk, onFail);

    public void Delete(string messageId, Action<CallInBoxDelete>? onOk, Action<CallInBoxDelete>? onFail)
    {
        var call = callFactory.Create<CallInBoxDelete>();
        call.MessageId = messageId;
        Send(call, onOk, onFail);
    }

    public void Claim(string messageId, Action<CallInBoxClaim>? onOk, Action<CallInBoxClaim>? onFail)
    {
        var call = callFactory.Create<CallInBoxClaim>();
        call.MessageId = messageId;
        Send(call, onOk, onFail);
    }

    /// <summary>
    /// Each OnCallBaseOk on the bus rereads the count from the current inbox, so the subscription
    /// outlives a replaced model. Prepend supplies the present count, and repeats are dropped:
    /// counts of 3, 3 and 4 are heard as 3 and 4. Disposing the result unsubscribes from the bus.
    /// </summary>
    public IDisposable SubscribeToMessageCount(Action<int> subscription) => Observable
        .FromEvent<OnCallBaseOk>(messageBus.Subscribe, messageBus.UnSubscribe)
        .Select(_ => GetMessageCount())
        .Prepend(GetMessageCount())
        .DistinctUntilChanged()
        .Subscribe(subscription);

    public List<string> GetMessagesIds() => Messages?.Keys.ToList() ?? [];

    /// <summary>The one that expires first comes first.</summary>
    public List<string> GetSortedMessagesIds() => Messages?.OrderBy(each => each.Value.expiration).Select(each => each.Key).ToList() ?? [];

    public int GetMessageCount() => dynamicModel.GetInbox()?.message_count ?? 0;

    public Message? GetMessage(string messageId)
    {
        // No inbox yet is a normal state and gives null quietly; an unknown id in a loaded inbox
        // is logged.
        if (Messages is not { } messages)
            return null;
        if (!messages.TryGetValue(messageId, out var message))
            log.Error("#InBox# The InBoxModel does not contains a message with key: " + messageId);
        return message;
    }

    /// <summary>
    /// The lambdas capture the call, so callers receive it with its own type and can read its
    /// results.
    /// </summary>
    static void Send<TCall>(TCall call, Action<TCall>? onOk, Action<TCall>? onFail) where TCall : CallBase =>
        call.Call(_ => onOk?.Invoke(call), _ => onFail?.Invoke(call));
}
