/*
 * Builds a night-time city street with a theatre, towers and a taxi. Build adds the backdrop,
 * theatre, first tower, street and taxi at any level, a second tower and a neon arrow from level
 * 2, and a third tower and second lamp from level 3. The parts share one mesh and meet by matching
 * coordinates, not by passing results to each other. Theatre, taxi and arrow use nested local
 * placements, while street and towers use scene coordinates directly.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The city that never sleeps, built of plywood.</summary>
static class CityScenery
{
    /// <summary>
    /// The literals are cast first because On is called on a Paint, not on an integer. The window
    /// paint is shared by the skyline and the towers, so changing it alters both.
    /// </summary>
    static readonly Paint window = ((Paint)0xFFDF7A).On(Surface.Glow), pink = ((Paint)0xFF7FC0).On(Surface.Glow);

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintMoon(-4.8f, 5.8f, .7f, 0xFFEFC4);
        mesh.PaintSkyline(0x4E418C, window, 3, 5.4f);
        AddTheatre(mesh);
        AddTower(mesh, 1.1f, -4.9f, 1.9f, 4.9f, 0x5E8FD0);
        mesh.StreetLamp(-5.8f, -1.2f, Ink);
        AddStreet(mesh);
        AddTaxi(mesh);
        if (level >= 2)
        {
            AddTower(mesh, 6, -5.1f, 1.7f, 3.6f, 0xD56F8E);
            AddNeonArrow(mesh);
        }

        if (level < 3)
            return;
        AddTower(mesh, -6, -4.9f, 1.6f, 4.2f, 0x3FA39C);
        mesh.StreetLamp(6.4f, -.6f, Ink);
    }

    static void AddStreet(MeshBuilder mesh)
    {
        mesh.Floor(0, .01f, -2.1f, 14, 2.2f, Road.Dim(.25f));
        // Markings lie .01 above the road, which itself lies .01 up, so the flat layers do not
        // share a plane.
        for (var dash = 0; dash < 6; dash++)
            mesh.Floor(Spread(dash, 6, 12), .02f, -2.1f, 1.1f, .14f, RoadMark);
    }

    static void AddTheatre(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.8f, 0, -4.9f);
        mesh.Box(default, new(4.4f, 3.6f, 1.8f), Brick, .1f, Coral);
        mesh.Box(new(0, 2.1f, 1.2f), new(3.6f, .8f, 1.2f), Gold, .08f);
        // The canopy's front is at 1.2 + .6 = 1.8, so the sign panel sits at 1.81 and its letters
        // at 1.82. Move the canopy and both must follow.
        mesh.Panel(0, 2.2f, 1.81f, 3.2f, .58f, SignLight);
        using (mesh.At(0, 2.3f, 1.82f))
            mesh.Letters("TONIGHT", .36f, 0, Ink);
        using (mesh.At(0, 3.75f, .4f))
            mesh.Letters("MUSICAL", .9f, 0, pink, room: 4.2f);
        using var wall = mesh.At(0, 0, .91f);
        mesh.Door(0, 2, 1.9f, Plum, Gold);
    }

    static void AddTower(MeshBuilder mesh, float x, float z, float width, float height, Paint paint)
    {
        mesh.Box(new(x, 0, z), new(width, height, 1.6f), paint, .1f, paint.Lift(.3f), paint.Dim(.2f));
        // The cast drops any part floor: a height of 4.9 gives 6 rows, 3.6 gives 4, and anything
        // under .8 gives none.
        for (var floor = 0; floor < (int)(height / .8f); floor++)
        {
            for (var column = 0; column < 3; column++)
            {
                // Cells are numbered row by row, and one in four stays dark. Cells 1, 5 and 9 are
                // skipped: the middle of row 0, the right of row 1 and the left of row 3, so the
                // gaps wander.
                if ((floor * 3 + column) % 4 != 1)
                    mesh.Panel(x + Spread(column, 3, width * .62f), .35f + floor * .78f, z + .81f, width * .18f, .42f, window);
            }
        }
    }

    static void AddTaxi(MeshBuilder mesh)
    {
        // Shares z -2.1 with the road in AddStreet, so the two must move together.
        using var place = mesh.At(4.4f, 0, -2.1f, 90, scale: .85f);
        Cars.AddTaxi(mesh);
    }

    static void AddNeonArrow(MeshBuilder mesh)
    {
        using var place = mesh.At(3.5f, 0, -4.8f);
        mesh.Bar(default, new(0, 4.4f, 0), .09f, Ink, 5);
        using var sign = mesh.At(0, 3.6f, 0, roll: -12);
        const string arrow = "M-1.2 .3 L.4 .3 L.4 .75 L1.3 0 L.4 -.75 L.4 -.3 L-1.2 -.3 Z";
        mesh.Plate(Shapes.Drawing(arrow), .2f, pink, Plum, hasBack: true);
        mesh.Bulbs(-1, 0, .8f, 0, 6, .24f, .09f);
    }
}
