/*
 * Drives the features of the studio from start to end, steered by two flags. IsInitialized is set
 * at the end of Initialize and cleared when DisposeFeatures is through; IsGameplayRunning is set
 * by ResumeGameplay and cleared by PauseGameplay. Update works only with both set, SaveGame only
 * needs the second. The calls come in the order Initialize, loading of the saved data, StartGame,
 * and at the end PauseGameplay before Dispose. Saves are set off by the timer in Update and by the
 * focus, pause, quit and absence events.
 */
using Orvanta.Cameras;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Trends;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Videos;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;
using Orvanta.Saves;
using Orvanta.TimedJobs;
using Orvanta.UnitWalk;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game;

/// <summary>Initializes all features, ticks them every frame, and disposes them.</summary>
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
    IThematicSystem thematicSystem,
    IRelationsSystem relationsSystem,
    IMovieWorkersSystem movieWorkersSystem,
    ICitySystem citySystem,
    IZonesSystem zonesSystem,
    IFilmResourcesSystem filmResourcesSystem,
    IDraftSystem draftSystem,
    IFilmsSystem filmsSystem,
    IInvestigationSystem investigationSystem,
    ITrendService trendService,
    IFilmReleaseService filmReleaseService,
    IContactListService contactListService,
    IGenresSystem genresSystem,
    IFilmEarningsSystem filmEarningsSystem,
    IEconomyBalanceService economyBalanceService,
    IBuildersSystem buildersSystem,
    ISelectService selectService,
    IFilmAnalysisSystem filmAnalysisSystem,
    IManagerService managerService,
    IVideoBoosterSystem videoBoosterSystem,
    KinetraVideoBoosterService videoBoosterService,
    IKinetraQuestSystem questSystem,
    ITutorialHelper tutorialHelper,
    ITutorialsService tutorialsService,
    IDialogService dialogService,
    IVideoService videoService,
    IKinetraManagerService kinetraManagerService,
    IResourceTokenWidgetsService resourceTokenWidgetsService,
    IKinetraSaveService saveService,
    IVideoProfitsService videoProfitsService,
    IInputService inputService) : Component, IUpdated, IApplicationListener, IAbsenceListener
{
    /// <summary>What a crash or a power cut may cost at most.</summary>
    const float SecondsBetweenSaves = 120;

    /// <summary>Matches no object's name, so nothing can be pressed until a start-up task unlocks the input.</summary>
    const string StartLock = "q7x2m9v4k1z8w3t6";

    // Grows only in updates that tick the features, so a pause doesn't bring the next save nearer.
    // A save sets it back, whatever caused it.
    float secondsSinceSave;

    // Guards the save as well: while it is false SaveGame does nothing, so a studio that is still
    // being loaded isn't written over the saved one.
    public bool IsGameplayRunning { get; private set; }

    public bool IsInitialized { get; private set; }

    public void Initialize()
    {
        // Calls after the first do nothing until DisposeFeatures has finished and cleared the
        // flag.
        if (IsInitialized)
            return;

        zonesSystem.Initialize();
        citySystem.Initialize();
        timedJobsSystem.Initialize();
        // The walk system is given the engine's current time once; after that it gets the delta of
        // each frame through StartJob.
        walkSystem.Initialize(Engine.Time.Now);
        currencyService.Initialize();
        cameraService.Initialize();
        statisticsSystem.Initialize();
        investigationSystem.Initialize();
        peopleSystem.Initialize();
        wagesService.Initialize();
        employeesSystem.Initialize();
        thematicSystem.Initialize();
        relationsSystem.Initialize();
        movieWorkersSystem.Initialize();
        filmResourcesSystem.Initialize();
        draftSystem.Initialize();
        filmsSystem.Initialize();
        trendService.Initialize();
        filmReleaseService.Initialize();
        contactListService.Initialize();
        genresSystem.Initialize();
        filmEarningsSystem.Initialize();
        economyBalanceService.Initialize();
        buildersSystem.Initialize();
        filmAnalysisSystem.Initialze();
        managerService.Initialize();
        videoBoosterSystem.Initialize();
        questSystem.Initialize();
        tutorialsService.Initialize();
        tutorialHelper.Initialize();
        dialogService.Initialize();
        videoService.Initialize();
        kinetraManagerService.Initialize();
        resourceTokenWidgetsService.Initialize();
        videoProfitsService.Initialize();
        uiSystem.Initialize();
        selectService.Initialize();

        inputService.LockInput(StartLock);
        // Set last: until each feature is ready, Update ticks none of them.
        IsInitialized = true;
    }

    public void StartGame() => ResumeGameplay();

    public void ResumeGameplay()
    {
        IsGameplayRunning = true;
        // Resuming with a booster in hand leaves it as it is; a new one is activated only when
        // there is none.
        if (!videoBoosterService.HasAnyBooster)
            videoBoosterService.ActivateNewBooster();
    }

    public void PauseGameplay() => IsGameplayRunning = false;

    /// <summary>The city takes some frames to unload; until then the game counts as initialized.</summary>
    public void Dispose()
    {
        // Dispose can't await, so it hands the task to the log. An exception in a feature ends up
        // in that task and isn't thrown to the caller.
        if (IsInitialized)
            Engine.Log.Watch(DisposeFeatures());
    }

    // Runs synchronously up to the await: unless one of them throws, the features before the city
    // are disposed by the time Dispose returns.
    async System.Threading.Tasks.Task DisposeFeatures()
    {
        // A partly loaded studio must not overwrite the complete save.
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
        thematicSystem.Dispose();
        relationsSystem.Dispose();
        // The last Update may have left a job open, so it is ended before Reset.
        walkSystem.EndJob();
        walkSystem.Reset();
        movieWorkersSystem.Dispose();
        filmResourcesSystem.Dispose();
        draftSystem.Dispose();
        filmsSystem.Dispose();
        investigationSystem.Dispose();
        trendService.Dispose();
        filmReleaseService.Dispose();
        contactListService.Dispose();
        genresSystem.Dispose();
        filmEarningsSystem.Dispose();
        economyBalanceService.Dispose();
        buildersSystem.Dispose();
        selectService.Dispose();
        filmAnalysisSystem.Dispose();
        managerService.Dispose();
        videoBoosterSystem.Dispose();
        questSystem.Dispose();
        tutorialsService.Dispose();
        tutorialHelper.Dispose();
        dialogService.Dispose();
        videoService.Dispose();
        kinetraManagerService.Dispose();
        videoProfitsService.Dispose();
        await citySystem.Dispose();
        // Cleared only now, so that Initialize can't set up the features again while the city is
        // still unloading.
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
        filmsSystem.Tick(delta);
        investigationSystem.Tick();
        trendService.Tick(delta);
        citySystem.Tick(delta);
        zonesSystem.Tick(delta);
        economyBalanceService.Tick(delta);
        filmAnalysisSystem.Tick(delta);
        videoBoosterSystem.Tick(delta);
        thematicSystem.Tick(delta);
        dialogService.Tick(delta);
        resourceTokenWidgetsService.Tick(delta);
        videoProfitsService.Tick(delta);

        // A job spans two updates: it is started at the end of one and ended here in the next,
        // after the features have ticked. Its events are processed in between, while no job is
        // open. On the first update there is no job to end, and EndJob must cope with that.
        walkSystem.EndJob();
        walkSystem.ProcessEvents();
        walkSystem.StartJob(delta);

        // With a delta of 0.5, the timed save comes at the 240th update. If a loss of focus saves
        // at second 100, the next timed one is due at 220, not at 120.
        secondsSinceSave += delta;
        if (secondsSinceSave >= SecondsBetweenSaves)
            SaveGame();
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

    /// <summary>The features stand still from here on: the time away is simulated after the restart, and must not count twice.</summary>
    void IAbsenceListener.OnAbsence()
    {
        // Saving must come first, since SaveGame does nothing once gameplay is paused.
        SaveGame();
        PauseGameplay();
    }

    protected override void OnDestroy()
    {
        // A job may still be open if the object goes without Dispose, so it is ended before
        // Finish. After a regular Dispose this is one more EndJob with no job open.
        walkSystem.EndJob();
        walkSystem.Finish();
    }

    void SaveGame()
    {
        if (!IsGameplayRunning)
            return;
        saveService.Save();
        // Reached only when Save returns: if it throws, the counter keeps its value and a timed
        // save stays due.
        secondsSinceSave = 0;
    }
}
