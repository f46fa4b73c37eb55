using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>A filter that may move while it works, as the mute of a trumpet or the lips of a speaker do.</summary>
struct Filter(FilterKind kind, float resonance)
{
    readonly float damping = 1 / Math.Max(0.5f, resonance);
    float first;
    float second;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Apply(Span<float> samples, float cutoff)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(cutoff, 20, 18_000) / AudioClip.SampleRate);
        var a1 = 1 / (1 + g * (g + damping));
        var a2 = g * a1;
        var a3 = g * a2;
        var (low, band) = (second, first);
        for (var i = 0; i < samples.Length; i++)
        {
            var input = samples[i];
            var difference = input - low;
            var bandNow = a1 * band + a2 * difference;
            var lowNow = low + a2 * band + a3 * difference;
            band = 2 * bandNow - band;
            low = 2 * lowNow - low;
            samples[i] = kind switch
            {
                FilterKind.Low => lowNow,
                FilterKind.Band => bandNow * damping,
                _ => input - damping * bandNow - lowNow,
            };
        }

        (second, first) = (low, band);
    }
}
