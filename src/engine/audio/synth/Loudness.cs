using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>How loud a clip seems, in decibels below full scale, and how far its waves reach.</summary>
readonly record struct Loudness(float Level, float Peak)
{
    const int Window = AudioClip.SampleRate / 10;

    /// <summary>The ear counts the lows less: half at 100 hertz.</summary>
    const float LowCut = 0.986f;

    /// <summary>What counts is the strongest tenth of a second, not the silence around it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal static Loudness Measure(ReadOnlySpan<float> stereo)
    {
        var (strongest, peak) = (1e-9f, 1e-6f);
        var power = 0f;
        var (left, right) = (0f, 0f);
        for (var i = 2; i + 1 < stereo.Length; i += 2)
        {
            left = LowCut * (left + stereo[i] - stereo[i - 2]);
            right = LowCut * (right + stereo[i + 1] - stereo[i - 1]);
            power += (left * left + right * right - power) / Window;
            strongest = Math.Max(strongest, power);
            peak = Math.Max(peak, Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1])));
        }

        return new(10 * MathF.Log10(strongest), peak);
    }
}
