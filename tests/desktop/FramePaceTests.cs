using Orvanta.Kinetra.Desktop;

namespace Orvanta.Desktop.Tests;

public sealed class FramePaceTests
{
    [Theory]
    [InlineData(.002)]
    [InlineData(.017)]
    [InlineData(.07)]
    public void Without_focus_at_most_a_quarter_of_the_frames_is_drawn_and_no_game_time_is_lost(double work)
    {
        var inFront = Math.Max(work, FramePace.Interval(60, work, isInBackground: false));
        Assert.InRange(FramePace.Interval(60, work, isInBackground: true), 4 * inFront, FramePace.LongestStep);
    }
}
