/*
 * Builds the comic city set on the caller's MeshBuilder. Build paints rays and a skyline, then
 * adds the lettered burst and two roofs with a water tank and a vent. Level 2 adds the signal lamp
 * with its sign on the side wall, level 3 a broken wall and a crate. AddRoofTop serves both
 * buildings, with sizes from its caller; props on the roofs carry fixed heights, so they don't
 * follow when a building changes.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The roofs of a comic city, where help always comes from above.</summary>
static class SuperHeroesScenery
{
    public static void Build(MeshBuilder mesh, int level)
    {
        AddRays(mesh);
        mesh.PaintSkyline(0x5A6FC8, 0xFFE27A, 5, 3.8f);
        AddBurst(mesh);
        AddRoofTop(mesh, -3.4f, -4.2f, 3.6f, 2.4f, Coral);
        AddWaterTank(mesh);
        AddRoofTop(mesh, 4.9f, -4.3f, 2.8f, 1.5f, Teal);
        mesh.Vent(4.4f, 1.7f, -4.1f);
        if (level >= 2)
            AddSignalLamp(mesh);
        if (level < 3)
            return;
        AddBrokenWall(mesh);
        mesh.Crate(6, 0, 1.7f, .9f, 20, Gold);
    }

    static void AddRays(MeshBuilder mesh)
    {
        for (var i = 0; i < 5; i++)
        {
            // Rays fan out from (0, 1) to the top edge, each 1.3 wide and 2.9 after the last,
            // which leaves gaps of 1.6.
            var left = -6.6f + i * 2.9f;
            mesh.Cutout(Shapes.Polygon(0, 1, left, 7, left + 1.3f, 7), ((Paint)0x6FAEF2).On(Surface.Scenery));
        }
    }

    static void AddBurst(MeshBuilder mesh)
    {
        using var place = mesh.At(2, 4.8f, -5.7f, roll: 6);
        mesh.Plate(Shapes.Star(10, 2.3f, 1.5f), .15f, Red, Plum);
        // The yellow star lies on the red one's .15 thickness. Its frame closes before the text,
        // whose .24 therefore counts from the back of the burst: .15 + .08 + .01.
        using (mesh.At(0, 0, .15f))
            mesh.Plate(Shapes.Star(10, 1.9f, 1.25f), .08f, 0xFFE04A, Amber);
        using var text = mesh.At(0, -.42f, .24f, roll: 5);
        mesh.Letters("POW!", .85f, .1f, Red, Plum, room: 2.3f);
    }

    static void AddRoofTop(MeshBuilder mesh, float x, float z, float width, float height, Paint trim)
    {
        using var place = mesh.At(x, 0, z);
        mesh.Box(default, new(width, height, 2.6f), Peach, .1f, Sand);
        mesh.Parapet(height - .1f, 0, width + .2f, 2.8f, trim);
        using var wall = mesh.At(0, 0, 1.3f);
        // Window sizes follow the building: at height 2.4 they start at .84 and are .96 tall.
        mesh.WindowRow(3, height * .35f, width * .62f, .6f, height * .4f, White, hasSill: false);
    }

    static void AddWaterTank(MeshBuilder mesh)
    {
        // 2.4 is the height of the first roof, so move the tank when that building changes.
        using var place = mesh.At(-3.9f, 2.4f, -4.4f);
        foreach (var side in Sides)
            mesh.Box(new(side * .55f, 0, 0), new(.14f, .7f, 1), Ink, .02f);
        mesh.Cylinder(new(0, .6f, 0), .85f, 1.3f, Wood, caps: Caps.None);
        // A top radius of 0 makes a cone. It is wider than the tank and starts .05 below its rim,
        // covering the open end.
        mesh.Cylinder(new(0, 1.85f, 0), 1, .7f, DarkWood, 0);
    }

    static void AddSignalLamp(MeshBuilder mesh)
    {
        mesh.SkyLight(-5.9f, 0, -.8f, 40, Plum);
        Paint beam = ((Paint)0xFFF3B0).On(Surface.Glow);
        using (mesh.OnSideWall(1))
            mesh.Plate(Shapes.Disc(-.6f, 4.9f, 1.15f), .04f, beam);
        using (mesh.OnSideWall(2))
        {
            // Same centre as the disc of light, so the star stays in the middle of the beam.
            using var star = mesh.At(-.6f, 4.9f, 0);
            mesh.Plate(Shapes.Star(5, .85f, .36f), .05f, Plum);
        }
    }

    static void AddBrokenWall(MeshBuilder mesh)
    {
        // Three bricks to a row; i / 3 is integer division and gives the row. Brick 4 is column 1
        // of row 1: x 1.95, y .4. Odd bricks stand .2 further forward, for an uneven wall.
        for (var i = 0; i < 6; i++)
            mesh.Box(new(1.2f + i % 3 * .75f, i / 3 * .4f, -2.6f + i % 2 * .2f), new(.7f, .38f, .5f), Brick.Lift(i % 3 * .12f), .05f);
        mesh.Ball(new(.2f, .3f, -2.2f), new Vector3(.45f, .35f, .4f), Rock, sides: 6, rings: 4, lumps: .2f);
    }
}
