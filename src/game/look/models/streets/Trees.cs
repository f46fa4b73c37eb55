/*
 * Models a round tree, a slim one and a palm. Round and slim trees are balls on a trunk without
 * caps, whose open top has to end inside the crown. Palm works in a scaled scope: it bends a tube
 * through computed points, moves to the last of them and calls AddFrond for each leaf, so the
 * crown follows any change to the trunk.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What grows along the streets.</summary>
static class Trees
{
    /// <summary>A crown of three balls on a trunk: green, blossoming or golden by its paint.</summary>
    public static void BuildRound(MeshBuilder mesh, Paint leaves, Paint sunlit)
    {
        Paint low = leaves.Dim(.06f).On(Surface.Leaf), high = sunlit.On(Surface.Leaf);
        mesh.Cylinder(default, .26f, 1.9f, DarkWood, .18f, sides: 6, caps: Caps.None);
        // This branch ends inside the second ball, which would otherwise seem to float beside the
        // trunk.
        mesh.Bar(new(0, 1.4f, 0), new(.7f, 2.3f, .2f), .1f, DarkWood);
        mesh.Ball(new(0, 3.15f, 0), new Vector3(1.75f, 1.5f, 1.7f), low, high, 9, 6, .17f, 2);
        mesh.Ball(new(1.05f, 2.65f, .45f), new Vector3(.95f, .85f, .95f), low, high, 8, 5, .15f, 6);
        mesh.Ball(new(-.75f, 3.9f, -.1f), new Vector3(.95f, .85f, .9f), low, high.Lift(.08f), 8, 5, .15f, 10);
    }

    /// <summary>Slim and pointed like a cypress.</summary>
    public static void BuildSlim(MeshBuilder mesh)
    {
        mesh.Cylinder(default, .2f, 1.2f, DarkWood, .16f, sides: 6, caps: Caps.None);
        var green = DarkLeaf.On(Surface.Leaf);
        mesh.Ball(new(0, 3.1f, 0), new Vector3(1.25f, 2.4f, 1.25f), green.Dim(.06f), green.Mix(0xD6EE62, .42f), 9, 7, .16f, 3);
    }

    public static void Palm(this MeshBuilder mesh, float x, float z, float scale)
    {
        using var place = mesh.At(x, 0, z, scale: scale);
        var trunk = new Vector3[7];
        // The sine flattens towards the top: the trunk leans out to about .45 and ends upright at
        // 5.7.
        for (var i = 0; i < trunk.Length; i++)
            trunk[i] = new Vector3(MathF.Sin(i * .28f) * .45f, i * .95f, 0);
        mesh.Tube(trunk, .24f, Wood, 7, .15f, isClosed: false);

        using var crown = mesh.At(trunk[^1].X, trunk[^1].Y, 0);
        // Leaves stand about 45 degrees apart; odd ones are turned a little further and are
        // shorter, so the crown looks less regular.
        for (var i = 0; i < 8; i++)
            AddFrond(mesh, i * MathF.Tau / 8 + i % 2 * .2f, i % 2 == 0 ? 2.5f : 2.1f);
        for (var nut = 0; nut < 3; nut++)
            mesh.Ball(new(MathF.Cos(nut * 2.1f) * .25f, -.2f, MathF.Sin(nut * 2.1f) * .25f), .17f, DarkWood, sides: 6, rings: 4);
    }

    /// <summary>
    /// Builds a leaf from three flat pieces, each of which starts where the last one ended, with
    /// the same width.
    /// </summary>
    static void AddFrond(MeshBuilder mesh, float angle, float length)
    {
        var outwards = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
        var across = new Vector3(-outwards.Z, 0, outwards.X);
        var (from, width) = (Vector3.Zero, .12f);
        for (var joint = 1; joint <= 3; joint++)
        {
            var share = joint / 3f;
            // Height rises first and then droops: about .43 after the first piece, .18 after the
            // second and -.86 at the tip.
            var to = outwards * length * share + new Vector3(0, .75f * MathF.Sin(share * 2.6f) - share * share * 1.25f, 0);
            var endWidth = joint == 3 ? .06f : .42f;
            var green = ((Paint)0x5BB550).Mix(0xCFE860, .3f * share).On(Surface.Leaf);
            mesh.Quad(from - across * width, to - across * endWidth, to + across * endWidth, from + across * width, green);
            // The same corners in reverse order face the other way, so the leaf shows from both
            // sides, darker on this one.
            mesh.Quad(from + across * width, to + across * endWidth, to - across * endWidth, from - across * width, green.Dim(.18f));
            (from, width) = (to, endWidth);
        }
    }
}
