namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Every model that was drawn so far, ready on the graphics card.</summary>
sealed class MeshBuffers
{
    readonly Dictionary<Mesh, MeshBuffer> buffers = [];

    public MeshBuffer Get(Mesh mesh)
    {
        if (!buffers.TryGetValue(mesh, out var buffer))
            buffers.Add(mesh, buffer = new MeshBuffer(mesh));
        return buffer;
    }

    /// <summary>Frees the graphics card of all of them.</summary>
    public void Clear()
    {
        foreach (var buffer in buffers.Values)
            buffer.Dispose();
        buffers.Clear();
    }
}
