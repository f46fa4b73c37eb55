/*
 * Builds the police precinct set by adding shapes to the caller's MeshBuilder. Build is the entry
 * point and its level is cumulative: the station, car and street lamp come at any level, cones and
 * a flag from 2, the cell and star from 3. Each helper except AddCones opens a local frame with
 * mesh.At and places its parts relative to it. The frame lasts until its using variable is
 * disposed at the end of the method, so parts must be added while it is open.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The precinct with the blue lamps, where every shift is the last before retirement.</summary>
static class PoliceScenery
{
    static readonly Paint blueLight = ((Paint)0x5AA8FF).On(Surface.Glow);

    /// <summary>
    /// Levels below 1 give the same set as level 1, and levels above 3 the same as level 3.
    /// </summary>
    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintSkyline(0x9DB8D8, 0xE8F4FA, 12, 4.2f);
        AddStation(mesh);
        AddPatrolCar(mesh);
        mesh.StreetLamp(6.2f, -5.2f, Blue);
        if (level >= 2)
        {
            AddCones(mesh);
            mesh.Flag(-6.3f, 0, -3, Blue, 4.6f);
        }

        if (level < 3)
            return;
        AddCell(mesh);
        mesh.GoldStar(-2.6f, 5, -3.7f, .8f);
    }

    static void AddStation(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.6f, 0, -4.8f);
        mesh.Box(default, new(6.4f, 4, 1.8f), Cream, .12f, low: Sand.Dim(.1f));
        mesh.Box(new(0, 3.9f, 0), new(6.8f, .4f, 2.2f), Blue, .1f);
        // Step 0 is .3 high at z 1.1 and step 1 is .15 high at z 1.45, so the stairs descend away
        // from the wall.
        for (var step = 0; step < 2; step++)
            mesh.Box(new(0, 0, 1.1f + step * .35f), new(2.6f, .3f - step * .15f, .5f), Kerb, .03f);
        // Half of the 1.8 depth, so door, board and windows sit on the front face.
        using var wall = mesh.At(0, 0, .9f);
        mesh.Door(0, 1.6f, 2.2f, Blue, White);
        mesh.NameBoard("POLICE", 2.75f, Blue.Dim(.35f), .95f);
        foreach (var side in Sides)
        {
            mesh.Window(side * 2.3f, 1, 1.2f, 1.5f, White, hasBars: true);
            mesh.Box(new(side * 1.15f, 2, .15f), new(.12f, .12f, .35f), Ink, .02f);
            mesh.Ball(new(side * 1.15f, 2.05f, .42f), .22f, blueLight, sides: 8, rings: 5);
        }
    }

    static void AddPatrolCar(MeshBuilder mesh)
    {
        using var place = mesh.At(4, 0, -2.9f, 50, scale: .92f);
        Cars.AddCar(mesh, White);
        mesh.Box(new(0, .5f, .2f), new(2, .5f, 1.5f), Blue, .04f);
        foreach (var side in Sides)
            mesh.Box(new(side * .34f, 1.75f, -.2f), new(.5f, .22f, .35f), side > 0 ? blueLight : Red.On(Surface.Glow), .06f);
    }

    static void AddCones(MeshBuilder mesh)
    {
        foreach (var x in (ReadOnlySpan<float>)[1.2f, 2.2f, 6.2f])
        {
            mesh.Box(new(x, 0, -1.2f), new(.55f, .07f, .55f), Coral, .02f);
            // Each section starts where the last one ends (.07 + .32 = .39, + .16 = .55) and takes
            // over its top radius. The joints are hidden, so the lower two go without caps.
            mesh.Cylinder(new(x, .07f, -1.2f), .2f, .32f, Coral, .13f, sides: 7, caps: Caps.None);
            mesh.Cylinder(new(x, .39f, -1.2f), .13f, .16f, White, .08f, sides: 7, caps: Caps.None);
            mesh.Cylinder(new(x, .55f, -1.2f), .08f, .15f, Coral, .03f, sides: 7);
        }
    }

    static void AddCell(MeshBuilder mesh)
    {
        using var place = mesh.At(-6, 0, -.6f, 90);
        mesh.Box(new(0, 2.5f, 0), new(2.6f, .16f, 1.4f), DarkSteel, .04f);
        mesh.Box(default, new(2.6f, .1f, 1.4f), DarkSteel, .02f);
        // Bars run from the floor to 2.5, the underside of the roof slab.
        for (var bar = 0; bar < 8; bar++)
            mesh.Bar(new(Spread(bar, 8, 2.4f), 0, .6f), new(Spread(bar, 8, 2.4f), 2.5f, .6f), .05f, Steel);
        mesh.Box(new(0, .1f, -.3f), new(2, .4f, .6f), Wood, .05f);
    }
}
