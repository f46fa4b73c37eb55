/*
 * Turns each wish into one server call: a public method picks the call type and passes a lambda
 * that fills in its parameters, then Send creates, fills and sends the call. The friend lists
 * aren't touched here, so a caller must wait for the success callback before relying on the
 * outcome.
 */
using Orvanta.Core.Server.Calls;
using FriendCalls = Orvanta.Core.Server.Calls.Friends;

namespace Orvanta.Core;

/// <summary>Sends the player's wishes about friends to the server, whose replies bring the new lists.</summary>
/// <remarks>A failure is told by the server's error code.</remarks>
public sealed class FriendsSystem(CallFactory callFactory)
{
    public void InviteFriend(string fullNick, Action? onSuccess = null, Action<int>? onFailure = null) =>
        Send<FriendCalls.CallInvite>(onSuccess, onFailure, call => call.FullNick = fullNick);

    /// <param name="messageId">The request in the inbox.</param>
    public void AcceptFriend(string fullNick, string messageId, Action? onSuccess = null, Action<int>? onFailure = null) =>
        Send<FriendCalls.CallAccept>(onSuccess, onFailure, call => (call.FullNick, call.MessageId) = (fullNick, messageId));

    /// <param name="messageId">The request in the inbox.</param>
    public void CancelFriend(string fullNick, string messageId, Action? onSuccess = null, Action<int>? onFailure = null) =>
        Send<FriendCalls.CallCancel>(onSuccess, onFailure, call => (call.FullNick, call.MessageId) = (fullNick, messageId));

    /// <summary>
    /// One call carries the whole array, so a single outcome stands for all the nicknames together.
    /// </summary>
    public void DeleteFriends(string[] friendsFullNicks, Action? onSuccess = null, Action<int>? onFailure = null) =>
        Send<FriendCalls.CallRemove>(onSuccess, onFailure, call => call.FriendsNicks = friendsFullNicks);

    public void RefreshFriends(Action? onSuccess = null, Action<int>? onFailure = null) =>
        Send<FriendCalls.CallRefresh>(onSuccess, onFailure);

    public void SendGift(string fullNick, Action? onSuccess = null, Action<int>? onFailure = null) =>
        Send<FriendCalls.CallSendGift>(onSuccess, onFailure, call => call.FullNick = fullNick);

    void Send<TCall>(Action? onSuccess, Action<int>? onFailure, Action<TCall>? setParameters = null) where TCall : CallBase
    {
        // Without a call nothing is sent, and neither callback runs.
        if (callFactory.Create<TCall>() is not { } call)
            return;
        // The parameters must be set before the call goes out.
        setParameters?.Invoke(call);
        // The error code is read inside the callback, since it is known only after the call has
        // failed.
        call.Call(_ => onSuccess?.Invoke(), _ => onFailure?.Invoke(call.errorCode));
    }
}
