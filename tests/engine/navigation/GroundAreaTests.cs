/*
 * Checks on random lines, drawn from a fixed seed so that a failure repeats, that IsInLine and
 * IsCrossed of GroundArea agree.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public sealed class GroundAreaTests
{
    [Fact]
    public void The_cheap_test_agrees_with_the_exact_one_on_a_very_long_line()
    {
        var area = new GroundArea(MinX: 3, MinZ: -8, MaxX: 5, MaxZ: -2);
        var random = new Random(1);
        for (var i = 0; i < 1_000; i++)
        {
            var (point, direction) = (AnyPoint(), AnyPoint());
            // A hundred directions each way make the segment long enough to stand for the endless
            // line.
            Assert.Equal(area.IsCrossed(point - 100 * direction, point + 100 * direction), area.IsInLine(point, direction));
        }

        Vector3 AnyPoint() => 20 * new Vector3(random.NextSingle() - .5f, 0, random.NextSingle() - .5f);
    }
}
