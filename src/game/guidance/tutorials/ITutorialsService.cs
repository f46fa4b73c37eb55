namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Gives one lesson at a time; meanwhile it has the screen and the player's clicks to itself.</summary>
public interface ITutorialsService : IUnbuilt
{
    bool IsAnyTutorialRunning { get; }

    /// <summary>Tells the lesson what the player has just done.</summary>
    void OnGameplayEventTriggered(string eventId);
}

/// <summary>Remembers which lessons the player has had.</summary>
public interface ITutorialProgressService : IUnbuiltPersistence<TutorialsPersistentData>
{
    /// <param name="tutorialId">The name of an <see cref="eKinetraTutorial"/>.</param>
    bool IsCompleted(string tutorialId);
}
