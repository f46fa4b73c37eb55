/*
 * Measures the update of 2,500 state machines that share one graph but each keep their own state.
 * The two states lead to each other whenever their wait is finished, so the machines never run out
 * of work however many frames are measured.
 */
using BenchmarkDotNet.Attributes;

namespace Orvanta.Bench;

/// <summary>One frame in the minds of all walkers of a city, beside as many counters that are merely counted down.</summary>
[MemoryDiagnoser]
public class StateMachineBenchmarks
{
    const int Count = 2500;

    readonly float[] counters = new float[Count];
    readonly StateMachine[] machines = new StateMachine[Count];

    [GlobalSetup]
    public void Begin()
    {
        var graph = new StateMachineGraph()
            .State("WORK").Do(_ => new WaitAction(1, 5)).OnFinished("REST")
            .State("REST").Do(_ => new WaitAction(1, 5)).OnFinished("WORK");
        for (var i = 0; i < Count; i++)
        {
            machines[i] = new StateMachine(graph, new EngineLog());
            machines[i].Enable();
        }
    }

    [Benchmark(Baseline = true)]
    public void ByHand()
    {
        // Starts at 0, so the first call sets 5; some 313 calls later the counter has run out and
        // is set again.
        for (var i = 0; i < Count; i++)
            counters[i] = counters[i] <= 0 ? 5 : counters[i] - 0.016f;
    }

    [Benchmark]
    public void Machines()
    {
        foreach (var machine in machines)
            machine.Update(0.016f);
    }
}
