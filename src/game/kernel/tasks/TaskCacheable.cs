namespace Orvanta.Core;

/// <summary>A task whose work is needed once only: every later start completes it at once.</summary>
public class TaskCacheable : Task
{
    bool alreadyCompleted;

    public override void Complete()
    {
        alreadyCompleted = true;
        base.Complete();
    }

    protected sealed override void DoStart()
    {
        if (alreadyCompleted)
            base.Complete();
        else
            DoStartCache();
    }

    protected virtual void DoStartCache() { }
}
