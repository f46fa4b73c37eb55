using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests;

/// <summary>What designers have written, as the server hands it out: every record bears its id.</summary>
static class DesignData
{
    /// <summary>While tuning, KINETRA_CONTENT may name the folder to read, without a new build.</summary>
    public static string ContentFolder { get; } =
        Environment.GetEnvironmentVariable("KINETRA_CONTENT") ?? Path.Combine(AppContext.BaseDirectory, "content");

    static string Folder => Path.Combine(ContentFolder, "data");

    /// <summary>All kinds of records by their names.</summary>
    public static JObject ReadAll() => new(
        from path in Directory.EnumerateFiles(Folder, "*.json")
        let kind = Path.GetFileNameWithoutExtension(path)
        select new JProperty(kind, Read(kind)));

    public static Dictionary<string, T> Read<T>(string kind) => Read(kind).ToObject<Dictionary<string, T>>()!;

    /// <summary>Fills in the designs of all buildings and their improvements.</summary>
    public static void LoadBuildings(this KinetraGameStaticModel data)
    {
        data.zones = Read<KinetraZoneStaticModel>("zones");
        data.improvementTiers = Read<UpgradeTierStaticModel>("improvementTiers");
        data.upgrades = Read<UpgradeStaticModel>("upgrades");
    }

    static JObject Read(string kind)
    {
        var records = JObject.Parse(File.ReadAllText(Path.Combine(Folder, kind + ".json")));
        foreach (var (id, record) in records)
            record!["id"] = id;
        return records;
    }
}
