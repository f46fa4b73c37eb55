/*
 * Gives IGameDynamicModel look-ups, changes, counts and serializers for its kinds of record, as
 * extension members that hold no state and work straight on the model's maps. Setting a record
 * goes through the dictionary indexer, not the map property's setter, so it replaces the record
 * object where server data would be merged into it. The GetSerialized methods pass a whole map to
 * the model's Serialize.
 */
using orvanta.buildings;
using Orvanta.Core.Game.Base.Model.Inbox;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

/// <summary>Reads and changes the player's records by id. A look-up answers nothing when there is no such record.</summary>
public static class GameDynamicModelOperations
{
    extension(IGameDynamicModel model)
    {
        // A live view of the keys: adding a player during a foreach over it throws, so copy it
        // first when the loop adds records. The other key properties typed IEnumerable behave
        // alike.
        public IEnumerable<string> Players => model.players.Keys;

        // Uses the indexer, so an unknown id throws KeyNotFoundException; the other look-ups by id
        // return null.
        public PlayerDynamicModel GetPlayer(string id) => model.players[id];

        // Adds or overwrites. Code that still holds the previous record keeps an object that the
        // model no longer updates.
        public void SetPlayer(string id, PlayerDynamicModel record) => model.players[id] = record;

        // An unknown id is ignored, as Remove merely returns false.
        public void RemovePlayer(string id) => model.players.Remove(id);

        /// <summary>All but the main character.</summary>
        public List<string> Characters => [.. model.characters.Keys.Where(id => id != IGameDynamicModel.MainPlayer)];

        public CharacterDynamicModel? GetCharacter(string id) => model.characters.GetValueOrDefault(id);

        // Looks the id up on each call, since main_player_id can change with server data. Null
        // when no record stands under it; GameDynamicModel reads "main_player" onto what this
        // returns.
        public CharacterDynamicModel? GetMainCharacter() => model.GetCharacter(model.main_player_id);

        public void SetCharacter(string id, CharacterDynamicModel record) => model.characters[id] = record;

        // Removing the id that main_player_id names leaves GetMainCharacter with null.
        public void RemoveCharacter(string id) => model.characters.Remove(id);

        public IEnumerable<string> Items => model.items.Keys;

        public ItemDynamicModel? GetItem(string id) => model.items.GetValueOrDefault(id);

        public void SetItem(string id, ItemDynamicModel record) => model.items[id] = record;

        public void RemoveItem(string id) => model.items.Remove(id);

        public IEnumerable<string> Buildings => model.buildings.Keys;

        public BuildingDynamicModel? GetBuilding(string id) => model.buildings.GetValueOrDefault(id);

        // A snapshot of the map but not of the records: buildings may be added or removed while
        // walking it, and changes to a record show in the model.
        public BuildingDynamicModel[] GetBuildingsArray() => [.. model.buildings.Values];

        public void SetBuilding(string id, BuildingDynamicModel record) => model.buildings[id] = record;

        public void RemoveBuilding(string id) => model.buildings.Remove(id);

        public IEnumerable<string> Inventories => model.inventories.Keys;

        // Takes the inventory's own id; a template id needs the scan in GetInventoryByTemplateId.
        public InventoryDynamicModel? GetInventory(string id) => model.inventories.GetValueOrDefault(id);

        /// <summary>The first inventory of that kind.</summary>
        public InventoryDynamicModel? GetInventoryByTemplateId(string templateId) =>
            model.inventories.Values.FirstOrDefault(inventory => inventory.templateId == templateId);

        // GetInventoryByTemplateId compares the record's templateId and not this key, so both have
        // to be right.
        public void SetInventory(string id, InventoryDynamicModel record) => model.inventories[id] = record;

        public void RemoveInventory(string id) => model.inventories.Remove(id);

        public IEnumerable<string> Progress => model.progress.Keys;

        // The progress map is keyed by template id, so this is a direct look-up and not a scan.
        public ProgressDynamicModel? GetProgressByTemplateId(string templateId) => model.progress.GetValueOrDefault(templateId);

        /// <summary>-1 for a chapter that has not begun.</summary>
        public int GetProgressLevel(string templateId) => model.GetProgressByTemplateId(templateId)?.currentLevel ?? -1;

        // The id must be the template id, or GetProgressByTemplateId and GetProgressLevel won't
        // find the record.
        public void SetProgress(string id, ProgressDynamicModel record) => model.progress[id] = record;

        public void RemoveProgress(string id) => model.progress.Remove(id);

        public IEnumerable<string> Quests => model.quests.Keys;

        public QuestDynamicModel? GetQuest(string id) => model.quests.GetValueOrDefault(id);

        public void SetQuest(string id, QuestDynamicModel record) => model.quests[id] = record;

