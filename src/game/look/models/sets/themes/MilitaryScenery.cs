/*
 * Builds an army camp with a tent, a tank and sandbags in front of two painted ridges. Build adds
 * those and a flag at any level, then crates and an antenna from level 2, and a watchtower with
 * more sandbags from level 3. The larger pieces are modelled around their own origin and turned as
 * a whole by At. Nearly all greens derive from the olive and canvas paints through Lift and Dim,
 * so changing those recolours the camp.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>A forward camp with a tank that has never fired a shot.</summary>
static class MilitaryScenery
{
    static readonly Paint olive = 0x7F9A55, canvas = 0xA9B06A;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintRidge(0xD9B98A, 0, 2.4f, 3.2f, 2.2f, 3, 2.1f, 2.9f);
        mesh.PaintRidge(0xB9A66E, 1, 1.3f, 1.8f, 1.2f, 1.7f, 1.1f, 1.6f);
        AddTent(mesh);
        AddTank(mesh);
        mesh.Sandbags(-.6f, -1.6f, 8, 4, 3);
        mesh.Flag(-6.1f, 0, -4.8f, Coral, 5);
        if (level >= 2)
        {
            mesh.Crate(-5.9f, 0, -1.2f, 1, 12, olive);
            // Starts at height 1, the top of the size 1 crate below it; resizing that one means
            // moving this one.
            mesh.Crate(-5.7f, 1, -1.3f, .7f, 40, olive.Lift(.15f));
            mesh.Antenna(1.1f, 0, -5.4f, olive, 1.3f);
        }

        if (level < 3)
            return;
        AddWatchtower(mesh);
        mesh.Sandbags(5.8f, .9f, 80, 3, 2);
    }

    static void AddTent(MeshBuilder mesh)
    {
        using var place = mesh.At(-3, 0, -4.2f);
        // The roof begins at .9, exactly the height of the tent's walls in the next step.
        mesh.GableRoof(new(0, .9f, 0), new(3.6f, 1.9f, 2.8f), canvas, canvas.Dim(.2f), .2f, .12f);
        mesh.Box(default, new(3.6f, .9f, 2.8f), canvas.Dim(.08f), .05f);
        using var front = mesh.At(0, 0, 1.42f);
        mesh.Panel(0, 0, .01f, 1, .88f, Ink);
        // Nested in front, so the star follows the tent's face, and the pitch leans it backwards.
        using var cross = mesh.At(0, 1.5f, -.05f, pitch: -52);
        mesh.Plate(Shapes.Star(5, .5f, .22f), .04f, White);
    }

    static void AddTank(MeshBuilder mesh)
    {
        using var place = mesh.At(3.8f, 0, -3.3f, -55);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 1.15f, 0, 0), new(.6f, .85f, 3.6f), Ink, .3f);
            for (var wheel = 0; wheel < 4; wheel++)
            {
                // The roll turns each wheel's axis outwards, in opposite directions for the two
                // sides. Tracks end at 1.15 + .3 = 1.45, so starting at 1.46 leaves the wheels
                // visible on the outside.
                using var axle = mesh.At(side * 1.46f, .4f, Spread(wheel, 4, 2.5f), roll: -side * 90);
                mesh.Cylinder(default, .3f, .06f, olive.Lift(.2f), sides: 8);
            }
        }

        mesh.Box(new(0, .45f, 0), new(1.9f, .7f, 3.3f), olive, .12f, olive.Lift(.12f));
        mesh.Box(new(0, 1.15f, -.2f), new(1.5f, .65f, 1.6f), olive.Lift(.06f), .2f);
        // The barrel starts at z .5, inside the turret whose front is at .6, so the joint is
        // hidden. The star sits just ahead of that face at .62.
        mesh.Bar(new(0, 1.5f, .5f), new(0, 1.75f, 2.8f), .15f, olive.Dim(.3f), 7);
        mesh.Cylinder(new(.3f, 1.8f, -.4f), .36f, .16f, olive.Dim(.1f), sides: 9);
        mesh.GoldStar(0, 1.45f, .62f, .28f);
    }

    static void AddWatchtower(MeshBuilder mesh)
    {
        using var place = mesh.At(5.9f, 0, -5.2f);
        foreach (var x in Sides)
        {
            // Legs lean inwards as they rise and end at 3.8, inside the platform that starts at
            // 3.6.
            foreach (var z in Sides)
                mesh.Bar(new(x * .9f, 0, z * .7f), new(x * .6f, 3.8f, z * .5f), .1f, DarkWood);
        }

        mesh.Box(new(0, 3.6f, 0), new(1.9f, .8f, 1.6f), Wood, .05f);
        mesh.HipRoof(new(0, 5.2f, 0), new(1.7f, .8f, 1.4f), olive);
        // Two front posts run from 4.3, within the platform, to 5.3, just past the roof's base at
        // 5.2.
        foreach (var x in Sides)
            mesh.Bar(new(x * .8f, 4.3f, .6f), new(x * .8f, 5.3f, .6f), .06f, DarkWood);
    }
}
