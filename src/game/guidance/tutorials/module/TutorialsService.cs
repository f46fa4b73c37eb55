/*
 * Builds a controller for each tutorial that has both a view and a rule, and keeps them in the
 * order of the settings, which decides what is offered first. Initialize has to run before the
 * other calls, as ids are looked up among these controllers. FindTutorialToStart only names a
 * tutorial; StartTutorial plays it and makes it the receiver of gameplay events.
 */
namespace Orvanta.Kinetra.Modules.Tutorials;

/// <inheritdoc/>
public sealed class TutorialsService(ITutorialSettingsProvider settings, TutorialControllerFactory factory, EngineLog log)
    : ITutorialsService
{
    public const string UNKNOWN_TUTORIAL = "Unknown";

    readonly OrderedDictionary<string, TutorialController> controllers = [];

    TutorialController? currentTutorial;

    public bool IsAnyTutorialRunning => currentTutorial is { IsPlaying: true };

    IEnumerable<TutorialController> Open => controllers.Values.Where(tutorial => !tutorial.IsCompleted);

    public void Initialize()
    {
        foreach (var setting in settings.GetTutorials())
        {
            if (setting.View is not { } view)
            {
                log.Error($"Missing scene view for tutorial {setting.Id} in settings.");
                continue;
            }
            if (factory.Create(view.TutorialId, view) is not { } controller)
                continue;
            log.Info($"#Tutorial# Created controller {controller} for tutorial {view.TutorialId}");
            controller.Initialize();
            // The key is the view's id, not the setting's. Add throws on a duplicate, so views
            // need distinct ids, and Initialize can't be repeated without Dispose.
            controllers.Add(controller.Id, controller);
        }
    }

    public string FindTutorialToStart() =>
        Open.FirstOrDefault(tutorial => !tutorial.ShouldBeCompleted() && tutorial.ShouldStart())?.Id ?? UNKNOWN_TUTORIAL;

    public void CompleteCompletedTutorials()
    {
        // Finish also runs for tutorials that never started, so a view has to bear Disable without
        // Enable. The controllers stay in the dictionary, which keeps this loop valid.
        foreach (var tutorial in Open.Where(tutorial => tutorial.ShouldBeCompleted()))
            tutorial.Finish();
    }

    public void StartTutorial(string tutorialId)
    {
        if (!controllers.TryGetValue(tutorialId, out var tutorial))
            return;
        log.Info("#Tutorial# Starting tutorial " + tutorialId);
        (currentTutorial = tutorial).Start();
    }

    public void FinishTutorial(string tutorialId)
    {
        if (!controllers.TryGetValue(tutorialId, out var tutorial))
            return;
        log.Info("#Tutorial# Finishing tutorial " + tutorialId);
        tutorial.Finish();
        currentTutorial = null;
    }

    public void OnGameplayEventTriggered(string eventId) => currentTutorial?.SendEvent(eventId);

    public void Dispose()
    {
        foreach (var tutorial in controllers.Values)
            tutorial.Dispose();
        controllers.Clear();
        currentTutorial = null;
    }
}
