using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>The offer of a video waits until the first tutorials are over.</summary>
public sealed class TutorialEventsListener : ITutorialEventsListener
{
    [Inject]
    KinetraVideoBoosterService BoosterService { get; set; } = null!;

    [Inject]
    IKinetraMainMenu MainMenu { get; set; } = null!;

    public void OnTutorialStepCompleted(string tutorialId, int step) { }

    public void OnTutorialFinished(string tutorialId)
    {
        if (tutorialId == nameof(eKinetraTutorial.Tutorial05) && BoosterService.CurrentBooster is { } booster)
            MainMenu.NotifyVideoBooster(booster);
    }
}
