using System.Runtime.CompilerServices;

namespace Orvanta.Engine.Synthesis;

/// <summary>Hiss that is the same in every run, so that a clip always sounds as its designer heard it.</summary>
struct Noise(uint seed)
{
    uint state = (seed * 2654435769u) | 1;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1 / 2147483648f);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Fill(Span<float> block)
    {
        for (var i = 0; i < block.Length; i++)
            block[i] = Next();
    }
}
