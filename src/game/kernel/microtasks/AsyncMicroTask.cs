namespace Orvanta.Core;

/// <summary>Work that runs on its own thread. It must not touch scene objects.</summary>
public sealed class AsyncMicroTask(Action taskToRun, Action<Exception> taskOnError) : MicroTask(taskToRun, taskOnError)
{
    public override void Run() => new Thread(SafeExecution) { IsBackground = true }.Start();

    /// <summary>An unhandled exception on this thread would end the process.</summary>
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
