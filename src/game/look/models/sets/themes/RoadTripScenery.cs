/*
 * Builds the desert road trip set on the caller's MeshBuilder. Build paints the flat sun and mesas
 * first, then adds road, petrol station, van and cactus. Level 2 adds a road sign and a second
 * cactus, level 3 a billboard and a boulder. The helpers for solid props work inside frames from
 * mesh.At, which nest, so an inner position counts from the frame still open around it.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>One tank of petrol, two friends, and a road to the horizon.</summary>
static class RoadTripScenery
{
    static readonly Paint mesa = 0xD97A5A;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.Cutout(Shapes.Disc(-1.4f, 3.4f, 1.5f), ((Paint)0xFFF0A8).On(Surface.Glow));
        mesh.PaintRidge(mesa, 1, 1.5f, 3.6f, 3.6f, 1.6f, 1.4f, 1.4f, 2.8f, 2.8f, 1.5f, 1.3f, 3.2f, 3.2f);
        AddRoad(mesh);
        AddPetrolStation(mesh);
        AddVan(mesh);
        mesh.Cactus(-5.9f, -3.9f, 1);
        if (level >= 2)
        {
            AddRoadSign(mesh);
            mesh.Cactus(6.4f, -1.4f, .7f);
        }

        if (level < 3)
            return;
        AddBillboard(mesh);
        mesh.Boulder(-6, 0, .8f, .6f, mesa, 5);
    }

    static void AddRoad(MeshBuilder mesh)
    {
        // The painted road narrows from 3.4 wide at its foot (x -3 to .4) to .2 at height 1.9. The
        // foot matches the floor strip below, centred on -1.3 and also 3.4 wide, so change both
        // together.
        mesh.Cutout(Shapes.Polygon(-3, 0, .4f, 0, -1.25f, 1.9f, -1.45f, 1.9f), ((Paint)0x8A7F98).On(Surface.Scenery), 2);
        mesh.Floor(-1.3f, .01f, -1.6f, 3.4f, 9, Road.Dim(.15f));
        // Dashes lie at .02, just above the road at .01, so the two surfaces don't coincide.
        for (var dash = 0; dash < 5; dash++)
            mesh.Floor(-1.3f, .02f, Spread(dash, 5, 7.2f) - 1.6f, .18f, 1, Gold);
    }

    static void AddPetrolStation(MeshBuilder mesh)
    {
        using var place = mesh.At(4.1f, 0, -4.4f);
        mesh.Box(new(.3f, 0, -.6f), new(4.4f, 2.3f, 1.6f), Cream, .1f);
        mesh.Box(new(0, 2.9f, .8f), new(5, .4f, 3.4f), Coral, .1f, White);
        foreach (var side in Sides)
        {
            // The pillars end at 2.9, exactly where the canopy starts.
            mesh.Cylinder(new(side * 1.9f, 0, 2), .12f, 2.9f, White, sides: 7, caps: Caps.None);
            mesh.Box(new(side * .8f, 0, 1.8f), new(.65f, 1.5f, .5f), side < 0 ? Coral : Teal, .1f);
            mesh.Panel(side * .8f, .85f, 2.06f, .42f, .4f, White);
        }

        // The shop front is at z -.6 + .8 = .2, so this frame stands .01 before it.
        using var wall = mesh.At(.3f, 0, .21f);
        mesh.Door(-1.1f, .9f, 1.7f, Teal, White);
        mesh.Window(.8f, .7f, 1.8f, 1, White);
        // This frame opens inside the wall frame, so x -.3 cancels its .3 and centres the letters
        // on the canopy.
        using var text = mesh.At(-.3f, 3.02f, 2.52f);
        mesh.Letters("GAS", .3f, 0, White);
    }

    static void AddVan(MeshBuilder mesh)
    {
        using var place = mesh.At(-1.4f, 0, -3.6f, 8);
        Cars.AddCamper(mesh, Teal);
    }

    static void AddRoadSign(MeshBuilder mesh)
    {
        using var place = mesh.At(-4, 0, -4.5f, 15);
        mesh.Bar(default, new(0, 2.6f, 0), .08f, DarkWood);
        foreach (var (y, side, paint) in (ReadOnlySpan<(float, int, Paint)>)[(2, 1, Gold), (1.45f, -1, Mint)])
        {
            // Opened and disposed once per board, so the second board counts from the post again
            // and not from the first board.
            using var board = mesh.At(side * .15f, y, .08f);
            mesh.Plate(Shapes.Rectangle(-.8f, 0, 1.6f, .42f), .1f, paint, DarkWood);
            // The arrow tip: side 1 points it from .8 to 1.1, side -1 mirrors it to the left. It
            // joins the end of the rectangle, which reaches .8 both ways.
            mesh.Plate(Shapes.Polygon(side * .8f, 0, side * 1.1f, .21f, side * .8f, .42f), .1f, paint, DarkWood);
        }
    }

    static void AddBillboard(MeshBuilder mesh)
    {
        using var place = mesh.At(-6.3f, 0, -2.2f, 75);
        mesh.Billboard(1.6f, 2.9f, 1.6f, Coral, Gold);
        using var text = mesh.At(0, 2.1f, Signs.BoardFront);
        mesh.Letters("MOTEL", .55f, 0, White, room: 2.4f);
    }
}
