/*
 * Builds the campus set: a brick hall with columns, a clock tower, a path and a pile of books.
 * Build adds a statue and banner from level 2, and a graduation cap and a smaller pile of books
 * from level 3. Hall and tower share the brick paint. Each building is a stack inside a frame from
 * mesh.At, with nested frames for its front, so heights and depths in one call depend on those in
 * the calls before it.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Ivy, columns and students aged thirty-five.</summary>
static class UniversityScenery
{
    static readonly Paint brick = 0xD98265;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintRidge(0x9BCB7E, 0, 1.6f, 2.4f, 1.7f, 2.6f, 1.6f, 2.3f, 1.8f);
        AddMainHall(mesh);
        AddClockTower(mesh);
        AddPath(mesh);
        AddBooks(mesh, 5.6f, -1.8f, 1);
        if (level >= 2)
        {
            AddStatue(mesh);
            mesh.Banner(-6.2f, .5f, -2.9f, 2.3f, Blue, Gold);
        }

        if (level < 3)
            return;
        AddGraduationCap(mesh);
        AddBooks(mesh, -5.8f, -.6f, .8f);
    }

    static void AddMainHall(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.7f, 0, -4.9f);
        mesh.Box(default, new(6.6f, 3.2f, 1.6f), brick, .1f, low: brick.Dim(.12f));
        mesh.GableRoof(new(0, 3.2f, 0), new(6.6f, 1.1f, 1.6f), Teal.Dim(.1f), brick);
        foreach (var side in Sides)
        {
            // One frame per side, closed after its windows. It stands .01 before the front, which
            // is at half the 1.6 depth.
            using var wall = mesh.At(side * 2.5f, 0, .81f);
            mesh.WindowRow(2, 1, 1, .7f, 1.6f, White);
        }

        mesh.Box(new(0, 0, 1.3f), new(3, .3f, 1.2f), Kerb, .04f);
        // The columns stand on the .3 high step and end at 3, where the gable begins. The gable
        // reaches from z .7 to 1.9, the same depth as the step.
        for (var column = 0; column < 4; column++)
            mesh.Column(Spread(column, 4, 2.4f), .3f, 1.5f, 2.7f, White, .17f);
        using var gable = mesh.At(0, 3, .7f);
        mesh.Plate(Shapes.Polygon(-1.7f, 0, 1.7f, 0, 1.7f, .25f, 0, 1.2f, -1.7f, .25f), 1.2f, White, Cream);
    }

    static void AddClockTower(MeshBuilder mesh)
    {
        using var place = mesh.At(3.2f, 0, -5);
        mesh.Box(default, new(1.9f, 4.8f, 1.7f), brick.Lift(.08f), .1f, low: brick.Dim(.1f));
        mesh.Box(new(0, 4.7f, 0), new(2.2f, .25f, 2), White, .05f);
        mesh.HipRoof(new(0, 4.95f, 0), new(1.9f, 1.9f, 1.7f), Teal.Dim(.1f), overhang: .15f);
        mesh.Flag(0, 6.7f, 0, Gold, .9f);
        // Pitch 90 turns the dial to the front: local y now points outwards and negative z points
        // up.
        using var clock = mesh.At(0, 3.7f, .85f, pitch: 90);
        mesh.Cylinder(default, .68f, .1f, Gold, sides: 14);
        mesh.Cylinder(new(0, .08f, 0), .56f, .05f, White, sides: 14);
        // The long hand lies towards negative z, which is up, and the short one below towards x,
        // so the clock shows three.
        mesh.Box(new(0, .12f, -.2f), new(.08f, .04f, .45f), Ink, .01f);
        mesh.Box(new(.15f, .12f, 0), new(.32f, .04f, .08f), Ink, .01f);
    }

    static void AddPath(MeshBuilder mesh)
    {
        // Slabs are .85 deep and .95 apart, leaving gaps of .1. The path shares x -2.7 with the
        // hall and leads to its door side.
        for (var slab = 0; slab < 6; slab++)
            mesh.Floor(-2.7f, .01f, -2.4f + slab * .95f, 1.9f, .85f, slab % 2 == 0 ? Sand : Pavement);
    }

    static void AddBooks(MeshBuilder mesh, float x, float z, float scale)
    {
        using var place = mesh.At(x, 0, z, -20, scale: scale);
        for (var i = 0; i < 4; i++)
        {
            // Books turn by -20, -3, 14 and 31 degrees, so the pile looks untidy. The .32 step
            // leaves .02 above each .3 thick book.
            using var book = mesh.At(0, i * .32f, 0, i * 17 - 20);
            var cover = (i % 4) switch { 0 => Coral, 1 => Teal, 2 => Gold, _ => Violet };
            mesh.Box(default, new(1.3f, .3f, .95f), cover, .04f);
            // The pages: a white strip just before the cover's front edge at .475.
            mesh.Panel(0, .06f, .48f, 1.2f, .18f, White);
        }
    }

    static void AddStatue(MeshBuilder mesh)
    {
        using var place = mesh.At(5.9f, 0, -4.3f);
        mesh.Box(default, new(1.2f, 1, 1.2f), Kerb, .06f);
        mesh.Cylinder(new(0, 1, 0), .5f, 1.3f, Amber, .3f, sides: 9);
        // The head starts at 2.24, slightly inside the body, which ends at 2.3.
        mesh.Ball(new(0, 2.6f, 0), .36f, Amber, Gold, 9);
        mesh.Bar(new(.3f, 2, 0), new(.75f, 2.7f, .1f), .1f, Amber, 6);
    }

    static void AddGraduationCap(MeshBuilder mesh)
    {
        using var place = mesh.At(.7f, 0, -2.9f, 25);
        mesh.Box(default, new(1.5f, .5f, 1.5f), Cream, .06f);
        mesh.Cylinder(new(0, .5f, 0), .5f, .4f, Plum, sides: 10);
        mesh.Box(new(0, .88f, 0), new(1.5f, .1f, 1.5f), Plum, .02f);
        // The tassel runs from the middle of the board to .78, past its corner at .75, and hangs
        // down there.
        mesh.Bar(new(0, 1, 0), new(.78f, .55f, .78f), .04f, Gold);
    }
}
