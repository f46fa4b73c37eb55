using System.Numerics;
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
            mesh.Panel(0, 0, size / 2 + .025f, size, size * .14f, wood.Lift(.25f));
            mesh.Panel(0, size * .86f, size / 2 + .025f, size, size * .14f, wood.Lift(.25f));
        }
    }

    public static void Barrel(this MeshBuilder mesh, float x, float y, float z, float scale = 1, Paint? paint = null)
    {
        using var place = mesh.At(x, y, z, scale: scale);
        var wood = paint ?? Wood;
        mesh.Cylinder(default, .44f, .55f, wood, .53f, sides: 10, caps: Caps.None);
        mesh.Cylinder(new(0, .55f, 0), .53f, .55f, wood, .44f, wood.Dim(.25f), 10);
        mesh.Cylinder(new(0, .24f, 0), .52f, .1f, Ink, .53f, sides: 10, caps: Caps.None);
        mesh.Cylinder(new(0, .76f, 0), .54f, .1f, Ink, .52f, sides: 10, caps: Caps.None);
    }

    /// <summary>A clipped bush in a clay pot.</summary>
    public static void Pot(this MeshBuilder mesh, float x, float z, float scale = 1, Paint? leaf = null)
    {
        var green = (leaf ?? DarkLeaf).On(Surface.Leaf);
        using var place = mesh.At(x, 0, z, scale: scale);
        mesh.Cylinder(default, .42f, .7f, Coral.Mix(Peach, .35f), .55f, Dirt.Dim(.4f), 8);
        mesh.Ball(new(0, 1.15f, 0), new Vector3(.68f, .72f, .68f), green, green.Lift(.18f), 8, 5, lumps: .16f);
    }

    public static void Cloud(this MeshBuilder mesh, float x, float y, float z, float size, Paint paint)
    {
        using var place = mesh.At(x, y, z, scale: size);
        mesh.Ball(default, new Vector3(1, .8f, .8f), paint.Dim(.12f), paint, 9, 6);
        mesh.Ball(new(.95f, -.15f, 0), new Vector3(.7f, .6f, .65f), paint.Dim(.12f), paint, 8, 5);
        mesh.Ball(new(-.9f, -.2f, .1f), new Vector3(.62f, .52f, .6f), paint.Dim(.12f), paint, 8, 5);
    }

    public static void Boulder(this MeshBuilder mesh, float x, float y, float z, float size, Paint paint, int seed = 1) =>
        mesh.Dome(new(x, y, z), new(size, size * .68f, size * .88f), paint, paint.Lift(.25f), 7, 3, .22f, seed);
}
