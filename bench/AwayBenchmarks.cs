using Autofac;
using BenchmarkDotNet.Attributes;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Bench;

/// <summary>The simulation of a day away, with a film recording and a building going up, beside one frame of the same studio.</summary>
[MemoryDiagnoser]
public class AwayBenchmarks
{
    const int Day = 24 * 3600;

    /// <summary>Seconds that outlast all the days that a run simulates.</summary>
    const float Ages = 1e11f;

    OpenCity city = null!;
    IAwayService away = null!;
    FilmResourceController photography = null!;

    /// <summary>Neither film nor building is ever finished, so that every run has the same work to do.</summary>
    [GlobalSetup]
    public void Open()
    {
        city = new OpenCity(passersBy: 250);
        city.Play(seconds: 3);
        var services = city.Engine.Scenes.FindAll<SceneContext>()[^1].Container;
        var zones = services.Resolve<IZonesSystem>();
        away = services.Resolve<IAwayService>();

        photography = Record(services, (LocalZoneController)zones.Find("F01_LOCAL_1")!).Resources.FilmResources[eFilmResourceType.PHOTO];
        photography.Model.SetGoalAmount(1_000_000);
        var site = zones.Find("F01_R_SCRIPT")!;
        site.model.template.buildDuration[0] = Ages;
        site.Build.LevelUp();
        city.Play(seconds: 30);
    }

    [GlobalCleanup]
    public void Close() => city.Dispose();

    [Benchmark(Baseline = true)]
    public void PlayFrame() => city.Engine.Step(OpenCity.Frame);

    [Benchmark]
    public IAwaySimulationResult SimulateDay()
    {
        photography.Model.SetCurrentAmount(0);
        return away.SimulateGame(Day);
    }

    static FilmController Record(ILifetimeScope services, LocalZoneController set)
    {
        var (films, contacts) = (services.Resolve<IFilmsSystem>(), services.Resolve<IContactListService>());
        var film = films.Create();
        film.SetLocal(set);
        film.SetGenre(eGenreStat.ACTION);
        film.SetMainThematic(eThematicType.WESTERN);
        film.SetDirector(contacts.GetAllWorkersOfType(eKinetraPeopleType.DIRECTOR).First());
        film.SetActor(contacts.Find<ActorController>(_ => true)[0], 0);
        film.InvestPointsInFilmResource(eFilmResourceType.PHOTO, 3);
        films.StartFilmProduction(film);
        return film;
    }
}
