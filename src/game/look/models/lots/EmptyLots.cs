/*
 * Models two kinds of unbuilt lot, a meadow and a cleared lot that is on offer. Both scatter small
 * domes with a seeded random generator and then call AddFence with their own colors; the free lot
 * also gets a sign and pegs. The fixed seeds repeat the same sequence at each build, so adding or
 * reordering a draw moves whatever is drawn after it.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Ground that the studio owns but has not built on.</summary>
static class EmptyLots
{
    /// <summary>
    /// Half the length of a fence side. The post spacing of 3.3 in AddFence is half of this and has
    /// to change with it.
    /// </summary>
    const float Edge = 6.6f;

    /// <summary>Nothing can be built here yet: a meadow with a few stones.</summary>
    public static void BuildMeadow(MeshBuilder mesh)
    {
        var random = new Random(8);
        for (var i = 0; i < 14; i++)
        {
            // Middles stay within 6 of the center, inside the fence at 6.6; sizes run from .35 up
            // to .8.
            float x = (random.NextSingle() - .5f) * 12, z = (random.NextSingle() - .5f) * 12, size = .35f + random.NextSingle() * .45f;
            // Five of the fourteen become boulders (0, 3, 6, 9 and 12). The index also serves as
            // seed, so that shapes differ.
            if (i % 3 == 0)
                mesh.Boulder(x, 0, z, size * .7f, Rock.Lift(.2f), i + 1);
            else
                mesh.Dome(new(x, 0, z), new(size, size * .8f, size), DarkLeaf.On(Surface.Leaf), Leaf.On(Surface.Leaf), 7, 3, .2f, i);
        }

        AddFence(mesh, Wood, DarkWood);
    }

    /// <summary>Ready to be built on: cleared, roped off and for the asking.</summary>
    public static void BuildFreeLot(MeshBuilder mesh)
    {
        mesh.Box(default, new(13.6f, .08f, 13.6f), Dirt, .04f, Dirt.Lift(.08f));
        var random = new Random(3);
        for (var i = 0; i < 16; i++)
        {
            float x = (random.NextSingle() - .5f) * 12, z = (random.NextSingle() - .5f) * 12;
            var patch = i % 3 == 0 ? MownGrass : Dirt.Dim(.1f);
            mesh.Dome(new(x, .05f, z), new(.3f + random.NextSingle() * .5f, .1f, .3f), patch, sides: 6, rings: 2);
        }

        AddFence(mesh, Coral, Gold);
        AddSign(mesh);
        AddPegs(mesh);
    }

    /// <summary>
    /// Posts stand at -6.6, -3.3, 0 and 3.3. The corner at 6.6 is left to the first post of the
    /// neighboring side, so no corner gets two.
    /// </summary>
    static void AddFence(MeshBuilder mesh, Paint posts, Paint rope)
    {
        for (var side = 0; side < 4; side++)
        {
            using var turn = mesh.At(0, 0, 0, side * 90);
            for (var post = 0; post < 4; post++)
                mesh.Box(new(-Edge + post * 3.3f, 0, Edge), new(.16f, 1, .16f), post % 2 == 0 ? posts : White, .02f);
            mesh.Bar(new(-Edge, .8f, Edge), new(Edge, .8f, Edge), .045f, rope);
        }
    }

    static void AddSign(MeshBuilder mesh)
    {
        using var place = mesh.At(0, 0, 1.2f);
        mesh.Billboard(1.35f, 4.6f, 2.3f, White);
        // The band ends at 3.53, the inner edge of the white frame (1.35 + 2.3 - .12). It lies .01
        // in front of the billboard's own panel, so the two don't flicker.
        mesh.Panel(0, 2.85f, Signs.BoardFront, 4.36f, .68f, Coral);
        using (mesh.At(0, 3, Signs.BoardFront))
            mesh.Letters("FREE LOT", .36f, .03f, SignLight);
        using var plus = mesh.At(0, 2.1f, Signs.BoardFront);
        mesh.Plate(Shapes.Rectangle(-.2f, -.53f, .4f, 1.06f, .08f).With(Shapes.Rectangle(-.53f, -.2f, 1.06f, .4f, .08f)), .06f, Teal);
    }

    /// <summary>Strings mark where the walls will stand.</summary>
    static void AddPegs(MeshBuilder mesh)
    {
        // Each turn sets one corner peg and one string, which closes a square 8.8 wide. Its center
        // lies at z = -.8, behind the middle of the lot.
        for (var side = 0; side < 4; side++)
        {
            using var turn = mesh.At(0, 0, -.8f, side * 90);
            mesh.Box(new(4.4f, 0, 4.4f), new(.14f, .5f, .14f), Wood, .02f);
            mesh.Bar(new(-4.4f, .4f, 4.4f), new(4.4f, .4f, 4.4f), .025f, White, 3);
        }
    }
}
