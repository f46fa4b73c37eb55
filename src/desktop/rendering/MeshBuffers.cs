namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Cache of the meshes that have been uploaded to the GPU.</summary>
sealed class MeshBuffers
{
    readonly Dictionary<Mesh, MeshBuffer> buffers = [];

    public MeshBuffer Get(Mesh mesh)
    {
        if (!buffers.TryGetValue(mesh, out var buffer))
            buffers.Add(mesh, buffer = new MeshBuffer(mesh));
        return buffer;
    }

    /// <summary>Frees all GPU buffers.</summary>
    public void Clear()
    {
        foreach (var buffer in buffers.Values)
            buffer.Dispose();
        buffers.Clear();
    }
}
