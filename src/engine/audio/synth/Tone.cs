using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>One layer of an instrument while it sounds a note. It moves in blocks; between them all changes glide.</summary>
sealed class Tone
{
    internal const int BlockSize = 64;

    const float BlockTime = (float)BlockSize / AudioClip.SampleRate;

    /// <summary>What is softer than this may stop: nobody hears it under anything else.</summary>
    const float Inaudible = 0.0005f;

    readonly Layer layer;
    readonly float end;
    readonly float frequency;
    readonly float cutoff;
    readonly float decay;
    readonly float release;
    readonly Oscillator oscillator;
    readonly PluckedString? pluckedString;

    float time;
    float envelope;
    float gain;
    Filter filter;
    Noise noise;

    internal Tone(Layer layer, Note note, uint seed)
    {
        this.layer = layer;
        end = (float)note.Length + layer.Attack;
        frequency = 440 * MathF.Pow(2, (note.Pitch - 69 + layer.Detune / 100) / 12) * layer.Ratio;
        cutoff = layer.Cutoff * MathF.Pow(frequency / 440, layer.Follow);
        decay = Shrink(layer.Decay);
        release = Shrink(layer.Release);
        noise = new(seed);
        filter = new(layer.Filter, layer.Resonance);
        oscillator = new(layer.Wave, frequency);
        pluckedString = layer.Wave == Wave.String ? new(frequency, layer.Decay) : null;
    }

    /// <summary>Fills a block; false once the note has died away.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal bool Fill(Span<float> block)
    {
        FillWave(block);
        if (layer.Filter != FilterKind.None)
            filter.Apply(block, layer.Sweep == 0 ? cutoff : cutoff * MathF.Pow(2, layer.Sweep * Fade(layer.SweepTime)));

        var from = gain;
        time += BlockTime;
        envelope = NextEnvelope();
        gain = envelope * layer.Level;
        if (layer.Tremolo > 0)
            gain *= 1 - layer.Tremolo * 0.5f * (1 + Swing());

        var step = (gain - from) / BlockSize;
        for (var i = 0; i < block.Length; i++)
        {
            block[i] *= from;
            from += step;
        }

        return envelope * layer.Level > Inaudible || time < layer.Attack;
    }

    void FillWave(Span<float> block)
    {
        if (layer.Wave == Wave.Noise)
            noise.Fill(block);
        else if (pluckedString is not null)
            pluckedString.Fill(block);
        else if (layer.Bend > 0)
            oscillator.FillBent(block, Bent(frequency), layer.Bend, layer.BendDepth * Fade(layer.BendDecay));
        else
            oscillator.Fill(block, Bent(frequency));
    }

    /// <summary>The pitch where glide and vibrato have it now.</summary>
    float Bent(float pitch)
    {
        if (layer.Glide == 0 && layer.Vibrato == 0)
            return pitch;

        var semitones = layer.Glide * Fade(layer.GlideTime) + layer.Vibrato * Swing() * Math.Min(1, time * 3);
        return pitch * MathF.Pow(2, semitones / 12);
    }

    float Swing() => MathF.Sin(MathF.Tau * time * layer.Rate);

    /// <summary>From 1 at the start of the note towards 0, almost there after the given time.</summary>
    float Fade(float seconds) => MathF.Exp(-4 * time / Math.Max(0.001f, seconds));

    float NextEnvelope()
    {
        if (time > end)
            return envelope * release;

        if (time < layer.Attack)
            return time / layer.Attack;

        // A string dies away by itself.
        return pluckedString is null ? layer.Sustain + (Math.Max(envelope, layer.Sustain) - layer.Sustain) * decay : 1;
    }

    /// <summary>The share that is left after one block of a sound that falls to a thousandth in the given time.</summary>
    static float Shrink(float seconds) => MathF.Exp(-6.9f * BlockTime / Math.Max(0.005f, seconds));
}
