using orvanta.buildings;
using orvanta.resources;
using Orvanta.Core.Gachas;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

/// <summary>The design data that the server publishes: what can be built, bought, done and won.</summary>
/// <remarks>A look-up that finds nothing is reported, since the data then lacks something that the game counts on.</remarks>
public interface IGameStaticModel
{
    /// <summary>The account under which this computer logs in; empty until it has registered.</summary>
    string LocalUserId { get; set; }

    IEnumerable<string> Crcs { get; }

    IEnumerable<string> InApps { get; }

    IEnumerable<string> InGames { get; }

    IEnumerable<string> Resources { get; }

    IEnumerable<string> Characters { get; }

    IEnumerable<string> Levelings { get; }

    IEnumerable<string> Items { get; }

    IEnumerable<string> Buildings { get; }

    IEnumerable<string> Inventories { get; }

    IEnumerable<string> Configurations { get; }

    IEnumerable<string> GachaSpins { get; }

    IEnumerable<string> Bundles { get; }

    IEnumerable<string> Arenas { get; }

    IEnumerable<string> QuestGroups { get; }

    IEnumerable<string> Quests { get; }

    IEnumerable<string> Chests { get; }

    /// <summary>Empty when there is none.</summary>
    string GetCrc(string id);

    InAppStaticModel? GetInApp(string id);

    InGameStaticModel? GetInGame(string id);

    ResourceStaticModel? GetResource(string id);

    CharacterStaticModel? GetCharacter(string id);

    Dictionary<string, LevelingStaticModel> GetLeveling();

    ItemStaticModel? GetItem(string id);

    BuildingStaticModel? GetBuilding(string id);

    InventoryStaticModel? GetInventory(string id);

    ConfigurationStaticModel? GetConfiguration();

    GachaSpinStaticModel? GetGachaSpin(string id);

    BundleModel? GetBundleModel(string id);

    ArenaStaticModel? GetArena(string id);

    QuestGroupStaticModel? GetQuestGroup(string id);

    QuestStaticModel? GetQuest(string id);

    ChestStaticModel? GetChest(string id);

    ResourceStaticModel[] GetResourcesArray();

    /// <summary>The currency that is bought with real money.</summary>
    string? GetPremiumResourceId();

    void SetCrc(string id, string crc);

    /// <summary>A record of another kind than the game's own leaves the id without one; so it is with all of them.</summary>
    void SetInApp(string id, InAppStaticModel record);

    void SetInGame(string id, InGameStaticModel record);

    void SetResource(string id, ResourceStaticModel record);

    void SetCharacter(string id, CharacterStaticModel record);

    void SetLeveling(string id, LevelingStaticModel record);

    void SetItem(string id, ItemStaticModel record);

    void SetBuilding(string id, BuildingStaticModel record);

    void SetInventory(string id, InventoryStaticModel record);

    void SetGachaSpin(string id, GachaSpinStaticModel record);

    void SetArena(string id, ArenaStaticModel record);

    void SetQuestGroup(string id, QuestGroupStaticModel record);

    void SetQuest(string id, QuestStaticModel record);

    void SetChest(string id, ChestStaticModel record);

    /// <summary>All products as one JSON object by id; the other kinds likewise.</summary>
    string GetSerializedInAppData();

    string GetSerializedInGameData();

    string GetSerializedResourceData();

    string GetSerializedCharacterData();

    string GetSerializedLevelingData();

    string GetSerializedItemData();

    string GetSerializedBuildingData();

    string GetSerializedInventoryData();

    string GetSerializedConfigurationData();

    string GetSerializedGachaSpinData();

    string GetSerializedArenaData();

    string GetSerializedQuestGroupData();

    string GetSerializedQuestData();

    string GetSerializedChestData();

    /// <summary>Forgets all definitions; the account stays.</summary>
    void Clear();
}
