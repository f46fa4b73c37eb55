/*
 * Holds one mesh on the GPU as a vertex buffer and an index buffer of five equal slots: slot 0 for
 * the whole mesh, slots 1 to 4 for the triangles that face the camera at each quarter turn. The
 * constructor fills slot 0, and the others are filled when their rotation is first drawn. Upload
 * puts firm triangles before leaves within a slot, and an IndexList remembers both runs, so a draw
 * is one instanced call over a contiguous range.
 */
using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// A mesh on the GPU, its firm triangles before its leaves. The camera never turns, so an axis-aligned model only needs its
/// camera-facing triangles: there is one more list of indices for each of the four rotations.
/// </summary>
sealed unsafe class MeshBuffer : IDisposable
{
    const int Ways = 4;

    readonly Mesh mesh;
    readonly uint vertexArray, vertexBuffer, indexBuffer;
    readonly IndexList all;
    readonly IndexList?[] facing = new IndexList?[Ways];

    public MeshBuffer(Mesh mesh)
    {
        this.mesh = mesh;
        vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        fixed (MeshVertex* corners = mesh.Vertices)
            vertexBuffer = Rlgl.LoadVertexBuffer(corners, mesh.Vertices.Length * MeshVertex.Size, false);
        VertexField.Describe(VertexField.OfCorner, MeshVertex.Size);
        // Every slot has room for the whole mesh, so a shorter facing list can't reach into the
        // next one. With 300 indices, slot 2 starts at index 600.
        indexBuffer = Rlgl.LoadVertexBufferElement(null, mesh.Indices.Length * (1 + Ways) * sizeof(ushort), false);
        all = Upload(mesh.Indices, slot: 0);
        Rlgl.DisableVertexArray();
    }

    public bool Has(MeshPart part) => all.RangeOf(part).Count > 0;

    /// <summary>Draws instances whole.</summary>
    public void Draw<T>(InstanceBuffer<T> copies) where T : unmanaged => Draw(copies, (0, mesh.Indices.Length));

    /// <summary>Draws a part of the instances, without the triangles that their rotation never shows.</summary>
    public void Draw(InstanceBuffer<Placement> copies, MeshPart part, int? quarterTurns)
    {
        // A rotation's list is built once and kept; without a rotation, the whole mesh is used.
        // The number indexes the array, so it must be 0 to 3.
        if (copies.Count > 0)
            Draw(copies, (quarterTurns is { } way ? facing[way] ??= UploadFacing(way) : all).RangeOf(part));
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(vertexArray);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
    }

    void Draw<T>(InstanceBuffer<T> copies, (int First, int Count) indices) where T : unmanaged
    {
        if (copies.Count == 0)
            return;
        Rlgl.EnableVertexArray(vertexArray);
        copies.Bind();
        Rlgl.DrawVertexArrayElementsInstanced(indices.First, indices.Count, null, copies.Count);
        Rlgl.DisableVertexArray();
    }

    IndexList UploadFacing(int way)
    {
        // Turns the eye's direction back by the model's rotation, so that the triangles can be
        // compared with it unturned. For way 1, that is -90 degrees around Y.
        var towardsEye = Vector3.Transform(LotCamera.TowardsEye, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -way * MathF.PI / 2));
        var (sorted, count) = mesh.SortedTowards(towardsEye);
        Rlgl.EnableVertexArray(vertexArray);
        return Upload(sorted.AsSpan(0, count), slot: 1 + way);
    }

    /// <summary>The vertex array must be bound.</summary>
    IndexList Upload(ReadOnlySpan<ushort> triangles, int slot)
    {
        List<ushort> firm = new(triangles.Length), leaves = [];
        // One leaf corner is enough to put the whole triangle among the leaves.
        for (var i = 0; i < triangles.Length; i += 3)
            (IsLeaf(triangles[i]) || IsLeaf(triangles[i + 1]) || IsLeaf(triangles[i + 2]) ? leaves : firm).AddRange(triangles.Slice(i, 3));
        var list = new IndexList(slot * mesh.Indices.Length, firm.Count, leaves.Count);
        // The offset is in bytes, while an IndexList counts in indices.
        fixed (ushort* indices = (ushort[])[.. firm, .. leaves])
            Rlgl.UpdateVertexBufferElements(indexBuffer, indices, triangles.Length * sizeof(ushort), list.First * sizeof(ushort));
        return list;
    }

    bool IsLeaf(ushort corner) => mesh.Vertices[corner].Surface == (byte)Surface.Leaf;

    readonly record struct IndexList(int First, int Firm, int Leaves)
    {
        /// <summary>
        /// With First 300, Firm 90 and Leaves 60, the firm part is (300, 90) and the leaves are
        /// (390, 60).
        /// </summary>
        public (int First, int Count) RangeOf(MeshPart part) => part == MeshPart.Firm ? (First, Firm) : (First + Firm, Leaves);
    }
}
