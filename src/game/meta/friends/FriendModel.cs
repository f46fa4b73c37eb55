using Newtonsoft.Json;
using R3;

namespace Orvanta.Core;

/// <summary>A friend as the server describes them.</summary>
public sealed record Friend(string Nick, string Avatar, int Level, int LastConnection, bool todayGifted);

/// <summary>A list of friends by nick.</summary>
public abstract class FriendList
{
    public Dictionary<string, Friend> friends = [];
    public int last_refresh;

    public int friendsCount
    {
        get => WatchedCount.Value;
        set => WatchedCount.Value = value;
    }

    /// <summary>A reply replaces the whole list, so a subscriber must subscribe to the new one.</summary>
    [JsonIgnore]
    public ReactiveProperty<int> WatchedCount { get; } = new();
}

/// <summary>The player's friends.</summary>
public sealed class FriendModel : FriendList
{
    public Friend? GetFriendByNick(string nick) => friends.GetValueOrDefault(nick);
}

/// <summary>Players whom the server suggests as friends.</summary>
public sealed class SuggestedFriendsModel : FriendList;
