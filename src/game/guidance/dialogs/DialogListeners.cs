using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>The studio does nothing when a dialog gets on or ends.</summary>
public sealed class DialogEventsListener : IDialogEventsListener
{
    public void OnDialogFinished() { }

    public void OnDialogStepReached() { }
}

/// <summary>Reports how far the player has come in a tutorial's script.</summary>
public sealed class DialogFromFileEventListener(
    ITutorialHelper tutorialHelper, ITutorialsService tutorialsService, KinetraAnalyticsService analytics) : IDialogFromFileEventListener
{
    public void OnCommandCompleted(DialogCommandBase command, int step, string dialogPath)
    {
        Debug.Log($"#TUTORIAL# Dialog step{step}:{dialogPath}");
        if (!tutorialsService.IsAnyTutorialRunning || tutorialHelper.CurrentTutorial == eKinetraTutorial.None)
            return;
        var script = dialogPath.Replace(DialogScript.Prefix, "");
        if (command is DialogCommandWait or DialogCommandClick or DialogCommandSay)
            analytics.SendTutorialStepCompletedAnalytic($"{tutorialHelper.CurrentTutorial}", $"{script}_{step}");
    }
}
