/*
 * Turns a mesh and its kind into a list of readable faults, where an empty list means a sound
 * model. Of first makes the checks that later ones depend on and returns at once if one fails. The
 * remaining checks, for winding, depth, plot and corner count, add up, so one run can report
 * several faults. The limits come from the small functions at the end, chosen by kind.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Game.Tests;

/// <summary>What can be wrong with a model, said in words.</summary>
static class ModelFaults
{
    const float HalfPlot = CityMeasures.PlotSize / 2;

    public static IEnumerable<string> Of(Mesh mesh, ModelKind kind)
    {
        if (mesh.Indices.Length == 0)
            return ["is empty"];

        List<string> faults = [];
        // Must come before InsideOut, which uses the indices to look up vertices without checking
        // them.
        if (mesh.Indices.ContainsAnyExceptInRange((ushort)0, (ushort)(mesh.Vertices.Length - 1)))
            return ["has an index out of range"];
        foreach (var corner in mesh.Vertices)
        {
            // One test covers three coordinates, since a NaN or infinity in any of them makes the
            // squared length non-finite.
            if (!float.IsFinite(corner.Position.LengthSquared()))
                return ["has a corner that is nowhere"];
            if (corner.Normal.Length() is < .95f or > 1.05f)
                return [$"has a broken normal at {corner.Position:F2}"];
        }

        faults.AddRange(InsideOut(mesh));
        if (mesh.Min.Y < LowestPoint(kind))
            faults.Add($"stands {-mesh.Min.Y:F2} m below the ground");
        if (StaysOnPlot(kind) && (mesh.Max.X > HalfPlot || mesh.Max.Z > HalfPlot || mesh.Min.X < -HalfPlot || mesh.Min.Z < -HalfPlot))
            faults.Add($"exceeds its plot: {mesh.Min:F1} to {mesh.Max:F1}");
        if (mesh.Vertices.Length > MostCorners(kind))
            faults.Add($"has {mesh.Vertices.Length} corners, {MostCorners(kind)} are allowed");
        return faults;
    }

    /// <summary>A triangle whose winding contradicts its corners' normals is invisible from where it should be seen.</summary>
    static IEnumerable<string> InsideOut(Mesh mesh)
    {
        // Three indices in a row make one triangle. The search stops at the first bad one, so a
        // mesh reports at most one such fault.
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            MeshVertex a = mesh.Vertices[mesh.Indices[i]], b = mesh.Vertices[mesh.Indices[i + 1]], c = mesh.Vertices[mesh.Indices[i + 2]];
            var facing = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
            // The cross product points to the side from which a, b, c run counterclockwise. The
            // margin of -.1 tolerates triangles nearly at right angles to their normals, and one
            // without area gives NaN, which compares as false.
            if (Vector3.Dot(Vector3.Normalize(facing), a.Normal + b.Normal + c.Normal) < -.1f)
                return [$"is inside out at {a.Position:F2}"];
        }

        return [];
    }

    static bool StaysOnPlot(ModelKind kind) => kind is ModelKind.Building or ModelKind.Headquarters or ModelKind.Scenery;

    static float LowestPoint(ModelKind kind) => kind == ModelKind.Ground ? -.5f : -.1f;

    static int MostCorners(ModelKind kind) => kind switch
    {
        ModelKind.Headquarters => 7000,
        ModelKind.Building or ModelKind.Scenery or ModelKind.Landmark => 2900,
        ModelKind.Ground => 3000,
        ModelKind.Person => 400,
        ModelKind.DistantPerson => 85,
        _ => 900,
    };
}
