/*
 * Keeps two records by tutorial id: the last step of those under way, and the list of those
 * completed. Controllers write to them through CompleteStep and Complete. Loading and saving copy
 * both collections, so later play doesn't alter a save object. Loading also writes the steps into
 * the game's settings.
 */
namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>The tutorials in the save.</summary>
public sealed class TutorialsPersistentData
{
    /// <summary>The last completed step of those that are under way.</summary>
    public Dictionary<string, int> tutorialsSteps = [];

    public List<string> completedTutorials = [];
}

/// <summary>Remembers which tutorials the player has had, by their ids.</summary>
public interface ITutorialProgressService
{
    void CompleteStep(string tutorialId, int step);

    void Complete(string tutorialId);

    bool IsCompleted(string tutorialId);

    void LoadPersistentData(TutorialsPersistentData data);

    TutorialsPersistentData GeneratePersistentData();
}

/// <inheritdoc/>
public sealed class DefaultTutorialProgressService(ITutorialSettingsProvider settings) : ITutorialProgressService
{
    List<string> completedTutorials = [];
    Dictionary<string, int> tutorialSteps = [];

    public void CompleteStep(string tutorialId, int step) => tutorialSteps[tutorialId] = step;

    public void Complete(string tutorialId)
    {
        // Keeps an id from entering the list twice.
        if (IsCompleted(tutorialId))
            return;
        completedTutorials.Add(tutorialId);
        tutorialSteps.Remove(tutorialId);
    }

    public bool IsCompleted(string tutorialId) => completedTutorials.Contains(tutorialId);

    public void LoadPersistentData(TutorialsPersistentData data)
    {
        (completedTutorials, tutorialSteps) = ([.. data.completedTutorials], new(data.tutorialsSteps));
        foreach (var setting in settings.GetTutorials())
        {
            // A recorded step wins over completion. A completed tutorial of 5 steps without such a
            // record gets 5; with neither, the setting keeps the value it had.
            if (tutorialSteps.TryGetValue(setting.Id, out var step))
                setting.LastCompletedStep = step;
            else if (IsCompleted(setting.Id))
                setting.LastCompletedStep = setting.Steps;
        }
    }

    public TutorialsPersistentData GeneratePersistentData() =>
        new() { completedTutorials = [.. completedTutorials], tutorialsSteps = new(tutorialSteps) };
}
