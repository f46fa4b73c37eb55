/*
 * Checks that the log reports a watched task once it has failed, with a TaskCompletionSource to
 * choose the moment.
 */
namespace Orvanta.Engine.Tests;

public class EngineLogTests
{
    [Fact]
    public void The_failure_of_a_watched_task_is_logged_in_a_later_frame()
    {
        using var engine = new GameEngine();
        var written = new List<LogEntry>();
        engine.Log.Written += written.Add;
        var work = new TaskCompletionSource();
        engine.MainThread.Run(() => engine.Log.Watch(work.Task));
        engine.Step(.1f);
        Assert.Empty(written);

        // Until here the task was pending, so the first step had nothing to report.
        work.SetException(new IOException("disk full"));
        engine.Step(.1f);

        Assert.Contains("disk full", Assert.Single(written, entry => entry.Level == LogLevel.Error).Message);
    }
}
