/*
 * Builds the marketing house: walls first, then what stands on the roof, then the pots. Build
 * works out the roof height once and hands it to AddWalls and AddBillboard, so walls, megaphone,
 * flags, bulbs and sky lights move together when a floor is added. The walls are drawn before
 * mesh.Matte becomes Surface.Spotlit; what follows is drawn under that setting, which is still in
 * force when Build returns.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The loudest house on the lot: shop windows below, a megaphone above, and posters as the budget grows.</summary>
static class MarketingHouse
{
    const float GroundFloor = 3.4f, Floor = 2.85f;

    public static void Build(MeshBuilder mesh, int level)
    {
        var floors = level < 2 ? 0 : 1;
        // The .35 is the plinth under the walls. Level 1 gives 3.4 + .35 = 3.75, and from level 2
        // the extra floor makes it 6.6.
        var roof = GroundFloor + floors * Floor + .35f;
        AddWalls(mesh, roof, floors, level == 5 ? Gold : Brick);
        mesh.Matte = Surface.Spotlit;
        // The trim ends .2 above roof, at roof - .2 + .4, so the megaphone rests on it. Scaling
        // happens around this point and does not lift it off.
        using (mesh.At(.3f, roof + .2f, -.8f, scale: level switch { 1 => .62f, 2 => .78f, _ => 1 }))
            AddMegaphone(mesh, level == 5 ? Gold : Coral);
        if (level >= 3)
            AddBillboard(mesh, roof);
        if (level >= 4)
        {
            mesh.Flag(-4.5f, roof, 2.6f, Coral, 2.6f);
            mesh.Flag(4.5f, roof, 2.6f, Teal, 2.6f);
            // The trim's front is at -1 + 4.15 = 3.15, so at 3.25 the bulbs hang just before it.
            mesh.Bulbs(-4.8f, roof + .12f, 4.8f, roof + .12f, 13, 3.25f);
        }

        if (level == 5)
        {
            mesh.SkyLight(-3.3f, roof + .2f, 2.2f, -25, Plum);
            mesh.SkyLight(3.3f, roof + .2f, 2.2f, 25, Plum);
        }

        mesh.Pot(-4.6f, 4.1f);
        mesh.Pot(4.6f, 4.1f);
    }

    static void AddWalls(MeshBuilder mesh, float roof, int floors, Paint trim)
    {
        mesh.Box(new(0, 0, -1), new(10.6f, .35f, 8.6f), Sand.Dim(.1f));
        mesh.Box(new(0, .35f, -1), new(10, roof - .35f, 8), Peach, .28f, Sand);
        mesh.Box(new(0, roof - .2f, -1), new(10.3f, .4f, 8.3f), trim, .12f, Sand.Dim(.05f));
        using (mesh.At(0, .35f, 3))
        {
            mesh.Door(0, 1.8f, 2.45f, Brick, White);
            foreach (var side in Sides)
            {
                mesh.Awning(side * 3.05f, 3.1f, 3.2f, 1.3f, Coral, White, 5);
                mesh.Window(side * 3.05f, .7f, 2.7f, 1.7f, White);
            }

            if (floors > 0)
                mesh.WindowRow(4, 3.8f, 7.2f, 1.25f, 1.5f, White);
        }

        foreach (var side in Sides)
        {
            using var wall = mesh.At(side * 5, .35f, -1, side * 90);
            mesh.WindowRow(3, 1, 5, 1.2f, 1.5f, White);
            if (floors > 0)
                mesh.WindowRow(3, 3.8f, 5, 1.2f, 1.5f, White);
        }
    }

    static void AddMegaphone(MeshBuilder mesh, Paint paint)
    {
        mesh.Box(default, new(1.5f, .8f, 1.5f), Plum, .1f);
        mesh.Cylinder(new(0, .7f, 0), .35f, 1.6f, Plum, .3f, sides: 10);
        // The turned placement tilts the whole horn around the head of its post, so the parts
        // below are simply stacked along the local y axis: -3.3, -2.8, -1.1, .3, then the rim from
        // 2.75 to 3.1. Changing the length of one means moving those after it.
        using var horn = mesh.At(.1f, 2.5f, 0, 62, 0, 68);
        mesh.Cylinder(new(0, -3.3f, 0), .55f, .5f, Ink, .75f, sides: 16, caps: Caps.Both);
        mesh.Cylinder(new(0, -2.8f, 0), .95f, 1.7f, paint, 1.05f, sides: 16, rim: .12f, caps: Caps.Both);
        mesh.Cylinder(new(0, -1.1f, 0), .8f, 1.4f, White, 1.1f, sides: 18, caps: Caps.None);
        mesh.Cylinder(new(0, .3f, 0), 1.1f, 2.5f, White.Dim(.04f), 2.5f, sides: 20, caps: Caps.None);
        mesh.Cylinder(new(0, 2.75f, 0), 2.62f, .35f, paint, top: paint.Dim(.1f), sides: 20, rim: .08f, caps: Caps.Both);
        // A thin dark disc closes the mouth on the rim's end at 3.1, and the gold core starts on
        // its face at 3.12.
        mesh.Cylinder(new(0, 3.1f, 0), 2.15f, .02f, paint.Dim(.45f), sides: 20);
        mesh.Cylinder(new(0, 3.12f, 0), .6f, .25f, Gold, .5f, sides: 14);
        mesh.Box(new(-1.3f, -2.4f, 0), new(1, 1.2f, .5f), Ink, .1f);
    }

    /// <summary>A poster of the next film on the side that the street sees.</summary>
    static void AddBillboard(MeshBuilder mesh, float roof)
    {
        // Turned by 90 degrees, the board faces the right side; 4.7 keeps it just inside the wall
        // at 5.
        using var place = mesh.At(4.7f, roof + .1f, -1, 90);
        mesh.Billboard(.5f, 4.6f, 2.6f, Plum, Magenta);
        using var star = mesh.At(0, 1.8f, Signs.BoardFront);
        mesh.Plate(Shapes.Star(5, .85f, .4f), .05f, WarmLight);
    }
}
