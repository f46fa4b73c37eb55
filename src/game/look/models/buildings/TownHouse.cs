/*
 * Builds a neighbor's house whose looks are worked out from the variant alone, so the same number
 * gives the same house. Build picks colours, width and height by remainders, draws the walls, lets
 * AddRoof close them at their upper edge, and then adds door and windows.
 */
using static Orvanta.Kinetra.Look.CityMeasures;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The neighbors. Number, walls and roof follow from the variant, so that a street is never twice the same.</summary>
static class TownHouse
{
    public const int Variants = 12;

    static readonly Paint[] walls = [Peach, Cream, 0xF7C6B4, 0xCDE7DC, 0xF9E2A6, 0xD9CDEE];
    static readonly Paint[] roofs = [Coral, Brick, Teal, Plum.Lift(.2f), 0xD98145];

    public static void Build(MeshBuilder mesh, int variant)
    {
        // Variant 7 gets wall 1 and roof (14 + 2) % 5 = 1. Walls repeat after six variants, but
        // the added variant / 3 gives the repeat another roof: 0 takes roof 0 and 6 takes roof 4.
        // A negative variant would index outside the arrays.
        Paint wall = walls[variant % walls.Length], roof = roofs[(variant * 2 + variant / 3) % roofs.Length];
        const float depth = 7, door = TownDoorOffset - TownHouseOffset;
        // Widths are 7, 8.4 or 9.8. Odd variants are the tall ones, and the height alone decides
        // whether there is an upper floor.
        float width = 7 + variant % 3 * 1.4f, height = variant % 2 == 0 ? 3.4f : 6.2f;
        var hasUpperFloor = height > 5;
        mesh.Box(default, new(width + .3f, .3f, depth + .3f), Sand.Dim(.1f), .05f);
        mesh.Box(new(0, .3f, 0), new(width, height, depth), wall, .2f);
        AddRoof(mesh, variant % 3, width, height + .3f, depth, roof, wall);

        using (mesh.At(0, .3f, depth / 2))
        {
            mesh.Door(door, 1.2f, 2.3f, roof.Dim(.1f), White, hasGlass: false);
            mesh.Awning(door, 3, 1.9f, .9f, roof, White, 5, .4f);
            mesh.Window(width * .22f, .9f, 1.8f, 1.5f, White, hasBars: true);
            if (hasUpperFloor)
                mesh.WindowRow(3, 3.9f, width * .6f, 1.1f, 1.4f, White);
        }

        foreach (var side in Sides)
        {
            using var end = mesh.At(side * width / 2, .3f, 0, side * 90);
            mesh.WindowRow(2, .9f, 3, 1.2f, 1.5f, White);
            if (hasUpperFloor)
                mesh.WindowRow(2, 3.9f, 3, 1.2f, 1.4f, White);
        }
    }

    /// <summary>
    /// Here y is the upper edge of the walls, their height plus the .3 plinth. The kind is the same
    /// remainder that sets the width, so the widest houses have the flat roof.
    /// </summary>
    static void AddRoof(MeshBuilder mesh, int kind, float width, float y, float depth, Paint tiles, Paint wall)
    {
        switch (kind)
        {
            case 0:
                mesh.GableRoof(new(0, y, 0), new(width, 2.6f, depth), tiles, wall);
                break;
            case 1:
                mesh.HipRoof(new(0, y, 0), new(width, 2.4f, depth), tiles, width * .35f, .45f);
                break;
            default:
                mesh.Box(new(0, y - .1f, 0), new(width + .3f, .45f, depth + .3f), tiles, .12f, Sand.Dim(.05f));
                mesh.Vent(1, y + .2f, -1);
                // Returns rather than breaks, so that a flat roof gets its vent but no chimney.
                return;
        }

        mesh.Box(new(width * .28f, y + .9f, -depth * .2f), new(.7f, 2.2f, .7f), Brick, .05f, Ink);
    }
}
