/*
 * Turns a recipe's notes into 16-bit stereo samples once, on first use, and hands out readers that
 * play them at slightly different speeds. Make renders the score, joins the end to the start or
 * fades it out, then sets the loudness. Readers share the finished array and keep only their own
 * position, so one clip can sound several times at once.
 */
using System.Buffers;

namespace Orvanta.Engine.Synthesis;

/// <summary>A short sound, made whole when it is first needed and kept.</summary>
sealed class EffectClip(string name, EffectRecipe recipe, Note[] notes) : AudioClip(name, recipe.Length)
{
    const float LoudestPeak = 0.8f;
    const float FullScale = short.MaxValue;

    /// <summary>How fast each take is played: half a semitone lower or higher than written.</summary>
    static readonly float[] tunings = [1, .972f, 1.029f];

    readonly Lazy<short[]> samples = new(() => Make(recipe, notes));
    int takesPlayed;

    public static int MostTakes => tunings.Length;

    /// <summary>
    /// Without this call the first Open does all the synthesis, and Voice.Mix calls Open on the
    /// audio thread.
    /// </summary>
    internal override void Prepare() => _ = samples.Value;

    /// <summary>
    /// EffectRecipe.Write keeps Takes within the tunings; with 2 takes the speeds go 1, 0.972, 1.
    /// </summary>
    internal override IClipReader Open(bool loop) => new Reader(samples.Value, loop, tunings[takesPlayed++ % recipe.Takes]);

    private protected override float[] Render(int frames)
    {
        var stereo = new float[frames * 2];
        new Reader(samples.Value, loop: false, speed: 1).Read(stereo);
        return stereo;
    }

    static short[] Make(EffectRecipe recipe, Note[] notes)
    {
        var length = Performance.WholeBlocks((int)(recipe.Length * SampleRate)) * 2;
        var buffer = ArrayPool<float>.Shared.Rent(length);
        var stereo = buffer.AsSpan(0, length);
        var performance = new Performance(notes);
        performance.Render(stereo);
        if (recipe.Loop)
            JoinEnd(stereo, performance);
        else
            FadeOut(stereo);

        var result = Balance(stereo, recipe.Level);
        ArrayPool<float>.Shared.Return(buffer);
        return result;
    }

    /// <summary>What still rings after the end is heard at the start, as if the clip had been playing for ever.</summary>
    static void JoinEnd(Span<float> stereo, Performance performance)
    {
        var ringing = new float[stereo.Length];
        // Rendering goes on from where the last call ended, so a tail can ring for three clip
        // lengths past the end.
        for (var round = 0; round < 3; round++)
        {
            performance.Render(ringing);
            for (var i = 0; i < stereo.Length; i++)
                stereo[i] += ringing[i];
        }
    }

    /// <summary>The last quarter sinks to silence.</summary>
    static void FadeOut(Span<float> stereo)
    {
        var length = stereo.Length / 4;
        for (var i = 0; i < length; i++)
        {
            var left = (float)i / length;
            // 0 at the very last sample, 0.75 halfway through the quarter and near 1 where the
            // fade sets in.
            stereo[^(i + 1)] *= left * (2 - left);
        }
    }

    static short[] Balance(ReadOnlySpan<float> stereo, float level)
    {
        var (loudness, peak) = Loudness.Measure(stereo);
        // The smaller gain wins: a level of -20 and a loudness of -14 give 0.5, unless the peak is
        // above 1.6. The measured peak is at least 1e-6, so silence doesn't divide by zero.
        var gain = FullScale * Math.Min(MathF.Pow(10, (level - loudness) / 20), LoudestPeak / peak);
        var balanced = new short[stereo.Length];
        for (var i = 0; i < balanced.Length; i++)
            balanced[i] = (short)(stereo[i] * gain);

        return balanced;
    }

    /// <param name="speed">1 as it was made; more makes it higher and shorter.</param>
    sealed class Reader(short[] samples, bool loop, double speed) : IClipReader
    {
        readonly int frames = samples.Length / 2;
        double position;

        public bool Read(Span<float> stereo)
        {
            for (var i = 0; i + 1 < stereo.Length; i += 2)
            {
                // Subtracting, rather than going back to 0, keeps the fraction of a frame, so the
                // loop stays in time at any speed.
                if (position >= frames && loop)
                    position -= frames;

                (stereo[i], stereo[i + 1]) = position < frames ? (Sample(0), Sample(1)) : (0, 0);
                position += speed;
            }

            return loop || position < frames;
        }

        float Sample(int side)
        {
            var frame = (int)position;
            var (here, next) = (samples[2 * frame + side], samples[2 * Math.Min(frame + 1, frames - 1) + side]);
            return (here + (next - here) * (float)(position - frame)) / FullScale;
        }
    }
}
