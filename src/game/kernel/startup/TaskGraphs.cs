using Orvanta.Core.Analytics;
using Orvanta.Kinetra.Game;

namespace Orvanta.Core;

/// <summary>
/// Everything that happens by itself, from the start of the program to the first tap and back. Each step waits for the one
/// before; whoever starts the procedure waits for its boot steps only.
/// </summary>
public static class TaskGraphs
{
    /// <summary>When the program starts, and again when the game restarts.</summary>
    public static TaskGraph StartUp() => new TaskGraph("Start-up tasks")
        .Boot(new TaskInitLocale())
        .Boot(new TaskInitAnalytics())
        .Boot(new TaskAuthenticate())
        .Boot(new TaskLoginOrRegister())
        .Boot(new TaskInitWarehouses())
        .Then(new TaskTrackAppLaunch());

    /// <param name="splash">Enters the game.</param>
    public static TaskGraph EnterStartScene(TaskRefreshSplashScreen splash) => new TaskGraph("Enter tasks")
        .Then(splash);

    public static TaskGraph EnterGameScene() => new TaskGraph("Enter tasks")
        .Then(new TaskLoadVolumeData())
        .Boot(new TaskLoadGame())
        .Boot(new TaskInitializeGame())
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
        .Then(new TaskEnableInactivityCheck());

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

    /// <summary>Nothing happens to whoever only watches their studio for a minute.</summary>
    public static TaskGraph Inactivity() => new("Inactivity tasks");
}
