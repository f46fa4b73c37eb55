/*
 * Builds the moon landing set on the caller's MeshBuilder. Build paints stars, planets and a
 * ridge, then adds the rocket, three craters and two crystals. Level 2 adds the saucer and level 3
 * two more crystals and the rover; the star count rises once, after level 1. Rocket, saucer and
 * rover are assembled in local frames from mesh.At, while craters take stage coordinates directly.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>First landing on a lilac moon.</summary>
static class SpaceScenery
{
    static readonly Paint ground = 0xA79BD2, crystal = 0x58D6C4;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintStars(level == 1 ? 26 : 44);
        AddRingedPlanet(mesh);
        mesh.Cutout(Shapes.Disc(-5, 5.6f, .62f), 0x7FE0D0);
        mesh.PaintRidge(0x8E7CC9, 2, 1.1f, 2, 1.2f, 2.3f, 1.1f, 1.9f, 1, 1.7f);
        AddRocket(mesh);
        AddCrater(mesh, 1.6f, -1.2f, 1.1f);
        AddCrater(mesh, 5.2f, .2f, .8f);
        AddCrater(mesh, -5.4f, .8f, .9f);
        mesh.Crystal(4.1f, -4.6f, 1.3f, 8, crystal);
        mesh.Crystal(4.9f, -4.2f, .85f, -14, crystal);
        if (level >= 2)
            AddSaucer(mesh);
        if (level < 3)
            return;
        mesh.Crystal(3.4f, -4.1f, .7f, 20, crystal);
        mesh.Crystal(6.4f, -3.4f, .9f, -6, crystal);
        AddRover(mesh);
    }

    static void AddRingedPlanet(MeshBuilder mesh)
    {
        mesh.Cutout(Shapes.Disc(3.6f, 4.6f, 1.55f), 0xFF9A5C);
        mesh.Cutout(Shapes.Disc(3.3f, 4.9f, 1.05f), 0xFFB67A, 1);
        using var tilt = mesh.At(3.6f, 4.6f, -6.1f, roll: 18);
        // An oval with a smaller oval cut out leaves the ring. The rectangle then removes its
        // upper part between x -1.5 and 1.5, so the ring seems to pass behind the planet of radius
        // 1.55. The cut happens before the roll, so it tilts along.
        var ring = Shapes.Oval(0, 0, 2.7f, .62f).Without(Shapes.Oval(0, 0, 2.1f, .36f));
        mesh.Plate(ring.Without(Shapes.Rectangle(-1.5f, .05f, 3, 1)), .08f, 0xFFE6A8, Gold);
    }

    static void AddRocket(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.7f, 0, -3.2f);
        // The hull is stacked from here: 1 + 1.2 = 2.2, + 1.9 = 4.1, + 1.3 = 5.4, each section
        // starting with the radius the last one ended with. Changing a height means moving all
        // that stands above it.
        mesh.Cylinder(new(0, .55f, 0), .95f, .45f, Ink, .7f, sides: 12);
        mesh.Cylinder(new(0, 1, 0), 1.15f, 1.2f, White, 1.35f, sides: 14, caps: Caps.Bottom);
        mesh.Cylinder(new(0, 2.2f, 0), 1.35f, 1.9f, White, 1.15f, sides: 14, caps: Caps.None);
        // The band is about .05 wider than the hull, which has narrowed to roughly 1.19 at this
        // height.
        mesh.Cylinder(new(0, 3.75f, 0), 1.24f, .2f, Gold, 1.2f, sides: 14, caps: Caps.None);
        mesh.Cylinder(new(0, 4.1f, 0), 1.15f, 1.3f, Coral, .55f, sides: 14, caps: Caps.None);
        mesh.Dome(new(0, 5.4f, 0), new(.55f, .55f, .55f), Coral);
        // Three fins 120 degrees apart. Their inner edge at x 1 lies inside the hull, so no gap
        // opens.
        foreach (var yaw in (ReadOnlySpan<float>)[20, 140, 260])
        {
            using var fin = mesh.At(0, 0, 0, yaw);
            mesh.Plate(Shapes.Polygon(1, .95f, 1.2f, 2.5f, 2.15f, 1.15f, 2.2f, 0, 1.7f, .55f), .18f, Coral, Coral.Dim(.15f), hasBack: true);
        }

        // Pitch 90 turns the cylinder's axis to the front. At 1.1 the frame starts inside the hull
        // and ends at 1.35, just outside it.
        using var window = mesh.At(0, 2.9f, 1.1f, pitch: 90);
        mesh.Cylinder(default, .6f, .25f, Gold, sides: 14);
        mesh.Cylinder(new(0, .24f, 0), .44f, .04f, SkyBlue, top: HighGlass, sides: 14);
    }

    /// <summary>
    /// A low rim from -.04 to .18, sunk slightly into the ground; the darker top reads as the
    /// hollow.
    /// </summary>
    static void AddCrater(MeshBuilder mesh, float x, float z, float radius) =>
        mesh.Cylinder(new(x, -.04f, z), radius, .22f, ground, radius * .84f, ground.Dim(.2f), 14);

    static void AddSaucer(MeshBuilder mesh)
    {
        // The tilt covers the cable as well, as both are added in this frame.
        using var place = mesh.At(1.7f, 3.9f, -3.6f, 0, 8, -10);
        mesh.Bar(new(0, 1, 0), new(0, 3.6f, 0), .025f, DarkSteel, 3);
        mesh.Saucer(Mint);
    }

    static void AddRover(MeshBuilder mesh)
    {
        using var place = mesh.At(5.6f, 0, 1.7f, -35);
        mesh.Wheels(.7f, .65f, .32f, .25f);
        mesh.Box(new(0, .4f, 0), new(1.3f, .45f, 1.9f), White, .1f);
        mesh.Box(new(0, .85f, -.3f), new(1.5f, .08f, 1), Blue, .02f);
        mesh.Antenna(.3f, .8f, .6f, Gold, .5f);
    }
}
