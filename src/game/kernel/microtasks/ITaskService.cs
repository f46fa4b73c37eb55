using System.Collections;

namespace Orvanta.Core;

/// <summary>Runs routines for services that stand in no scene. Each service has its own, so that it stops only its own work.</summary>
public interface ITaskService
{
    Routine StartTask(IEnumerator routine);

    /// <summary>To be yielded by another routine, which goes on when this one has ended.</summary>
    Wait StartAndWait(IEnumerator routine);

    void StopTask(Routine handle);

    void StopAllTasks();
}
