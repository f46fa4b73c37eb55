using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>The progress of a player whom no tutorial interrupts any more.</summary>
sealed class AllTutorialsHad : ITutorialProgressService
{
    public void CompleteStep(string tutorialId, int step) { }

    public void Complete(string tutorialId) { }

    public bool IsCompleted(string tutorialId) => true;

    public void LoadPersistentData(TutorialsPersistentData data) { }

    public TutorialsPersistentData GeneratePersistentData() => new() { completedTutorials = [.. Enum.GetNames<eKinetraTutorial>()] };
}
