using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// A mesh on the GPU. The camera never turns, so an axis-aligned model only needs its camera-facing triangles: there is one index order
/// for each of the four rotations.
/// </summary>
sealed unsafe class MeshBuffer : IDisposable
{
    const int Ways = 4;

    readonly uint vertexArray, vertexBuffer, indexBuffer;
    readonly int indexCount;
    readonly int[] facing = [-1, -1, -1, -1];

    public MeshBuffer(Mesh mesh)
    {
        Mesh = mesh;
        indexCount = mesh.Indices.Length;
        vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        fixed (MeshVertex* corners = mesh.Vertices)
            vertexBuffer = Rlgl.LoadVertexBuffer(corners, mesh.Vertices.Length * MeshVertex.Size, false);
        VertexField.Describe(VertexField.OfCorner, MeshVertex.Size);
        indexBuffer = Rlgl.LoadVertexBufferElement(null, indexCount * Ways * sizeof(ushort), false);
        fixed (ushort* indices = mesh.Indices)
            Rlgl.UpdateVertexBufferElements(indexBuffer, indices, indexCount * sizeof(ushort), 0);
        Rlgl.DisableVertexArray();
    }

    public Mesh Mesh { get; }

    /// <summary>Draws instances, either whole or without the triangles that this rotation never shows.</summary>
    public void Draw<T>(InstanceBuffer<T> copies, int? quarterTurns = null) where T : unmanaged
    {
        if (copies.Count == 0)
            return;
        Rlgl.EnableVertexArray(vertexArray);
        copies.Bind();
        if (quarterTurns is { } way)
            Rlgl.DrawVertexArrayElementsInstanced(way * indexCount, FacingCount(way), null, copies.Count);
        else
            Rlgl.DrawVertexArrayElementsInstanced(0, indexCount, null, copies.Count);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(vertexArray);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
    }

    /// <summary>Builds the index order of a rotation on first use.</summary>
    int FacingCount(int way)
    {
        if (facing[way] >= 0)
            return facing[way];
        var towardsEye = Vector3.Transform(LotCamera.TowardsEye, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -way * MathF.PI / 2));
        var (sorted, count) = Mesh.SortedTowards(towardsEye);
        fixed (ushort* indices = sorted)
            Rlgl.UpdateVertexBufferElements(indexBuffer, indices, indexCount * sizeof(ushort), way * indexCount * sizeof(ushort));
        return facing[way] = count;
    }
}
