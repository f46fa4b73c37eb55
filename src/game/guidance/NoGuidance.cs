using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.Modules;

/// <summary>For a studio where nobody teaches: all lessons count as had, and nobody sets goals. Whoever does is bound before it.</summary>
public sealed class NoGuidance : ITutorialsService, ITutorialHelper, ITutorialProgressService, IDialogEventService, IKinetraQuestSystem
{
    public bool IsAnyTutorialRunning => false;

    public eKinetraTutorial CurrentTutorial => eKinetraTutorial.None;

    public bool TryToStartAnyTutorial() => false;

    public bool TryToStartTutorial(eKinetraTutorial tutorial) => false;

    public bool IsCompleted(string tutorialId) => true;

    public bool IsAnyQuestComplete() => false;

    public void OnGameplayEventTriggered(string eventId) { }

    public void AddListener(IEventDialogCommand listener) { }

    public void RemoveListener(IEventDialogCommand listener) { }

    public void SendEvent(string eventName) { }

    public void InitializeQuests() { }

    public void RefreshActiveQuestGroup() { }
}
