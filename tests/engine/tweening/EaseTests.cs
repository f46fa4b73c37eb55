/*
 * Checks easing curves as plain functions, then the tweens that apply them to numbers, vectors,
 * colours and rotations. The tween tests read and write a local variable through two delegates,
 * and time passes just when Update is called, so a tween of one second stands exactly halfway
 * after Update(0.5f).
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine.Tests;

public class EaseTests
{
    /// <summary>
    /// Name, curve, progress and expected value. An unset Ease gives 1 - 0.5² = 0.75 halfway. The
    /// back curves leave the range from 0 to 1, so no test may clamp them.
    /// </summary>
    public static TheoryData<string, Ease, float, float> Curves => new()
    {
        { "the default", default, 0.5f, 0.75f },
        { "linear", Ease.Linear, 0.25f, 0.25f },
        { "out cubic", Ease.OutCubic, 0.5f, 0.875f },
        { "in-out cubic", Ease.InOutCubic, 0.25f, 0.0625f },
        { "in back", Ease.InBack(), 0.5f, -0.0875f },
        { "out back", Ease.OutBack(), 0.5f, 1.0875f },
        { "one flash", Ease.Flash(1), 0.5f, 0.5f },
        { "three flashes", Ease.Flash(3), 0.5f, 0.5f },
    };

    [Theory]
    [MemberData(nameof(Curves))]
    public void A_curve_leads_from_the_start_to_the_end(string name, Ease ease, float progress, float expected)
    {
        // The name takes part in the comparison so that a failure tells which curve broke.
        Assert.Equal((name, 0f, 1f), (name, MathF.Round(ease.At(0), 5), MathF.Round(ease.At(1), 5)));
        Assert.Equal(expected, ease.At(progress), 0.0001f);
    }

    /// <summary>
    /// An even count ends at the start again, which is why it can't stand among the curves above.
    /// </summary>
    [Fact]
    public void Two_flashes_go_there_and_back() =>
        Assert.Equal([0, 0.5f, 1, 0.5f, 0], new[] { 0, 0.25f, 0.5f, 0.75f, 1 }.Select(Ease.Flash(2).At));

    [Fact]
    public void Every_kind_of_value_finds_its_middle_and_its_end()
    {
        Check(0, 5, 2);
        Check(0d, 3e9, 1.5e9);
        Check(new Vector2(0, 2), new Vector2(4, 4), new Vector2(2, 3));
        Check(Vector3.Zero, Vector3.One, new Vector3(0.5f));
        Check(SKColors.Black, new SKColor(200, 100, 0), new SKColor(100, 50, 0));
        Assert.Throws<NotSupportedException>(() => Tween.Between("a", "b", 1, _ => { }));
    }

    [Fact]
    public void A_turn_takes_the_straight_way_around()
    {
        var tweens = new Tweens(new EngineLog());
        var facing = Quaternion.Identity;
        tweens.To(() => facing, f => facing = f, Quaternion.CreateFromYawPitchRoll(2, 0, 0), 1, Ease.Linear);

        tweens.Update(0.5f);

        // Unit quaternions of the same rotation have a dot product of 1. A plain mean without
        // normalizing would give about 0.88.
        Assert.Equal(1, Quaternion.Dot(facing, Quaternion.CreateFromYawPitchRoll(1, 0, 0)), 0.0001f);
    }

    static void Check<T>(T start, T end, T middle)
    {
        var tweens = new Tweens(new EngineLog());
        var value = start;
        tweens.To(() => value, v => value = v, end, 1, Ease.Linear);

        tweens.Update(0.5f);
        Assert.Equal($"{middle}", $"{value}");

        tweens.Update(0.5f);
        Assert.Equal(end, value);
    }
}
