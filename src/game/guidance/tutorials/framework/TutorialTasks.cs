namespace Orvanta.Core.Tutorials;

/// <summary>Plays a tutorial as a step of a scene's start, and completes when it ends.</summary>
public sealed class TaskInitTutorial(TutorialController tutorial) : Task
{
    public void StopTutorial()
    {
        tutorial.ResetTutorial();
        tutorial.Disable();
    }

    protected override void DoStart()
    {
        if (!tutorial.CanBeEnabled())
        {
            Complete();
            return;
        }
        tutorial.finishCallback = Complete;
        tutorial.Enable();
    }
}

public sealed class TaskStopAllTutorials : Task
{
    protected override void DoStart()
    {
        foreach (var task in Engine.Scenes.FindAll<TaskInitTutorial>())
            task.StopTutorial();
        Complete();
    }
}
