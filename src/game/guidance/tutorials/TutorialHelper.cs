/*
 * Decides when one of the studio's tutorials may start, and records its start and finish. Both
 * ways to start share one method, which lets the tutorial service pick what is due and accepts the
 * pick only if the caller asked for it. Starting works only between Initialize and Dispose. A
 * graph's last action calls FinishTutorial before it tries the next tutorial, since none starts
 * while another runs.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <inheritdoc/>
public sealed class TutorialHelper(
    ITutorialsService tutorialService,
    ITutorialProgressService progress,
    GameSettings gameSettings,
    GameOptions options,
    KinetraAnalyticsService analytics) : ITutorialHelper
{
    /// <summary>The variable of a tutorial's state machine that holds its id.</summary>
    public const string FSM_NAME_ID = "TUTORIAL_ID";

    /// <summary>Those that start by themselves. The contact list also asks for its own by name, and a lesson for the one that follows.</summary>
    static readonly eKinetraTutorial[] validTutorials =
        [.. Enum.GetValues<eKinetraTutorial>().Where(id => id is >= eKinetraTutorial.Tutorial01 and <= eKinetraTutorial.Tutorial12)];

    bool initialized;

    public eKinetraTutorial CurrentTutorial { get; private set; }

    public bool FirstTutorialOfSession { get; private set; } = true;

    public bool IsSchoolOver => !tutorialService.IsAnyTutorialRunning && progress.IsCompleted(nameof(eKinetraTutorial.Tutorial07));

    public void Initialize() => initialized = true;

    public void Dispose() => initialized = false;

    public bool TryToStartAnyTutorial() => TryToStartOneOf(validTutorials);

    public bool TryToStartTutorial(eKinetraTutorial tutorial) => TryToStartOneOf([tutorial]);

    public void FinishTutorial(string tutorialId)
    {
        CurrentTutorial = eKinetraTutorial.None;
        tutorialService.FinishTutorial(tutorialId);
        analytics.SendTutorialFinishedAnalytic(tutorialId);
    }

    bool TryToStartOneOf(eKinetraTutorial[] tutorials)
    {
        // The setting that disables tutorials counts only in development, as && binds before ||.
        if (!initialized || gameSettings.TUTORIAL_DISABLED && options.IsDevelopment || tutorialService.IsAnyTutorialRunning)
            return false;
        tutorialService.CompleteCompletedTutorials();
        var id = tutorialService.FindTutorialToStart();
        // Asking for Tutorial09 returns false while the service names Tutorial10; a null id fails
        // to parse.
        if (!Enum.TryParse(id, out eKinetraTutorial due) || !tutorials.Contains(due))
            return false;
        // CurrentTutorial changes only after this call returns, so a CompleteStep run inside it
        // would record under the previous value.
        tutorialService.StartTutorial(id);
        (CurrentTutorial, FirstTutorialOfSession) = (due, false);
        analytics.SendTutorialStartedAnalytic(id);
        return true;
    }
}
