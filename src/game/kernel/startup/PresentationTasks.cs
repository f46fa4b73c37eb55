using System.Collections;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Review;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Core;

/// <summary>Sets both faders to where the player has left them.</summary>
public sealed class TaskLoadVolumeData : Task
{
    [Inject]
    ISoundService SoundService { get; set; } = null!;

    [Inject]
    IMusicService MusicService { get; set; } = null!;

    protected override void DoStart()
    {
        Restore((SavedFader)SoundService);
        Restore((SavedFader)MusicService);
        Complete();
    }

    static void Restore(SavedFader fader) => fader.Volume = fader.SavedVolume;
}

/// <summary>Shows the main menu, also to a lesson that begins with the game: it may end at any moment.</summary>
public sealed class TaskShowMainMenu : Task
{
    [Inject]
    UISystem UISystem { get; set; } = null!;

    protected override void DoStart() => UISystem.ShowMainMenu(Complete);
}

/// <summary>
/// Shows a returning player what the studio has earned without them, or that it had to be built anew; the start waits until they have
/// read it.
/// </summary>
public sealed class TaskTryShowWelcomeMenu : Task
{
    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IInputService InputService { get; set; } = null!;

    [Inject]
    NewVersionPopupController NewVersionPopup { get; set; } = null!;

    [Inject]
    IWelcomeMenuController WelcomeMenu { get; set; } = null!;

    [Inject]
    UISystem UISystem { get; set; } = null!;

    protected override void DoStart()
    {
        if (SaveService.GetLastSerializedModel<GamePersistentModel>() is { version: 0 })
            Show(NewVersionPopup.Show);
        else if (WelcomeMenu.hasToShow)
            Show(WelcomeMenu.Show);
        else
            Complete();
    }

    void Show(Action<Action<Menu>> open)
    {
        InputService.UnlockInput();
        open(OnClosed);
        Run(TickMenus());
    }

    /// <summary>The game, which ticks the menus and hands them the back key, starts only after this task.</summary>
    IEnumerator TickMenus()
    {
        while (!IsCompleted)
        {
            UISystem.Tick(Engine.Time.Delta);
            yield return null;
        }
    }

    void OnClosed(Menu menu)
    {
        menu.onHide -= OnClosed;
        Complete();
    }
}

/// <summary>Starts the next tutorial, if one is due.</summary>
public sealed class TaskTryStartTutorial : Task
{
    [Inject]
    ITutorialHelper TutorialsHelper { get; set; } = null!;

    protected override void DoStart()
    {
        TutorialsHelper.TryToStartAnyTutorial();
        Complete();
    }
}

/// <summary>Unlocks the input; a running tutorial manages the lock itself.</summary>
public sealed class TaskUnlockInput : Task
{
    [Inject]
    IInputService InputService { get; set; } = null!;

    [Inject]
    ITutorialsService TutorialsService { get; set; } = null!;

    protected override void DoStart()
    {
        if (!TutorialsService.IsAnyTutorialRunning)
            InputService.UnlockInput();
        Complete();
    }
}

/// <summary>Asks a player who has released some films what they think of the game.</summary>
public sealed class TaskShowRatePopup : Task
{
    const int EnoughFilms = 5;

    [Inject]
    IReviewService ReviewService { get; set; } = null!;

    [Inject]
    ITutorialsService TutorialsService { get; set; } = null!;

    [Inject]
    IStatisticsSystem StatisticsSystem { get; set; } = null!;

    protected override void DoStart()
    {
        if (!TutorialsService.IsAnyTutorialRunning && StatisticsSystem.GetInt(KinetraStatisticsService.TotalFilmsCountId) >= EnoughFilms)
            ReviewService.RequestReview();
        Complete();
    }
}
