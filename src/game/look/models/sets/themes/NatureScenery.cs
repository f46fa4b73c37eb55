/*
 * Builds a jungle clearing with a stepped temple and a waterfall. Build paints two ridges and adds
 * the temple, waterfall, a palm and two plants; level 2 brings another plant, vines and a boulder,
 * and level 3 an idol and a second palm. Temple, waterfall, plants and idol are built around local
 * origins, while the vines hang at scene coordinates. Stone paint is shared by temple, boulder and
 * idol, and water paint is see-through glass.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Deep in the jungle: a temple, a waterfall and a great many rubber snakes.</summary>
static class NatureScenery
{
    static readonly Paint stone = 0xB9B89A, water = ((Paint)0x8FE3F2).On(Surface.Glass);

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintRidge(0x6FB58C, 0, 4.4f, 5.6f, 4.2f, 5.8f, 4.6f, 5.4f, 4, 5.2f);
        mesh.PaintRidge(0x4F9C6C, 1, 2.6f, 3.6f, 2.4f, 3.8f, 2.8f, 3.4f, 2.2f, 3.6f);
        AddTemple(mesh);
        AddWaterfall(mesh);
        mesh.Palm(-5.8f, -4.6f, 1);
        AddBigLeaf(mesh, 1.1f, -4.9f, 1.2f);
        AddBigLeaf(mesh, -6, -1.4f, .9f);
        if (level >= 2)
        {
            AddBigLeaf(mesh, 6.3f, -1.6f, 1);
            AddVines(mesh);
            mesh.Boulder(2.2f, 0, -2.4f, .6f, stone, 3);
        }

        if (level < 3)
            return;
        AddIdol(mesh);
        mesh.Palm(5.5f, -5, .8f);
    }

    static void AddTemple(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.3f, 0, -4.6f);
        // Four terraces of .8 end at 3.2, where the shrine stands. Width shrinks from 5 to 2.3 and
        // depth from 2.8 to 1.45, and each terrace is lighter than the one beneath.
        for (var step = 0; step < 4; step++)
            mesh.Box(new(0, step * .8f, 0), new(5 - step * .9f, .8f, 2.8f - step * .45f), stone.Lift(step * .1f), .1f);
        mesh.Box(new(0, 3.2f, -.1f), new(1.7f, 1.3f, 1), stone.Lift(.3f), .08f);
        mesh.Box(new(0, 4.4f, -.1f), new(2.1f, .3f, 1.3f), stone, .08f);
        mesh.Panel(0, 3.2f, .42f, .7f, 1, Ink);
        // Each stair is a solid block from the ground, .4 to 2.9 tall. Blocks .3 deep are set .22
        // apart, so they overlap and leave no slits.
        for (var step = 0; step < 6; step++)
            mesh.Box(new(0, 0, 1.75f - step * .22f), new(1.2f, .4f + step * .5f, .3f), Cream.Dim(.05f), .03f);
    }

    static void AddWaterfall(MeshBuilder mesh)
    {
        using var place = mesh.At(4, 0, -5.3f);
        mesh.Plate(Shapes.Polygon(-2, 0, 2.2f, 0, 2, 3, 1.3f, 4.9f, -1, 5.1f, -1.8f, 3), .7f, Rock, Rock.Dim(.2f));
        // The sheet spans .65 to .85 in depth: its back is sunk into the rock, which is .7 thick,
        // and the white streaks at .87 lie just in front.
        mesh.Box(new(0, .1f, .75f), new(1.2f, 4.9f, .2f), water, .08f);
        mesh.Panel(-.25f, .1f, .87f, .18f, 4.7f, White.On(Surface.Glass));
        mesh.Panel(.3f, .1f, .87f, .12f, 4.4f, White.On(Surface.Glass));
        mesh.Cylinder(new(0, -.04f, 1.5f), 1.7f, .12f, water.Dim(.15f), top: water, sides: 14);
        foreach (var side in Sides)
            mesh.Boulder(side * 1.7f, 0, 1.5f, .5f, Rock, side + 3);
    }

    static void AddBigLeaf(MeshBuilder mesh, float x, float z, float scale)
    {
        using var place = mesh.At(x, 0, z, scale: scale);
        for (var i = 0; i < 5; i++)
        {
            // Five leaves, 72 degrees apart, make a full circle, and each leans out by 38. The
            // drawing starts at the origin, so they all meet at the stem.
            using var leaf = mesh.At(0, 0, 0, i * 72 + 20, 38);
            var green = (i % 2 == 0 ? Leaf : DarkLeaf).On(Surface.Leaf);
            mesh.Plate(Shapes.Drawing("M0 0 Q.7 .9 0 2.1 Q-.7 .9 0 0 Z"), 0, green, green, hasBack: true);
        }
    }

    static void AddVines(MeshBuilder mesh)
    {
        for (var i = 0; i < 6; i++)
        {
            // The operators run left to right, so i * 7 % 3 gives 0, 1, 2, 0, 1, 2 and the lengths
            // repeat as 1.2, 1.9 and 2.6.
            float x = -6.2f + i * 2.5f, length = 1.2f + i * 7 % 3 * .7f;
            mesh.Bar(new(x, 7.1f, -6), new(x + .1f, 7.1f - length, -5.9f), .06f, DarkLeaf);
            // Uses the same end point as the vine, so the two expressions must stay equal.
            mesh.Ball(new(x + .1f, 7.1f - length, -5.9f), new Vector3(.2f, .28f, .15f), i % 2 == 0 ? Rose : Leaf, sides: 6, rings: 4);
        }
    }

    static void AddIdol(MeshBuilder mesh)
    {
        using var place = mesh.At(.5f, 0, -2.5f);
        mesh.Box(default, new(.9f, .8f, .9f), stone, .08f);
        // The body's centre at 1.25 less its half height of .45 is .8, so it just rests on the
        // plinth.
        mesh.Ball(new(0, 1.25f, 0), new Vector3(.36f, .45f, .3f), Gold, Gold.Lift(.4f), 8);
        foreach (var side in Sides)
            mesh.Ball(new(side * .13f, 1.35f, .26f), .07f, Ink, sides: 5, rings: 3);
    }
}
