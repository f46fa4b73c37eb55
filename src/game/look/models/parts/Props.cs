/*
 * Adds loose props to a mesh, from crates and barrels to clouds and boulders. Most methods open a
 * transform at the given place, model the prop around its own origin and drop the transform on
 * return, so nothing leaks into what the caller adds next. Parasol takes no position and stands at
 * the caller's current origin. Where a paint is optional, null selects a default color.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Small things that stand about.</summary>
static class Props
{
    public static void Crate(this MeshBuilder mesh, float x, float y, float z, float size, float yaw = 0, Paint? paint = null)
    {
        var wood = paint ?? Wood;
        using var place = mesh.At(x, y, z, yaw);
        mesh.Box(default, new(size), wood, .03f);
        for (var side = 0; side < 4; side++)
        {
            using var face = mesh.At(0, 0, 0, side * 90);
            // Two slats per side, .025 in front of the box. The upper one starts at .86 of the
            // size and is .14 high, so it ends level with the top.
            mesh.Panel(0, 0, size / 2 + .025f, size, size * .14f, wood.Lift(.25f));
            mesh.Panel(0, size * .86f, size / 2 + .025f, size, size * .14f, wood.Lift(.25f));
        }
    }

    public static void Barrel(this MeshBuilder mesh, float x, float y, float z, float scale = 1, Paint? paint = null)
    {
        using var place = mesh.At(x, y, z, scale: scale);
        var wood = paint ?? Wood;
        // The belly comes from two cones that meet at height .55 with radius .53. The lower one
        // needs no caps: its top is covered by the upper cone.
        mesh.Cylinder(default, .44f, .55f, wood, .53f, sides: 10, caps: Caps.None);
        mesh.Cylinder(new(0, .55f, 0), .53f, .55f, wood, .44f, wood.Dim(.25f), 10);
        // The hoops are wider than the wood at their height, about .48 to .5, or they would vanish
        // inside it.
        mesh.Cylinder(new(0, .24f, 0), .52f, .1f, Ink, .53f, sides: 10, caps: Caps.None);
        mesh.Cylinder(new(0, .76f, 0), .54f, .1f, Ink, .52f, sides: 10, caps: Caps.None);
    }

    /// <summary>Keeps people away from a building site, or the dead from the living.</summary>
    public static void Barrier(this MeshBuilder mesh, float x, float z, float yaw = 0)
    {
        using var place = mesh.At(x, 0, z, yaw);
        mesh.Box(new(0, .6f, 0), new(2.6f, .42f, .1f), White, .02f);
        for (var stripe = 0; stripe < 4; stripe++)
        {
            // Stripes start at -1.2, -.54, .12 and .78. The last leans out to 1.28, just within
            // the board's half width of 1.3.
            var left = -1.2f + stripe * .66f;
            mesh.Quad(new(left, .62f, .06f), new(left + .3f, .62f, .06f), new(left + .5f, 1, .06f), new(left + .2f, 1, .06f), Coral);
        }

        foreach (var side in Sides)
            mesh.Box(new(side, 0, 0), new(.1f, .95f, .5f), Ink, .02f);
    }

    /// <summary>Striped cloth on a pole.</summary>
    public static void Parasol(this MeshBuilder mesh, float height, float radius, Paint cloth, Paint stripe)
    {
        const int panels = 8;
        // Half a side of an octagon whose sides lie at the radius from the pole: about .83 for a
        // radius of 2. This makes neighboring panels meet edge to edge.
        var half = MathF.Tan(MathF.PI / panels) * radius;
        mesh.Cylinder(default, .05f, height, White, sides: 6, caps: Caps.None);
        mesh.Ball(new(0, height, 0), .1f, Gold, sides: 6, rings: 4);
        for (var panel = 0; panel < panels; panel++)
        {
            using var slice = mesh.At(0, height, 0, panel * 360f / panels);
            var paint = panel % 2 == 0 ? cloth : stripe;
            Vector3 left = new(-half, -radius * .4f, radius), right = left with { X = half };
            mesh.Triangle(left, right, default, paint);
            // The same triangle in reverse order gives the cloth an underside, darker than the
            // top.
            mesh.Triangle(right, left, default, paint.Dim(.25f));
        }
    }

    /// <summary>A clipped bush in a clay pot.</summary>
    public static void Pot(this MeshBuilder mesh, float x, float z, float scale = 1, Paint? leaf = null)
    {
        var green = (leaf ?? DarkLeaf).On(Surface.Leaf);
        using var place = mesh.At(x, 0, z, scale: scale);
        mesh.Cylinder(default, .42f, .7f, Coral.Mix(Peach, .35f), .55f, Dirt.Dim(.4f), 8);
        // The bush reaches below the pot's rim at .7, so no gap shows between them.
        mesh.Ball(new(0, 1.15f, 0), new Vector3(.68f, .72f, .68f), green, green.Lift(.18f), 8, 5, lumps: .16f);
    }

    public static void Cloud(this MeshBuilder mesh, float x, float y, float z, float size, Paint paint)
    {
        // Scaling the whole transform by size keeps the three puffs overlapping in the same
        // proportions.
        using var place = mesh.At(x, y, z, scale: size);
        mesh.Ball(default, new Vector3(1, .8f, .8f), paint.Dim(.12f), paint, 9, 6);
        mesh.Ball(new(.95f, -.15f, 0), new Vector3(.7f, .6f, .65f), paint.Dim(.12f), paint, 8, 5);
        mesh.Ball(new(-.9f, -.2f, .1f), new Vector3(.62f, .52f, .6f), paint.Dim(.12f), paint, 8, 5);
    }

    /// <summary>
    /// Flattens the stone to .68 of its size in height and .88 in depth. Different seeds give
    /// stones of one size different lumps.
    /// </summary>
    public static void Boulder(this MeshBuilder mesh, float x, float y, float z, float size, Paint paint, int seed = 1) =>
        mesh.Dome(new(x, y, z), new(size, size * .68f, size * .88f), paint, paint.Lift(.25f), 7, 3, .22f, seed);
}
