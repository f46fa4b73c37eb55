namespace Orvanta.Engine.Tests;

static class Garbage
{
    const int Runs = 10;

    /// <summary>
    /// The bytes that an action leaves whenever it runs. If another test has the heap collected meanwhile, what this thread has only
    /// reserved counts too, so the least of several runs tells.
    /// </summary>
    public static long Of(Action action)
    {
        var least = long.MaxValue;
        for (var run = 0; run < Runs; run++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
