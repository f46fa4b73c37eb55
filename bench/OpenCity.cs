using System.Text.RegularExpressions;
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Server;
using Orvanta.Zones;

namespace Orvanta.Bench;

/// <summary>The real game without a window: a new player's studio, on its own server, with as many people in the streets as wanted.</summary>
sealed class OpenCity : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-bench-").FullName;
    readonly GameServer server;

    public OpenCity(int passersBy)
    {
        server = GameServer.Open(new GameServerOptions { DataFolder = folder });
        Engine = new GameEngine(new EngineServices { ContentFolder = CopyContent(passersBy), Random = new Random(1) });
        Engine.Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
                Console.Error.WriteLine(entry.Message);
        };
        var options = new GameOptions
        {
            DataFolder = folder, ServerUrl = server.Url, ServerSecret = server.Secret, CloudPath = GameServer.CloudPathFor(server.Secret),
        };
        Engine.MainThread.Run(() => StudioProgram.Open(Engine, options, new NoTutorials()));
        for (; !KinetraGame.IsOpen(Engine); Thread.Sleep(1))
            Engine.Step(1 / 60f);
    }

    public GameEngine Engine { get; }

    /// <summary>Builds everything on the lot, and starts a film that keeps all departments busy for hours.</summary>
    public void ShootOnFullLot() => Engine.MainThread.Run(() =>
    {
        var services = Engine.Scenes.FindAll<SceneContext>()[^1].Container;
        var zones = services.Resolve<IZonesSystem>();
        foreach (var zone in zones.Find<KinetraZoneController>(zone => zone.Level == 0))
        {
            zone.model.level = 1;
            zone.ShowViewCurrentLevel();
            services.Resolve<IZonesEventsListenerProxy>().OnZoneBuildFinished(zone);
        }
        var (films, contacts) = (services.Resolve<IFilmsSystem>(), services.Resolve<IContactListService>());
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
            resource.Model.SetGoalAmount(100_000);
        }
        films.StartFilmProduction(film);
    });

    public void Dispose()
    {
        Engine.Dispose();
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>All that the game reads, with another number in the plans of the cities.</summary>
    string CopyContent(int passersBy)
    {
        var original = Path.Combine(AppContext.BaseDirectory, "content");
        var copy = Path.Combine(folder, "content");
        foreach (var file in Directory.EnumerateFiles(original, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(original, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        foreach (var plan in Directory.EnumerateFiles(Path.Combine(copy, "cities")))
            File.WriteAllText(plan, Regex.Replace(File.ReadAllText(plan), "(\"passersBy\": )\\d+", "${1}" + passersBy));
        return copy;
    }

    /// <summary>What is measured is the studio, not a dialog over it.</summary>
    sealed class NoTutorials : Module, ITutorialSettingsProvider
    {
        public ITutorialSetting[] GetTutorials() => [];

        protected override void Load(ContainerBuilder builder) => builder.RegisterInstance<ITutorialSettingsProvider>(this);
    }
}
