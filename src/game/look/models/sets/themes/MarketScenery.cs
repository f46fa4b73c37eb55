/*
 * Builds a market street of stalls, pots and hanging cloth before a painted old town. Build starts
 * with the backdrop, two stalls and the pots; level 2 adds a third stall and a lantern string, and
 * level 3 carpets, a palm and a crate with a heap on top. AddStall is one design told apart by its
 * place and three paints. The clay paint links the backdrop and the pots, so a change of tone
 * reaches both.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Spices, silk and a chase that will knock all of it over.</summary>
static class MarketScenery
{
    static readonly Paint clay = 0xE9B27A;

    public static void Build(MeshBuilder mesh, int level)
    {
        AddOldTown(mesh);
        AddStall(mesh, -4.6f, -4, Coral, Amber, Leaf);
        AddStall(mesh, -.9f, -4.4f, Teal, Red, Violet);
        AddPots(mesh, 1.5f, -3.2f);
        if (level >= 2)
        {
            AddStall(mesh, 2.9f, -4.4f, Violet, Gold, Coral);
            AddLanterns(mesh);
        }

        if (level < 3)
            return;
        AddCarpets(mesh);
        mesh.Palm(5.7f, -4.8f, .75f);
        mesh.Crate(-6.1f, 0, -1.2f, .8f, 15);
        mesh.Heap(new(-6.1f, .8f, -1.2f), .7f, Amber, 4);
    }

    static void AddOldTown(MeshBuilder mesh)
    {
        mesh.PaintRidge(clay.Dim(.08f), 0, 3, 3, 4.2f, 4.2f, 2.8f, 2.8f, 3.8f, 3.8f, 2.6f, 3.4f, 3.4f);
        // The last argument rises from dome to wall to doorway, 1 to 3, matching their order from
        // back to front. The dome starts at 3 and the wall ends at 3.1, so no sky shows between
        // them.
        mesh.Cutout(Shapes.Drawing("M2.6 3 L2.6 4.4 Q2.6 5.9 4.2 6.4 Q5.8 5.9 5.8 4.4 L5.8 3 Z"), Teal.Mix(Mint, .4f), 1);
        mesh.Cutout(Shapes.Rectangle(2.2f, 0, 4, 3.1f), clay, 2);
        mesh.Cutout(Shapes.Doorway(1.5f, 2.4f).Moved(4.2f, 0), Plum.Lift(.15f), 3);
        for (var i = 0; i < 4; i++)
            mesh.Cutout(Shapes.Doorway(.5f, .9f).Moved(-5.8f + i * 2, 2), Plum.Lift(.2f), 1);
    }

    static void AddStall(MeshBuilder mesh, float x, float z, Paint cloth, Paint left, Paint right)
    {
        using var place = mesh.At(x, 0, z);
        mesh.Box(new(0, 0, .2f), new(2.8f, .9f, 1), Wood, .05f, DarkWood);
        foreach (var side in Sides)
        {
            mesh.Bar(new(side * 1.35f, 0, .8f), new(side * 1.35f, 2.3f, .8f), .06f, DarkWood);
            // The back posts reach 2.9 and the front ones 2.3, which suits an awning sloping
            // towards the street.
            mesh.Bar(new(side * 1.35f, 0, -.4f), new(side * 1.35f, 2.9f, -.4f), .06f, DarkWood);
            mesh.Heap(new(side * .7f, .9f, .2f), .85f, side < 0 ? left : right, side + 4);
        }

        using var roof = mesh.At(0, 0, -.5f);
        mesh.Awning(0, 3, 3.1f, 1.6f, cloth, Cream, 7, .75f);
    }

    static void AddPots(MeshBuilder mesh, float x, float z)
    {
        foreach (var (dx, size) in (ReadOnlySpan<(float, float)>)[(0, .5f), (.9f, .38f), (.4f, .3f)])
        {
            // Of the three sizes, just the smallest, .3, comes .8 forward, so it stands in front
            // of the others.
            var depth = z + (size < .35f ? .8f : 0);
            // The belly widens from .6 of size to full size, and the shoulder above starts at that
            // same radius and height. A size of .5 gives a pot .85 tall.
            mesh.Cylinder(new(x + dx, 0, depth), size * .6f, size * 1.2f, Coral.Mix(clay, .4f), size, sides: 9, caps: Caps.None);
            mesh.Cylinder(new(x + dx, size * 1.2f, depth), size, size * .5f, Coral.Mix(clay, .5f), size * .6f, Ink, 9);
        }
    }

    static void AddLanterns(MeshBuilder mesh)
    {
        for (var i = 0; i < 9; i++)
        {
            // The sag is a parabola equal to x * x / 30: 0 in the middle and 1.2 at x of 6 or -6,
            // so the string hangs lowest at the centre.
            float x = Spread(i, 9, 12), sag = x * x / 36 * 1.2f;
            var paint = (i % 3) switch { 0 => Coral, 1 => Gold, _ => Magenta };
            mesh.Ball(new(x, 4.6f + sag, -3.2f), .27f, paint.On(Surface.Glow), sides: 7, rings: 5);
            // Nine lanterns leave eight gaps, so the last draws no cord. The step of 1.5 is 12 / 8
            // and the divisor 30 repeats the sag formula; change the count, width or sag and this
            // line must follow.
            if (i < 8)
                mesh.Bar(new(x, 4.9f + sag, -3.2f), new(x + 1.5f, 4.9f + (x + 1.5f) * (x + 1.5f) / 30, -3.2f), .025f, Ink, 3);
        }
    }

    static void AddCarpets(MeshBuilder mesh)
    {
        foreach (var (z, paint) in (ReadOnlySpan<(float, Paint)>)[(-1.6f, Red), (.4f, Teal)])
        {
            using var place = mesh.At(-6.9f, 1, z, 90);
            mesh.Panel(0, 0, .1f, 1.5f, 2.6f, paint);
            // Each layer is .01 further out and leaves a border of .2 on all sides of the one
            // below.
            mesh.Panel(0, .2f, .11f, 1.1f, 2.2f, Gold);
            mesh.Panel(0, .4f, .12f, .7f, 1.8f, paint.Lift(.2f));
        }
    }
}
