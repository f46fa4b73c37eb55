/*
 * Builds round solids from rows of vertices around the y axis, joined by triangles that face
 * outwards. Cylinder lays two rows and closes them with AddLid, while both Ball methods and Dome
 * hand over to AddGlobe, which stacks rows from a lowest latitude up to the pole. All directions
 * come from Around, so corners with the same step line up between rows. A row has one vertex more
 * than it has sides: the last repeats the place of the first, and no index has to wrap.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Cylinders, cones, balls and domes.</summary>
public static class RoundPieces
{
    /// <summary>An upright cylinder, or a cone when <paramref name="topRadius"/> differs. The rim softens its upper edge.</summary>
    public static void Cylinder(
        this MeshBuilder mesh, Vector3 foot, float radius, float height, Paint paint, float? topRadius = null,
        Paint? top = null, int sides = 12, float rim = 0, Caps caps = Caps.Top)
    {
        var upper = topRadius ?? radius;
        // Tilts the normals to stand square on a sloping wall: radius 2 below, 1 above and height
        // 2 give .5, and (1, .5) is square to the wall's direction (-1, 2). The sum with outwards
        // is longer than 1 on a cone.
        var slope = new Vector3(0, (radius - upper) / height, 0);
        Span<int> low = stackalloc int[sides + 1], high = stackalloc int[sides + 1];
        for (var i = 0; i <= sides; i++)
        {
            var outwards = Around(i, sides);
            low[i] = mesh.Add(foot + outwards * radius, outwards + slope, paint);
            high[i] = mesh.Add(foot + outwards * upper + new Vector3(0, height - rim, 0), outwards + slope, paint);
        }

        for (var i = 0; i < sides; i++)
        {
            mesh.Triangle(low[i], high[i], high[i + 1]);
            mesh.Triangle(low[i], high[i + 1], low[i + 1]);
        }

        if (caps.HasFlag(Caps.Bottom))
            AddLid(mesh, foot, radius, -1, paint, sides);
        if (!caps.HasFlag(Caps.Top) || upper <= 0)
            return;

        // The lid has vertices of its own because its normals point straight up. With radius 1,
        // height 2 and rim .1 the wall ends at 1.9 and the lid, .9 wide from its middle, lies at
        // 2; the patches bridge that slant using the vertices of both.
        var edge = AddLid(mesh, foot + new Vector3(0, height, 0), upper - rim, 1, top ?? paint, sides);
        for (var i = 0; rim > 0 && i < sides; i++)
            mesh.Patch(high[i], high[i + 1], edge + i + 1, edge + i);
    }

    public static void Ball(
        this MeshBuilder mesh, Vector3 center, float radius, Paint paint, Paint? top = null, int sides = 10, int rings = 6) =>
        mesh.Ball(center, new Vector3(radius), paint, top, sides, rings);

    /// <summary>An egg with its own radius along each axis. Lumps make it a bush or a boulder.</summary>
    public static void Ball(
        this MeshBuilder mesh, Vector3 center, Vector3 radii, Paint paint, Paint? top = null, int sides = 10, int rings = 6,
        float lumps = 0, int seed = 1) =>
        AddGlobe(mesh, center, radii, -MathF.PI / 2, paint, top ?? paint, sides, rings, lumps, seed);

    /// <summary>The upper half of a ball.</summary>
    public static void Dome(
        this MeshBuilder mesh, Vector3 foot, Vector3 radii, Paint paint, Paint? top = null, int sides = 10, int rings = 4,
        float lumps = 0, int seed = 1) =>
        AddGlobe(mesh, foot, radii, 0, paint, top ?? paint, sides, rings, lumps, seed);

    static void AddGlobe(
        MeshBuilder mesh, Vector3 center, Vector3 radii, float lowestLatitude, Paint paint, Paint top,
        int sides, int rings, float lumps, int seed)
    {
        // The same seed gives the same lumps each time.
        var random = new Random(seed);
        var first = mesh.VertexCount;
        for (var ring = 0; ring <= rings; ring++)
        {
            var latitude = float.Lerp(lowestLatitude, MathF.PI / 2, ring / (float)rings);
            // The first and last rows stay smooth: corners that meet in a pole would be torn
            // apart, and the foot of a dome would become uneven.
            var isRagged = ring > 0 && ring < rings;
            var seam = 0f;
            for (var side = 0; side <= sides; side++)
            {
                var lump = isRagged ? (random.NextSingle() - .5f) * lumps : 0;
                // Keeps the first corner's lump for the last one, which shares its place; a
                // different lump would open a gap along the seam.
                seam = side == 0 ? lump : seam;
                // Every other ring is turned by half a side, which makes the triangles even.
                var outwards = Around(side + (ring & 1) / 2f, sides) * MathF.Cos(latitude) + new Vector3(0, MathF.Sin(latitude), 0);
                var stretch = 1 + (side == sides ? seam : lump);
                // Dividing by the radii gives the normal of an egg: it leans towards the shorter
                // axes. The color amount runs from 0 at the lowest point of a ball to 1 at the
                // top, so a dome starts at .5.
                mesh.Add(center + outwards * radii * stretch, outwards / radii, paint.Mix(top, Math.Clamp(outwards.Y / 2 + .5f, 0, 1)));
            }
        }

        for (var ring = 0; ring < rings; ring++)
        {
            for (var side = 0; side < sides; side++)
            {
                int a = first + ring * (sides + 1) + side, b = a + 1, above = a + sides + 1, aboveNext = above + 1;
                // The diagonal follows the half turn. Above an even row, above sits midway between
                // a and b; above an odd row, aboveNext does. Picking that corner keeps the
                // triangle on a and b symmetric.
                var leansBack = (ring & 1) == 0;
                mesh.Triangle(a, above, leansBack ? b : aboveNext);
                mesh.Triangle(leansBack ? b : a, leansBack ? above : aboveNext, leansBack ? aboveNext : b);
            }
        }
    }

    /// <summary>A flat disc that looks up or down; returns the number of the first corner of its edge.</summary>
    static int AddLid(MeshBuilder mesh, Vector3 center, float radius, int facing, Paint paint, int sides)
    {
        var normal = new Vector3(0, facing, 0);
        var middle = mesh.Add(center, normal, paint);
        for (var i = 0; i <= sides; i++)
            mesh.Add(center + Around(i, sides) * radius, normal, paint);
        // Around runs clockwise seen from above, so a lid that looks up takes its corners in
        // reverse order.
        for (var i = 1; i <= sides; i++)
            mesh.Triangle(middle, middle + i + (facing > 0 ? 1 : 0), middle + i + (facing > 0 ? 0 : 1));
        return middle + 1;
    }

    /// <summary>
    /// Starts at +x and turns towards +z: with 4 sides, step 1 gives (0, 0, 1). Steps may be
    /// fractions.
    /// </summary>
    static Vector3 Around(float step, int sides)
    {
        var (sine, cosine) = MathF.SinCos(step * MathF.Tau / sides);
        return new Vector3(cosine, 0, sine);
    }
}
