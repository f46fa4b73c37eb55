/*
 * Builds the moonlit forest set: a painted moon and two ridges, a wolf on a rock, firs and a
 * cabin. Build adds two lighter firs and a campfire from level 2, and a darker fir, footprints and
 * stars from level 3. The level also reaches AddCabin, whose window brightens after level 1. Solid
 * props are built in frames from mesh.At; those opened in a loop close with each pass, so their
 * turns and offsets don't add up.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Full moon over the forest, and something on the rock.</summary>
static class WerewolfScenery
{
    static readonly Paint fir = 0x3F7D78, night = 0x2C2550;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintMoon(1.6f, 4.7f, 1.9f, 0xFFF6D2);
        mesh.PaintRidge(0x4A6A9C, 0, 1.6f, 3.1f, 1.9f, 3.4f, 1.7f, 2.9f, 1.8f, 3.3f, 1.6f);
        mesh.PaintRidge(0x35508A, 2, 1.2f, 2.2f, 1.1f, 2, 1.2f, 2.3f, 1, 2.1f, 1.1f, 2);
        AddHowlingRock(mesh);
        mesh.Fir(-5.6f, -4.6f, 1.35f, fir);
        mesh.Fir(5.9f, -4.8f, 1.2f, fir);
        AddCabin(mesh, level);
        if (level >= 2)
        {
            mesh.Fir(-6, -1.6f, .9f, fir.Lift(.1f));
            mesh.Fir(6.2f, -2, .85f, fir.Lift(.1f));
            AddCampfire(mesh);
        }

        if (level < 3)
            return;
        mesh.Fir(3.9f, -5.2f, .9f, fir.Dim(.1f));
        AddFootprints(mesh);
        mesh.PaintStars(14, 9);
    }

    static void AddHowlingRock(MeshBuilder mesh)
    {
        using var place = mesh.At(1.7f, 0, -4.9f);
        var cliff = Shapes.Polygon(-1.7f, 0, 1.9f, 0, 1.5f, .9f, .9f, 1.9f, -.1f, 2, -1.1f, 1.1f);
        mesh.Plate(cliff, .9f, Rock.Dim(.15f), Rock.Dim(.35f), hasBack: true);
        // The wolf stands .4 into the .9 thick rock and is .23 thick after scaling, so it stays
        // within the rock's depth.
        using var wolf = mesh.At(.25f, 1.9f, .4f, scale: 1.15f);
        // The outline is split between two commands; the space at the end of the first half keeps
        // them apart once joined.
        const string howl = "M-.75 0 L-.5 0 L-.4 .5 L.1 .45 L.25 0 L.5 0 L.5 .6 Q.62 1 .78 1.25 L1.05 1.8 L.85 1.82 L.72 1.7 L.62 1.9 "
            + "L.5 1.55 Q.2 1.15 -.3 1 Q-.7 1 -.85 .6 L-1.25 .1 L-.8 .35 Z";
        mesh.Plate(Shapes.Drawing(howl), .2f, night, night.Lift(.2f), hasBack: true);
    }

    static void AddCabin(MeshBuilder mesh, int level)
    {
        using var place = mesh.At(-2.9f, 0, -3.9f, 12);
        // Six logs of .42 reach 2.52, so the roof at 2.5 meets them without a gap.
        for (var log = 0; log < 6; log++)
            mesh.Box(new(0, log * .42f, 0), new(3.2f, .42f, 2.2f), log % 2 == 0 ? DarkWood : Wood, .14f);
        mesh.GableRoof(new(0, 2.5f, 0), new(3.2f, 1.4f, 2.2f), Plum.Lift(.12f), DarkWood);
        using var wall = mesh.At(0, 0, 1.12f);
        mesh.Door(-.7f, .9f, 1.7f, Ink, DarkWood, hasGlass: false);
        mesh.Panel(.75f, .9f, .04f, 1, .85f, level == 1 ? Amber : WarmLight);
        // The window bar lies at .05, just before the pane at .04, so it stays visible.
        mesh.Panel(.75f, .9f, .05f, .08f, .85f, DarkWood);
    }

    static void AddCampfire(MeshBuilder mesh)
    {
        using var place = mesh.At(3.6f, 0, -1.9f);
        for (var stick = 0; stick < 4; stick++)
        {
            // Turns of 0, 45, 90 and 135 degrees are enough, as each stick crosses the centre and
            // shows two ends.
            using var turn = mesh.At(0, .1f, 0, stick * 45);
            mesh.Bar(new(-.7f, 0, 0), new(.7f, .1f, 0), .09f, DarkWood, 5);
        }

        mesh.Flame(0, .1f, 0, .85f);
    }

    static void AddFootprints(MeshBuilder mesh)
    {
        for (var step = 0; step < 6; step++)
        {
            // Pitch -90 lays the disc flat on the ground. Prints advance by .8 in x while z
            // alternates between .4 and .9, as left and right feet do; print 3 is at x 1.4, z .9.
            using var place = mesh.At(-1 + step * .8f, .01f, .4f + step % 2 * .5f, 70, -90, scale: .5f);
            mesh.Plate(Shapes.Disc(0, 0, .3f), 0, DarkLeaf.Dim(.35f));
        }
    }
}
