/*
 * Measures 1,000 endless tweens against a loop that computes an eased value from 0 to 100 over 10
 * seconds. Both write to the same array of values.
 */
using BenchmarkDotNet.Attributes;

namespace Orvanta.Bench;

/// <summary>One frame of a thousand movements, beside the same movements written by hand.</summary>
[MemoryDiagnoser]
public class TweenBenchmarks
{
    const int Count = 1000;

    readonly float[] values = new float[Count];
    readonly Tweens tweens = new(new EngineLog());

    float time;

    [GlobalSetup]
    public void Begin()
    {
        for (var i = 0; i < Count; i++)
        {
            // A copy for each turn: the lambdas would otherwise share i, which is 1,000 after the
            // loop and beyond the array.
            var place = i;
            tweens.To(() => values[place], value => values[place] = value, 100f, 10).SetLoops(Sequence.Forever);
        }
    }

    [Benchmark(Baseline = true)]
    public void ByHand()
    {
        // The remainder starts the movement again: 9.99 becomes 0.006.
        time = (time + 0.016f) % 10;
        for (var i = 0; i < Count; i++)
            values[i] = float.Lerp(0, 100, Ease.OutQuad.At(time / 10));
    }

    [Benchmark]
    public void Tweened() => tweens.Update(0.016f);
}
