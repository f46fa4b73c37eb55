/*
 * Builds a rooftop town set into the caller's mesh, from painted backdrop to street props. Build
 * is the entry point and its level is cumulative: below 2 gives the basic town, 2 adds a banner, a
 * barrel and a crate, and 3 or more also hangs a second banner and a string of lights. The helpers
 * return nothing; they move the mesh with At and then work in local offsets until the using scope
 * ends.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Rooftops at dusk, a bell tower and a very soft cart of hay.</summary>
static class AssassinScenery
{
    static readonly Paint plaster = 0xF2D3A8, tiles = 0xD0654A;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintMoon(4.8f, 5.3f, .85f, 0xFFE3B0);
        mesh.PaintRidge(0xB86A8A, 0, 2.2f, 2.2f, 3.4f, 3.4f, 2, 2, 3, 3, 1.8f, 2.6f);
        AddHouse(mesh, -4.6f, -4.5f, 3, 2.6f);
        AddTower(mesh);
        AddHouse(mesh, 3.6f, -4.6f, 3.4f, 2);
        AddHayCart(mesh);
        if (level >= 2)
        {
            mesh.Banner(-4.6f, .7f, -2.95f, 1.6f, Red, Gold);
            mesh.Barrel(6.3f, 0, -2.4f);
            mesh.Crate(6.2f, 0, -1.2f, .9f, 18);
        }

        if (level < 3)
            return;
        mesh.Banner(3.6f, .5f, -3, 1.4f, Red, Gold);
        mesh.Bar(new(-3.3f, 4, -4), new(2.2f, 3.2f, -4), .04f, DarkWood);
        // The bulbs drop .16 for each .95 across, close to the rope's fall of .8 over 5.5, so they
        // stay just under it. Move an end of the rope and both steps need retuning.
        for (var i = 0; i < 5; i++)
            mesh.Ball(new(-2.3f + i * .95f, 3.75f - i * .16f, -4), .15f, WarmLight, sides: 6, rings: 4);
    }

    static void AddHouse(MeshBuilder mesh, float x, float z, float width, float height)
    {
        using var place = mesh.At(x, 0, z);
        mesh.Box(default, new(width, height, 2.6f), plaster, .08f, low: plaster.Dim(.12f));
        mesh.GableRoof(new(0, height, 0), new(width, 1.1f, 2.6f), tiles, plaster, .3f, .18f);
        // Opened inside place, so it is measured from the house: 1.3 is half the fixed depth of
        // 2.6, which puts the windows on the front face. Their offsets scale with the house; a
        // width of 3 sets them .78 either side of the middle.
        using var wall = mesh.At(0, 0, 1.3f);
        mesh.ArchWindow(-width * .26f, height * .42f, .6f, 1, DarkWood);
        mesh.ArchWindow(width * .26f, height * .42f, .6f, 1, DarkWood);
    }

    static void AddTower(MeshBuilder mesh)
    {
        using var place = mesh.At(-.7f, 0, -5);
        mesh.Box(default, new(2, 4.3f, 1.8f), plaster.Lift(.2f), .08f, low: plaster.Dim(.1f));
        mesh.Box(new(0, 4.2f, 0), new(2.4f, .25f, 2.2f), Cream, .05f);
        // Four posts stand from 4.4 to 5.6, sunk slightly into the slab below and ending where the
        // roof starts.
        foreach (var x in Sides)
        {
            foreach (var z in Sides)
                mesh.Box(new(x * .8f, 4.4f, z * .7f), new(.3f, 1.2f, .3f), plaster, .04f);
        }

        mesh.Cylinder(new(0, 4.6f, 0), .5f, .7f, Gold, .25f, sides: 9);
        mesh.HipRoof(new(0, 5.6f, 0), new(2, 1.3f, 1.8f), tiles, overhang: .25f);
        using var wall = mesh.At(0, 0, .9f);
        mesh.ArchWindow(0, 2, .7f, 1.4f, DarkWood);
    }

    static void AddHayCart(MeshBuilder mesh)
    {
        using var place = mesh.At(1.2f, 0, -2.6f, 14);
        mesh.Box(new(0, .45f, 0), new(2.4f, .45f, 1.4f), DarkWood, .05f);
        mesh.Dome(new(0, .85f, 0), new(1.15f, .85f, .7f), 0xE8BE55, 0xFFE08A, 9, 4, .2f);
        foreach (var side in Sides)
        {
            // The pitch lays the cylinder on its side, and starting at -.06 centres its .12
            // thickness. Each wheel so spans .72 to .84 from the middle, just clear of the cart's
            // edge at .7.
            using var wheel = mesh.At(0, .5f, side * .78f, pitch: 90);
            mesh.Cylinder(new(0, -.06f, 0), .52f, .12f, Wood, top: DarkWood, caps: Caps.Both);
        }
    }
}
