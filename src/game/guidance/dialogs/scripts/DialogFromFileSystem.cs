using System.Collections;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Hears how a script gets on.</summary>
public interface IDialogFromFileEventListener
{
    /// <param name="step">1 for the script's first command.</param>
    void OnCommandCompleted(DialogCommandBase command, int step, string dialogPath);
}

/// <summary>Plays one script at a time, line by line, and leaves the player only the clicks that the running line asks for.</summary>
/// <remarks>A script never releases the input by itself: its last line or its caller does.</remarks>
public sealed class DialogFromFileSystem(
    IDialogService dialogService,
    ITaskService taskService,
    ISelectService selectService,
    IDialogFromFileEventListener eventListener,
    DialogTextProcessorSubController textProcessor,
    GameEngine engine)
{
    /// <summary>No object bears this name, so that an input lock to it leaves nothing to click.</summary>
    public const string LockMarker = "caballoverde4567";

    List<DialogCommandBase> commands = [];

    /// <summary>The line that runs; null between scripts.</summary>
    public DialogCommandBase? CurrentCommand { get; private set; }

    /// <param name="filename">Such as "Dialogs/Welcome"; a script that is missing runs as an empty one.</param>
    public void LaunchFromFile(string filename, Action? onFinished)
    {
        var script = DialogScript.Load(engine.ContentFolder, filename);
        if (script is null)
            engine.Log.Error("ERROR LOADING DIALOG FROM FILE " + filename);
        Launch(script?.Text ?? "", onFinished, filename);
    }

    /// <summary>A script that still runs is stopped, and never tells its caller.</summary>
    public void Launch(string dialogText, Action? onFinished, string filename)
    {
        Stop();
        commands = textProcessor.ProcessLines(dialogText.Split('\n', '\r'));
        taskService.StartTask(Execute(filename, onFinished));
    }

    /// <summary>Ends the script where it is; the popup, the pointers and the input lock stay as they are.</summary>
    public void Stop()
    {
        taskService.StopAllTasks();
        FinalizeLastCommands();
    }

    public void FinalizeLastCommands()
    {
        foreach (var command in commands)
            command.OnFinish();
        (commands, CurrentCommand) = ([], null);
    }

    IEnumerator Execute(string filename, Action? onFinished)
    {
        foreach (var (index, command) in commands.Index())
        {
            CurrentCommand = command;
            if (command.BlockType != eLockType.None)
                selectService.Lock(command.BlockType == eLockType.Background ? DialogPopup.BackgroundButtonName : LockMarker);
            yield return taskService.StartAndWait(command.Process());
            if (command.IsDeadEnd)
                break;
            eventListener.OnCommandCompleted(command, index + 1, filename);
        }
        FinalizeLastCommands();
        dialogService.FinishCurrentDialog();
        onFinished?.Invoke();
    }
}
