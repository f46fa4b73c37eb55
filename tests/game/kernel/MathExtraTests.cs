/*
 * Checks the geometry, rating, angle and time helpers of MathExtra against fixed numbers. The
 * tests share no state: they call static methods and compare results, some with a small tolerance
 * for float rounding. Several rows pin down the edge of a rule, such as a target out of reach or a
 * span of no length.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public class MathExtraTests
{
    [Fact]
    public void A_ray_meets_a_level_plane_at_its_height() =>
        Assert.Equal(new Vector3(4, 2, 0), MathExtra.GetPointInPlane(new Ray(new(0, 6, 0), new(1, -1, 0)), new Plane(Vector3.UnitY, 2)));

    /// <summary>
    /// Halfway, the straight way is at y = 5 and the full height of 3 is added to it, which gives
    /// 8.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(.5f, 8)]
    [InlineData(1, 10)]
    public void A_jump_rises_above_the_way_and_comes_down(float time, float height) =>
        Assert.Equal(height, MathExtra.Parabola(Vector3.Zero, new(4, 10, 0), 3, time).Y, 1e-4f);

    /// <summary>
    /// Of the two angles that hit, the steep one comes back, negated: with gravity 9.81, sin 2a =
    /// 9.81 * 5 / 100 = 0.4905, so a is 14.69 or 75.31 degrees. At distance 50 the sine would be
    /// 4.9, so no angle exists and the result is 0.
    /// </summary>
    [Theory]
    [InlineData(5, 10, -75.31f)]
    [InlineData(50, 10, 0)]
    public void A_throw_has_an_angle_or_none(float distance, float speed, float angle) =>
        Assert.Equal(angle, MathExtra.BallisticPath(Vector3.Zero, new(distance, 0, 0), speed), .01f);

    [Theory]
    [InlineData(1000, 1000, 10, 10)]
    [InlineData(1200, 1000, 5, 15)]
    [InlineData(1000, 1200, 15, 5)]
    [InlineData(1500, 1000, 2, 18)]
    public void A_win_over_a_better_opponent_is_worth_more(int player, int opponent, int win, int loss) =>
        Assert.Equal([win, loss], MathExtra.EloCalculator(player, opponent));

    /// <summary>
    /// The result is the next angle shifted by whole turns, so it may leave 0 to 360: from 350, 10
    /// becomes 370. A tie of 180 goes upwards.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 370)]
    [InlineData(10, 350, -10)]
    [InlineData(0, 180, 180)]
    public void A_turn_goes_the_short_way(float now, float next, float expected) =>
        Assert.Equal(expected, MathExtra.AnguloMasCercano(now, next));

    [Fact]
    public void A_polygon_has_a_middle_when_it_runs_clockwise()
    {
        Vector2[] clockwise = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
        Assert.Equal(new Vector2(.5f), MathExtra.GetCentroid(clockwise));
        // The same corners in the opposite order give zero instead of a middle.
        Assert.Equal(Vector2.Zero, MathExtra.GetCentroid([.. clockwise.Reverse()]));
        Assert.True(MathExtra.PolyContainsPoint(clockwise, new(.5f, .9f)));
        Assert.False(MathExtra.PolyContainsPoint(clockwise, new(1.5f, .9f)));
    }

    [Fact]
    public void Lines_cross_unless_they_run_beside_each_other()
    {
        Assert.True(MathExtra.LineToLineIntersection(new(0, 1, 0), Vector3.UnitX, new(3, 0, 0), Vector3.UnitY, out var crossing));
        Assert.Equal(new Vector3(3, 1, 0), crossing);
        Assert.False(MathExtra.LineToLineIntersection(Vector3.UnitY, Vector3.UnitX, Vector3.Zero, Vector3.UnitX, out _));
    }

    /// <summary>
    /// The middle is rounded down and comes twice, once for each direction. From 0 to 5 it is 2, so
    /// the pairs end at 0 and 4, and 5 is left out.
    /// </summary>
    [Theory]
    [InlineData(0, 4, "2,2,1,3,0,4")]
    [InlineData(0, 5, "2,2,1,3,0,4")]
    [InlineData(3, 3, "3,3")]
    public void Numbers_count_from_the_middle_outwards(int start, int end, string expected) =>
        Assert.Equal(expected, string.Join(',', MathExtra.NumbersFromCenterToEdge(start, end)));

    [Fact]
    public void The_rest_of_a_span_is_what_has_not_passed()
    {
        var start = new DateTime(2024, 1, 1);
        Assert.Equal(.25f, MathExtra.GetTimeLapsedPercentage(start, start.AddDays(4), start.AddDays(1)));
        Assert.Equal(.75f, MathExtra.GetTimeLeftPercentage(start, start.AddDays(4), start.AddDays(1)));
        // A span of no length has nothing left, so the result is 0 and not NaN.
        Assert.Equal(0, MathExtra.GetTimeLeftPercentage(start, start, start));
    }
}
