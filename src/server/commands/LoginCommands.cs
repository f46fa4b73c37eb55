/*
 * Two ways into the game, Register and Login, end in the same reply. Each checks the version
 * first, so an outdated game is refused before an account is made or touched, then sets
 * call.Account, which Welcome and the quest lists it calls read. Welcome updates that account,
 * hands it to call.Players.Keep and builds the whole opening state from it.
 */
using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>Opens the studio's door: a new player gets an account, a known one finds everything as it was left.</summary>
static class LoginCommands
{
    const int SecondsOfDay = 86_400;

    public static readonly object NoRankings = new { rankings = new { } };

    public static object Register(Call call)
    {
        RequireCurrentVersion(call);
        call.Account = NewAccount(call, call.Players.NextId());
        call.Account.Player.device = call.FindText("device") ?? "";
        // An id already linked to a player is passed over without a refusal, so the new account
        // starts unlinked.
        if (call.FindText("socialNetworkId") is { } networkId && call.Players.FindLinked(networkId) is null)
            AccountCommands.Link(call, networkId, call.Text("socialNetwork"));
        return Welcome(call);
    }

    /// <summary>An id that this server has never seen gets its account now: the game would never register again by itself.</summary>
    public static object Login(Call call)
    {
        RequireCurrentVersion(call);
        var id = call.Name("id_user");
        // The check comes before the lookup because an unknown id becomes the id of a new account.
        if (!AccountId.IsWellFormed(id))
            throw new Refusal(ErrorCodes.BadParameters);
        call.Account = call.Players.Find(id) ?? NewAccount(call, id);
        // The argument is worked out before Welcome overwrites LastLogin. Days are counted whole:
        // second 86,399 falls in day 0 and 86,400 in day 1, so logins one second apart can both be
        // the first of a day.
        return Welcome(call, isFirstOfDay: call.Account.LastLogin / SecondsOfDay != call.Now / SecondsOfDay);
    }

    /// <summary>The design data itself, for a game that could not fetch the bundle.</summary>
    public static object RefreshGameData(Call call) => new { gameData = new JRaw(call.Content.GameData) };

    static object Welcome(Call call, bool? isFirstOfDay = null)
    {
        var account = call.Account;
        account.LastLogin = call.Now;
        account.Sessions++;
        // TryAdd fills in only what the player lacks: 0 gems held stay 0 even if the initial
        // amount is 50, while a resource new to the data arrives at the next login. NewAccount
        // relies on this for its starting resources.
        foreach (var resource in call.Content.All<ResourceDefinition>("resources"))
            account.Player.resources.TryAdd(resource.id, resource.initial);
        call.Players.Keep(account);
        return new
        {
            session = call.Secret.OpenSession(account.Player.id_user),
            time_reference = call.Now,
            gameDataBundle = new { bundleName = GameContent.BundleName, crc = call.Content.Crc },
            first_session_of_day = isFirstOfDay,
            player = account.Player,
            dynamicData = new
            {
                main_player = MainCharacter(account),
                progress = AccountCommands.ProgressOf(account),
                statistics = new { NUM_SESSIONS = new { id = "NUM_SESSIONS", int_value = account.Sessions, string_value = "" } },
                questGroups = QuestCommands.OpenGroups(call),
                quests = QuestCommands.OpenQuests(call),
            },
            rankingData = NoRankings,
        };
    }

    static Account NewAccount(Call call, string id) => new() { Player = new Player { id_user = id, first_session = call.Now } };

    static object MainCharacter(Account account) => new
    {
        id = $"{GameContent.MainCharacter}-{account.Player.id_user}",
        templateId = GameContent.MainCharacter,
        level = 0,
        xp = 0,
        fragments = 0,
        current_health = 0,
        equipped_items = Array.Empty<string>(),
        inventories = Array.Empty<string>(),
    };

    static void RequireCurrentVersion(Call call)
    {
        // A missing version counts as 0. An equal one passes: with 1.5 required, 1.5 enters and
        // 1.25 is refused.
        if (call.Fraction("version", otherwise: 0) < call.Content.Find<ConfigDefinition>("config", "config")!.required_version)
            throw new Refusal(ErrorCodes.ClientVersionRequireUpdate);
    }
}
