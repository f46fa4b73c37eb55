/*
 * Checks when SmoothEdges turns itself on and off from the frame times it is told. No window is
 * needed: the tests feed it made-up times in seconds and read IsOn.
 */
using Orvanta.Kinetra.Desktop.Rendering;

namespace Orvanta.Desktop.Tests.Rendering;

public sealed class SmoothEdgesTests
{
    /// <summary>
    /// At 60 Hz a refresh takes .0167 seconds, so Quick is below one and Slow is 2.4 of them.
    /// </summary>
    const double Quick = .012, Slow = .04;

    [Fact]
    public void A_graphics_card_that_was_busy_at_the_start_gets_a_second_chance_but_no_third()
    {
        var edges = new SmoothEdges(hasGraphicsCard: true, refreshRate: 60);
        Assert.True(edges.IsOn);

        Assert.False(After(edges, Slow));
        Assert.True(After(edges, Quick));
        Assert.False(After(edges, Slow));
        Assert.False(After(edges, Quick));
    }

    [Fact]
    public void A_processor_smooths_edges_only_when_it_has_time_to_spare()
    {
        var edges = new SmoothEdges(hasGraphicsCard: false, refreshRate: 60);
        Assert.False(edges.IsOn);

        // Frames of .02 seconds are too slow to turn smoothing on, yet not slow enough to turn it
        // off again.
        Assert.False(After(edges, .02));
        Assert.True(After(edges, Quick));
        Assert.True(After(edges, .02));
    }

    [Fact]
    public void Quick_frames_of_a_resting_camera_prove_nothing_but_slow_ones_do()
    {
        Assert.False(After(new SmoothEdges(hasGraphicsCard: false, refreshRate: 60), Quick, isWhole: false));
        Assert.False(After(new SmoothEdges(hasGraphicsCard: true, refreshRate: 60), Slow, isWhole: false));
    }

    /// <summary>
    /// Both times are whole numbers of refreshes, 1 and 60.
    /// </summary>
    [Theory]
    [InlineData(30, 1 / 30d)]
    [InlineData(60, 1)]
    public void Frames_that_wait_for_the_screen_prove_nothing(int refreshRate, double frame) =>
        Assert.True(After(new SmoothEdges(hasGraphicsCard: true, refreshRate), frame));

    /// <summary>
    /// The same object keeps its history from call to call, so the order of calls in a test
    /// matters.
    /// </summary>
    static bool After(SmoothEdges edges, double frame, bool isWhole = true)
    {
        for (var i = 0; i < 100; i++)
            edges.Judge(frame, isWhole);
        return edges.IsOn;
    }
}
