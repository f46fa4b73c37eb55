using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>Takes away what moves the loudspeaker without being heard.</summary>
struct LowCut
{
    const float Share = 0.996f;

    /// <summary>Far below hearing. Without it silence would sink to numbers that the processor handles slowly.</summary>
    const float Whisper = 1e-15f;

    float input;
    float output;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Apply(Span<float> samples)
    {
        var (before, result) = (input, output);
        for (var i = 0; i < samples.Length; i++)
        {
            var sample = samples[i];
            result = Share * result + (sample - before + Whisper);
            samples[i] = result;
            before = sample;
        }

        (input, output) = (before, result);
    }
}
