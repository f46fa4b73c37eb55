using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop;

/// <summary>
/// Keeps a long session from growing. Skia's pictures are freed only by a full collection, for which frames leave too little garbage,
/// and glibc keeps what is freed in the middle of its heaps.
/// </summary>
static class MemoryTrimmer
{
    static readonly TimeSpan interval = TimeSpan.FromSeconds(30);

    /// <summary>Works on a pool thread until it is disposed.</summary>
    public static IDisposable Start() => new Timer(_ => Trim(), null, interval, interval);

    static unsafe void Trim()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
