/*
 * Checks micro tasks, which run work and then a follow-up unless the work failed, and the task
 * services that run routines over several frames. Work and Outer are the routines used; they write
 * their progress into the done list, whose order the tests compare. Routines go on only when the
 * stage is stepped.
 */
using System.Collections;
using Autofac;
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public sealed class MicroTaskTests : IDisposable
{
    readonly TestStage studio = new(new TaskServiceInstaller());
    readonly List<string> done = [];

    public void Dispose() => studio.Dispose();

    [Fact]
    public void What_follows_is_left_out_when_the_work_fails()
    {
        MicroTaskFactory.CreateMicroTask(() => done.Add("work")).Then(() => done.Add("then")).Run();
        MicroTaskFactory.CreateMicroTask(() => throw new IOException("cut"), error => done.Add(error.Message))
            .Then(() => done.Add("no"))
            .Run();
        Assert.Equal(["work", "then", "cut"], done);

        // With no error callback the failure comes out of Run, wrapped in an exception of another
        // type.
        var careless = MicroTaskFactory.CreateMicroTask(() => throw new IOException());
        Assert.Equal("task failed", Assert.Throws<InvalidOperationException>(careless.Run).Message);
    }

    [Fact]
    public void Work_over_several_frames_tells_of_its_failure_through_its_callback()
    {
        var owner = new TaskService();
        // The service is a component, so it stands in the scene to take part in the frames.
        studio.Scene.Add(new SceneObject { owner });
        Run(fails: false);
        Run(fails: true);
        Assert.Equal(["work", "work"], done);
        studio.Step(2);
        // The run that succeeds was started first, yet its follow-up comes after the other's
        // error, which is reported from inside the routine. The failed run adds no "then".
        Assert.Equal(["cut", "then"], done[2..]);

        void Run(bool fails) => MicroTaskFactory
            .CreateCoroutineMicroTask(owner, onError => Work(onError, fails), error => done.Add(error.Message))
            .Then(() => done.Add("then"))
            .Run();
    }

    [Fact]
    public void Each_service_has_routines_of_its_own()
    {
        var (one, other) = (studio.Services.Resolve<ITaskService>(), studio.Services.Resolve<ITaskService>());
        one.StartTask(Work(_ => { }, false));
        other.StartTask(Outer(other));
        // Both routines have already written "work" by now. Stopping the first service must leave
        // the second one's outer routine and the one nested in it alone.
        one.StopAllTasks();
        studio.Step(2);
        Assert.Equal(["work", "work", "outer goes on"], done);
    }

    /// <summary>
    /// Runs up to the yield as soon as it is started; the failure is handed to the callback in a
    /// later frame, not thrown.
    /// </summary>
    IEnumerator Work(Action<Exception> onError, bool fails)
    {
        done.Add("work");
        yield return null;
        if (fails)
            onError(new IOException("cut"));
    }

    IEnumerator Outer(ITaskService service)
    {
        yield return service.StartAndWait(Work(_ => { }, false));
        done.Add("outer goes on");
    }
}
