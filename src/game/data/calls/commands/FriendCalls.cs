namespace Orvanta.Core.Server.Calls.Friends;

/// <summary>Something between the player and one friend, who is named in full.</summary>
public abstract class CallFriendBase(CallServices services, string command) : CallInSession(services, command)
{
    public string FullNick { set => AddParameter("nick", value); }
}

public sealed class CallInvite(CallServices services) : CallFriendBase(services, "Friends/Invite");

public sealed class CallAccept(CallServices services) : CallFriendBase(services, "Friends/Accept")
{
    public string MessageId { set => AddParameter("message_id", value); }
}

public sealed class CallCancel(CallServices services) : CallFriendBase(services, "Friends/Cancel")
{
    public string MessageId { set => AddParameter("message_id", value); }
}

public sealed class CallSendGift(CallServices services) : CallFriendBase(services, "Friends/SendGift");

public sealed class CallRemove(CallServices services) : CallInSession(services, "Friends/Delete")
{
    public string[] FriendsNicks { set => AddParameter("nicks", value); }
}

public sealed class CallRefresh(CallServices services) : CallInSession(services, "Friends/Refresh");
