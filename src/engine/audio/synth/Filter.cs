using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>A filter that may move while it works, as the mute of a trumpet or the lips of a speaker do.</summary>
struct Filter(FilterKind kind, float resonance)
{
    readonly float damping = 1 / Math.Max(0.5f, resonance);
    float band;
    float low;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Apply(Span<float> samples, float cutoff)
    {
        var speed = MathF.Tan(MathF.PI * Math.Clamp(cutoff, 20, 18_000) / AudioClip.SampleRate);
        var own = 1 / (1 + speed * (speed + damping));
        var toBand = speed * own;
        var toLow = speed * toBand;

        // Each state follows from the last two by multiplications that can run side by side.
        var (bandKept, lowKept) = (2 * own - 1, 1 - 2 * toLow);
        var (bandNow, lowNow) = (band, low);
        for (var i = 0; i < samples.Length; i++)
        {
            var input = samples[i];
            var bandOut = own * bandNow + toBand * (input - lowNow);
            var lowOut = lowNow + toBand * bandNow + toLow * (input - lowNow);
            samples[i] = kind switch
            {
                FilterKind.Low => lowOut,
                FilterKind.Band => bandOut * damping,
                _ => input - damping * bandOut - lowOut,
            };
            (bandNow, lowNow) = (
                bandKept * bandNow + 2 * toBand * (input - lowNow),
                lowKept * lowNow + 2 * (toBand * bandNow + toLow * input));
        }

        (band, low) = (bandNow, lowNow);
    }
}
