using Orvanta.Kinetra.Desktop.Rendering;

namespace Orvanta.Desktop.Tests.Rendering;

public sealed class SmoothEdgesTests
{
    const double Quick = .012, Slow = .04;

    [Fact]
    public void A_graphics_card_that_was_busy_at_the_start_gets_a_second_chance_but_no_third()
    {
        var edges = new SmoothEdges(hasGraphicsCard: true);
        Assert.True(edges.IsOn);

        Assert.False(After(edges, Slow));
        Assert.True(After(edges, Quick));
        Assert.False(After(edges, Slow));
        Assert.False(After(edges, Quick));
    }

    [Fact]
    public void A_processor_smooths_edges_only_when_it_has_time_to_spare()
    {
        var edges = new SmoothEdges(hasGraphicsCard: false);
        Assert.False(edges.IsOn);

        Assert.False(After(edges, .02));
        Assert.True(After(edges, Quick));
        Assert.True(After(edges, .02));
    }

    [Fact]
    public void Quick_frames_of_a_resting_camera_prove_nothing_but_slow_ones_do()
    {
        Assert.False(After(new SmoothEdges(hasGraphicsCard: false), Quick, isWhole: false));
        Assert.False(After(new SmoothEdges(hasGraphicsCard: true), Slow, isWhole: false));
    }

    static bool After(SmoothEdges edges, double frame, bool isWhole = true)
    {
        for (var i = 0; i < 100; i++)
            edges.Judge(frame, isWhole);
        return edges.IsOn;
    }
}
