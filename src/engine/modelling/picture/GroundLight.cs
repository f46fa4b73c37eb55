using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// The light that lies on the ground: shadows that grow softer the higher the thing that throws them, and the shade close to
/// walls where less of the sky is seen. It is what makes buildings sit on the ground.
/// </summary>
sealed class GroundLight
{
    const int Size = 1024, BlockerTaps = 12, ShadowTaps = 32, SkyTaps = 28;
    const float LowestBlocker = .1f, GoldenAngle = 2.39996f;

    readonly HeightMap shadows, roofs;
    readonly float texelsPerMetre;
    readonly Vector2[] light = new Vector2[Size * Size];

    public GroundLight(HeightMap shadows, HeightMap roofs, float reach)
    {
        this.shadows = shadows;
        this.roofs = roofs;
        texelsPerMetre = Size / (2 * reach);
        var rough = new Vector2[Size * Size];
        Parallel.For(0, Size, row =>
        {
            for (var column = 0; column < Size; column++)
                rough[row * Size + column] = new Vector2(SunAt(column, row), SkyAt(column, row));
        });
        Parallel.For(1, Size - 1, row =>
        {
            for (var column = 1; column < Size - 1; column++)
                light[row * Size + column] = Blur(rough, row * Size + column);
        });
    }

    /// <summary>Sun (x) and sky (y) at a spot, given as column and row of the shadow map.</summary>
    public Vector2 At(float column, float row)
    {
        var scale = Size / (float)shadows.Size;
        float x = column * scale - .5f, y = row * scale - .5f;
        int left = (int)x, top = (int)y;
        if (x < 1 || y < 1 || left >= Size - 2 || top >= Size - 2)
            return Vector2.One;
        var first = top * Size + left;
        var upper = Vector2.Lerp(light[first], light[first + 1], x - left);
        var lower = Vector2.Lerp(light[first + Size], light[first + Size + 1], x - left);
        return Vector2.Lerp(upper, lower, y - top);
    }

    float SunAt(int column, int row)
    {
        float sum = 0, blockers = 0;
        for (var tap = 0; tap < BlockerTaps; tap++)
        {
            var height = Highest(shadows, column, row, tap, MathF.Sqrt((tap + .5f) / BlockerTaps) * .9f);
            if (height <= LowestBlocker)
                continue;
            sum += height;
            blockers++;
        }

        if (blockers == 0)
            return 1;

        var softness = Math.Clamp(sum / blockers * .07f, .06f, .8f);
        var lit = 0;
        for (var tap = 0; tap < ShadowTaps; tap++)
        {
            if (Highest(shadows, column, row, tap, MathF.Sqrt((tap + .5f) / ShadowTaps) * softness) <= LowestBlocker)
                lit++;
        }

        return lit / (float)ShadowTaps;
    }

    float SkyAt(int column, int row)
    {
        var hidden = 0f;
        for (var tap = 0; tap < SkyTaps; tap++)
        {
            var distance = float.Lerp(.12f, 3.2f, (tap + .5f) / SkyTaps);
            var height = MathF.Max(Highest(roofs, column, row, tap, distance) - .2f, 0);
            hidden += height / (height + distance * 1.1f) * (1 - distance / 3.6f);
        }

        return 1 - MathF.Min(.5f, hidden / SkyTaps * 1.1f);
    }

    /// <summary>The taps lie on a spiral that is turned differently for every texel; the blur afterwards evens this out.</summary>
    float Highest(HeightMap map, int column, int row, int tap, float metres)
    {
        var noise = 52.9829189f * Fraction(column * .06711056f + row * .00583715f);
        var (sine, cosine) = MathF.SinCos(Fraction(noise) * MathF.Tau + tap * GoldenAngle);
        var scale = map.Size / (float)Size;
        var radius = metres * texelsPerMetre;
        return map.HighestAt((column + .5f + cosine * radius) * scale, (row + .5f + sine * radius) * scale);
    }

    static Vector2 Blur(Vector2[] rough, int i)
    {
        var sides = rough[i - 1] + rough[i + 1] + rough[i - Size] + rough[i + Size];
        var corners = rough[i - Size - 1] + rough[i - Size + 1] + rough[i + Size - 1] + rough[i + Size + 1];
        return (rough[i] * 4 + sides * 2 + corners) / 16;
    }

    static float Fraction(float value) => value - MathF.Floor(value);
}
