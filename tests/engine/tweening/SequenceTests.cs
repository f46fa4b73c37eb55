/*
 * Tests how sequences order their steps, loop, pause, complete, die and survive errors. Callbacks
 * append words to one list, so a test compares a whole course of events as one string, while
 * tweens move the shared field. A sequence made by the scheduler begins by itself at the next
 * Update, unless it has been appended to another, which then plays it. xUnit makes a new instance
 * for each test, so no state passes between them.
 */
namespace Orvanta.Engine.Tests;

public class SequenceTests
{
    readonly List<string> told = [];
    readonly List<LogEntry> logged = [];
    readonly Tweens tweens;

    float value;

    public SequenceTests()
    {
        var log = new EngineLog();
        // Errors thrown by callbacks arrive here as log entries instead of leaving Update.
        log.Written += logged.Add;
        tweens = new Tweens(log);
    }

    string Told => string.Join(" ", told);

    Action Tell(string word) => () => told.Add(word);

    /// <summary>
    /// Made without the scheduler, so it moves nothing until it is given to Play or to a sequence.
    /// </summary>
    Tween ValueTo(float end, double duration) => Tween.To(() => value, v => value = v, end, duration, Ease.Linear);

    [Fact]
    public void Begins_at_the_next_update_and_never_inside_the_call()
    {
        // The outer callback runs during the first Update and creates a sequence there. That one
        // has to wait for the second Update, so "outer" stands alone after the first. A step of
        // zero seconds is enough to begin.
        tweens.Sequence().Append(() => tweens.Sequence().Append(Tell("inner"))).Append(Tell("outer"));
        Assert.Empty(told);

        tweens.Update(0);
        Assert.Equal("outer", Told);

        tweens.Update(0);
        Assert.Equal("outer inner", Told);
    }

    [Theory]
    [InlineData(0.05f)]
    [InlineData(0.3f)]
    [InlineData(100f)]
    public void Steps_come_in_the_order_of_their_time_however_long_the_frames(float frame)
    {
        // Takes 0.9 seconds and tells its word at the very end of them, the moment at which the
        // outer sequence reaches "appended".
        var nested = tweens.Sequence().AppendInterval(0.9).Append(Tell("nested"));
        // Join starts with the step before it, so "joined" comes at 0 and not after the nested
        // 0.9. The insert lies at 0.5, the interval ends at 1.0, and both completion callbacks
        // run, in the order they were added.
        var sequence = tweens.Sequence()
            .Append(Tell("first"))
            .Append(nested)
            .Join(Tell("joined"))
            .Append(Tell("appended"))
            .AppendInterval(0.1)
            .Append(Tell("last"))
            .Insert(0.5, Tell("inserted"))
            .OnComplete(Tell("done"))
            .OnComplete(Tell("done"));

        // Goes a little beyond the length of 1.0, so that rounding in the summed frames can't
        // leave the end unplayed. A frame of 100 seconds makes a single Update that has to play
        // everything in order.
        for (var time = 0f; time < 1.1f; time += frame)
            tweens.Update(frame);

        Assert.Equal("first joined inserted nested appended last done done", Told);
        Assert.False(sequence.IsActive);
    }

    [Fact]
    public void A_value_starts_from_what_it_is_when_its_turn_comes()
    {
        tweens.Sequence().AppendInterval(1).Append(ValueTo(20, 1));
        tweens.Update(0.5f);
        // Changed while the interval still runs. The tween reads its start at second 1, so at 1.5
        // it is halfway from 10 to 20, at 15. Had it read the value on creation, it would be at
        // 10.
        value = 10;

        tweens.Update(1f);
        Assert.Equal(15, value, 0.001f);

        tweens.Update(1f);
        Assert.Equal(20, value);
    }

    [Fact]
    public void Complete_plays_all_that_is_left_exactly_once_and_in_order()
    {
        // "b1" shows that the value tween was brought to its end before the next step ran. Both
        // loops of the nested sequence are played out, along with the completion callback inside
        // them.
        var sequence = tweens.Sequence()
            .Append(Tell("a"))
            .Append(ValueTo(1, 1))
            .Append(tweens.Sequence()
                .Append(() => told.Add($"b{value}"))
                .AppendInterval(1)
                .Append(tweens.Sequence().Append(Tell("c")).OnComplete(Tell("d")))
                .SetLoops(2))
            .OnComplete(Tell("done"));
        tweens.Update(0.5f);

        sequence.Complete();
        // A finished sequence ignores further calls: the second Complete, the Kill and the later
        // Update add no word.
        sequence.Complete();
        sequence.Kill();
        tweens.Update(10);

        Assert.Equal("a b1 c d b1 c d done", Told);
    }

    [Fact]
    public void Kill_plays_nothing_more_not_even_in_nested_sequences()
    {
        // The kill comes at 0.5, in the middle of the nested interval. The nested sequence tells
        // of its end before the outer one, and completion callbacks stay silent.
        var sequence = tweens.Sequence()
            .Append(tweens.Sequence().AppendInterval(1).Append(Tell("never")).OnKill(Tell("nested killed")))
            .OnComplete(Tell("never"))
            .OnKill(Tell("killed"));
        tweens.Update(0.5f);

        sequence.Kill();
        sequence.Kill();
        sequence.Complete();
        tweens.Update(10);

        Assert.Equal("nested killed killed", Told);
    }

