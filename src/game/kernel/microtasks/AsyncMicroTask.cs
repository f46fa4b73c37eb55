namespace Orvanta.Core;

/// <summary>Work that is done on a thread of its own. It must leave everything in the scenes alone.</summary>
public sealed class AsyncMicroTask(Action taskToRun, Action<Exception> taskOnError) : MicroTask(taskToRun, taskOnError)
{
    public override void Run() => new Thread(SafeExecution) { IsBackground = true }.Start();

    /// <summary>There is nobody above to hear of a failure: left alone, it would end the whole program.</summary>
    protected override void SafeExecution()
    {
        try
        {
            base.SafeExecution();
        }
        catch (Exception error)
        {
            Debug.EngineLog.Exception(error);
        }
    }
}
