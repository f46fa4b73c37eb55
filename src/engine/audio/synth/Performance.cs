/*
 * Mixes the notes of a score into stereo samples, one block of Tone.BlockSize frames at a time.
 * For each block the due notes become tones, all sounding tones are summed into the left, right
 * and room buses, and the echoes and low cuts finish the mix. Time only runs forward, so playing
 * again from the start takes a new instance. The notes must come sorted by start.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>The orchestra playing a score from its first note on, as far as it is asked to.</summary>
sealed class Performance(IReadOnlyList<Note> notes)
{
    readonly List<SoundingTone> tones = [];
    readonly Room? room = notes.Any(note => note.Instrument.Room > 0) ? new() : null;
    readonly float[] tone = new float[Tone.BlockSize];
    readonly float[] left = new float[Tone.BlockSize];
    readonly float[] right = new float[Tone.BlockSize];
    readonly float[] sent = new float[Tone.BlockSize];

    int nextNote;
    long frame;
    LowCut leftCut;
    LowCut rightCut;

    /// <summary>The least number of frames that the orchestra can play to have so many.</summary>
    internal static int WholeBlocks(int frames) => (frames + Tone.BlockSize - 1) / Tone.BlockSize * Tone.BlockSize;

    /// <summary>Plays on; the buffer holds whole blocks of left and right samples in turn.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Render(Span<float> stereo)
    {
        // A length that is no multiple of 128 floats throws on its last turn; WholeBlocks rounds
        // up for this, 100 frames to 128.
        for (; stereo.Length > 0; stereo = stereo[(2 * Tone.BlockSize)..])
        {
            RenderBlock();
            for (var i = 0; i < Tone.BlockSize; i++)
            {
                stereo[2 * i] = left[i];
                stereo[2 * i + 1] = right[i];
            }
        }
    }

    void RenderBlock()
    {
        StartNotes();
        left.AsSpan().Clear();
        right.AsSpan().Clear();
        sent.AsSpan().Clear();
        // Backwards, so that RemoveAt only shifts tones that have had their turn.
        for (var i = tones.Count - 1; i >= 0; i--)
        {
            var goesOn = tones[i].Tone.Fill(tone);
            tones[i].AddTo(left, right, sent, tone);
            if (!goesOn)
                tones.RemoveAt(i);
        }

        // The room needs the finished sum in sent, and goes before the cuts so that they filter
        // its echoes too.
        room?.Add(sent, left, right);
        leftCut.Apply(left);
        rightCut.Apply(right);
        frame += Tone.BlockSize;
    }

    void StartNotes()
    {
        // Derived from the frame count, so rounding errors don't add up. A note due within the
        // block starts at its beginning, less than 64 frames early.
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
        /// <summary>
        /// Pan becomes an angle from 0 to a quarter turn; the centre gives 0.71 to both sides, and
        /// the squares of the two shares always add up to 1.
        /// </summary>
        readonly float toRight = MathF.Sin((Math.Clamp(note.Instrument.Pan + layer.Pan, -1, 1) + 1) * MathF.PI / 4);
        readonly float toRoom = note.Instrument.Room;

        internal Tone Tone { get; } = tone;

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        internal void AddTo(Span<float> left, Span<float> right, Span<float> sent, ReadOnlySpan<float> samples)
        {
            var toLeft = MathF.Sqrt(1 - toRight * toRight);
            // The cast would drop samples that don't fill a vector; 64 divides evenly by 4, 8 or
            // 16 lanes.
            var source = MemoryMarshal.Cast<float, Vector<float>>(samples);
            AddTo(left, source, volume * toLeft);
            AddTo(right, source, volume * toRight);
            AddTo(sent, source, volume * toRoom);
        }

        static void AddTo(Span<float> bus, ReadOnlySpan<Vector<float>> source, float share)
        {
            var target = MemoryMarshal.Cast<float, Vector<float>>(bus);
            for (var i = 0; i < target.Length; i++)
                target[i] += source[i] * share;
        }
    }
}
