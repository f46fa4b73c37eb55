using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>The game's design data: one file a kind, each a map of records by id, sent to the game as one bundle.</summary>
public sealed class GameContent
{
    public const string BundleName = "gamedata.json";
    public const string Gems = "gems";
    public const string MainCharacter = "MAIN_PLAYER";

    /// <summary>Every kind that the game knows; the file of a kind bears its name, and a kind without a file is an empty map.</summary>
    public static readonly IReadOnlyList<string> Kinds =
    [
        "crcList", "inApps", "inGames", "resources", "characters", "leveling", "items", "buildings", "inventories", "config", "spins",
        "bundles", "arenas", "questGroups", "quests", "chests",
        "people", "cities", "thematics", "zones", "filmResources", "drafts", "investigations", "bonuses", "improvementTiers", "upgrades",
        "genres", "boosters", "campaigns", "actorAnimations", "managers", "specialEvents", "specialEventOptions", "specialEventRewards",
        "filmLengths", "videoProfits",
    ];

    readonly JObject maps;

    /// <param name="maps">The maps by kind; records take their id from their key.</param>
    /// <param name="scenes">The plans of cities by name; none where a server stands alone.</param>
    public GameContent(JObject maps, IReadOnlyDictionary<string, JObject>? scenes = null)
    {
        Scenes = scenes;
        this.maps = new JObject(Kinds.Select(kind => new JProperty(kind, maps[kind] ?? new JObject())));
        foreach (var (id, record) in Kinds.SelectMany(Records))
            record["id"] = id;
        GameData = this.maps.ToString(Formatting.None);
        Bundle = Encoding.UTF8.GetBytes($$"""{"gameData":{{GameData}}}""");
        Crc = Convert.ToHexStringLower(MD5.HashData(Bundle));
    }

    /// <summary>All maps as one JSON text.</summary>
    public string GameData { get; }

    public byte[] Bundle { get; }

    public string Crc { get; }

    /// <summary>How the cities are laid out. The game reads them by itself; here they are only held against the data.</summary>
    public IReadOnlyDictionary<string, JObject>? Scenes { get; }

    /// <summary>That of the game which comes with this data; null where a server stands alone.</summary>
    public float? GameVersion { get; init; }

    public DialogScripts Dialogs { get; init; } = DialogScripts.None;

    /// <summary>Reads a folder of data and refuses what would stall the game.</summary>
    /// <exception cref="ServerStartException">Something is wrong with the data: the message names file, id and field.</exception>
    public static GameContent LoadChecked(string folder)
    {
        var content = Load(folder);
        return ContentCheck.FindFaults(content) is { Count: > 0 } faults
            ? throw new ServerStartException($"Mend the game data in {folder}: {string.Join("; ", faults)}.")
            : content;
    }

    public static GameContent Load(string folder)
    {
        if (!Directory.Exists(folder))
            throw new ServerStartException($"There is no game data in {folder}: build the program again.");
        var maps = new JObject();
        foreach (var path in Directory.EnumerateFiles(folder, "*.json").Order(StringComparer.Ordinal))
            maps[KindOf(path)] = Read(path);
        var root = Path.GetFullPath(Path.Combine(folder, ".."));
        return new GameContent(maps, LoadScenes(Path.Combine(root, "cities")))
        {
            GameVersion = LoadVersion(Path.Combine(root, "settings", "game.json")), Dialogs = DialogScripts.Load(root, Read),
        };
    }

    /// <summary>The records of a kind with their ids, in the order of the file.</summary>
    public IEnumerable<(string Id, JObject Record)> Records(string kind)
        => from entry in ((JObject)maps[kind]!).Properties()
           where entry.Value is JObject
           select (entry.Name, (JObject)entry.Value);

    public bool Has(string kind, string id) => ((JObject)maps[kind]!).ContainsKey(id);

    internal T? Find<T>(string kind, string id)
        where T : class
        => maps[kind]![id] is JObject record ? Json.To<T>(record) : null;

    internal IEnumerable<T> All<T>(string kind) => Records(kind).Select(entry => Json.To<T>(entry.Record));

    static Dictionary<string, JObject>? LoadScenes(string folder) => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*.json").ToDictionary(path => Path.GetFileNameWithoutExtension(path), Read)
        : null;

    static float? LoadVersion(string path) => File.Exists(path) ? (float?)Read(path)["APP_VERSION"] : null;

    static string KindOf(string path)
    {
        var name = Path.GetFileNameWithoutExtension(path);
        return Kinds.Contains(name)
            ? name
            : throw new ServerStartException($"{path} is of no kind that the game knows: name it after one, such as quests.json.");
    }

    static JObject Read(string path)
    {
        try
        {
            return Json.ReadObject(File.ReadAllText(path));
        }
        catch (JsonException unreadable)
        {
            throw new ServerStartException($"Mend {path}: {unreadable.Message}", unreadable);
        }
    }
}
