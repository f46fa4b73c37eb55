/*
 * Builds a haunted hillside with a crooked house, graves and floating ghosts. Build lays the moon,
 * ridge, house, tree, two graves and one ghost first; level 2 brings another ghost, a grave and a
 * fence, and level 3 a last ghost and three pumpkins. House and ghosts are modelled around their
 * own origins, while fence and pumpkins are given in scene coordinates. The candle paint is shared
 * by the house windows and the pumpkin faces.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The crooked house on the hill, and who lives there.</summary>
static class GhostScenery
{
    static readonly Paint house = 0x8A6BB8, candle = ((Paint)0xFFD65C).On(Surface.Glow);

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintMoon(4, 5, 1.3f, 0xFFF2C0);
        mesh.PaintRidge(0x54407F, 2, 1.2f, 1.9f, 1.4f, 2.3f, 1.5f, 1.1f, 1.8f, 1.3f);
        AddHouse(mesh);
        mesh.BareTree(4.6f, -4.4f, 1.1f, 0x5A4472);
        mesh.Gravestone(3.2f, -1.9f, 6);
        mesh.Gravestone(5.2f, -1.4f, -8, isCross: true);
        AddGhost(mesh, 1.8f, 1.1f, -3.4f, .9f);
        if (level >= 2)
        {
            AddGhost(mesh, -5.9f, 2.4f, -2.2f, .7f);
            mesh.Gravestone(6.2f, .4f, 9);
            AddFence(mesh);
        }

        if (level < 3)
            return;
        AddGhost(mesh, 6.1f, 3.3f, -3.2f, .8f);
        // A collection expression has no type of its own, so foreach needs the cast. The pumpkin
        // right of centre goes further back, to -2.6, than the two on the left.
        foreach (var x in (ReadOnlySpan<float>)[-5.6f, -4.4f, 1.3f])
            AddPumpkin(mesh, x, x > 0 ? -2.6f : -1.4f);
    }

    static void AddHouse(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.5f, 0, -4.7f);
        mesh.HouseFront(
            Shapes.Polygon(-2.7f, 0, 2.5f, 0, 2.7f, 3.3f, 1.2f, 3.5f, 1.3f, 5, -1.3f, 5.1f, -1.2f, 3.6f, -2.9f, 3.4f), house);
        // The roof pieces start .1 behind the house origin and are .55 thick, so they reach .45
        // and overhang the door and windows at .31. The block ends that shift before the wall
        // placement opens.
        using (mesh.At(0, 0, -.1f))
        {
            mesh.Plate(Shapes.Polygon(-1.8f, 4.9f, 1.7f, 4.8f, .2f, 7.1f), .55f, Plum, Ink, hasBack: true);
            mesh.Plate(Shapes.Polygon(-3.4f, 3.2f, -1.1f, 3.4f, -1.2f, 4.3f, -2.5f, 4.2f), .55f, Plum, Ink);
            mesh.Plate(Shapes.Polygon(1.1f, 3.3f, 3.2f, 3.1f, 2.4f, 4.2f, 1.1f, 4.2f), .55f, Plum, Ink);
        }

        using var wall = mesh.At(0, 0, .31f);
        mesh.Plate(Shapes.Doorway(1.3f, 2.2f), .04f, Ink);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.8f, 1.6f), (1.7f, 1.5f), (0, 3.3f)])
        {
            // Roll follows the side offset, so windows lean with the house: -1.8 gives -5.4
            // degrees, 1.7 gives 5.1 and the middle one stays upright. The scope ends on each
            // pass, so the tilts do not add up.
            using var window = mesh.At(x, y, 0, roll: x * 3);
            mesh.Plate(Shapes.Doorway(.95f, 1.3f), .05f, Plum);
            // The frame is .05 thick, the lit pane sits at .06 and the bar across it at .07; that
            // order keeps all three visible.
            mesh.Panel(0, .12f, .06f, .7f, .85f, candle);
            mesh.Panel(0, .12f, .07f, .08f, .85f, Plum);
        }
    }

    static void AddGhost(MeshBuilder mesh, float x, float y, float z, float scale)
    {
        using var place = mesh.At(x, y, z, 20, scale: scale);
        Paint sheet = 0xF4F0FF;
        // The sheet narrows from .85 to .6 at height 1.2, exactly where the dome of radius .6
        // begins, so the two must change together.
        mesh.Cylinder(default, .85f, 1.2f, sheet.Dim(.12f), .6f, sides: 9, caps: Caps.None);
        mesh.Dome(new(0, 1.2f, 0), new(.6f, .65f, .6f), sheet, sides: 9);
        foreach (var side in Sides)
        {
            mesh.Ball(new(side * .75f, .95f, .15f), new Vector3(.3f, .18f, .18f), sheet, sides: 6, rings: 4);
            mesh.Ball(new(side * .2f, 1.35f, .52f), new Vector3(.1f, .15f, .08f), Ink, sides: 6, rings: 4);
        }
    }

    static void AddFence(MeshBuilder mesh)
    {
        // Posts run from 1.2 to 6 and alternate between 1.3 and 1.5 tall. The rail spans .9 to
        // 6.3, so it sticks out .3 at both ends.
        for (var i = 0; i < 7; i++)
            mesh.Box(new(1.2f + i * .8f, 0, -5.6f), new(.14f, 1.3f + i % 2 * .2f, .1f), Ink, .03f);
        mesh.Box(new(3.6f, .8f, -5.6f), new(5.4f, .1f, .08f), Ink, .02f);
    }

    static void AddPumpkin(MeshBuilder mesh, float x, float z)
    {
        mesh.Ball(new(x, .4f, z), new Vector3(.5f, .42f, .5f), Amber.Dim(.1f), Amber, 9, 5);
        mesh.Cylinder(new(x, .78f, z), .07f, .2f, Leaf, sides: 5);
        // The face is flat and sits at z + .5, the ball's front radius, so resizing the pumpkin
        // means moving it.
        foreach (var side in Sides)
            mesh.Panel(x + side * .17f, .42f, z + .5f, .14f, .12f, candle);
        mesh.Panel(x, .22f, z + .5f, .4f, .1f, candle);
    }
}
