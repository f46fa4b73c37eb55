namespace Orvanta.Engine;

/// <summary>Keeps a crowd of effects below full scale: it turns down as fast as a peak rises, and up again slowly.</summary>
sealed class SoftLimiter
{
    const float Threshold = 0.7f;
    const float Headroom = 0.98f - Threshold;

    /// <summary>Back to normal in about a third of a second.</summary>
    const float Release = 0.9998f;

    float peak;

    internal void Apply(Span<float> stereo)
    {
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            peak = Math.Max(peak * Release, Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1])));
            if (peak <= Threshold)
                continue;

            var excess = peak - Threshold;
            var gain = (Threshold + Headroom * excess / (excess + Headroom)) / peak;
            stereo[i] *= gain;
            stereo[i + 1] *= gain;
        }
    }
}
