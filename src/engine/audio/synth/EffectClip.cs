namespace Orvanta.Engine.Synthesis;

/// <summary>A short sound, made whole when it is first needed and kept.</summary>
sealed class EffectClip(string name, EffectRecipe recipe, Note[] notes) : AudioClip(name, recipe.Length)
{
    const float LoudestPeak = 0.8f;

    readonly Lazy<float[]> samples = new(() => Make(recipe, notes));

    public override float[] Render() => [.. samples.Value];

    internal override void Prepare() => _ = samples.Value;

    internal override IClipReader Open(bool loop) => new Reader(samples.Value, loop);

    static float[] Make(EffectRecipe recipe, Note[] notes)
    {
        var stereo = new float[(int)(recipe.Length * SampleRate / Tone.BlockSize) * Tone.BlockSize * 2];
        var performance = new Performance(notes);
        performance.Render(stereo);
        if (recipe.Loop)
            JoinEnd(stereo, performance);
        else
            FadeOut(stereo);

        Balance(stereo, recipe.Level);
        return stereo;
    }

    /// <summary>What still rings after the end is heard at the start, as if the clip had been playing for ever.</summary>
    static void JoinEnd(float[] stereo, Performance performance)
    {
        var ringing = new float[stereo.Length];
        for (var round = 0; round < 3; round++)
        {
            performance.Render(ringing);
            for (var i = 0; i < stereo.Length; i++)
                stereo[i] += ringing[i];
        }
    }

    /// <summary>The last quarter sinks to silence.</summary>
    static void FadeOut(float[] stereo)
    {
        var length = stereo.Length / 4;
        for (var i = 1; i <= length; i++)
        {
            var left = (float)(i - 1) / length;
            stereo[^i] *= left * (2 - left);
        }
    }

    static void Balance(float[] stereo, float level)
    {
        var gain = MathF.Pow(10, (level - Loudness.Measure(stereo)) / 20);
        var peak = Math.Max(stereo.Max(), -stereo.Min());
        gain = Math.Min(gain, LoudestPeak / Math.Max(peak, 1e-6f));
        for (var i = 0; i < stereo.Length; i++)
            stereo[i] *= gain;
    }

    sealed class Reader(float[] samples, bool loop) : IClipReader
    {
        int position;

        public bool Read(Span<float> stereo)
        {
            while (stereo.Length > 0)
            {
                if (position == samples.Length && loop)
                    position = 0;

                var count = Math.Min(stereo.Length, samples.Length - position);
                if (count == 0)
                {
                    stereo.Clear();
                    return false;
                }

                samples.AsSpan(position, count).CopyTo(stereo);
                stereo = stereo[count..];
                position += count;
            }

            return true;
        }
    }
}