    [Fact]
    public void A_callback_may_complete_or_kill_its_own_sequence()
    {
        // Assigned before use because the callbacks capture the variables. They are read during
        // Update, when both hold their sequences.
        Sequence completed = null!, killed = null!;
        completed = tweens.Sequence()
            .Append(tweens.Sequence().Append(() => completed.Complete()).Append(Tell("nested")))
            .AppendInterval(5)
            .Append(Tell("rest"))
            .OnComplete(Tell("done"));
        killed = tweens.Sequence().Append(() => killed.Kill()).Append(Tell("never")).OnComplete(Tell("never"));

        // Complete is called from inside a nested step that is still running. What remains is
        // played once, and the five seconds are skipped.
        tweens.Update(0.1f);

        Assert.Equal("nested rest done", Told);
    }

    [Fact]
    public void An_error_is_logged_and_ends_only_its_own_sequence()
    {
        // The error ends the nested sequence, but the outer one goes on with its next step. A
        // failing completion callback doesn't keep the following one from running either.
        tweens.Sequence()
            .Append(tweens.Sequence().Append(() => throw new InvalidOperationException("no camera")).Append(Tell("never")))
            .Append(Tell("outer"))
            .OnComplete(() => throw new InvalidOperationException("no light"))
            .OnComplete(Tell("done"));
        // A duration of zero still has to set the end value, and the errors next to it must not
        // stop it.
        tweens.Play(ValueTo(1, 0));

        tweens.Update(0.1f);

        Assert.Equal("outer done", Told);
        Assert.Equal(1, value);
        Assert.Collection(logged, e => Assert.Contains("no camera", e.Message), e => Assert.Contains("no light", e.Message));
    }

    [Fact]
    public void Loops_restart_from_where_the_first_round_began()
    {
        value = 5;
        tweens.Play(ValueTo(10, 1)).SetLoops(3).OnComplete(Tell("done"));

        var seen = new List<float>();
        for (var i = 0; i < 6; i++)
        {
            tweens.Update(0.5f);
            seen.Add(value);
        }

        // An Update that lands on the border of two rounds shows the start of the next, 5, and not
        // the end of the last, 10. The final round alone stays at its end.
        Assert.Equal([7.5f, 5, 7.5f, 5, 7.5f, 10], seen);
        Assert.Equal("done", Told);
    }

    [Fact]
    public void An_endless_sequence_completes_with_its_current_round()
    {
        var sequence = tweens.Sequence().Append(Tell("in")).AppendInterval(1).Append(Tell("out")).SetLoops(Sequence.Forever);
        // At 1.5 the first round is over and the second has told "in". Complete then adds the one
        // "out" that is left, where playing all rounds would not end.
        tweens.Update(1.5f);

        sequence.Complete();

        Assert.Equal("in out in out", Told);
    }

    [Fact]
    public void A_paused_sequence_waits_and_goes_on()
    {
        var sequence = tweens.Play(ValueTo(1, 1));
        tweens.Update(0.25f);

        sequence.Pause();
        tweens.Update(0.5f);
        // A paused sequence isn't playing but still active, so it can go on from 0.25. The half
        // second that passed meanwhile is lost to it.
        Assert.Equal((0.25f, false, true), (value, sequence.IsPlaying, sequence.IsActive));

        sequence.Play();
        tweens.Update(0.25f);
        Assert.Equal(0.5f, value);
    }

    [Fact]
    public void Killing_a_target_ends_only_what_moves_it()
    {
        var door = new object();
        tweens.Play(ValueTo(1, 1)).SetTarget(door).OnKill(Tell("door"));
        tweens.Sequence().AppendInterval(1).SetTarget(new object()).OnComplete(Tell("window"));

        // Comes before the first Update, so the value is still 0. OnKill is called even for a
        // sequence that has not begun.
        tweens.Kill(door);
        tweens.Update(1);

        Assert.Equal("door window", Told);
        Assert.Equal(0, value);
    }

    [Fact]
    public void A_sequence_cannot_change_once_it_plays_or_is_part_of_another()
    {
        var part = tweens.Sequence();
        // Appending closes the part at once, before any time passes, and it can't join a second
        // sequence. The whole stays open until its first Update.
        var whole = tweens.Sequence().Append(part);
        Assert.Throws<InvalidOperationException>(() => part.Append(Tell("late")));
        Assert.Throws<InvalidOperationException>(() => tweens.Sequence().Append(part));

        tweens.Update(0);
        Assert.Throws<InvalidOperationException>(() => whole.Append(Tell("late")));
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        for (var i = 0; i < 100; i++)
            tweens.Sequence().Append(tweens.Play(ValueTo(1, 1))).Join(ValueTo(2, 0.5)).SetLoops(Sequence.Forever);
        // The first Update starts the tweens before the measurement, so what starting costs isn't
        // counted. The 100 measured frames make ten seconds over rounds of one second, so
        // restarting a round is measured too.
        tweens.Update(0.1f);

        var garbage = Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++)
                tweens.Update(0.1f);
        });

        Assert.Equal(0, garbage);
    }
}
