/*
 * Tests how the city system creates, loads and swaps cities. The test class itself plays the
 * services and the listener that the system talks to, and its methods add a word to the events
 * list. A test then compares that list with the expected order of steps. Loading runs to its end
 * within the call, since the tasks returned here are already complete.
 */
using Autofac;
using NSubstitute;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Times;
using Task = System.Threading.Tasks.Task;

namespace Orvanta.Game.Tests.World;

public sealed class CityTests : IDisposable,
    ICityEventListener, ICitySceneService, ICityPersistentDataService, ICityZonesService, ICityStaticModelsService, ICityPathfindingSystem
{
    readonly List<string> events = [];
    readonly TestStage stage;
    readonly ICitySystem cities;

    public CityTests()
    {
        stage = new TestStage(new CityModuleInstaller(), new SceneFinderModuleInstaller(), new Cast(this));
        cities = stage.Services.Resolve<ICitySystem>();
        cities.Initialize();
    }

    /// <summary>
    /// Makes the system ask for cities 1 to 3; the design for 2 is missing on purpose.
    /// </summary>
    int ICityStaticModelsService.CitiesCount => 3;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_city_that_nobody_has_designed_is_left_out()
    {
        Assert.Equal([1, 3], cities.Cities.Keys);
        Assert.Equal("C03", cities.FindCity(3)!.CityCode);
        Assert.Equal(
            ["Unable to create controller for city 2. No static model found.", "Failed to create controller for city 2"], stage.Log);
    }

    /// <summary>
    /// Fixes the order of a load: scene first, then zones, view and camera bounds, the save, the
    /// listeners and last the paths. On the next load the old city must be fully closed before the
    /// new one is announced.
    /// </summary>
    [Fact]
    public void One_city_makes_room_for_the_next()
    {
        var view = new View(events);
        stage.Scene.Add(new SceneObject("City") { Tag = "CityView" });
        // Roots[^1] is the object added just before; its CityView tag goes with the view that the
        // city is expected to find.
        stage.Scene.Roots[^1].Add(view);
        Assert.Same(cities.FindCity(1), Load(1));
        Assert.Same(view, cities.CurrentLoadedCity!.View);
        Assert.Equal(["before", "load city 1", "zones", "view", "bounds", "save", "loaded", "ways"], Events());

        Assert.Same(cities.FindCity(3), Load(3));
        Assert.True(cities.IsCurrentCity(3));
        Assert.Equal(["closing", "zones gone", "unload", "closed", "before"], Events()[..5]);
        Assert.Contains("#CITY# Load failed!", stage.Log);
    }

    [Fact]
    public void A_city_that_does_not_exist_changes_nothing()
    {
        Load(1);
        cities.SetCityToLoad(3);
        // Empties the list, so the later check sees only what the calls for city 7 cause.
        Events();
        Assert.Null(Load(7));
        cities.SetCityToLoad(7);
        Assert.Equal((1, 3), (cities.CurrentLoadedCity!.Model.level, cities.CityToLoad!.Model.level));
        Assert.Empty(Events());
        // Looks at the last two entries only, because the log already holds the lines about city
        // 2.
        Assert.Equal(["No CityController for city 7. Ignoring LoadCity.", "No city level 7 found."], stage.Log[^2..]);
    }

    /// <summary>
    /// Requires the task to be finished on return, so reading Result never blocks. An unknown city
    /// gives a completed task holding null.
    /// </summary>
    CityController? Load(int level)
    {
        var loading = cities.LoadCity(level);
        Assert.True(loading.IsCompletedSuccessfully);
        return loading.Result;
    }

    /// <summary>
    /// Copies before clearing, as returning the list itself would hand out an emptied one. Each
    /// call thus yields only what happened since the last.
    /// </summary>
    List<string> Events()
    {
        List<string> heard = [.. events];
        events.Clear();
        return heard;
    }

    /// <summary>
    /// Serves methods that return a Task and void ones alike; the latter drop the result.
    /// </summary>
    Task Note(string what)
    {
        events.Add(what);
        return Task.CompletedTask;
    }

    /// <summary>
    /// City 3 gets the id "CITY_03" and the scene "city 3".
    /// </summary>
    CityStaticModel? ICityStaticModelsService.FindCityStaticModel(int cityNumber) =>
        cityNumber == 2 ? null : new CityStaticModel { id = $"CITY_{cityNumber:00}", sceneName = $"city {cityNumber}" };

    void ICityEventListener.BeforeCitySceneLoaded(CityController city) => Note("before");

    void ICityEventListener.OnCitySceneLoaded(CityController city) => Note("loaded");

    void ICityEventListener.BeforeCitySceneUnloaded(CityController city) => Note("closing");

    void ICityEventListener.OnCitySceneUnloaded(CityController city) => Note("closed");

    /// <summary>
    /// Not noted, so ticks cannot disturb the expected sequences.
    /// </summary>
    void ICityEventListener.OnCitySceneTick(float deltaTime) { }

    Task ICitySceneService.LoadScene(string sceneName) => Note("load " + sceneName);

    Task ICitySceneService.UnloadScene() => Note("unload");

    /// <summary>
    /// Reports that there is no saved model, after noting that it was asked.
    /// </summary>
    bool ICityPersistentDataService.TryLoadPersistentModel()
    {
        Note("save");
        return false;
    }

    void ICityZonesService.InitializeScene() => Note("zones");

    void ICityZonesService.DisposeScene() => Note("zones gone");

    void ICityPathfindingSystem.Rebuild() => Note("ways");

    /// <summary>
    /// A nested class has no access to the test's fields, so it is given the events list to write
    /// into the same sequence.
    /// </summary>
    sealed class View(List<string> events) : Component, ICityView
    {
        /// <summary>
        /// Holds one null, so whoever walks through the elements meets an empty slot.
        /// </summary>
        public ITimeScheduled?[] TimeScheduledElements => [null];

        public void Initialize() => events.Add("view");

        public void SetupCameraBounds() => events.Add("bounds");
    }

    sealed class Cast(CityTests test) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            // ExternallyOwned keeps Autofac from disposing the test with the container, since the
            // test's own Dispose is what closes the stage.
            builder.RegisterInstance(test).AsImplementedInterfaces().ExternallyOwned();
            builder.BindSingle<ICityProgressService, CityProgressService>();
            builder.RegisterInstance(Substitute.For<ITimeService>());
        }
    }
}
