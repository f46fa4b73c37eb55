using Orvanta.Cameras;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.People;
using Orvanta.Saves;
using Orvanta.TimedJobs;
using Orvanta.UnitWalk;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game;

/// <summary>The studio at work: sets up all features, gives each its turn in every frame, and takes them down again.</summary>
/// <remarks>Features count on what comes before them, so the order of each list below is fixed.</remarks>
public sealed class GameSystem(
    ITimedJobsSystem timedJobsSystem,
    ICameraService cameraService,
    IStatisticsSystem statisticsSystem,
    UISystem uiSystem,
    IPeopleSystem peopleSystem,
    IWagesService wagesService,
    IEmployeesSystem employeesSystem,
    ICurrencyService currencyService,
    UnitWalkSystem walkSystem,
    ICitySystem citySystem,
    IZonesSystem zonesSystem,
    IEconomyBalanceService economyBalanceService,
    IBuildersSystem buildersSystem,
    ISelectService selectService,
    IKinetraSaveService saveService,
    IInputService inputService) : Component, IUpdated, IApplicationListener
{
    /// <summary>Nothing in the game bears this name, so nothing can be pressed until a start-up task unlocks the input.</summary>
    const string StartLock = "q7x2m9v4k1z8w3t6";

    public bool IsGameplayRunning { get; private set; }

    public bool IsInitialized { get; private set; }

    public void Initialize()
    {
        if (IsInitialized)
            return;

        zonesSystem.Initialize();
        citySystem.Initialize();
        timedJobsSystem.Initialize();
        walkSystem.Initialize(Engine.Time.Now);
        currencyService.Initialize();
        cameraService.Initialize();
        statisticsSystem.Initialize();
        peopleSystem.Initialize();
        wagesService.Initialize();
        employeesSystem.Initialize();
        economyBalanceService.Initialize();
        buildersSystem.Initialize();
        uiSystem.Initialize();
        selectService.Initialize();

        inputService.LockInput(StartLock);
        IsInitialized = true;
    }

    public void StartGame() => ResumeGameplay();

    public void ResumeGameplay() => IsGameplayRunning = true;

    public void PauseGameplay() => IsGameplayRunning = false;

    /// <summary>The city takes some frames to close; until then the game counts as initialised.</summary>
    public async void Dispose()
    {
        if (!IsInitialized)
            return;

        // Half a studio must not be saved in the place of the whole one.
        saveService.DisableSave();
        uiSystem.Dispose();
        zonesSystem.Dispose();
        timedJobsSystem.Dispose();
        cameraService.Dispose();
        statisticsSystem.Dispose();
        currencyService.Dispose();
        employeesSystem.Dispose();
        peopleSystem.Dispose();
        wagesService.Dispose();
        walkSystem.EndJob();
        walkSystem.Reset();
        economyBalanceService.Dispose();
        buildersSystem.Dispose();
        selectService.Dispose();
        await citySystem.Dispose();
        IsInitialized = false;
    }

    void IUpdated.Update(float delta)
    {
        if (!IsInitialized || !IsGameplayRunning)
            return;

        timedJobsSystem.Tick(delta);
        cameraService.Tick(delta);
        uiSystem.Tick(delta);
        peopleSystem.Tick(delta);
        citySystem.Tick(delta);
        zonesSystem.Tick(delta);
        economyBalanceService.Tick(delta);

        walkSystem.EndJob();
        walkSystem.ProcessEvents();
        walkSystem.StartJob(delta);
    }

    void IApplicationListener.OnFocusChanged(bool hasFocus)
    {
        if (!hasFocus)
            SaveGame();
    }

    void IApplicationListener.OnPauseChanged(bool isPaused)
    {
        if (isPaused)
            SaveGame();
    }

    void IApplicationListener.OnQuit() => SaveGame();

    protected override void OnDestroy()
    {
        walkSystem.EndJob();
        walkSystem.Finish();
    }

    void SaveGame()
    {
        if (IsGameplayRunning)
            saveService.Save();
    }
}
