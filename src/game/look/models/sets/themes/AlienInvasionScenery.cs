/*
 * Draws an alien landing: a saucer over a glowing crater, with a walking machine before a dark
 * skyline. Build paints the walls, sets up the fixed pieces and then adds by level: two aliens
 * from level 2, and a smaller second tripod, a street lamp and a barrel from level 3. The glowing
 * ray colour ties saucer, crater and tripod eyes together.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>They came on a Tuesday and parked over the town hall.</summary>
static class AlienInvasionScenery
{
    static readonly Paint ray = ((Paint)0xB8FFB0).On(Surface.Glow), skin = 0x7FD06A;

    public static void Build(MeshBuilder mesh, int level)
    {
        // Stars lie at .02 from the wall and towers at .03 or more, so the skyline covers the low
        // stars.
        mesh.PaintStars(20, 6);
        // With a height of 3.2 the towers end between 1.6 and 4, below the saucer's centre at 4.6.
        mesh.PaintSkyline(0x3D5A80, 0xBFF0A0, 8, 3.2f);
        AddMothership(mesh);
        AddCrater(mesh);
        AddTripod(mesh, 4.9f, -3.9f, 1);
        if (level >= 2)
        {
            AddAlien(mesh, -1.7f, -2.3f);
            AddAlien(mesh, -4.4f, -2, 25);
        }

        if (level < 3)
            return;
        AddTripod(mesh, -5.9f, -4.4f, .8f);
        mesh.StreetLamp(6.3f, .6f, Ink);
        mesh.Barrel(5.6f, 0, 1.6f, .8f, Leaf);
    }

    static void AddMothership(MeshBuilder mesh)
    {
        // Shares x = -.9 with the crater, so move both together.
        using var place = mesh.At(-.9f, 4.6f, -4.3f, 0, 10, -6, 1.75f);
        mesh.Saucer(ray);
    }

    static void AddCrater(MeshBuilder mesh)
    {
        mesh.Cylinder(new(-.9f, -.05f, -3.6f), 1.9f, .2f, Rock, 1.5f, ray, 14);
        for (var i = 0; i < 5; i++)
        {
            // Steps of 1.3 radians spread five boulders almost evenly, as a full turn is about
            // 6.28. The ring is wider along x than along z.
            var (sine, cosine) = MathF.SinCos(i * 1.3f);
            mesh.Boulder(-.9f + cosine * 2.1f, 0, -3.6f + sine * 1.7f, .35f, Rock, i + 1);
        }
    }

    /// <summary>A walking machine with one eye.</summary>
    static void AddTripod(MeshBuilder mesh, float x, float z, float scale)
    {
        using var place = mesh.At(x, 0, z, -25, scale: scale);
        for (var leg = 0; leg < 3; leg++)
        {
            var (sine, cosine) = MathF.SinCos(leg * MathF.Tau / 3 + .5f);
            // All legs start at one point inside the body, which hides the joint.
            mesh.Tube([new(0, 3.6f, 0), new(cosine * 1.2f, 2.7f, sine * 1.2f), new(cosine * 1.5f, 0, sine * 1.5f)], .13f, Plum, 6, .08f);
        }

        mesh.Ball(new(0, 3.9f, 0), new Vector3(1, .65f, 1), Violet, Rose, 11, 6);
        mesh.Ball(new(0, 3.95f, .75f), .38f, ray, sides: 8, rings: 5);
    }

    static void AddAlien(MeshBuilder mesh, float x, float z, float yaw = 0)
    {
        using var place = mesh.At(x, 0, z, yaw);
        mesh.Cylinder(default, .32f, .8f, Violet, .2f, sides: 8);
        mesh.Ball(new(0, 1.15f, 0), new Vector3(.46f, .4f, .42f), skin, skin.Lift(.3f), 9, 6);
        foreach (var side in Sides)
        {
            // The eyes are at +z, so an alien with yaw 0 looks at the audience.
            mesh.Ball(new(side * .18f, 1.18f, .35f), new Vector3(.12f, .17f, .08f), Ink, sides: 6, rings: 4);
            mesh.Bar(new(side * .15f, 1.45f, 0), new(side * .3f, 1.85f, 0), .03f, skin);
            mesh.Bar(new(side * .25f, .7f, 0), new(side * .55f, .45f, .25f), .07f, skin);
        }
    }
}
