/*
 * Holds the design data of a game in one map per kind, keyed by id, and answers look-ups from it.
 * The public dictionary fields are what a bundle fills; RecordContractResolver leaves the computed
 * key properties out of the JSON. Look-ups by id run through Find, which reports a miss to
 * analytics and the log and returns null instead of throwing. The local user id is apart: it lives
 * in preferences, so neither a bundle nor Clear touches it.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using orvanta.buildings;
using orvanta.resources;
using Orvanta.Core.Analytics;
using Orvanta.Core.Gachas;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;

namespace Orvanta.Core;

/// <inheritdoc cref="IGameStaticModel"/>
/// <remarks>
/// The fields are the members of the game-data bundle. A game chooses its own records for products, configuration and
/// quests, and adds fields for kinds of its own.
/// </remarks>
public abstract partial class GameStaticModel<TInApp, TInGame, TConfig, TQuest>(
    IPreferences preferences, IAnalyticsProvider analytics, IJsonSystem json, EngineLog log) : IGameStaticModel
    where TInApp : InAppStaticModel
    where TInGame : InGameStaticModel
    where TConfig : ConfigurationStaticModel
    where TQuest : QuestStaticModel
{
    /// <summary>
    /// A saved id is found by this key only; changing it would lose the id.
    /// </summary>
    const string LocalUserIdKey = "lpid";

    /// <summary>
    /// Populating fills these dictionaries in place: {a, b} followed by {b, c} gives a, a new
    /// record for b, and c. Call Clear first when old ids must go.
    /// </summary>
    public Dictionary<string, string> crcList = [];
    public Dictionary<string, TInApp> inApps = [];
    public Dictionary<string, TInGame> inGames = [];
    public Dictionary<string, ResourceStaticModel> resources = [];
    public Dictionary<string, CharacterStaticModel> characters = [];
    public Dictionary<string, LevelingStaticModel> leveling = [];
    public Dictionary<string, ItemStaticModel> items = [];
    public Dictionary<string, BuildingStaticModel> buildings = [];
    public Dictionary<string, InventoryStaticModel> inventories = [];
    public Dictionary<string, TConfig> config = [];
    public Dictionary<string, GachaSpinStaticModel> spins = [];
    public Dictionary<string, BundleModel> bundles = [];
    public Dictionary<string, ArenaStaticModel> arenas = [];
    public Dictionary<string, QuestGroupStaticModel> questGroups = [];
    public Dictionary<string, TQuest> quests = [];
    public Dictionary<string, ChestStaticModel> chests = [];

    /// <summary>
    /// The setter would make this a JSON member; without the attribute a bundle could overwrite the
    /// saved id.
    /// </summary>
    [JsonIgnore]
    public string LocalUserId
    {
        get => preferences.GetString(LocalUserIdKey);
        set => preferences.SetString(LocalUserIdKey, value);
    }

    /// <summary>
    /// A live view of the map, and the quiet way to ask whether an id exists, since a failed
    /// look-up is reported as an error. The same holds for the key properties below.
    /// </summary>
    public IEnumerable<string> Crcs => crcList.Keys;

    public IEnumerable<string> InApps => inApps.Keys;

    public IEnumerable<string> InGames => inGames.Keys;

    public IEnumerable<string> Resources => resources.Keys;

    public IEnumerable<string> Characters => characters.Keys;

    public IEnumerable<string> Levelings => leveling.Keys;

    public IEnumerable<string> Items => items.Keys;

    public IEnumerable<string> Buildings => buildings.Keys;

    public IEnumerable<string> Inventories => inventories.Keys;

    public IEnumerable<string> Configurations => config.Keys;

    public IEnumerable<string> GachaSpins => spins.Keys;

    public IEnumerable<string> Bundles => bundles.Keys;

    public IEnumerable<string> Arenas => arenas.Keys;

    public IEnumerable<string> QuestGroups => questGroups.Keys;

    public IEnumerable<string> Quests => quests.Keys;

    public IEnumerable<string> Chests => chests.Keys;

    /// <summary>
    /// A miss gives an empty text, yet Find still reports it.
    /// </summary>
    public string GetCrc(string id) => Find(crcList, id, "Crc") ?? "";

    public InAppStaticModel? GetInApp(string id) => Find(inApps, id, "InApp");

    public InGameStaticModel? GetInGame(string id) => Find(inGames, id, "InGame");

    public ResourceStaticModel? GetResource(string id) => Find(resources, id, "Resource");

    public CharacterStaticModel? GetCharacter(string id) => Find(characters, id, "Character");

    /// <summary>
    /// Hands out the live map itself, so a missing id is not reported and a caller's changes reach
    /// the model.
    /// </summary>
    public Dictionary<string, LevelingStaticModel> GetLeveling() => leveling;

    public ItemStaticModel? GetItem(string id) => Find(items, id, "Item");

    public BuildingStaticModel? GetBuilding(string id) => Find(buildings, id, "Building");

    public InventoryStaticModel? GetInventory(string id) => Find(inventories, id, "Inventory");

    /// <summary>
    /// Only the entry under the fixed key "config" counts; others in the map are not considered.
    /// </summary>
    public ConfigurationStaticModel? GetConfiguration() => Find(config, "config", "Configuration");

    public GachaSpinStaticModel? GetGachaSpin(string id) => Find(spins, id, "Spin");

    public BundleModel? GetBundleModel(string id) => Find(bundles, id, "Bundle");

    public ArenaStaticModel? GetArena(string id) => Find(arenas, id, "Arena");

    public QuestGroupStaticModel? GetQuestGroup(string id) => Find(questGroups, id, "QuestGroup");

    public QuestStaticModel? GetQuest(string id) => Find(quests, id, "Quest");

    public ChestStaticModel? GetChest(string id) => Find(chests, id, "Chest");

    public ResourceStaticModel[] GetResourcesArray() => [.. resources.Values];

    /// <summary>
    /// The first premium resource in the map's order; null when there is none, without a report.
    /// </summary>
    public string? GetPremiumResourceId() => resources.Values.FirstOrDefault(resource => resource.premium)?.id;

    public void Clear()
    {
        // The maps are listed by hand, so a new one has to be added here too. They are emptied,
        // not replaced: a map taken from GetLeveling is empty afterwards.
        foreach (var map in new IDictionary[]
            { crcList, inApps, inGames, resources, characters, leveling, items, buildings, inventories, config, spins, bundles, arenas,
              questGroups, quests, chests })
            map.Clear();
    }

    /// <summary>
    /// A null id counts as a miss, since TryGetValue would throw on it. T has no constraint, so
    /// MaybeNull tells the compiler that the result may be null.
    /// </summary>
    [return: MaybeNull]
    T Find<T>(Dictionary<string, T> definitions, string? id, string kind)
    {
        if (id != null && definitions.TryGetValue(id, out var found))
            return found;

        var message = $"Missing static of type {kind} with id {id}";
        analytics.SendEvent(new ErrorEvent("MISSING_STATIC", ErrorEvent.ESeverity.Critical, message));
        log.Error(message);
        return default;
    }
}
