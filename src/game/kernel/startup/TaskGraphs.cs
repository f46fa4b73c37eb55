using Orvanta.Core.Analytics;
using Orvanta.Core.InApp;
using Orvanta.Core.VideoAds;
using Orvanta.Game.Tasks;
using Orvanta.Kinetra.Game;

namespace Orvanta.Core;

/// <summary>
/// The task graphs for starting, entering and leaving scenes, and restarting. Each step waits for the one before; the caller of a graph
/// waits for its boot steps only.
/// </summary>
public static class TaskGraphs
{
    /// <summary>When the program starts, and again when the game restarts.</summary>
    public static TaskGraph StartUp() => new TaskGraph("Start-up tasks")
        .Boot(new TaskInitLocale())
        .Boot(new TaskInitAnalytics())
        .Boot(new TaskAuthenticate())
        .Boot(new TaskInitializePushMessaging(), new TaskLoginOrRegister())
        .Boot(new TaskInitWarehouses())
        .Boot(new TaskInitNativeInApps())
        .Then(new TaskTrackAppLaunch());

    /// <param name="splash">Enters the game.</param>
    public static TaskGraph EnterStartScene(TaskRefreshSplashScreen splash) => new TaskGraph("Enter tasks")
        .Then(splash);

    public static TaskGraph EnterGameScene() => new TaskGraph("Enter tasks")
        .Then(new TaskLoadVolumeData())
        .Boot(new TaskLoadGame())
        .Boot(new TaskInitializeGame())
        .Boot(new TaskInitVideoAds())
        .Boot(new TaskLoadCurrentCity())
        .Boot(new TaskSimulateOffline())
        .Boot(new TaskSimulatePositions())
        .Then(new TaskUnloadStartScene { sceneName = KernelScene.StartSceneName })
        .Then(new TaskTryShowWelcomeMenu())
        .Then(new TaskTryStartTutorial())
        .Then(new TaskShowMainMenu())
        .Then(new TaskUnlockInput())
        .Then(new TaskStartGame())
        .Then(new TaskShowRatePopup())
        .Then(new TaskEnableInactivityCheck())
        .Then(new TaskPreloadVideoAd());

    public static TaskGraph ExitGameScene() => new TaskGraph("Exit tasks")
        .Boot(new TaskPauseGame())
        .Boot(new TaskCleanGame());

    /// <summary>Back to the start, with everything made anew.</summary>
    public static TaskGraph Restart() => new TaskGraph("Restart tasks")
        .Then(new TaskStopWebCallEngine())
        .Then(new TaskStopKernel())
        .Then(new TaskEnterInitialScene())
        .Then(new TaskUnloadScene { sceneName = KernelScene.GameSceneName })
        .Then(new TaskStartKernel());

    /// <summary>Inactivity has no consequences in this game.</summary>
    public static TaskGraph Inactivity() => new("Inactivity tasks");
}
