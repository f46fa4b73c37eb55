/*
 * Builds tables of single wave turns by adding up sines, when the class is first used. For picks
 * the table whose overtones suit a frequency, so that high notes don't get overtones beyond the
 * limit. The arrays are shared by all callers, who must only read them.
 */
namespace Orvanta.Engine.Synthesis;

/// <summary>One turn of each wave, drawn once for every octave with only the overtones that fit below the hearing limit.</summary>
static class Wavetable
{
    internal const int Bits = 11;
    internal const int Size = 1 << Bits;

    /// <summary>
    /// The ninth table has 256 &gt;&gt; 8 = 1 overtone left; a tenth would be silent.
    /// </summary>
    const int Octaves = 9;
    const int MostOvertones = 256;

    internal static readonly float[] Sine = Draw(1, overtone => 1);

    static readonly float[][] Saws = DrawOctaves(overtone => 0.6f / overtone);
    static readonly float[][] Squares = DrawOctaves(overtone => overtone % 2 == 0 ? 0 : 0.9f / overtone);
    static readonly float[][] Triangles = DrawOctaves(TriangleOvertone);

    internal static float[] For(Wave wave, float frequency)
    {
        // At 440 Hz, log2(440 * 256 / 18000) is 2.6, so octave 3 with 32 overtones is taken, the
        // highest at 14080 Hz.
        var octave = Math.Clamp((int)MathF.Ceiling(MathF.Log2(frequency * MostOvertones / 18_000)), 0, Octaves - 1);
        return wave switch
        {
            Wave.Saw => Saws[octave],
            Wave.Square => Squares[octave],
            Wave.Triangle => Triangles[octave],
            _ => Sine,
        };
    }

    static float TriangleOvertone(int overtone) =>
        overtone % 2 == 0 ? 0 : 0.81f / (overtone * overtone) * (overtone % 4 == 1 ? 1 : -1);

    static float[][] DrawOctaves(Func<int, float> strength) =>
        [.. Enumerable.Range(0, Octaves).Select(octave => Draw(MostOvertones >> octave, strength))];

    static float[] Draw(int overtones, Func<int, float> strength)
    {
        // The extra entry repeats the first, so reading one past the last step needs no wrap.
        var turn = new float[Size + 1];
        for (var overtone = 1; overtone <= overtones; overtone++)
        {
            if (strength(overtone) is var level && level == 0)
                continue;

            // Turning a point around the circle is much faster than asking for each sine.
            var (sin, cos) = Math.SinCos(Math.Tau * overtone / Size);
            var (x, y) = (1.0, 0.0);
            for (var i = 0; i <= Size; i++)
            {
                turn[i] += (float)(y * level);
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
        }

        return turn;
    }
}
