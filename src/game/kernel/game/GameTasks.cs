/*
 * Wraps the steps of starting and ending the game as tasks, which do their work in DoStart and
 * report its end with Complete. TaskInitializeGame has to run before TaskStartGame, since
 * GameSystem ticks nothing until it is initialized, and it fills the features with saved data
 * through SavedFeatures. TaskPauseGame and TaskCleanGame stop the ticking again. The state that
 * passes from one task to the next is kept in the injected GameSystem, not in the tasks.
 */
using Orvanta.Core.Push;
using Orvanta.Kinetra.Game.SpecialEvents;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Trends;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>Sets up all features, then gives them back what they had saved. Zones, films and quests get theirs with the city.</summary>
public sealed class TaskInitializeGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    SavedFeatures Features { get; set; } = null!;

    [Inject]
    AwayTimeService AwayTime { get; set; } = null!;

    protected override void DoStart()
    {
        AwayTime.NoteReturn();
        GameSystem.Initialize();
        // With no saved model the result is null, Load is skipped and the features keep the state
        // that Initialize gave them. Initialize must come before this, because Load hands its data
        // to features that are already set up.
        if (SaveService.GetLastSerializedModel<GamePersistentModel>() is { } studio)
            Features.Load(studio);
        Complete();
    }
}

/// <summary>The features whose saved data needs no city, in the order in which they get it back.</summary>
public sealed class SavedFeatures(
    ICurrencyService currencies,
    IThematicSystemPersistenceService thematics,
    IReputationPersistenceService reputation,
    IDraftPersistenceService drafts,
    IContactListPersistenceService contactList,
    IRelationsSystemPersistenceService relations,
    ITrendPersistenceService trends,
    IGenrePersistenceService genres,
    IFilmEarningsPersistenceService filmEarnings,
    IFilmAnalysisPersistenceService filmAnalysis,
    IManagerService managers,
    IKinetraManagerService kinetraManagers,
    IVideoProfitsPersistenceService videoProfits,
    SpecialEventsSpawnService specialEvents)
{
    public void Load(GamePersistentModel studio)
    {
        currencies.LoadPersistentData(studio.currencies);
        thematics.LoadPersistentData(studio.thematic);
        reputation.LoadPersistentData(studio.reputation);
        drafts.LoadPersistentData(studio.draft);
        contactList.Load(studio.contactList);
        relations.LoadPersistentData(studio.relations);
        trends.LoadPersistentData(studio.trends);
        genres.LoadPersistentData(studio.genres);
        filmEarnings.Load(studio.filmEarnings);
        filmAnalysis.LoadPersistentData(studio.filmAnalysis);
        managers.Load(studio.managers);
        // Both manager services get the same part of the save, managers before kinetraManagers.
        kinetraManagers.Load(studio.managers);
        videoProfits.LoadPersistentModel(studio.videoProfits);
        // The special events take no model of their own: the end of the last one is a single
        // value, set directly.
        specialEvents.LastEventEnd = studio.lastSpecialEventEnd;
    }
}

/// <summary>Puts everybody to where their work has brought them by now.</summary>
public sealed class TaskSimulatePositions : Core.Task
{
    [Inject]
    IFilmCrewPlacement CrewPlacement { get; set; } = null!;

    [Inject]
    IZoneUsageService ZoneUsageService { get; set; } = null!;

    protected override void DoStart()
    {
        // The crews are in their places before the usage of the zones is simulated.
        CrewPlacement.PlaceCrews();
        ZoneUsageService.SimulateAllZonesUsage();
        Complete();
    }
}

/// <summary>Starts gameplay: from here on the features tick.</summary>
public sealed class TaskStartGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    protected override void DoStart()
    {
        GameSystem.StartGame();
        Complete();
    }
}

/// <summary>Pauses gameplay.</summary>
public sealed class TaskPauseGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    protected override void DoStart()
    {
        // This turns SaveGame off too, so whatever should be kept must be saved before this task
        // runs.
        GameSystem.PauseGameplay();
        Complete();
    }
}

/// <summary>Disposes the game; the city may take some more frames to unload.</summary>
public sealed class TaskCleanGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    [Inject]
    PushMessagingController PushMessaging { get; set; } = null!;

    protected override void DoStart()
    {
        // Pausing comes first because IsInitialized stays true until the city has unloaded;
        // without it, Update would go on ticking disposed features in the meantime. It also keeps
        // the focus, pause and quit events from saving.
        GameSystem.PauseGameplay();
        GameSystem.Dispose();
        PushMessaging.Dispose();
        Complete();
    }
}
