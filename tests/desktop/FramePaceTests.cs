/*
 * Checks that slow or held-back frames lose no game time, once through FramePace's arithmetic and
 * once in a real window.
 */
using Orvanta.Kinetra.Desktop;

namespace Orvanta.Desktop.Tests;

[Collection("Window")]
public sealed class FramePaceTests
{
    [Theory]
    [InlineData(.002)]
    [InlineData(.017)]
    [InlineData(.07)]
    public void Without_focus_at_most_a_quarter_of_the_frames_is_drawn_and_no_game_time_is_lost(double work)
    {
        // A frame lasts at least as long as its work: at .07 the background interval must be .28
        // or more, and still fit into LongestStep.
        var inFront = Math.Max(work, FramePace.Interval(60, work, isInBackground: false));
        Assert.InRange(FramePace.Interval(60, work, isInBackground: true), 4 * inFront, FramePace.LongestStep);
    }

    [Fact]
    public void A_frame_that_was_held_back_for_a_second_costs_no_game_time()
    {
        using var window = new TestWindow();
        window.Scene.Add(new SceneObject("Delay") { new Delay() });

        window.Run();

        Assert.InRange(window.Engine.Time.Now, Delay.Seconds, double.PositiveInfinity);
    }

    sealed class Delay : Component, IUpdated
    {
        public const double Seconds = 1;

        public void Update(float delta)
        {
            // The wait can only be counted by a step after it, so the component quits in a later
            // frame.
            if (Engine.Time.Frame > 1)
                Engine.Application.Quit();
            else
                Thread.Sleep(TimeSpan.FromSeconds(Seconds));
        }
    }
}
