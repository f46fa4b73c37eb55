using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// The light that lies on the ground: shadows that grow softer the higher the thing that throws them, and the shade close to
/// walls where less of the sky is seen. It is what makes buildings sit on the ground. At night the lamps add their pools.
/// </summary>
sealed class GroundLight : IDisposable
{
    const int Tile = 32, BlockerTaps = 12, ShadowTaps = 32, SkyTaps = 28, Turns = 16;
    const float LowestBlocker = .1f, BlockerRange = .9f, SkyRange = 3.2f;

    static readonly Vector2[] spiral = Spiral();

    readonly HeightMap shadows, roofs;
    readonly int size;
    readonly float texelsPerMeter;
    readonly NativeArray<Vector3> light;

    public GroundLight(HeightMap shadows, HeightMap roofs, float reach, ParallelOptions workers)
    {
        this.shadows = shadows;
        this.roofs = roofs;
        size = shadows.Size / 2 / Tile * Tile;
        texelsPerMeter = size / (2 * reach);
        light = new NativeArray<Vector3>(size * size, Vector3.One);
        using var rough = new NativeArray<Vector2>(size * size, Vector2.One);
        var tiles = size / Tile;
        Parallel.For(0, tiles * tiles, workers, tile => Gather(rough, tile % tiles * Tile, tile / tiles * Tile));
        Parallel.For(1, size - 1, workers, row =>
        {
            for (var i = row * size + 1; i < (row + 1) * size - 1; i++)
                light[i] = new Vector3(Blur(rough, i), 1);
        });
    }

    /// <summary>Puts a pool of light below a lamp. Where two of them meet, it never gets brighter than in their middles.</summary>
    public void AddLamp(Vector3 place, float reach)
    {
        var middle = shadows.ToGrid(place with { Y = 0 }) * (size / (float)shadows.Size);
        var radius = reach * texelsPerMeter;
        for (var row = Math.Max(0, (int)(middle.Y - radius)); row < Math.Min(size, middle.Y + radius); row++)
        {
            for (var column = Math.Max(0, (int)(middle.X - radius)); column < Math.Min(size, middle.X + radius); column++)
            {
                var distance = new Vector2(column + .5f - middle.X, row + .5f - middle.Y) / radius;
                var near = MathF.Max(1 - distance.LengthSquared(), 0);
                light[row * size + column].Z *= 1 - near * near;
            }
        }
    }

    /// <summary>Sun (x), sky (y) and what no lamp reaches (z) at a spot, given as column and row of the shadow map.</summary>
    public Vector3 At(float column, float row)
    {
        var scale = size / (float)shadows.Size;
        float x = column * scale - .5f, y = row * scale - .5f;
        int left = (int)x, top = (int)y;
        if (x < 1 || y < 1 || left >= size - 2 || top >= size - 2)
            return Vector3.One;
        var first = top * size + left;
        var upper = Vector3.Lerp(light[first], light[first + 1], x - left);
        var lower = Vector3.Lerp(light[first + size], light[first + size + 1], x - left);
        return Vector3.Lerp(upper, lower, y - top);
    }

    public void Dispose() => light.Dispose();

    /// <summary>Most of a lot lies in the open: such tiles are left as they are.</summary>
    void Gather(NativeArray<Vector2> rough, int left, int top)
    {
        var isInSun = IsOpen(shadows, left, top, BlockerRange);
        var isUnderSky = IsOpen(roofs, left, top, SkyRange);
        if (isInSun && isUnderSky)
            return;

        for (var row = top; row < top + Tile; row++)
        {
            for (var column = left; column < left + Tile; column++)
            {
                // The taps are turned differently for every texel; the blur afterwards evens this out.
                var turn = spiral.AsSpan((column * 7 + row * 13 + column * row) % Turns * ShadowTaps, ShadowTaps);
                var sun = isInSun ? 1 : SunAt(column, row, turn);
                var sky = isUnderSky ? 1 : SkyAt(column, row, turn);
                rough[row * size + column] = new Vector2(sun, sky);
            }
        }
    }

    bool IsOpen(HeightMap map, int left, int top, float meters)
    {
        var scale = map.Size / (float)size;
        var margin = meters * texelsPerMeter + 1;
        return map.IsFlat((left - margin) * scale, (top - margin) * scale, (Tile + margin * 2) * scale, LowestBlocker);
    }

    float SunAt(int column, int row, ReadOnlySpan<Vector2> turn)
    {
        float sum = 0, blockers = 0;
        for (var tap = 0; tap < BlockerTaps; tap++)
        {
            var height = Highest(shadows, column, row, turn[tap] * MathF.Sqrt((tap + .5f) / BlockerTaps) * BlockerRange);
            if (height <= LowestBlocker)
                continue;
            sum += height;
            blockers++;
        }

        if (blockers is 0 or BlockerTaps)
            return blockers == 0 ? 1 : 0;

        var softness = Math.Clamp(sum / blockers * .07f, .06f, .8f);
        var lit = 0;
        for (var tap = 0; tap < ShadowTaps; tap++)
        {
            if (Highest(shadows, column, row, turn[tap] * MathF.Sqrt((tap + .5f) / ShadowTaps) * softness) <= LowestBlocker)
                lit++;
        }

        return lit / (float)ShadowTaps;
    }

    float SkyAt(int column, int row, ReadOnlySpan<Vector2> turn)
    {
        var hidden = 0f;
        for (var tap = 0; tap < SkyTaps; tap++)
        {
            var distance = float.Lerp(.12f, SkyRange, (tap + .5f) / SkyTaps);
            var height = MathF.Max(Highest(roofs, column, row, turn[tap] * distance) - .2f, 0);
            hidden += height / (height + distance * 1.1f) * (1 - distance / 3.6f);
        }

        return 1 - MathF.Min(.5f, hidden / SkyTaps * 1.1f);
    }

    float Highest(HeightMap map, int column, int row, Vector2 meters)
    {
        var scale = map.Size / (float)size;
        return map.HighestAt((column + .5f + meters.X * texelsPerMeter) * scale, (row + .5f + meters.Y * texelsPerMeter) * scale);
    }

    Vector2 Blur(NativeArray<Vector2> rough, int i)
    {
        var sides = rough[i - 1] + rough[i + 1] + rough[i - size] + rough[i + size];
        var corners = rough[i - size - 1] + rough[i - size + 1] + rough[i + size - 1] + rough[i + size + 1];
        return (rough[i] * 4 + sides * 2 + corners) / 16;
    }

    /// <summary>Directions that spread evenly however many of them are used, in several turns.</summary>
    static Vector2[] Spiral()
    {
        const float goldenAngle = 2.39996f;
        var directions = new Vector2[Turns * ShadowTaps];
        for (var i = 0; i < directions.Length; i++)
        {
            var (sine, cosine) = MathF.SinCos(i / ShadowTaps * MathF.Tau / Turns + i % ShadowTaps * goldenAngle);
            directions[i] = new Vector2(cosine, sine);
        }

        return directions;
    }
}
