/*
 * Adds parapets, vents, antennas and sky lights to a mesh, at roof heights that the caller passes
 * in as y. Parapet and Vent place their parts directly, while Antenna and SkyLight nest a tilted
 * transform for the head inside an upright one for the foot, so the head follows the foot's
 * position and turn.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What stands on flat roofs.</summary>
static class RoofFittings
{
    /// <summary>A low wall around a roof, given by its outer width and depth.</summary>
    public static void Parapet(this MeshBuilder mesh, float y, float z, float width, float depth, Paint paint, float height = .45f)
    {
        const float thickness = .3f;
        foreach (var side in Sides)
        {
            mesh.Box(new(0, y, z + side * (depth - thickness) / 2), new(width, height, thickness), paint, .05f);
            // The side walls are shorter by two thicknesses and fit between the others, so no
            // corner is built twice. A roof 8 deep gets sides of 7.4.
            mesh.Box(new(side * (width - thickness) / 2, y, z), new(thickness, height, depth - thickness * 2), paint, .05f);
        }
    }

    public static void Vent(this MeshBuilder mesh, float x, float y, float z)
    {
        mesh.Box(new(x, y, z), new(1.3f, .8f, 1), Steel.Lift(.35f), .1f);
        // Three slats, .01 in front of the box's face.
        for (var i = 0; i < 3; i++)
            mesh.Panel(x, y + .18f + i * .18f, z + .51f, .96f, .09f, DarkSteel);
    }

    /// <summary>A dish that listens to the sky.</summary>
    public static void Antenna(this MeshBuilder mesh, float x, float y, float z, Paint paint, float scale = 1)
    {
        using var place = mesh.At(x, y, z, scale: scale);
        mesh.Cylinder(new(0, 0, 0), .12f, 1.1f, DarkSteel, sides: 6);
        using var dish = mesh.At(0, 1.3f, 0, yaw: -30, pitch: 50);
        mesh.Cylinder(new(0, -.1f, 0), .2f, .4f, White, .95f, paint.Lift(.4f), 12, caps: Caps.Both);
        // A thin disc on the dish's upper cap, narrower than its rim of .95, leaves a colored ring
        // around it.
        mesh.Cylinder(new(0, .3f, 0), .72f, .01f, Steel, top: White.Dim(.1f));
        mesh.Bar(new(0, .3f, 0), new(0, .9f, 0), .04f, Ink);
        mesh.Ball(new(0, .95f, 0), .12f, Coral, sides: 6, rings: 4);
    }

    /// <summary>A beam lamp for premieres, turned to the sky.</summary>
    public static void SkyLight(this MeshBuilder mesh, float x, float y, float z, float yaw, Paint paint)
    {
        using var place = mesh.At(x, y, z, yaw);
        mesh.Box(new(0, 0, 0), new(.9f, .25f, .9f), Ink, .05f);
        // Pivots at .65 and leans the beam 38 degrees from upright towards the lamp's own +z, so
        // yaw decides where it points.
        using var head = mesh.At(0, .65f, 0, pitch: 38);
        mesh.Cylinder(new(0, -.4f, 0), .5f, .9f, paint, .58f, WarmLight, 10, .05f);
    }
}