        public void RemoveQuest(string id) => model.quests.Remove(id);

        public IEnumerable<string> QuestsGroups => model.questGroups.Keys;

        public QuestGroupDynamicModel? GetQuestGroup(string id) => model.questGroups.GetValueOrDefault(id);

        public void SetQuestsGroup(string id, QuestGroupDynamicModel record) => model.questGroups[id] = record;

        public void RemoveQuestsGroup(string id) => model.questGroups.Remove(id);

        public IEnumerable<string> Statistics => model.statistics.Keys;

        public StatisticsDynamicModel? GetStatistic(string id) => model.statistics.GetValueOrDefault(id);

        public void SetStatistic(string id, StatisticsDynamicModel record) => model.statistics[id] = record;

        public void RemoveStatistic(string id) => model.statistics.Remove(id);

        // In GameDynamicModel server data replaces the sales map itself, so keys taken earlier
        // still show the old map; ask again after an update.
        public IEnumerable<string> Sales => model.sales.Keys;

        public SaleDynamicModel? GetSale(string id) => model.sales.GetValueOrDefault(id);

        // Lasts until the next server data that contains sales, which replaces the whole map.
        public void SetSale(string id, SaleDynamicModel record) => model.sales[id] = record;

        public void RemoveSale(string id) => model.sales.Remove(id);

        public IEnumerable<string> IncrementalSales => model.incrementalSales.Keys;

        public IncrementalSaleDynamicModel? GetIncrementalSale(string id) => model.incrementalSales.GetValueOrDefault(id);

        public void SetIncrementalSale(string id, IncrementalSaleDynamicModel record) => model.incrementalSales[id] = record;

        public void RemoveIncrementalSale(string id) => model.incrementalSales.Remove(id);

        public IEnumerable<string> PlayerChests => model.playerChests.Keys;

        // Player chests and free chests share a record type but not a map, so the id of a free
        // chest has to go to GetFreeChest.
        public ChestDynamicModel? GetPlayerChest(string id) => model.playerChests.GetValueOrDefault(id);

        public void SetPlayerChest(string id, ChestDynamicModel record) => model.playerChests[id] = record;

        public void RemovePlayerChest(string id) => model.playerChests.Remove(id);

        public IEnumerable<string> FreeChests => model.freeChests.Keys;

        public ChestDynamicModel? GetFreeChest(string id) => model.freeChests.GetValueOrDefault(id);

        public void SetFreeChest(string id, ChestDynamicModel record) => model.freeChests[id] = record;

        public void RemoveFreeChest(string id) => model.freeChests.Remove(id);

        // Null until an inbox has been read or set; each read puts a new object there, so ask
        // again and don't keep the old one.
        public InBoxModel? GetInbox() => model.inbox;

        public int GetPlayerCount() => model.players.Count;

        // Counts the main character too: a fresh GameDynamicModel gives 1 while Characters is
        // empty.
        public int GetCharacterCount() => model.characters.Count;

        public int GetItemCount() => model.items.Count;

        public int GetBuildingCount() => model.buildings.Count;

        public int GetInventoryCount() => model.inventories.Count;

        public int GetProgressCount() => model.progress.Count;

        public int GetQuestsCount() => model.quests.Count;

        public int GetQuestsGroupsCount() => model.questGroups.Count;

        public int GetStatisticsCount() => model.statistics.Count;

        public int GetSalesCount() => model.sales.Count;

        public int GetIncrementalSalesCount() => model.incrementalSales.Count;

        public int GetPlayerChestsCount() => model.playerChests.Count;

        public int GetFreeChestsCount() => model.freeChests.Count;

        public string GetSerializedPlayerData() => model.Serialize(model.players);

        // Includes the main character's record, which Characters leaves out.
        public string GetSerializedCharacterData() => model.Serialize(model.characters);

        public string GetSerializedItemsData() => model.Serialize(model.items);

        public string GetSerializedBuildingsData() => model.Serialize(model.buildings);

        public string GetSerializedInventoryData() => model.Serialize(model.inventories);

        public string GetSerializedProgressData() => model.Serialize(model.progress);

        public string GetSerializedQuestsData() => model.Serialize(model.quests);

        public string GetSerializedQuestsGroupsData() => model.Serialize(model.questGroups);

        public string GetSerializedStatisticsData() => model.Serialize(model.statistics);

        public string GetSerializedSalesData() => model.Serialize(model.sales);

        public string GetSerializedIncrementalSalesData() => model.Serialize(model.incrementalSales);

        public string GetSerializedPlayerChestData() => model.Serialize(model.playerChests);

        public string GetSerializedFreeChestData() => model.Serialize(model.freeChests);
    }
}
