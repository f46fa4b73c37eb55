/*
 * Maps the name of a command to the delegate that carries it out. Find looks the name up, and the
 * delegate gets the Call and returns an object whose members form the reply. Most entries pass
 * through WithSession, which fetches the account, runs the work and then keeps the account; Refuse
 * builds on it for commands that can only fail. Done, Built and Stowed are small stock replies
 * shared by several entries. Failures travel as a thrown Refusal with an error code, never as a
 * return value.
 */
using System.Collections.Frozen;

namespace Orvanta.Kinetra.Server;

/// <summary>Does one command's work and gives the members of its reply.</summary>
delegate object Command(Call call);

/// <summary>
/// Every command of the game by its name. The studio's own commands have a class for each feature. Of clans, friends, chests
/// and the like, which the game only carries along, no player owns anything: their answers stand in the table itself.
/// </summary>
static class Commands
{
    /// <summary>
    /// Stands as a constant so that the table and other code share one spelling of this name.
    /// </summary>
    public const string Register = "User/Register";

    /// <summary>
    /// One shared array serves every empty list in the replies; having no elements, it can't be
    /// altered by anyone.
    /// </summary>
    static readonly string[] None = [];

    /// <summary>
    /// Names match exactly, case included, so "user/login" finds nothing. Because entries are set
    /// through the indexer, a name written twice raises no error: the later entry wins. An entry
    /// without WithSession, such as Login or "echo", has no account fetched or kept for it here, so
    /// a new command that changes the account needs the wrapper or its changes are not kept by the
    /// table. The table is built once, when the class is first used, and is read-only from then on.
    /// </summary>
    static readonly FrozenDictionary<string, Command> ByName = new Dictionary<string, Command>
    {
        ["User/Login"] = LoginCommands.Login,
        [Register] = LoginCommands.Register,
        ["GameData/Refresh"] = WithSession(LoginCommands.RefreshGameData),

        ["User/UpdateNick"] = WithSession(AccountCommands.UpdateNick),
        ["User/ChangeAvatar"] = WithSession(AccountCommands.ChangeAvatar),
        ["User/UpdateToken"] = WithSession(AccountCommands.UpdateToken),
        ["User/CheckLink"] = WithSession(AccountCommands.CheckLink),
        ["User/UpdateLink"] = WithSession(AccountCommands.UpdateLink),
        ["User/RefreshRanking"] = WithSession(_ => new { rankingData = LoginCommands.NoRankings }),
        ["Progress/Set"] = WithSession(AccountCommands.SetProgress),

        ["User/UsePremium"] = WithSession(ResourceCommands.UsePremium),
        ["User/RefundPremium"] = WithSession(ResourceCommands.RefundPremium),
        ["User/FillWarehouse"] = WithSession(ResourceCommands.FillWarehouse),
        ["User/ConvertResource"] = WithSession(ResourceCommands.ConvertResource),
        ["User/DroneKill"] = WithSession(DroneCommands.Promise),
        ["User/DroneClaim"] = WithSession(DroneCommands.Claim),
        ["OfficeRoom/ClaimPrize"] = WithSession(OfficeCommands.ClaimPrize),

        ["Quests/Claim"] = WithSession(QuestCommands.Claim),
        ["Quests/Refresh"] = WithSession(QuestCommands.Refresh),

        ["Buy/InApp"] = WithSession(ShopCommands.BuyInApp),
        ["Buy/InGame"] = WithSession(ShopCommands.BuyInGame),
        ["Sales/Refresh"] = WithSession(_ => new { noSales = true }),
        ["Sales/Purchase"] = Refuse(ErrorCodes.SaleNotFound),
        ["IncrementalSales/Refresh"] = WithSession(_ => new { noIncrementalSales = true }),
        ["IncrementalSales/Purchase"] = Refuse(ErrorCodes.IncrementalSaleNotFound),

        ["Save/SaveData"] = WithSession(SaveCommands.Save),
        ["Save/LoadData"] = WithSession(SaveCommands.Load),

        ["echo"] = call => new { message = call.Text("voice") },
        ["Config/AdvertisingTrackingRequest"] = _ => new { show_previous = false, is_enabled = false },
        ["CombatLog/RefreshData"] = _ => new { },

        ["BuildingService/CreateMainBuilding"] = WithSession(Done),
        ["BuildingService/Create"] = WithSession(Built),
        ["BuildingService/CreateInstantly"] = WithSession(Built),
        ["BuildingService/LevelUp"] = WithSession(Built),
        ["BuildingService/LevelUpInstantly"] = WithSession(Built),
        ["BuildingService/FinishLevelUp"] = WithSession(Built),
        ["BuildingService/FinishLevelUpInstantly"] = WithSession(Built),
        ["BuildingService/CancelLevelUp"] = WithSession(Built),
        ["BuildingService/Produce"] = WithSession(Built),
        ["BuildingService/Collect"] = WithSession(Built),
        ["BuildingService/Boost"] = WithSession(Built),

        ["Item/Craft"] = WithSession(Done),
        ["ItemService/ImproveItem"] = WithSession(Done),
        ["InventoryService/Move"] = WithSession(Stowed),
        ["InventoryService/Swap"] = WithSession(Stowed),
        ["InventoryService/Remove"] = WithSession(Stowed),
        ["CharacterService/EvolveCharacter"] = WithSession(call => new { message = "", id = call.Text("id") }),

        ["ChestsService/StartOpen"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["ChestsService/OpenInstantly"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["ChestsService/FinishOpen"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["ChestsService/FinishOpenInstantly"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["FreeChestsService/FinishOpen"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["Spin/Launch"] = Refuse(ErrorCodes.SpinNotFound),

        ["InBox/Refresh"] = WithSession(_ => new { }),
        ["InBox/Delete"] = Refuse(ErrorCodes.InBoxMessageNotFound),
        ["InBox/Claim"] = Refuse(ErrorCodes.InBoxMessageNotFound),

        ["Clan/CreateClan"] = Refuse(ErrorCodes.ClanCreateNotEnoughLevel),
        ["Clan/FindClan"] = WithSession(_ => new { clanIds = None }),
        ["Clan/FindSuggestions"] = WithSession(_ => new { clanIds = None }),
        ["Clan/GetClanInfo"] = Refuse(ErrorCodes.ClanDoesNotExists),
        ["Clan/JoinClan"] = Refuse(ErrorCodes.ClanDoesNotExists),
        ["Clan/LeaveClan"] = Refuse(ErrorCodes.ClanNotInClan),
        ["Clan/KickPlayer"] = Refuse(ErrorCodes.ClanNotInClan),
        ["Clan/UpdateClanVisuals"] = Refuse(ErrorCodes.ClanNotInClan),

        ["Friends/Invite"] = Refuse(ErrorCodes.FriendsInvalidUser),
        ["Friends/Accept"] = Refuse(ErrorCodes.FriendsUserNotPending),
        ["Friends/Cancel"] = Refuse(ErrorCodes.FriendsUserNotPending),
        ["Friends/Delete"] = Refuse(ErrorCodes.FriendsNotFriends),
        ["Friends/SendGift"] = Refuse(ErrorCodes.FriendsNotFriends),
        ["Friends/Refresh"] = WithSession(_ => new { }),

        ["ChatService/AddMessage"] = WithSession(_ => new { }),
        ["ChatService/GetHistory"] = WithSession(_ => new { chat_history = None }),
    }.ToFrozenDictionary();

    /// <summary>
    /// An unknown name becomes a Refusal here, so callers get a command that can be run and need no
    /// null check.
    /// </summary>
    public static Command Find(string name) => ByName.GetValueOrDefault(name) ?? throw new Refusal(ErrorCodes.NotImplemented);

    /// <summary>A command for the player of the session; what it changes in the account is kept.</summary>
    static Command WithSession(Command work) => call =>
    {
        // Fetched before the work begins: if this fails, the command has changed nothing.
        var account = call.Account;
        // When the work throws, Keep below is skipped. A command should therefore check everything
        // before it changes the account, as UpdateNick does with the nick's length.
        var reply = work(call);
        // Stands between the work and the return, so the reply is handed back only after Keep has
        // returned. It runs for commands that merely read, too.
        call.Players.Keep(account);
        return reply;
    };

    /// <summary>
    /// Going through WithSession means that the account is fetched first, so a failure there comes
    /// before the given error code. The work always throws, so Keep is never reached.
    /// </summary>
    static Command Refuse(int errorCode) => WithSession(_ => throw new Refusal(errorCode));

    /// <summary>
    /// Ignores the call and changes nothing; the account is still kept by the wrapper around it.
    /// </summary>
    static object Done(Call call) => new { message = "" };

    static object Built(Call call) => new { message = "", buildingId = call.Text("Id") };

    /// <summary>
    /// The argument and the reply name the same value differently: "dynamicInventoryId" comes in,
    /// inventoryId goes out.
    /// </summary>
    static object Stowed(Call call) => new { message = "", inventoryId = call.Text("dynamicInventoryId") };
}
