/*
 * Runs iterators as routines and checks when they go on, wait and end. Start runs a routine up to
 * its first yield, and each Step then moves the game's clock by .1 s and resumes what is due. The
 * routines write to lines, which xUnit makes anew for each test, so its order and length show what
 * ran and when.
 */
using System.Collections;

namespace Orvanta.Engine.Tests;

public class RoutineTests
{
    readonly List<string> lines = [];

    [Fact]
    public void The_first_step_runs_at_once_and_a_waiting_routine_goes_on_when_the_other_ends()
    {
        using var game = new TestGame();
        IEnumerator Inner()
        {
            lines.Add("inner begins");
            yield return Wait.Seconds(.15);
            lines.Add("inner ends");
        }
        IEnumerator Outer()
        {
            yield return game.Engine.Routines.Start(Inner());
            lines.Add("outer goes on");
        }

        game.Engine.Routines.Start(Outer());
        Assert.Equal(["inner begins"], lines);
        // After one step .1 s of the .15 s have passed, so nothing happens. The second step
        // reaches .2 s, and both the inner and the outer routine must go on in that same frame.
        game.Step(1);
        Assert.Single(lines);
        game.Step(1);
        Assert.Equal(["inner begins", "inner ends", "outer goes on"], lines);
    }

    [Fact]
    public void A_wait_can_be_used_again()
    {
        using var game = new TestGame();
        IEnumerator Watch()
        {
            // The same wait object is yielded each time round, and a line is added after each
            // wait. Counted afresh from the frame in which it is yielded, it ends at .2, .4 and .6
            // s, which makes three lines in six steps.
            for (var interval = Wait.Seconds(.15); ; lines.Add("look"))
                yield return interval;
        }
        game.Engine.Routines.Start(Watch());
        game.Step(6);
        Assert.Equal(3, lines.Count);
    }

    [Fact]
    public void An_error_ends_one_routine_and_is_logged()
    {
        using var game = new TestGame();
        IEnumerator Broken()
        {
            yield return null;
            throw new InvalidOperationException("lost the script");
        }
        IEnumerator Sound()
        {
            yield return null;
            lines.Add("still here");
        }
        game.Engine.Routines.Start(Broken());
        game.Engine.Routines.Start(Sound());
        game.Step(2);
        Assert.Equal(["still here"], lines);
        Assert.Contains("lost the script", Assert.Single(game.Log));
    }

    [Fact]
    public void A_routine_ends_with_its_object()
    {
        using var game = new TestGame();
        var owner = new SceneObject("Owner");
        game.Scene.Add(owner);
        IEnumerator Counting()
        {
            while (true)
            {
                lines.Add("tick");
                yield return null;
            }
        }
        game.Engine.Routines.Start(Counting(), owner);
        game.Step(1);
        owner.IsActive = false;
        game.Step(3);
        // One tick comes from Start and one from the first step; the three steps after the owner
        // was switched off add none.
        Assert.Equal(2, lines.Count);
        Assert.True(game.Engine.Routines.Start(Counting(), owner).IsDone);
    }

    [Fact]
    public void What_is_awaited_continues_on_the_games_own_thread()
    {
        using var game = new TestGame();
        // Zero means that Load has not continued yet, as no managed thread has that number.
        var thread = 0;
        async void Load()
        {
            await Task.Run(() => { }, TestContext.Current.CancellationToken);
            thread = Environment.CurrentManagedThreadId;
        }
        game.Engine.MainThread.Run(Load);
        // The pool thread takes real time, so frames are stepped until the continuation has run.
        // SpinUntil calls this on the test's thread, which is therefore the game's own. After a
        // timeout thread is still 0 and the assertion fails.
        SpinWait.SpinUntil(
            () =>
            {
                game.Step();
                return thread != 0;
            },
            TimeSpan.FromMinutes(1));
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
    }
}
