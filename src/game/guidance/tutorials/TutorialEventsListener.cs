using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Shows what the main menu keeps back from a beginner: buttons that a tutorial explains, and the offer of a video.</summary>
public sealed class TutorialEventsListener : ITutorialEventsListener
{
    [Inject]
    KinetraVideoBoosterService BoosterService { get; set; } = null!;

    [Inject]
    IKinetraMainMenu MainMenu { get; set; } = null!;

    public void OnTutorialStepCompleted(string tutorialId, int step) { }

    public void OnTutorialFinished(string tutorialId)
    {
        MainMenu.RefreshTutorialButtons();
        if (tutorialId == nameof(eKinetraTutorial.Tutorial05) && BoosterService.CurrentBooster is { } booster)
            MainMenu.NotifyVideoBooster(booster);
    }
}
