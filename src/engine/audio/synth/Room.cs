using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Orvanta.Engine.Synthesis;

/// <summary>A small wooden studio hall: eight echoes that feed each other and lose their highs on the way.</summary>
sealed class Room
{
    const float Feedback = 0.78f;
    const float Softness = 0.45f;

    /// <summary>Frames that each echo is late; without common factors, so that they never fall together.</summary>
    static readonly int[] Delays = [1117, 1289, 1433, 1597, 1783, 1951, 2129, 2311];

    static readonly Vector256<float> ToLeft = Vector256.Create(0.4f, 0, -0.4f, 0, 0.4f, 0, -0.4f, 0);
    static readonly Vector256<float> ToRight = Vector256.Create(0, 0.4f, 0, -0.4f, 0, 0.4f, 0, -0.4f);

    readonly Vector256<float>[] past = new Vector256<float>[4096];

    Vector256<float> soft;
    int now;

    /// <summary>Adds the echoes of what is sent to the room.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Add(ReadOnlySpan<float> sent, Span<float> left, Span<float> right)
    {
        for (var i = 0; i < sent.Length; i++)
        {
            var heard = Listen();
            left[i] += Vector256.Dot(heard, ToLeft);
            right[i] += Vector256.Dot(heard, ToRight);

            // Each wall throws back its own echo less a share of all: that mixes them and adds no energy.
            var thrown = (heard - Vector256.Create(Vector256.Sum(heard) / 4)) * Feedback + Vector256.Create(sent[i]);
            soft += (thrown - soft) * (1 - Softness);
            past[now] = soft;
            now = (now + 1) % past.Length;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Vector256<float> Listen() => Vector256.Create(
        Echo(0), Echo(1), Echo(2), Echo(3), Echo(4), Echo(5), Echo(6), Echo(7));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    float Echo(int wall) => past[(now - Delays[wall]) & (past.Length - 1)][wall];
}
