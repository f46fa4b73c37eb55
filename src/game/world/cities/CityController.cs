using Orvanta.Core;
using Orvanta.Times;

namespace Orvanta.Cities;

/// <summary>A city that can be opened: its scene with all zones, its framing, and what the player has reached in it.</summary>
public sealed class CityController(CityModel model)
{
    const string CITY_TAG = "CityView";

    public CityModel Model { get; } = model;

    /// <summary>Nothing before the city was opened for the first time.</summary>
    public ICityView? View { get; private set; }

    public string CityCode => $"C{Model.level:00}";

    [Inject]
    ICitySceneService SceneService { get; set; } = null!;

    [Inject]
    ICityZonesService ZonesService { get; set; } = null!;

    [Inject]
    ICityPersistentDataService PersistentData { get; set; } = null!;

    [Inject]
    ISceneFinderService SceneFinder { get; set; } = null!;

    [Inject]
    ITimeService TimeService { get; set; } = null!;

    [Inject]
    ICityEventListener? Listener { get; set; }

    [Inject]
    EngineLog Log { get; set; } = null!;

    public async Task InitializeScene()
    {
        Listener?.BeforeCitySceneLoaded(this);
        await SceneService.LoadScene(Model.staticModel.sceneName);
        ZonesService.InitializeScene();
        SetUpView();
        Log.Info(PersistentData.TryLoadPersistentModel() ? "#CITY# Loaded successfully!" : "#CITY# Load failed!");
        Listener?.OnCitySceneLoaded(this);
    }

    public async Task DisposeScene()
    {
        foreach (var scheduled in ScheduledElements())
            TimeService.Unregister(scheduled);
        Listener?.BeforeCitySceneUnloaded(this);
        ZonesService.DisposeScene();
        await SceneService.UnloadScene();
        Listener?.OnCitySceneUnloaded(this);
    }

    public void Tick(float deltaTime) => Listener?.OnCitySceneTick(deltaTime);

    /// <summary>A city without a view can still be played, but nobody frames it.</summary>
    void SetUpView()
    {
        View = SceneFinder.FindImplementationWithTag<ICityView>(CITY_TAG, inject: true);
        View?.Initialize();
        View?.SetupCameraBounds();
        foreach (var scheduled in ScheduledElements())
            TimeService.Register(scheduled);
    }

    IEnumerable<ITimeScheduled> ScheduledElements() => View?.TimeScheduledElements.OfType<ITimeScheduled>() ?? [];
}
