/*
 * Handlers that read their arguments from a Call, change the caller's account and return the
 * members of the reply, or throw a Refusal. They don't store the caller's account themselves: the
 * wrapper in the command table does so once they return. Linking also touches the store's index of
 * network ids and, when a link moves, a second account.
 */
namespace Orvanta.Kinetra.Server;

/// <summary>How a player is known: name, picture, tutorial progress and the outside networks that lead to the account.</summary>
static class AccountCommands
{
    const int LongestNick = 30;

    public static object UpdateNick(Call call)
    {
        // Trimmed before it is measured, so a nick of spaces alone is refused; 30 characters pass,
        // 31 don't.
        var nick = call.Text("nick").Trim();
        if (nick.Length is 0 or > LongestNick)
            throw new Refusal(ErrorCodes.UsedOrInvalidNick);
        call.Account.Player.nick = nick;
        return new { player = call.Account.Player };
    }

    public static object ChangeAvatar(Call call)
    {
        call.Account.Avatar = call.Name("avatar");
        return new { player = call.Account.Player };
    }

    /// <summary>Nobody pushes messages to a game on this machine, so the token is not kept.</summary>
    public static object UpdateToken(Call call) => new { session = call.Text("session") };

    public static object SetProgress(Call call)
    {
        call.Account.Progress[call.Name("chapter")] = call.Number("current_level");
        return new { dynamicData = new { progress = ProgressOf(call.Account) } };
    }

    /// <summary>
    /// The key is repeated inside each entry: chapter "a" at level 3 becomes a = { id = "a",
    /// currentLevel = 3 }.
    /// </summary>
    public static object ProgressOf(Account account)
        => account.Progress.ToDictionary(chapter => chapter.Key, chapter => new { id = chapter.Key, currentLevel = chapter.Value });

    /// <summary>The account behind a member of an outside network, which may be another one than the caller's.</summary>
    public static object CheckLink(Call call)
        => call.Players.FindLinked(call.Text("id")) is { } linked && call.Players.Find(linked) is { } account
            ? new { player = account.Player, playerLevel = 0 }
            : throw new Refusal(ErrorCodes.SocialNetworkLinkDoesNotExist);

    public static object UpdateLink(Call call)
    {
        var networkId = call.Text("id");
        var linked = call.Players.FindLinked(networkId);
        // Linking the same account again skips this and needs no override. Unlink comes before
        // Link because it may refuse, and then nothing has changed yet.
        if (linked is not null && linked != call.Account.Player.id_user)
            Unlink(call, linked, call.Text("socialNetwork"));
        Link(call, networkId, call.Text("socialNetwork"));
        return new { player = call.Account.Player };
    }

    /// <summary>
    /// Writes the link twice: in the player's own data under the network's name, and in the store,
    /// where FindLinked looks it up by network id.
    /// </summary>
    public static void Link(Call call, string networkId, string network)
    {
        var player = call.Account.Player;
        player.social_network_data[network] =
            new SocialLink(networkId, network, call.FindText("realName"), call.FindText("email"), call.FindText("extra"));
        call.Players.Link(networkId, player.id_user);
    }

    static void Unlink(Call call, string linked, string network)
    {
        if (!call.Flag("forceOverride"))
            throw new Refusal(ErrorCodes.SocialNetworkLinkAlreadyExists);
        // When the former account can't be found there is nothing to clean up, and the new link
        // goes ahead.
        if (call.Players.Find(linked) is not { } former)
            return;
        former.Player.social_network_data.Remove(network);
        // The table's wrapper keeps only the caller's account, so this other one must be kept
        // here.
        call.Players.Keep(former);
    }
}
