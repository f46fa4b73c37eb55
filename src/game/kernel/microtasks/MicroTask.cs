namespace Orvanta.Core;

/// <summary>Work that runs once, synchronously. Its continuation is skipped when it fails.</summary>
public class MicroTask(Action taskToRun, Action<Exception> taskOnError) : Promise, IDisposable
{
    Action? work = taskToRun;

    protected Action<Exception>? OnError { get; private set; } = taskOnError;

    public virtual Promise Then(Action thenAction)
    {
        work += thenAction;
        return this;
    }

    public virtual void Run() => SafeExecution();

    /// <summary>Drops the callbacks, so that nothing runs twice.</summary>
    public virtual void Dispose() => (work, OnError) = (null, null);

    protected virtual void SafeExecution()
    {
        try
        {
            work!();
        }
        catch (Exception error)
        {
            OnError!(error);
        }
        Dispose();
    }
}
