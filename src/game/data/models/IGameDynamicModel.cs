using orvanta.buildings;
using Orvanta.Core.Game.Base.Model.Inbox;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

/// <summary>
/// What the server knows of the player's game. Each reply may bring news: records that are known already stay the same
/// objects, so whoever holds one sees the change. Sales alone are replaced as a whole.
/// </summary>
public interface IGameDynamicModel
{
    const string MainPlayer = "MAIN_PLAYER";

    string main_player_id { get; }

    /// <summary>With the main character under its own id.</summary>
    Dictionary<string, CharacterDynamicModel> characters { get; }

    Dictionary<string, PlayerDynamicModel> players { get; }

    Dictionary<string, ItemDynamicModel> items { get; }

    Dictionary<string, BuildingDynamicModel> buildings { get; }

    Dictionary<string, InventoryDynamicModel> inventories { get; }

    /// <summary>By chapter.</summary>
    Dictionary<string, ProgressDynamicModel> progress { get; }

    Dictionary<string, StatisticsDynamicModel> statistics { get; }

    Dictionary<string, QuestDynamicModel> quests { get; }

    Dictionary<string, QuestGroupDynamicModel> questGroups { get; }

    Dictionary<string, SaleDynamicModel> sales { get; }

    Dictionary<string, IncrementalSaleDynamicModel> incrementalSales { get; }

    Dictionary<string, ChestDynamicModel> playerChests { get; }

    Dictionary<string, ChestDynamicModel> freeChests { get; }

    /// <summary>Nothing until the server has sent it; the friends likewise.</summary>
    InBoxModel? inbox { get; }

    FriendModel? friends { get; }

    SuggestedFriendsModel? suggested_friends { get; }

    /// <summary>One of the maps as a JSON object.</summary>
    string Serialize(object map);

    /// <summary>The server keeps everything by itself, so there is nothing to do.</summary>
    void Save() { }

    void Clear();
}
