using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>
/// A large working array outside the managed heap. A picture needs some fifty megabytes of them, which as garbage would bring on a
/// full collection and stop the game for several frames.
/// </summary>
sealed unsafe class NativeArray<T> : IDisposable where T : unmanaged
{
    void* start;
    int length;

    public NativeArray(int length, T value)
    {
        start = NativeMemory.Alloc((nuint)length, (nuint)sizeof(T));
        this.length = length;
        Span.Fill(value);
    }

    /// <summary>Empty once the array is disposed.</summary>
    public Span<T> Span => new(start, length);

    public ref T this[int index] => ref Span[index];

    public void Dispose()
    {
        NativeMemory.Free(start);
        start = null;
        length = 0;
    }
}
