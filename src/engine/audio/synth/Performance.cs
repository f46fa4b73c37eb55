using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>The orchestra playing a score from its first note on, as far as it is asked to.</summary>
sealed class Performance(IReadOnlyList<Note> notes)
{
    /// <summary>Takes away what moves the loudspeaker without being heard.</summary>
    const float LowCut = 0.996f;

    /// <summary>Far below hearing. Without it silence would sink to numbers that the processor handles slowly.</summary>
    const float Whisper = 1e-15f;

    readonly List<SoundingTone> tones = [];
    readonly Room? room = notes.Any(note => note.Instrument.Room > 0) ? new() : null;
    readonly float[] tone = new float[Tone.BlockSize];
    readonly float[] left = new float[Tone.BlockSize];
    readonly float[] right = new float[Tone.BlockSize];
    readonly float[] sent = new float[Tone.BlockSize];

    int nextNote;
    long frame;
    LowCutState leftCut;
    LowCutState rightCut;

    /// <summary>Plays on; the buffer holds whole blocks of left and right samples in turn.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Render(Span<float> stereo)
    {
        for (; stereo.Length > 0; stereo = stereo[(2 * Tone.BlockSize)..])
        {
            RenderBlock();
            for (var i = 0; i < Tone.BlockSize; i++)
            {
                stereo[2 * i] = leftCut.Next(left[i]);
                stereo[2 * i + 1] = rightCut.Next(right[i]);
            }
        }
    }

    void RenderBlock()
    {
        StartNotes();
        left.AsSpan().Clear();
        right.AsSpan().Clear();
        sent.AsSpan().Clear();
        for (var i = tones.Count - 1; i >= 0; i--)
        {
            var goesOn = tones[i].Tone.Fill(tone);
            tones[i].AddTo(left, right, sent, tone);
            if (!goesOn)
                tones.RemoveAt(i);
        }

        room?.Add(sent, left, right);
        frame += Tone.BlockSize;
    }

    void StartNotes()
    {
        var end = (double)(frame + Tone.BlockSize) / AudioClip.SampleRate;
        for (; nextNote < notes.Count && notes[nextNote].Start < end; nextNote++)
        {
            var note = notes[nextNote];
            foreach (var layer in note.Instrument.Layers)
                tones.Add(new(new Tone(layer, note, (uint)(nextNote * 31 + tones.Count + 1)), note, layer));
        }
    }

    /// <summary>A tone at its place on the stage.</summary>
    readonly struct SoundingTone(Tone tone, Note note, Layer layer)
    {
        readonly float volume = note.Strength * MathF.Pow(10, note.Instrument.Level / 20);
        readonly float toRight = MathF.Sin((Math.Clamp(note.Instrument.Pan + layer.Pan, -1, 1) + 1) * MathF.PI / 4);
        readonly float toRoom = note.Instrument.Room;

        internal Tone Tone { get; } = tone;

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        internal void AddTo(Span<float> left, Span<float> right, Span<float> sent, ReadOnlySpan<float> samples)
        {
            var toLeft = MathF.Sqrt(1 - toRight * toRight);
            for (var i = 0; i < samples.Length; i++)
            {
                var sample = samples[i] * volume;
                left[i] += sample * toLeft;
                right[i] += sample * toRight;
                sent[i] += sample * toRoom;
            }
        }
    }

    struct LowCutState
    {
        float input;
        float output;

        internal float Next(float sample)
        {
            output = LowCut * output + sample - input + Whisper;
            input = sample;
            return output;
        }
    }
}
