/*
 * Models three vehicles by adding wheels, boxes, panels and lettering to the mesh that the caller
 * passes in. A box's y is its underside, so parts stack by adding heights: the truck's chassis
 * ends at .5 + .3 = .8, where its cargo box begins. Flat details on the sides are drawn inside a
 * placement from mesh.At, which holds until its using scope ends.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The studio's lorry, the visitors' bus, and the trolley on which sets roll to their stage.</summary>
static class HeavyVehicles
{
    public static void BuildTruck(MeshBuilder mesh, string studioName)
    {
        mesh.Wheels(1, 1.9f, .48f);
        mesh.Box(new(0, .5f, 0), new(2.1f, .3f, 6), Ink, .05f);
        mesh.Box(new(0, .75f, 2.1f), new(2.1f, 1.75f, 1.7f), Teal, .22f);
        mesh.Box(new(0, 1.55f, 2.6f), new(1.85f, .8f, .8f), TintedGlass, .12f);
        mesh.Box(new(0, .8f, -.95f), new(2.3f, 2.5f, 4.1f), Cream, .14f);
        foreach (var side in Sides)
        {
            // The cargo box is 2.3 wide, so its side lies at 1.15; 1.16 keeps the stripe and the
            // name just clear of it.
            using var wall = mesh.At(side * 1.16f, 1.15f, -.95f, side * 90);
            mesh.Panel(0, 0, 0, 3.8f, .3f, Coral);
            // Nested in the wall's placement, so the name turns with the wall and needs only its
            // height above the stripe.
            using var name = mesh.At(0, .65f, 0);
            mesh.Letters(studioName, .75f, 0, Coral, room: 3.5f);
        }

        foreach (var side in Sides)
            mesh.Box(new(side * .7f, .95f, 2.93f), new(.4f, .25f, .08f), WarmLight, .03f);
    }

    public static void BuildBus(MeshBuilder mesh)
    {
        mesh.Wheels(1.05f, 2.5f, .48f);
        mesh.Box(new(0, .4f, 0), new(2.4f, 1.1f, 8), Coral, .25f);
        mesh.Box(new(0, 1.4f, 0), new(2.3f, 1.3f, 7.8f), Cream, .25f);
        mesh.Box(new(0, 2.65f, 0), new(2.4f, .2f, 7.9f), Coral, .08f);
        mesh.Panel(0, 1.5f, 3.91f, 1.9f, .95f, LowGlass, HighGlass);
        foreach (var side in Sides)
        {
            using var wall = mesh.At(side * 1.16f, 0, 0, side * 90);
            for (var window = 0; window < 6; window++)
                mesh.Panel(Spread(window, 6, 6.1f), 1.55f, 0, 1, .85f, LowGlass, HighGlass);
        }

        // The door is on one side only. It sits further out than the windows because the lower
        // body is wider: 2.4 / 2 = 1.2.
        using (mesh.At(1.21f, .5f, 2.9f, 90))
            mesh.Panel(0, 0, 0, .95f, 1.95f, Teal, Mint);
        mesh.Box(new(0, 2.85f, 0), new(1.9f, .7f, 4.6f), Gold, .1f);
        foreach (var side in Sides)
        {
            using var board = mesh.At(side * .96f, 2.98f, 0, side * 90);
            mesh.Letters("TOUR", .42f, 0, Plum, room: 4.2f);
        }

        Cars.AddLights(mesh, .8f, .75f, 3.98f);
    }

    public static void BuildSetTrolley(MeshBuilder mesh)
    {
        mesh.Wheels(.5f, .6f, .18f);
        mesh.Box(new(0, .3f, 0), new(1.2f, .12f, 1.9f), Wood, .03f);
        foreach (var side in Sides)
            mesh.Bar(new(side * .5f, .4f, -.9f), new(side * .5f, 1.25f, -1.1f), .04f, Steel);
        mesh.Bar(new(-.5f, 1.25f, -1.1f), new(.5f, 1.25f, -1.1f), .05f, Coral);
        mesh.Crate(-.15f, .42f, -.2f, .7f, 12, Mint);
        // The deck's top is .3 + .12 = .42, so the crate and this gabled flat both stand on it.
        using var flat = mesh.At(.1f, .42f, .55f, -8);
        mesh.Plate(Shapes.Polygon(-.5f, 0, .5f, 0, .5f, .7f, 0, 1.2f, -.5f, .7f), .1f, Coral, DarkWood, hasBack: true);
    }
}
