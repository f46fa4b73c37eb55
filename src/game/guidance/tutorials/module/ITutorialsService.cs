namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Plays one tutorial at a time; meanwhile it has the screen and the player's clicks to itself.</summary>
public interface ITutorialsService
{
    bool IsAnyTutorialRunning { get; }

    void Initialize();

    /// <summary>The id of the first one that is due, or "Unknown".</summary>
    string FindTutorialToStart();

    /// <summary>Records as done those whose purpose the player has achieved without them.</summary>
    void CompleteCompletedTutorials();

    /// <summary>Doesn't ask whether another one runs.</summary>
    void StartTutorial(string tutorialId);

    void FinishTutorial(string tutorialId);

    /// <summary>Tells the running tutorial what the player has just done.</summary>
    void OnGameplayEventTriggered(string eventId);

    void Dispose();
}

/// <summary>Hears how tutorials get on.</summary>
public interface ITutorialEventsListener
{
    void OnTutorialStepCompleted(string tutorialId, int step);

    void OnTutorialFinished(string tutorialId);
}
