/*
 * Holds the player's changing records in maps by id and takes in server data when Json.NET
 * populates this object. For the merged maps RecordContractResolver has Json.NET build a fresh
 * dictionary and hand it to the setter, which passes it to PopulateDictionary; the map and its
 * known records stay the same objects, so references to them remain valid. Sales, inbox and
 * friends are replaced whole instead. Merging removes nothing, so records go only by an explicit
 * removal or Clear.
 */
using System.Collections;
using Newtonsoft.Json;
using orvanta.buildings;
using Orvanta.Core.Game.Base.Model.Inbox;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

/// <inheritdoc cref="IGameDynamicModel"/>
/// <remarks>The properties are the members of the server's "dynamicData"; their setters merge what arrives.</remarks>
public class GameDynamicModel(IJsonSystem json) : IGameDynamicModel
{
    public string main_player_id { get; set; } = IGameDynamicModel.MainPlayer;

    /// <summary>
    /// The initializer fills the backing field directly, without the setter. The starting record
    /// gives main_player something to be read onto before any character has arrived.
    /// </summary>
    public Dictionary<string, CharacterDynamicModel> characters { get; set => json.PopulateDictionary(field, value); } =
        new() { [IGameDynamicModel.MainPlayer] = new() };

    /// <summary>News of the main character are read onto it.</summary>
    [JsonProperty]
    public CharacterDynamicModel? main_player => this.GetMainCharacter();

    public Dictionary<string, PlayerDynamicModel> players { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, ItemDynamicModel> items { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, BuildingDynamicModel> buildings { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, InventoryDynamicModel> inventories { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, ProgressDynamicModel> progress { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, StatisticsDynamicModel> statistics { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, QuestDynamicModel> quests { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, QuestGroupDynamicModel> questGroups { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, ChestDynamicModel> playerChests { get; set => json.PopulateDictionary(field, value); } = [];

    public Dictionary<string, ChestDynamicModel> freeChests { get; set => json.PopulateDictionary(field, value); } = [];

    /// <summary>
    /// Replace makes what the new text leaves out disappear: {a, b} followed by {b} leaves only b,
    /// where a merged map would keep a.
    /// </summary>
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public Dictionary<string, SaleDynamicModel> sales { get; set; } = [];

    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public Dictionary<string, IncrementalSaleDynamicModel> incrementalSales { get; set; } = [];

    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public InBoxModel? inbox { get; set; }

    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public FriendModel? friends { get; set; }

    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public SuggestedFriendsModel? suggested_friends { get; set; }

    public string Serialize(object map) => json.SerializeObject(map);

    /// <summary>
    /// Empties the maps in place; main_player_id, inbox and both friends members keep their values.
    /// The starting main character goes too, so main_player is null until a record stands under
    /// main_player_id again.
    /// </summary>
    public void Clear()
    {
        foreach (var map in new IDictionary[]
            { players, characters, items, buildings, inventories, progress, quests, questGroups, statistics, sales, incrementalSales,
              playerChests, freeChests })
            map.Clear();
    }
}
