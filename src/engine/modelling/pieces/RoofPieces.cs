using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Pitched roofs. They stand on the middle of the walls' upper edge; <c>size</c> is that of the walls and the rise.</summary>
public static class RoofPieces
{
    /// <summary>Two slopes, with the ridge along x and a wall under each end.</summary>
    public static void GableRoof(
        this MeshBuilder mesh, Vector3 foot, Vector3 size, Paint tiles, Paint wall, float overhang = .35f, float thickness = .22f)
    {
        float halfWidth = size.X / 2, halfDepth = size.Z / 2;
        var ridge = foot + new Vector3(0, size.Y, 0);
        foreach (var side in (ReadOnlySpan<int>)[1, -1])
        {
            var end = new Vector3(side * halfWidth, 0, 0);
            var eaves = new Vector3(0, 0, side * halfDepth);
            mesh.Triangle(foot + end + eaves, foot + end - eaves, ridge + end, wall);

            var along = new Vector3(side * (halfWidth + overhang), 0, 0);
            var low = foot + new Vector3(0, -overhang * size.Y / halfDepth, side * (halfDepth + overhang));
            AddSlope(mesh, low - along, low + along, ridge + along, ridge - along, thickness, tiles);
        }
    }

    /// <summary>Four slopes that meet in a ridge along x, or in a point when there is none.</summary>
    public static void HipRoof(
        this MeshBuilder mesh, Vector3 foot, Vector3 size, Paint tiles, float ridge = 0, float overhang = .35f)
    {
        float x = size.X / 2 + overhang, z = size.Z / 2 + overhang;
        Vector3 frontLeft = foot + new Vector3(-x, 0, z), frontRight = foot + new Vector3(x, 0, z);
        Vector3 backLeft = foot + new Vector3(-x, 0, -z), backRight = foot + new Vector3(x, 0, -z);
        Vector3 left = foot + new Vector3(-ridge / 2, size.Y, 0), right = foot + new Vector3(ridge / 2, size.Y, 0);
        var lit = tiles.Lift(.1f);
        mesh.Quad(frontLeft, frontRight, right, left, tiles, lit);
        mesh.Quad(backRight, backLeft, left, right, tiles, lit);
        mesh.Triangle(frontRight, backRight, right, tiles);
        mesh.Triangle(backLeft, frontLeft, left, tiles);
        mesh.Quad(backLeft, backRight, frontRight, frontLeft, tiles.Dim(.3f));
    }

    static void AddSlope(
        MeshBuilder mesh, Vector3 lowStart, Vector3 lowEnd, Vector3 highEnd, Vector3 highStart, float thickness, Paint tiles)
    {
        var up = new Vector3(0, thickness, 0);
        mesh.Quad(lowStart + up, lowEnd + up, highEnd + up, highStart + up, tiles, tiles.Lift(.12f));
        mesh.Quad(lowStart, lowEnd, lowEnd + up, lowStart + up, tiles.Dim(.12f));
        mesh.Quad(highStart, highEnd, lowEnd, lowStart, tiles.Dim(.3f));
        mesh.Quad(lowEnd, highEnd, highEnd + up, lowEnd + up, tiles.Dim(.08f));
        mesh.Quad(highStart, lowStart, lowStart + up, highStart + up, tiles.Dim(.08f));
    }
}
