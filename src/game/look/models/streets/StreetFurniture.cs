/*
 * Models the objects that stand on pavements and squares, from lamp and bench to fountain and red
 * carpet. Each Build method stands alone: it adds one object around the local origin, with the
 * ground at y = 0, and needs no other call before it. Boxes and cylinders grow upwards from the
 * given point while balls sit around it, so parts are stacked by adding heights, often with a
 * small overlap that hides the seam.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The small things that make a pavement a place.</summary>
static class StreetFurniture
{
    const float LampReach = 8;

    static readonly Paint bulb = White.On(Surface.Window);

    public static void BuildLamp(MeshBuilder mesh)
    {
        mesh.Mark(Mesh.LampPool, default, new(LampReach), WarmLight);
        mesh.Cylinder(default, .2f, .5f, Plum, .14f, sides: 8);
        mesh.Cylinder(new(0, .5f, 0), .07f, 3.4f, Plum, .06f, sides: 6, caps: Caps.None);
        foreach (var side in Sides)
        {
            mesh.Bar(new(0, 3.7f, 0), new(side * .75f, 3.95f, 0), .05f, Plum);
            mesh.Cylinder(new(side * .75f, 3.86f, 0), .26f, .2f, Plum, .08f, sides: 8);
            // The bulb's top reaches 3.92, inside the shade that starts at 3.86, and the rest
            // hangs out below it.
            mesh.Ball(new(side * .75f, 3.72f, 0), .2f, bulb, sides: 7, rings: 4);
        }
    }

    public static void BuildBench(MeshBuilder mesh)
    {
        for (var slat = 0; slat < 3; slat++)
            mesh.Box(new(0, .45f, -.2f + slat * .2f), new(2, .08f, .16f), Wood, .02f);
        for (var slat = 0; slat < 2; slat++)
            mesh.Box(new(0, .7f + slat * .22f, -.34f), new(2, .16f, .08f), Wood, .02f);
        // Legs are .48 high and the seat starts at .45, so they end inside the slats.
        foreach (var side in Sides)
            mesh.Box(new(side * .8f, 0, 0), new(.1f, .48f, .6f), Plum, .02f);
    }

    /// <summary>Runs along z between two plots.</summary>
    public static void BuildHedge(MeshBuilder mesh) =>
        mesh.Box(default, new(.7f, .85f, 13.5f), DarkLeaf, .2f, Leaf.Lift(.1f));

    /// <summary>Runs along x behind a plot.</summary>
    public static void BuildFence(MeshBuilder mesh)
    {
        const float length = 15;
        const int posts = 8;
        // Spread places the posts' middles, so it gets the length less one post's thickness; the
        // outer faces then end at 7.5 on both sides.
        for (var post = 0; post < posts; post++)
            mesh.Box(new(Spread(post, posts, length - .3f), 0, 0), new(.3f, 1.5f, .3f), Cream, .05f, Coral);
        mesh.Box(new(0, .12f, 0), new(length - .3f, .45f, .18f), Sand, .03f);
        foreach (var y in (ReadOnlySpan<float>)[.8f, 1.12f])
            mesh.Box(new(0, y, 0), new(length - .3f, .1f, .08f), Plum.Lift(.15f), .02f);
    }

    public static void BuildFlowers(MeshBuilder mesh)
    {
        Paint[] blossoms = [Coral, Gold, White, Rose, Violet];
        mesh.Box(default, new(2.6f, .28f, .7f), Kerb, .06f, Dirt.Dim(.35f));
        for (var i = 0; i < 12; i++)
        {
            // Every third plant is leaf green and the others take a colour by index: 1 is Gold, 2
            // White, 4 Violet, 5 Coral. The remainder by Length keeps the index valid if the list
            // changes.
            var paint = i % 3 == 0 ? Leaf : blossoms[i % blossoms.Length];
            mesh.Dome(new(Spread(i, 12, 2.2f), .28f, i % 2 == 0 ? -.13f : .13f), new(.2f, .34f, .2f), paint, sides: 5, rings: 2);
        }
    }

    public static void BuildHydrant(MeshBuilder mesh)
    {
        // Needs no caps: the dome covers the top and the ground hides the bottom.
        mesh.Cylinder(default, .2f, .6f, Coral, .18f, sides: 8, caps: Caps.None);
        mesh.Dome(new(0, .6f, 0), new(.2f, .18f, .2f), Coral, sides: 8, rings: 3);
        mesh.Cylinder(new(0, .3f, 0), .26f, .12f, Gold, sides: 8);
    }

    public static void BuildBin(MeshBuilder mesh)
    {
        mesh.Cylinder(default, .3f, .8f, Teal, .36f, sides: 9, caps: Caps.None);
        // Wider than the bin's upper edge of .36, so it closes the body, which has no caps.
        mesh.Cylinder(new(0, .8f, 0), .4f, .1f, Plum, sides: 9);
        mesh.Cylinder(new(0, .9f, 0), .2f, .04f, Ink, sides: 9);
    }

    /// <summary>Where the visitors' bus stops.</summary>
    public static void BuildBusStop(MeshBuilder mesh)
    {
        mesh.Box(default, new(4.4f, .08f, 1.8f), Kerb, .03f);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 2, 0, .6f), new(.12f, 2.6f, .12f), Teal, .03f);
            mesh.Box(new(side * 2, 0, -.6f), new(.12f, 2.6f, .12f), Teal, .03f);
        }

        // The glass stands in line with the rear posts and fills the space between them.
        mesh.Panel(0, .5f, -.6f, 3.9f, 1.9f, LowGlass, HighGlass);
        mesh.Box(new(0, 2.55f, 0), new(4.6f, .2f, 1.9f), Teal, .08f, Mint);
        mesh.Box(new(-.4f, .45f, -.3f), new(2.6f, .1f, .5f), Wood, .03f);
        mesh.Bar(new(2.6f, 0, .6f), new(2.6f, 3, .6f), .06f, Plum);
        // Both scopes last until the method ends, and the letter's is nested in the sign's. Its
        // .12 puts the B just in front of the disc, which is .1 thick; -.2 centres a letter .42
        // high.
        using var sign = mesh.At(2.6f, 2.9f, .6f);
        mesh.Plate(Shapes.Disc(0, 0, .45f), .1f, Coral, White, hasBack: true);
        using var letter = mesh.At(0, -.2f, .12f);
        mesh.Letters("B", .42f, 0, White);
    }

    /// <summary>A fountain with a star for the studio's square.</summary>
    public static void BuildFountain(MeshBuilder mesh)
    {
        var water = ((Paint)0x7FD4F0).On(Surface.Glass);
        mesh.Cylinder(default, 2.5f, .55f, Cream, 2.4f, Kerb, 18, .08f);
        // Water rises from .5 to .58, a little above the basin's rim at .55, so that it can be
        // seen.
        mesh.Cylinder(new(0, .5f, 0), 2.05f, .08f, Kerb, top: water, sides: 18);
        mesh.Cylinder(new(0, .5f, 0), .35f, 1.2f, Cream, .25f, sides: 9);
        mesh.Cylinder(new(0, 1.6f, 0), .3f, .35f, Cream, 1, water, 12, caps: Caps.Both);
        for (var jet = 0; jet < 6; jet++)
        {
            using var turn = mesh.At(0, 0, 0, jet * 60);
            // Each jet leaves the upper bowl near its edge, peaks at 2 and lands at .58, exactly
            // on the water of the basin.
            mesh.Tube([new(.8f, 1.9f, 0), new(1.15f, 2, 0), new(1.5f, .58f, 0)], .06f, water, 4);
        }

        mesh.GoldStar(0, 2.75f, -.1f, .85f);
    }

    /// <summary>On a plinth, higher than a passer-by, so that it is seen from afar.</summary>
    public static void BuildGoldStar(MeshBuilder mesh)
    {
        mesh.Box(default, new(1.5f, .2f, 1.5f), Plum, .04f);
        mesh.Box(new(0, .2f, 0), new(1.1f, .9f, 1.1f), Plum.Lift(.12f), .04f);
        mesh.Box(new(0, 1.1f, 0), new(1.35f, .14f, 1.35f), White, .03f);
        mesh.GoldStar(0, 2.35f, -.2f, 1.35f, Surface.Glow);
    }

    /// <summary>From the steps of the head office to the kerb, along z. Ropes guard it as far as the pavement.</summary>
    public static void BuildRedCarpet(MeshBuilder mesh)
    {
        const float length = 4.2f, start = -1.9f, rope = 1.8f;
        // Assigned before the first part is added, and still set on the builder when the method
        // returns.
        mesh.Matte = Surface.Spotlit;
        mesh.Box(default, new(3.4f, .04f, length), Gold, .01f);
        // Lies .02 higher than the gold and is .4 narrower, which leaves a gold border of .2 along
        // each side.
        mesh.Box(default, new(3, .06f, length), Red.Mix(Coral, .3f), .01f);
        foreach (var side in Sides)
        {
            // Posts stand at -1.9 and -.1, so the ropes guard the rear part and the carpet beyond
            // stays open.
            foreach (var post in (ReadOnlySpan<float>)[start, start + rope])
            {
                mesh.Cylinder(new(side * 1.9f, 0, post), .07f, .9f, Gold, sides: 6);
                mesh.Ball(new(side * 1.9f, .95f, post), .12f, Gold, sides: 6, rings: 4);
            }

            // The middle point hangs .25 lower than the ends, which makes the rope sag.
            mesh.Tube(
                [new(side * 1.9f, .85f, start), new(side * 1.9f, .6f, start + rope / 2), new(side * 1.9f, .85f, start + rope)],
                .05f, Plum, 5);
        }
    }
}
