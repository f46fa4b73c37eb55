using Newtonsoft.Json.Linq;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.City;

/// <summary>The whole game with its real data, from the first frame until the city is open.</summary>
sealed class OpenedStudio : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-city-").FullName;

    /// <param name="save">What the player has on this computer; nothing for a new one.</param>
    public OpenedStudio(string? save = null)
    {
        if (save is not null)
        {
            Directory.CreateDirectory(Path.Combine(folder, "Save"));
            File.WriteAllText(Path.Combine(folder, "Save", "LocalSave.json"), save);
        }
        Game = new PlayedGame(new GameOptions { DataFolder = folder, ServerUrl = "http://server/" }, new MemoryPreferences(),
            inNextFrame => new FakeWeb(inNextFrame) { Answer = Answer });
        for (var patience = 100; !Game.IsRunning; patience--)
        {
            Assert.True(patience > 0, "The city doesn't open: " + string.Join("\n", Game.Log));
            Game.Play(.5f);
        }
    }

    public PlayedGame Game { get; }

    /// <summary>Leaves no room for a new save, or makes room again.</summary>
    public bool IsDiskFull
    {
        set
        {
            var draft = Path.Combine(folder, "Save", "LocalSave.json.new");
            if (value)
                Directory.CreateDirectory(draft);
            else
                Directory.Delete(draft);
        }
    }

    public IReadOnlyDictionary<string, KinetraZoneStaticModel> Designs => Game.Get<KinetraGameStaticModel>().zones;

    public List<KinetraZoneController> Zones => Game.Get<IZonesSystem>().Find<KinetraZoneController>(_ => true);

    public KinetraZoneController Zone(string id) => (KinetraZoneController)Game.Get<IZonesSystem>().Find(id)!;

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    static WebReply Answer(string question)
    {
        if (question is not ("User/Register" or "User/Login" or "GameData/Refresh"))
            return FakeWeb.NoAnswer;
        var data = DesignData.ReadAll();
        var gifts = new JObject(((JObject)data["resources"]!).Properties().Select(resource => new JProperty(resource.Name, resource.Value["initial"] ?? 0)));
        return new(false, 200, $$$"""
            {"result":1,"session":"s","time_reference":5000,"gameData":{{{data}}},
             "player":{"id_user":"index12345","data_save_time":0,"resources":{{{gifts}}}}}
            """);
    }
}
