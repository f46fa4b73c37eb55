/*
 * Builds the beach set on the caller's MeshBuilder. Build paints sun, sea, island and a boat flat,
 * then adds a palm, a parasol, a deck chair and a ball. Level 2 brings surfboards, a second palm
 * and a sand castle, level 3 another parasol and chair in other colours and a bar. AddParasol and
 * AddDeckChair are called as a pair but placed separately, so move both positions together.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>A beach where nobody ever works.</summary>
static class VacationScenery
{
    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.Cutout(Shapes.Disc(-3.2f, 5.2f, 1.1f), ((Paint)0xFFE98A).On(Surface.Glow));
        mesh.PaintRidge(0x3FB6D8, 1, 2.4f, 2.4f, 2.4f);
        mesh.PaintRidge(0x7FDCE4, 2, 1.2f, 1, 1.2f, 1, 1.2f, 1, 1.2f, 1, 1.2f);
        AddIsland(mesh);
        mesh.Palm(-5.2f, -4.2f, .95f);
        AddParasol(mesh, 2.2f, -2.8f, Coral);
        AddDeckChair(mesh, 3.8f, -2.2f, Teal);
        // Height equals radius, so the ball rests on the ground.
        mesh.Ball(new(-2.2f, .42f, -1.8f), .42f, Coral, White, 9);
        if (level >= 2)
        {
            AddSurfboards(mesh);
            mesh.Palm(5.5f, -4.6f, .8f);
            AddSandCastle(mesh);
        }

        if (level < 3)
            return;
        AddParasol(mesh, -3.4f, -3.4f, Gold);
        AddDeckChair(mesh, -2.4f, -3, Magenta);
        AddBar(mesh);
    }

    static void AddIsland(MeshBuilder mesh)
    {
        // The hill's foot at 2.3 lies below the sea's top edge at 2.4, so no gap shows at the
        // horizon.
        mesh.Cutout(Shapes.Drawing("M1.2 2.3 Q3.4 4.4 5.8 2.3 Z"), 0x6FBF6A, 0);
        // One drawing with two closed outlines, the hull and the sail.
        mesh.Cutout(Shapes.Drawing("M-1.4 2.2 L-.2 2.2 L0 2.6 L-1.6 2.6 Z M-.8 2.7 L-.8 4.2 L.2 2.7 Z"), White, 2);
    }

    static void AddParasol(MeshBuilder mesh, float x, float z, Paint cloth)
    {
        using var place = mesh.At(x, 0, z, 0, 6, -8);
        mesh.Parasol(3.2f, 1.8f, cloth, White);
    }

    static void AddDeckChair(MeshBuilder mesh, float x, float z, Paint cloth)
    {
        using var place = mesh.At(x, 0, z, -20);
        mesh.Box(new(0, .35f, .4f), new(.9f, .12f, 1.2f), cloth, .04f);
        // Pitch -32 leans the backrest away from the seat. The block ends the tilt before the legs
        // are added, which must stay upright.
        using (mesh.At(0, .4f, -.2f, pitch: -32))
            mesh.Box(default, new(.9f, 1.2f, .12f), cloth.Lift(.2f), .04f);
        foreach (var side in Sides)
            mesh.Box(new(side * .42f, 0, .3f), new(.08f, .36f, 1.2f), Wood, .02f);
    }

    static void AddSurfboards(MeshBuilder mesh)
    {
        foreach (var (x, paint) in (ReadOnlySpan<(float, Paint)>)[(4.2f, Gold), (5, Magenta)])
        {
            using var place = mesh.At(x, 0, -5.6f, pitch: -8);
            // Centre and half height are both 1.6, so the board's lower tip is at 0 and the
            // frame's tilt turns it about the ground.
            mesh.Plate(Shapes.Oval(0, 1.6f, .38f, 1.6f), .12f, paint, White);
        }
    }

    static void AddSandCastle(MeshBuilder mesh)
    {
        Paint sand = 0xE9C27E;
        using var place = mesh.At(.2f, 0, -4.3f);
        mesh.Cylinder(default, .9f, .5f, sand, .75f, sides: 10);
        // The towers start at .4, inside the base that ends at .5, so they look grown out of it.
        foreach (var side in Sides)
            mesh.Cylinder(new(side * .5f, .4f, .1f), .28f, .6f, sand.Lift(.1f), .24f, sides: 7);
        mesh.Cylinder(new(0, .4f, -.2f), .34f, 1, sand.Lift(.15f), .28f, sides: 8);
        mesh.Flag(0, 1.3f, -.2f, Coral, .7f);
    }

    static void AddBar(MeshBuilder mesh)
    {
        using var place = mesh.At(-6, 0, -.4f, 75);
        mesh.Box(default, new(2.2f, 1, .7f), Wood, .06f, DarkWood);
        mesh.Awning(0, 2.9f, 2.4f, .9f, Coral, White, 6, .5f);
        // The posts end at 2.9, the height given to the awning.
        foreach (var side in Sides)
            mesh.Bar(new(side * 1, 0, 0), new(side * 1, 2.9f, 0), .06f, DarkWood);
        // 1.2 is the counter's height of 1 plus the radius, so both fruits rest on it.
        mesh.Ball(new(-.4f, 1.2f, 0), new Vector3(.2f), Leaf, sides: 6, rings: 4);
        mesh.Ball(new(.3f, 1.2f, .1f), new Vector3(.2f), Amber, sides: 6, rings: 4);
    }
}
