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

    static bool After(SmoothEdges edges, double frame)
    {
        for (var i = 0; i < 100; i++)
            edges.Judge(frame);
        return edges.IsOn;
    }
}
