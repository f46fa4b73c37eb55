/*
 * Reads a wavetable with a 32-bit phase whose full range is one turn, so overflow is simply the
 * step into the next cycle. The phases outlast each call, so consecutive blocks join without a
 * jump.
 */
using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>Runs around a wave at the speed of a pitch.</summary>
sealed class Oscillator(Wave wave, float frequency)
{
    const int FractionBits = 32 - Wavetable.Bits;
    const float Turn = 4294967296f;

    /// <summary>
    /// Picked once for the frequency given here, while the pitch may differ from block to block.
    /// </summary>
    readonly float[] table = Wavetable.For(wave, frequency);

    uint phase;
    uint bendPhase;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Fill(Span<float> block, float pitch)
    {
        var step = Step(pitch);
        var at = phase;
        for (var i = 0; i < block.Length; i++)
        {
            block[i] = Look(table, at);
            at += step;
        }

        phase = at;
    }

    /// <summary>A second wave at a multiple of the pitch pushes the first back and forth, which gives bells and reeds.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void FillBent(Span<float> block, float pitch, float multiple, float depth)
    {
        var step = Step(pitch);
        var bendStep = Step(pitch * multiple);
        var push = depth * (Turn / MathF.Tau);
        for (var i = 0; i < block.Length; i++)
        {
            // Depth is in radians. The cast goes through long so that a negative push wraps around
            // the turn: -1 becomes 4294967295.
            block[i] = Look(table, phase + (uint)(long)(push * Look(Wavetable.Sine, bendPhase)));
            phase += step;
            bendPhase += bendStep;
        }
    }

    static uint Step(float pitch) => (uint)(pitch * (Turn / AudioClip.SampleRate));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Look(float[] table, uint phase)
    {
        var index = (int)(phase >> FractionBits);
        var fraction = (phase & ((1u << FractionBits) - 1)) * (1f / (1u << FractionBits));
        // The table needs one entry beyond its last step, because index + 1 is read there too.
        return table[index] + (table[index + 1] - table[index]) * fraction;
    }
}
