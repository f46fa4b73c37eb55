using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>How loud a clip seems: the strongest tenth of a second, with the lows counted less, as the ear does.</summary>
static class Loudness
{
    const int Window = AudioClip.SampleRate / 10;

    /// <summary>Share of the lows that is left out: half at 250 hertz.</summary>
    const float LowCut = 0.965f;

    /// <summary>Decibels below full scale.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal static float Measure(ReadOnlySpan<float> stereo)
    {
        var strongest = 1e-9f;
        var power = 0f;
        var (left, right) = (0f, 0f);
        for (var i = 2; i + 1 < stereo.Length; i += 2)
        {
            left = LowCut * (left + stereo[i] - stereo[i - 2]) + 1e-15f;
            right = LowCut * (right + stereo[i + 1] - stereo[i - 1]) + 1e-15f;
            power += (left * left + right * right - power) / Window;
            strongest = Math.Max(strongest, power);
        }

        return 10 * MathF.Log10(strongest);
    }
}
