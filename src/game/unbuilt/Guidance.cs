namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Until the graphs stand, the main menu must not keep back the buttons that they would show.</summary>
public sealed class NoTutorialsYet : ITutorialProgressService
{
    public void CompleteStep(string tutorialId, int step) { }

    public void Complete(string tutorialId) { }

    public bool IsCompleted(string tutorialId) => true;

    public void LoadPersistentData(TutorialsPersistentData data) { }

    public TutorialsPersistentData GeneratePersistentData() => new();
}
