using System.Numerics;

namespace Orvanta.Engine;

/// <summary>One copy of a model with every corner where it stands on the lot.</summary>
sealed class PlacedMesh
{
    readonly Vector3[] positions, normals, colours;

    PlacedMesh(Mesh mesh, Vector3 foot, LightSource light)
    {
        Mesh = mesh;
        Foot = foot;
        Light = light;
        positions = new Vector3[mesh.Vertices.Length];
        normals = new Vector3[mesh.Vertices.Length];
        colours = new Vector3[mesh.Vertices.Length];
    }

    public Mesh Mesh { get; }

    public Vector3 Foot { get; }

    public LightSource Light { get; }

    public ReadOnlySpan<Vector3> Positions => positions;

    public ReadOnlySpan<Vector3> Normals => normals;

    public ReadOnlySpan<Vector3> Colours => colours;

    public static PlacedMesh Of(Mesh mesh, Placement place, LightSource light)
    {
        var placed = new PlacedMesh(mesh, place.Position, light);
        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            var corner = mesh.Vertices[i];
            placed.positions[i] = place.Move(corner.Position);
            placed.normals[i] = place.MoveNormal(corner.Normal);
            placed.colours[i] = corner.Colour * place.Shade;
        }

        return placed;
    }

    public static PlacedMesh Of(Mesh body, in FigureInstance figure)
    {
        var placed = new PlacedMesh(body, figure.Position, LightSource.Feet);
        for (var i = 0; i < body.Vertices.Length; i++)
        {
            (placed.positions[i], placed.normals[i]) = figure.Move(body.Vertices[i]);
            placed.colours[i] = figure.ColourOf(body.Vertices[i]);
        }

        return placed;
    }
}
