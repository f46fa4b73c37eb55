using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>A string that is plucked once: a wave runs up and down it and loses its edge at every turn.</summary>
sealed class PluckedString
{
    readonly float[] wave;
    readonly float fraction;
    readonly float loss;

    int position;
    float last;
    float lastTuned;

    internal PluckedString(float frequency, float decay, ref Noise noise)
    {
        // Averaging two neighbours delays the wave by half a sample.
        var length = AudioClip.SampleRate / Math.Clamp(frequency, 20, 4000) - 0.5f;
        wave = new float[(int)length];
        fraction = length - wave.Length;
        loss = MathF.Pow(0.001f, 1 / (frequency * Math.Max(0.05f, decay)));
        Pluck(ref noise);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Fill(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var current = wave[position];
            var tuned = current + (last - current) * fraction;
            wave[position] = loss * 0.5f * (tuned + lastTuned);
            (last, lastTuned) = (current, tuned);
            samples[i] = current;
            position = position + 1 == wave.Length ? 0 : position + 1;
        }
    }

    /// <summary>A finger rather than a pick: noise with its highs taken off, without a lasting push to one side.</summary>
    void Pluck(ref Noise noise)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            var smooth = 0f;
            for (var i = 0; i < wave.Length; i++)
                wave[i] = smooth += 0.35f * ((pass == 0 ? noise.Next() * 3 : wave[i]) - smooth);
        }

        var mean = wave.Average();
        for (var i = 0; i < wave.Length; i++)
            wave[i] -= mean;
    }
}
