namespace Orvanta.Core;

/// <summary>Work that is done on a thread of its own. It must leave everything in the scenes alone.</summary>
public sealed class AsyncMicroTask(Action taskToRun, Action<Exception> taskOnError) : MicroTask(taskToRun, taskOnError)
{
    public override void Run() => new Thread(SafeExecution) { IsBackground = true }.Start();
}
