using System.Text.Json;
using System.Text.RegularExpressions;
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Server;
using Orvanta.Zones;

namespace Orvanta.Bench;

/// <summary>The real game without a window: a new studio in free play, on its own server, with any number of passers-by.</summary>
sealed class OpenCity : IDisposable
{
    public const float Frame = 1 / 60f;

    const int Tutorials = 12, MiddlingLevel = 5, MiddlingReputation = 4_000;

    readonly string scratch = Directory.CreateTempSubdirectory("kinetra-bench-").FullName;
    readonly GameServer server;

    /// <param name="passersBy">Null for as many as the city has by itself.</param>
    /// <param name="folder">A data folder that is kept, for the real program to open; null for a temporary one.</param>
    public OpenCity(int? passersBy = null, string? folder = null)
    {
        folder ??= scratch;
        SkipTutorials(folder);
        server = GameServer.Open(new GameServerOptions { DataFolder = folder });
        var log = new EngineLog();
        var files = new FileWriter(log);
        Engine = new GameEngine(new EngineServices
        {
            Log = log,
            Files = files,
            Preferences = new FilePreferences(Path.Combine(folder, "preferences.json"), files, log),
            ContentFolder = passersBy is { } people ? CopyContent(people) : Content,
            Random = new Random(1),
        });
        log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
                Console.Error.WriteLine(entry.Message);
        };
        var options = new GameOptions
        {
            DataFolder = folder, ServerUrl = server.Url, ServerSecret = server.Secret, CloudPath = GameServer.CloudPathFor(server.Secret),
        };
        Engine.MainThread.Run(() => StudioProgram.Open(Engine, options));
        for (; !KinetraGame.IsOpen(Engine); Thread.Sleep(1))
            Engine.Step(Frame);
    }

    public GameEngine Engine { get; }

    static string Content => Path.Combine(AppContext.BaseDirectory, "content");

    public void Play(float seconds)
    {
        for (; seconds > 0; seconds -= Frame)
            Engine.Step(Frame);
    }

    public T Get<T>() where T : notnull => Engine.Scenes.FindAll<SceneContext>()[^1].Container.Resolve<T>();

    /// <summary>
    /// Builds everything on the lot halfway up, staffs it, and starts a film that keeps all departments busy for weeks. The tour bus
    /// comes half a minute after the start.
    /// </summary>
    public void ShootOnFullLot() => Engine.MainThread.Run(() =>
    {
        Get<IReputationService>().AddAmount(MiddlingReputation);
        var zones = Get<IZonesSystem>();
        foreach (var zone in zones.Find<KinetraZoneController>(_ => true).OrderBy(zone => zone.Hierarchy.ParentZone is not null))
            Raise(zone, Math.Min(MiddlingLevel, zone.StaticModel.maxLevel));
        var (films, contacts) = (Get<IFilmsSystem>(), Get<IContactListService>());
        var film = films.Create();
        film.SetLocal(zones.FindFirst<LocalZoneController>(_ => true));
        film.SetLength(eFilmLengthType.CLIP);
        film.SetGenre(eGenreStat.ACTION);
        film.SetMainThematic(eThematicType.WESTERN);
        film.GenerateRandomName();
        film.SetDirector(contacts.GetAllWorkersOfType(eKinetraPeopleType.DIRECTOR).First());
        film.SetActor(contacts.GetAllWorkersOfType(eKinetraPeopleType.ACTOR).First(), 0);
        foreach (var resource in film.Resources.FilmResources.Values)
        {
            resource.Model.SetPointsInvested(1);
            resource.Model.SetGoalAmount(1_000_000);
        }
        films.StartFilmProduction(film);
    });

    public void Dispose()
    {
        Engine.Dispose();
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(scratch, recursive: true);
    }

    /// <summary>A workplace comes with its employee.</summary>
    static void Raise(KinetraZoneController zone, int level)
    {
        while (zone.Level < level)
        {
            zone.Build.LevelUp();
            zone.Build.FinishBuildingProcess();
        }
    }

    /// <summary>All that the game reads, with another number in the plans of the cities.</summary>
    string CopyContent(int passersBy)
    {
        var copy = Path.Combine(scratch, "content");
        foreach (var file in Directory.EnumerateFiles(Content, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(Content, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        foreach (var plan in Directory.EnumerateFiles(Path.Combine(copy, "cities")))
            File.WriteAllText(plan, Regex.Replace(File.ReadAllText(plan), "(\"passersBy\": )\\d+", "${1}" + passersBy));
        return copy;
    }

    /// <summary>What is measured is the studio, not a dialog over it. A save without a city would count as a beginner's.</summary>
    static void SkipTutorials(string folder)
    {
        var completedTutorials = Enumerable.Range(1, Tutorials).Select(number => $"Tutorial{number:00}");
        var cities = new Dictionary<int, object> { [1] = new { } };
        var timestamp = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        var save = new { version = 1, timestamp, cities, tutorial = new { completedTutorials } };
        var saves = Directory.CreateDirectory(Path.Combine(folder, "Save"));
        File.WriteAllText(Path.Combine(saves.FullName, "LocalSave.json"), JsonSerializer.Serialize(save));
    }
}
