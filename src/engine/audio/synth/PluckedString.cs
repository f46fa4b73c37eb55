using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>A string that is plucked once: a wave runs up and down it and loses its edge at every turn.</summary>
sealed class PluckedString
{
    const float PluckedAt = 0.2f;
    const float Firmness = 0.35f;

    readonly float[] wave;
    readonly float fraction;
    readonly float loss;

    int position;
    float last;
    float lastTuned;

    internal PluckedString(float frequency, float decay)
    {
        // Averaging two neighbors delays the wave by half a sample.
        var length = AudioClip.SampleRate / Math.Clamp(frequency, 20, 4000) - 0.5f;
        wave = new float[(int)length];
        fraction = length - wave.Length;
        loss = MathF.Pow(0.001f, 1 / (frequency * Math.Max(0.05f, decay)));
        Pluck();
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

    /// <summary>A soft finger lifts the string at a fifth of its length.</summary>
    void Pluck()
    {
        for (var i = 0; i < wave.Length; i++)
            wave[i] = i < wave.Length * PluckedAt ? 1 - PluckedAt : -PluckedAt;

        for (var pass = 0; pass < 2; pass++)
        {
            var soft = wave[^1];
            for (var i = 0; i < wave.Length; i++)
                wave[i] = soft += Firmness * (wave[i] - soft);
        }
    }
}
