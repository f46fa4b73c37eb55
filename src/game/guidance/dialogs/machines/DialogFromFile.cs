namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Plays a script, and finishes with it. A state that is left earlier stops the script.</summary>
public sealed class DialogFromFile : StateAction
{
    bool isRunning;

    /// <summary>The path of the script, such as "Dialogs/Welcome".</summary>
    public required Setting<string> TextFile { get; init; }

    [Inject]
    DialogFromFileSystem Scripts { get; set; } = null!;

    protected override void OnEnter()
    {
        isRunning = true;
        Scripts.LaunchFromFile(TextFile.Value, () =>
        {
            isRunning = false;
            Finish();
        });
    }

    protected override void OnExit()
    {
        if (isRunning)
            Scripts.Stop();
    }
}
