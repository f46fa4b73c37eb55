using System.Collections.Frozen;

namespace Orvanta.Kinetra.Server;

/// <summary>Does one command's work and gives the members of its reply.</summary>
delegate object Command(Call call);

/// <summary>
/// Every command of the game by its name. The studio's own commands have a class for each feature; of the frameworks that the studio game
/// only carries (clans, friends, chests and the like) no player here owns anything, so their answers stand in the table itself.
/// </summary>
static class Commands
{
    static readonly string[] None = [];

    static readonly FrozenDictionary<string, Command> ByName = new Dictionary<string, Command>
    {
        ["User/Login"] = LoginCommands.Login,
        ["User/Register"] = LoginCommands.Register,
        ["GameData/Refresh"] = Player(LoginCommands.RefreshGameData),

        ["User/UpdateNick"] = Player(AccountCommands.UpdateNick),
        ["User/ChangeAvatar"] = Player(AccountCommands.ChangeAvatar),
        ["User/UpdateToken"] = Player(AccountCommands.UpdateToken),
        ["User/CheckLink"] = Player(AccountCommands.CheckLink),
        ["User/UpdateLink"] = Player(AccountCommands.UpdateLink),
        ["User/RefreshRanking"] = Player(_ => new { rankingData = LoginCommands.NoRankings }),
        ["Progress/Set"] = Player(AccountCommands.SetProgress),

        ["User/UsePremium"] = Player(ResourceCommands.UsePremium),
        ["User/FillWarehouse"] = Player(ResourceCommands.FillWarehouse),
        ["User/ConvertResource"] = Player(ResourceCommands.ConvertResource),
        ["User/DroneKill"] = Player(DroneCommands.Promise),
        ["User/DroneClaim"] = Player(DroneCommands.Claim),
        ["OfficeRoom/ClaimPrize"] = Player(OfficeCommands.ClaimPrize),

        ["Quests/Claim"] = Player(QuestCommands.Claim),
        ["Quests/Refresh"] = Player(QuestCommands.Refresh),

        ["Buy/InApp"] = Player(ShopCommands.BuyInApp),
        ["Buy/InGame"] = Player(ShopCommands.BuyInGame),
        ["Sales/Refresh"] = Player(_ => new { noSales = true }),
        ["Sales/Purchase"] = Refuse(ErrorCodes.SaleNotFound),
        ["IncrementalSales/Refresh"] = Player(_ => new { noIncrementalSales = true }),
        ["IncrementalSales/Purchase"] = Refuse(ErrorCodes.IncrementalSaleNotFound),

        ["Save/SaveData"] = Player(SaveCommands.Save),
        ["Save/LoadData"] = Player(SaveCommands.Load),

        ["echo"] = call => new { message = call.Text("voice") },
        ["Config/AdvertisingTrackingRequest"] = _ => new { show_previous = false, is_enabled = false },
        ["CombatLog/RefreshData"] = _ => new { },

        ["BuildingService/CreateMainBuilding"] = Player(Done),
        ["BuildingService/Create"] = Player(Built),
        ["BuildingService/CreateInstantly"] = Player(Built),
        ["BuildingService/LevelUp"] = Player(Built),
        ["BuildingService/LevelUpInstantly"] = Player(Built),
        ["BuildingService/FinishLevelUp"] = Player(Built),
        ["BuildingService/FinishLevelUpInstantly"] = Player(Built),
        ["BuildingService/CancelLevelUp"] = Player(Built),
        ["BuildingService/Produce"] = Player(Built),
        ["BuildingService/Collect"] = Player(Built),
        ["BuildingService/Boost"] = Player(Built),

        ["Item/Craft"] = Player(Done),
        ["ItemService/ImproveItem"] = Player(Done),
        ["InventoryService/Move"] = Player(Stowed),
        ["InventoryService/Swap"] = Player(Stowed),
        ["InventoryService/Remove"] = Player(Stowed),
        ["CharacterService/EvolveCharacter"] = Player(call => new { message = "", id = call.Text("id") }),

        ["ChestsService/StartOpen"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["ChestsService/OpenInstantly"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["ChestsService/FinishOpen"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["ChestsService/FinishOpenInstantly"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["FreeChestsService/FinishOpen"] = Refuse(ErrorCodes.ChestsInvalidInstanceId),
        ["Spin/Launch"] = Refuse(ErrorCodes.SpinNotFound),

        ["InBox/Refresh"] = Player(_ => new { }),
        ["InBox/Delete"] = Refuse(ErrorCodes.InBoxMessageNotFound),
        ["InBox/Claim"] = Refuse(ErrorCodes.InBoxMessageNotFound),

        ["Clan/CreateClan"] = Refuse(ErrorCodes.ClanCreateNotEnoughLevel),
        ["Clan/FindClan"] = Player(_ => new { clanIds = None }),
        ["Clan/FindSuggestions"] = Player(_ => new { clanIds = None }),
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
        ["Friends/Refresh"] = Player(_ => new { }),

        ["ChatService/AddMessage"] = Player(_ => new { }),
        ["ChatService/GetHistory"] = Player(_ => new { chat_history = None }),
    }.ToFrozenDictionary();

    public static Command Find(string name) => ByName.GetValueOrDefault(name) ?? throw new Refusal(ErrorCodes.NotImplemented);

    /// <summary>A command for the player of the session; what it changes in the account is kept.</summary>
    static Command Player(Command work) => call =>
    {
        var account = call.Account;
        var reply = work(call);
        call.Players.Keep(account);
        return reply;
    };

    static Command Refuse(int errorCode) => Player(_ => throw new Refusal(errorCode));

    static object Done(Call call) => new { message = "" };

    static object Built(Call call) => new { message = "", buildingId = call.Text("Id") };

    static object Stowed(Call call) => new { message = "", inventoryId = call.Text("dynamicInventoryId") };
}
