/*
 * Adds or replaces design records by id and writes the maps out as JSON through the injected
 * IJsonSystem. Changes go into the same dictionaries that the look-ups read, so they show at once
 * and stay in memory until overwritten or cleared. The key is the id argument; nothing compares it
 * with an id inside the record.
 */
using orvanta.buildings;
using orvanta.resources;
using Orvanta.Core.Gachas;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

partial class GameStaticModel<TInApp, TInGame, TConfig, TQuest>
{
    public void SetCrc(string id, string crc) => crcList[id] = crc;

    /// <summary>
    /// The parameter is the base type while the map holds TInApp: pass the game's own record, for a
    /// record of another type is stored as null. SetInGame and SetQuest narrow in the same way.
    /// </summary>
    public void SetInApp(string id, InAppStaticModel record) => inApps[id] = (record as TInApp)!;

    public void SetInGame(string id, InGameStaticModel record) => inGames[id] = (record as TInGame)!;

    /// <summary>
    /// GetPremiumResourceId answers with the record's own id, so that must equal this key for
    /// GetResource to find it.
    /// </summary>
    public void SetResource(string id, ResourceStaticModel record) => resources[id] = record;

    public void SetCharacter(string id, CharacterStaticModel record) => characters[id] = record;

    public void SetLeveling(string id, LevelingStaticModel record) => leveling[id] = record;

    public void SetItem(string id, ItemStaticModel record) => items[id] = record;

    public void SetBuilding(string id, BuildingStaticModel record) => buildings[id] = record;

    public void SetInventory(string id, InventoryStaticModel record) => inventories[id] = record;

    public void SetGachaSpin(string id, GachaSpinStaticModel record) => spins[id] = record;

    public void SetArena(string id, ArenaStaticModel record) => arenas[id] = record;

    public void SetQuestGroup(string id, QuestGroupStaticModel record) => questGroups[id] = record;

    public void SetQuest(string id, QuestStaticModel record) => quests[id] = (record as TQuest)!;

    public void SetChest(string id, ChestStaticModel record) => chests[id] = record;

    public string GetSerializedInAppData() => json.SerializeObject(inApps);

    public string GetSerializedInGameData() => json.SerializeObject(inGames);

    public string GetSerializedResourceData() => json.SerializeObject(resources);

    public string GetSerializedCharacterData() => json.SerializeObject(characters);

    public string GetSerializedLevelingData() => json.SerializeObject(leveling);

    public string GetSerializedItemData() => json.SerializeObject(items);

    public string GetSerializedBuildingData() => json.SerializeObject(buildings);

    public string GetSerializedInventoryData() => json.SerializeObject(inventories);

    /// <summary>
    /// Writes the whole map and not just the entry that GetConfiguration returns, so the text has
    /// the form {"config": {...}}.
    /// </summary>
    public string GetSerializedConfigurationData() => json.SerializeObject(config);

    public string GetSerializedGachaSpinData() => json.SerializeObject(spins);

    public string GetSerializedArenaData() => json.SerializeObject(arenas);

    public string GetSerializedQuestGroupData() => json.SerializeObject(questGroups);

    public string GetSerializedQuestData() => json.SerializeObject(quests);

    public string GetSerializedChestData() => json.SerializeObject(chests);
}
