/*
 * Models a water tower from the ground up: legs, stacked tank, roof and knob. Build then passes
 * the mesh to AddName, which turns about the tower's axis to set one letter at a time.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The landmark on every studio lot, with the studio's name around its belly.</summary>
static class WaterTower
{
    public static void Build(MeshBuilder mesh, string studioName)
    {
        for (var leg = 0; leg < 4; leg++)
        {
            using var turn = mesh.At(0, 0, 0, leg * 90 + 45);
            mesh.Bar(new(2.4f, 0, 0), new(1.5f, 7, 0), .16f, DarkSteel, 6);
            // The brace climbs a quarter turn to the next leg: 2.1 and 1.8 are roughly the leg's
            // distance from the axis at heights 2.5 and 5.
            mesh.Bar(new(2.1f, 2.5f, 0), new(0, 5, 1.8f), .07f, DarkSteel);
        }

        mesh.Cylinder(new(0, 7, 0), 2.6f, .25f, DarkSteel, sides: 18, caps: Caps.Both);
        mesh.Cylinder(new(0, 7.25f, 0), 2.3f, 3, Cream, sides: 18, caps: Caps.None);
        mesh.Cylinder(new(0, 8.1f, 0), 2.34f, 1.2f, Coral, sides: 18, caps: Caps.None);
        mesh.Cylinder(new(0, 10.25f, 0), 2.55f, 1.6f, Teal, .2f, sides: 18);
        mesh.Ball(new(0, 11.9f, 0), .25f, Gold, sides: 6, rings: 4);
        AddName(mesh, studioName);
    }

    /// <summary>Around the belly, on the side that visitors see.</summary>
    static void AddName(MeshBuilder mesh, string name)
    {
        const float visibleSide = 30;
        // Names of up to seven letters keep 20 degrees a letter; ten letters get 15, and smaller
        // type. An empty name yields 20 and no letters.
        var step = MathF.Min(20, 150f / name.Length);
        for (var i = 0; i < name.Length; i++)
        {
            // Centers the name on the visible side: of five letters, the third stands exactly at
            // 30 degrees.
            using var turn = mesh.At(0, 8.35f, 0, visibleSide + (i - (name.Length - 1) / 2f) * step);
            using var place = mesh.At(0, 0, 2.3f);
            mesh.Letters(name[i].ToString(), step * .037f, .14f, SignLight);
        }
    }
}
