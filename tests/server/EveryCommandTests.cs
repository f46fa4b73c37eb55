/*
 * Sends the commands of the protocol to a running server and checks the replies, first for
 * commands that succeed and then for those that are refused with a particular error code. xUnit
 * creates the RunningServer once for the class, and the cases share it. Each case asks it for a
 * new player, sends a single command through Call and examines the reply, so no case builds on
 * what another has done.
 */
namespace Orvanta.Server.Tests;

/// <summary>Each command of the protocol, sent once by a new player.</summary>
public sealed class EveryCommandTests(RunningServer server) : IClassFixture<RunningServer>
{
    /// <summary>
    /// An empty object asks for no members, so these cases check nothing beyond the mark of
    /// success.
    /// </summary>
    const string Done = "{}";

    /// <summary>
    /// A new player has 50 gems, from which the expected amounts follow: spending 20 leaves 30, the
    /// quest adds 5 for 55, the office prize adds 7 for 57, and PACK adds 80 for 130. HOUR costs 20
    /// gems for 60 of time, filling the store of time costs 5, and converting to 55 of time costs
    /// 3. Spending 0 is allowed and changes nothing. The nick comes back without the spaces around
    /// it, and most building commands answer with the Id they were sent.
    /// </summary>
    [Theory]
    [InlineData("GameData/Refresh", "{}", """{"gameData":{"resources":{"gems":{"id":"gems","initial":50}}}}""")]
    [InlineData("User/UsePremium", """{"amount":20}""", """{"player":{"resources":{"gems":30}}}""")]
    [InlineData("User/UsePremium", """{"amount":0}""", """{"player":{"resources":{"gems":50}}}""")]
    [InlineData("User/DroneKill", "{}", """{"prizeGems":3}""")]
    [InlineData("User/DroneClaim", "{}", """{"player":{"resources":{"gems":50}}}""")]
    [InlineData("OfficeRoom/ClaimPrize", """{"office_name":"RESEARCH_1","office_tier":0,"prize_index":1}""",
        """{"player":{"resources":{"gems":57}}}""")]
    [InlineData("Quests/Claim", """{"quest_group":"NEW_QUEST_GROUP_MAIN","quest_id":"FILM"}""", """{"player":{"resources":{"gems":55}}}""")]
    [InlineData("Quests/Refresh", "{}", """{"dynamicData":{"quests":{"FILM":{"visual_progress":["0/3"]}}}}""")]
    [InlineData("Buy/InApp", """{"inApp":"PACK","idfa":"","quantity":"5","quantityStrign":"5$","currencyCode":"USD","packName":"PACK"}""",
        """{"player":{"resources":{"gems":130,"builder":2,"time":100}},"prizes":[{"type":"RESOURCES","json":"gems","value":80}]}""")]
    [InlineData("Buy/InGame", """{"inGame":"HOUR"}""",
        """{"player":{"resources":{"gems":30,"time":60}},"prizes":[{"json":"time","value":60}]}""")]
    [InlineData("Sales/Refresh", "{}", """{"noSales":true}""")]
    [InlineData("IncrementalSales/Refresh", "{}", """{"noIncrementalSales":true}""")]
    [InlineData("Save/SaveData", """{"data_time":"5000","data_name":"Save","body":"q1YqSy0qVrIy0lFKLE0pBQA="}""", Done)]
    [InlineData("User/UpdateLink", """{"id":"g-1","idUser":"x","socialNetwork":"GooglePlay"}""",
        """{"player":{"social_network_data":{"GooglePlay":{"id":"g-1","social_network":"GooglePlay"}}}}""")]
    [InlineData("User/UpdateToken", """{"id_user":"x","platform":"ANDROID","token":"t","language":"EN"}""", Done)]
    [InlineData("User/UpdateNick", """{"nick":" Agnès "}""", """{"player":{"nick":"Agnès"}}""")]
    [InlineData("User/ChangeAvatar", """{"avatar":"director_2"}""", Done)]
    [InlineData("User/FillWarehouse", """{"resource":"time"}""", """{"player":{"resources":{"gems":45,"time":100}}}""")]
    [InlineData("User/ConvertResource", """{"resource":"time","amount":55}""", """{"player":{"resources":{"gems":47,"time":55}}}""")]
    [InlineData("User/RefreshRanking", "{}", Done)]
    [InlineData("Progress/Set", """{"chapter":"INTRO","current_level":2}""",
        """{"dynamicData":{"progress":{"INTRO":{"id":"INTRO","currentLevel":2}}}}""")]
    [InlineData("echo", """{"voice":"Take one"}""", """{"message":"Take one"}""")]
    [InlineData("Config/AdvertisingTrackingRequest", "{}", """{"show_previous":false,"is_enabled":false}""")]
    [InlineData("BuildingService/CreateMainBuilding", """{"Time":"10"}""", Done)]
    [InlineData("BuildingService/Create", """{"templateId":"T","Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/CreateInstantly", """{"templateId":"T","Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/LevelUp", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/LevelUpInstantly", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/FinishLevelUp", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/FinishLevelUpInstantly", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/CancelLevelUp", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/Produce", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/Collect", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("BuildingService/Boost", """{"Id":"B","Time":"10"}""", """{"buildingId":"B"}""")]
    [InlineData("Item/Craft", """{"Time":"1","dynamic_id":"d","item":"i","quantity":1,"craft_inventory":"c"}""", Done)]
    [InlineData("ItemService/ImproveItem", """{"Time":"1","Id":"i"}""", Done)]
    [InlineData("InventoryService/Move", """{"dynamicInventoryId":"I","sourceSlotId":"1"}""", """{"inventoryId":"I"}""")]
    [InlineData("InventoryService/Swap", """{"dynamicInventoryId":"I","sourceSlotId":"1"}""", """{"inventoryId":"I"}""")]
    [InlineData("InventoryService/Remove", """{"dynamicInventoryId":"I","quantity":"1"}""", """{"inventoryId":"I"}""")]
    [InlineData("CharacterService/EvolveCharacter", """{"time":"1","id":"C"}""", """{"id":"C"}""")]
    [InlineData("InBox/Refresh", "{}", Done)]
    [InlineData("Clan/FindClan", """{"fuzzyName":"a"}""", Done)]
    [InlineData("Clan/FindSuggestions", "{}", Done)]
    [InlineData("Friends/Refresh", "{}", Done)]
    [InlineData("ChatService/AddMessage", """{"channel":"c","message":"m"}""", Done)]
    [InlineData("ChatService/GetHistory", """{"channel":"c"}""", Done)]
    [InlineData("CombatLog/RefreshData", """{"id_user":"x","time":1}""", Done)]
    public async Task Is_done(string command, string parameters, string members)
    {
        // The player must be new for each case, because the server is shared and the expected
        // amounts are totals, not differences. With a player used before, spending 20 gems would
        // no longer leave 30.
        using var player = await server.NewPlayer();

        var reply = await player.Call(command, parameters);

        // Success has its own pair of values, result 1 with errorCode 99. It is checked before the
        // members, so a refused command shows up as refused and not as a reply that lacks a field.
        reply.AssertHas("""{"result":1,"errorCode":99}""");
        reply.AssertHas(members);
    }

    /// <summary>What a player of a lone studio can't have, and what the data doesn't know.</summary>
    [Theory]
    [InlineData("User/CheckLink", """{"id":"nobody"}""", 1902)]
    [InlineData("Save/LoadData", """{"data_name":"Save"}""", 400)]
    [InlineData("Quests/Claim", """{"quest_group":"NEW_QUEST_GROUP_MAIN","quest_id":"OTHER"}""", 1100)]
    [InlineData("Buy/InApp", """{"inApp":"OTHER"}""", 800)]
    [InlineData("Buy/InGame", """{"inGame":"OTHER"}""", 801)]
    [InlineData("Buy/InGame", """{"inGame":"PALACE"}""", 802)]
    [InlineData("User/UsePremium", """{"amount":51}""", 802)]
    [InlineData("User/ConvertResource", """{"resource":"gems","amount":1}""", 902)]
    [InlineData("User/ConvertResource", """{"resource":"builder","amount":1}""", 902)]
    [InlineData("User/UpdateNick", """{"nick":"  "}""", 900)]
    [InlineData("OfficeRoom/ClaimPrize", """{"office_name":"OTHER","office_tier":0,"prize_index":0}""", 50002)]
    [InlineData("OfficeRoom/ClaimPrize", """{"office_name":"RESEARCH_1","office_tier":3,"prize_index":0}""", 50002)]
    [InlineData("OfficeRoom/ClaimPrize", """{"office_name":"RESEARCH_1","office_tier":0,"prize_index":2}""", 50002)]
    [InlineData("Sales/Purchase", """{"saleId":"S","inApp":"PACK"}""", 1302)]
    [InlineData("IncrementalSales/Purchase", """{"incrementalSaleId":"S"}""", 1401)]
    [InlineData("ChestsService/StartOpen", """{"id":"C","time":"1"}""", 1813)]
    [InlineData("ChestsService/OpenInstantly", """{"id":"C","time":"1"}""", 1813)]
    [InlineData("ChestsService/FinishOpen", """{"id":"C","time":"1"}""", 1813)]
    [InlineData("ChestsService/FinishOpenInstantly", """{"id":"C","time":"1"}""", 1813)]
    [InlineData("FreeChestsService/FinishOpen", """{"id":"C","time":"1"}""", 1813)]
    [InlineData("Spin/Launch", """{"spin":"S"}""", 703)]
    [InlineData("InBox/Delete", """{"message_id":"M"}""", 1201)]
    [InlineData("InBox/Claim", """{"message_id":"M"}""", 1201)]
    [InlineData("Clan/CreateClan", """{"clanId":"C","name":"N","description":"D","visuals":{}}""", 1703)]
    [InlineData("Clan/GetClanInfo", """{"clanId":"C"}""", 1709)]
    [InlineData("Clan/JoinClan", """{"clanId":"C"}""", 1709)]
    [InlineData("Clan/LeaveClan", """{"clanId":"C"}""", 1707)]
    [InlineData("Clan/KickPlayer", """{"clanId":"C","memberId":"M"}""", 1707)]
    [InlineData("Clan/UpdateClanVisuals", """{"description":"D"}""", 1707)]
    [InlineData("Friends/Invite", """{"nick":"N"}""", 1500)]
    [InlineData("Friends/Accept", """{"nick":"N","message_id":"M"}""", 1504)]
    [InlineData("Friends/Cancel", """{"nick":"N","message_id":"M"}""", 1504)]
    [InlineData("Friends/Delete", """{"nicks":["N"]}""", 1506)]
    [InlineData("Friends/SendGift", """{"nick":"N"}""", 1506)]
    public async Task Is_refused_for_its_own_reason(string command, string parameters, int errorCode)
    {
        // The player again starts with 50 gems, so spending 51 is the smallest amount refused. Its
        // code 802 also answers PALACE, which is known but too dear, while the unknown product
        // OTHER gets 801. Prize index 2 is refused where index 1 is paid out above, so the indexes
        // count from zero and end at 1. Gems and builder can't be the target of a conversion,
        // though time can, and a nick made of spaces counts as empty. The code is compared
        // exactly, so a refusal for another reason fails the case.
        using var player = await server.NewPlayer();

        (await player.Call(command, parameters)).AssertRefused(errorCode);
    }
}
