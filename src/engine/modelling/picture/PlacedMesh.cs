/*
 * Holds the corners of one model or figure after moving, turning and coloring them, so that the
 * shadow maps and the projection share the work. The two Of methods allocate through the private
 * constructor and fill the arrays before handing the object out; nothing here writes to them
 * later, so threads may read it together.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>One copy of a model with every corner where it stands on the lot.</summary>
sealed class PlacedMesh
{
    readonly Vector3[] positions, normals, colors;

    PlacedMesh(Mesh mesh, Vector3 foot, LightSource light)
    {
        Mesh = mesh;
        Foot = foot;
        Light = light;
        // All three arrays keep the order of the mesh's vertices, because its indices are used to
        // look up corners in them.
        positions = new Vector3[mesh.Vertices.Length];
        normals = new Vector3[mesh.Vertices.Length];
        colors = new Vector3[mesh.Vertices.Length];
    }

    public Mesh Mesh { get; }

    public Vector3 Foot { get; }

    public LightSource Light { get; }

    public ReadOnlySpan<Vector3> Positions => positions;

    public ReadOnlySpan<Vector3> Normals => normals;

    public ReadOnlySpan<Vector3> Colors => colors;

    public static PlacedMesh Of(Mesh mesh, Placement place, LightSource light)
    {
        var placed = new PlacedMesh(mesh, place.Position, light);
        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            var corner = mesh.Vertices[i];
            placed.positions[i] = place.Move(corner.Position);
            placed.normals[i] = place.MoveNormal(corner.Normal);
            placed.colors[i] = corner.Color * place.Shade;
        }

        return placed;
    }

    public static PlacedMesh Of(Mesh body, in FigureInstance figure)
    {
        // Feet makes the light be looked up once, at the figure's position, instead of for every
        // pixel.
        var placed = new PlacedMesh(body, figure.Position, LightSource.Feet);
        for (var i = 0; i < body.Vertices.Length; i++)
        {
            (placed.positions[i], placed.normals[i]) = figure.Move(body.Vertices[i]);
            placed.colors[i] = figure.ColorOf(body.Vertices[i]);
        }

        return placed;
    }
}
