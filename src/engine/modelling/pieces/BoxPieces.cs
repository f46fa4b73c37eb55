using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Boxes with rounded edges, what most of the studio is built of.</summary>
public static class BoxPieces
{
    const int X = 0, Y = 1, Z = 2;

    /// <summary>
    /// A box standing on the middle of its foot. The bevel costs no corner: each of the 24 is pulled in, keeps the normal
    /// of its face, and narrow faces blend between them. Nobody looks from below, so the underside is left out.
    /// </summary>
    public static void Box(
        this MeshBuilder mesh, Vector3 foot, Vector3 size, Paint paint, float bevel = .06f,
        Paint? top = null, Paint? low = null, bool underside = false)
    {
        bevel = MathF.Min(bevel, MathF.Min(size.X, MathF.Min(size.Y, size.Z)) * .45f);
        Span<int> corners = stackalloc int[24];
        for (var corner = 0; corner < 8; corner++)
        {
            var sign = new Vector3(SignOf(corner, X), SignOf(corner, Y), SignOf(corner, Z));
            var outer = size / 2;
            var inner = outer - new Vector3(bevel);
            var center = foot + new Vector3(0, outer.Y, 0);
            var side = sign.Y > 0 ? paint : low ?? paint;
            var lid = sign.Y > 0 ? top ?? paint : side;
            corners[corner * 3 + X] = mesh.Add(center + sign * inner with { X = outer.X }, sign * Vector3.UnitX, side);
            corners[corner * 3 + Y] = mesh.Add(center + sign * inner with { Y = outer.Y }, sign * Vector3.UnitY, lid);
            corners[corner * 3 + Z] = mesh.Add(center + sign * inner with { Z = outer.Z }, sign * Vector3.UnitZ, side);
        }

        AddFaces(mesh, corners, underside);
        if (bevel <= 0)
            return;
        AddEdges(mesh, corners, underside);
        AddTips(mesh, corners, underside);
    }

    // Corner numbers have one bit for each axis: set on the far side of x, y, z.
    static float SignOf(int corner, int axis) => (corner >> axis & 1) == 0 ? -1 : 1;

    static bool IsLow(int corner) => (corner & 1 << Y) == 0;

    static void AddFaces(MeshBuilder mesh, ReadOnlySpan<int> corners, bool underside)
    {
        for (var axis = X; axis <= Z; axis++)
        {
            int across = 1 << (axis + 1) % 3, along = 1 << (axis + 2) % 3;
            foreach (var side in (ReadOnlySpan<int>)[0, 1 << axis])
            {
                if (axis == Y && side == 0 && !underside)
                    continue;
                mesh.Patch(
                    corners[side * 3 + axis], corners[(side | across) * 3 + axis],
                    corners[(side | across | along) * 3 + axis], corners[(side | along) * 3 + axis]);
            }
        }
    }

    static void AddEdges(MeshBuilder mesh, ReadOnlySpan<int> corners, bool underside)
    {
        for (var axis = X; axis <= Z; axis++)
        {
            int one = (axis + 1) % 3, other = (axis + 2) % 3;
            for (var start = 0; start < 8; start++)
            {
                var end = start | 1 << axis;
                if (start == end || axis != Y && IsLow(start) && !underside)
                    continue;
                mesh.Patch(
                    corners[start * 3 + one], corners[end * 3 + one], corners[end * 3 + other], corners[start * 3 + other]);
            }
        }
    }

    static void AddTips(MeshBuilder mesh, ReadOnlySpan<int> corners, bool underside)
    {
        for (var corner = 0; corner < 8; corner++)
        {
            if (IsLow(corner) && !underside)
                continue;
            int x = corners[corner * 3 + X], y = corners[corner * 3 + Y], z = corners[corner * 3 + Z];
            mesh.Patch(x, y, z, z);
        }
    }
}
