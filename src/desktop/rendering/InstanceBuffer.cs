/*
 * Collects values in a growing array and copies them to a GPU vertex buffer on the first Bind
 * after a Clear. Later Binds reuse that upload. Add everything before the first Bind, since it
 * marks the data as sent until the next Clear.
 */
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Per-instance data of one mesh: collected every frame and uploaded in one call.</summary>
sealed unsafe class InstanceBuffer<T>(VertexField[] fields) : IDisposable where T : unmanaged
{
    T[] copies = new T[16];
    uint buffer;
    int capacity;
    bool isSent;

    public int Count { get; private set; }

    public void Clear() => (Count, isSent) = (0, false);

    public void Add(in T copy)
    {
        if (Count == copies.Length)
            Array.Resize(ref copies, Count * 2);
        copies[Count++] = copy;
    }

    /// <summary>Attaches the instances to the bound vertex array.</summary>
    public void Bind()
    {
        // True on first use and after growth: a 17th item doubles the array to 32, so a buffer for
        // 32 replaces the one for 16.
        if (capacity < copies.Length)
        {
            Dispose();
            capacity = copies.Length;
            buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(T), true);
        }
        if (!isSent)
        {
            fixed (T* first = copies)
                Rlgl.UpdateVertexBuffer(buffer, first, Count * sizeof(T), 0);
            isSent = true;
        }
        Rlgl.EnableVertexBuffer(buffer);
        VertexField.Describe(fields, sizeof(T), oncePerCopy: true);
    }

    public void Dispose()
    {
        if (buffer != 0)
            Rlgl.UnloadVertexBuffer(buffer);
        (buffer, capacity) = (0, 0);
    }
}
