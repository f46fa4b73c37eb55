/*
 * Builds a western scene into the given MeshBuilder: a warm disc and two rock ridges, then a
 * saloon with cactuses, a barrel and a boulder around it. Build is the entry, and levels add up: a
 * wheel and more props from level 2, a gold cart from level 3. The helpers open mesh.At scopes, so
 * their numbers count from a local origin, and a scope has to stay open until its parts are added.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>High noon in front of the saloon.</summary>
static class WesternScenery
{
    static readonly Paint rock = 0xE58A55, redWall = 0xD9714E;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.Cutout(Shapes.Disc(3.4f, 4.9f, 1.25f), WarmLight);
        mesh.PaintRidge(rock, 1, 1.6f, 3.1f, 3.1f, 1.7f, 1.5f, 3.4f, 3.4f, 1.6f, 1.4f, 2.6f, 2.6f, 1.2f);
        mesh.PaintRidge(rock.Dim(.14f), 2, .8f, 1.2f, .7f, 1.1f, .8f, 1.2f, .6f, 1);
        AddSaloon(mesh, level);
        mesh.Cactus(3.7f, -4.2f, 1.25f);
        mesh.Cactus(5.9f, -2.2f, .85f);
        mesh.Barrel(1.7f, 0, -2.8f);
        mesh.Boulder(6.2f, 0, 1.3f, .55f, rock, 4);
        if (level >= 2)
        {
            AddWheel(mesh);
            mesh.Cactus(-6.1f, 1, .7f);
            mesh.Barrel(2.7f, 0, -3.3f);
            mesh.Boulder(-5.4f, 0, -.8f, .6f, rock);
        }

        if (level >= 3)
            AddGoldCart(mesh);
    }

    static void AddSaloon(MeshBuilder mesh, int level)
    {
        // Stays open to the end of the method, so AddPorch works in the saloon's coordinates too.
        // The inner scope at .31 closes before that call, or the porch would move forward with the
        // windows and the sign.
        using var place = mesh.At(-2.6f, 0, -4.3f);
        mesh.HouseFront(
            Shapes.Polygon(
                -3.2f, 0, 3.2f, 0, 3.2f, 4.3f, 2.2f, 4.3f, 2.2f, 5.2f, 1.2f, 5.2f, 1.2f, 5.9f,
                -1.2f, 5.9f, -1.2f, 5.2f, -2.2f, 5.2f, -2.2f, 4.3f, -3.2f, 4.3f),
            redWall);
        using (mesh.At(0, 0, .31f))
        {
            for (var board = 0; board < 6; board++)
                mesh.Panel(0, .55f + board * .62f, .01f, 6.3f, .06f, redWall.Dim(.15f));
            foreach (var side in Sides)
            {
                mesh.Window(side * 2.1f, 1, 1.1f, 1.5f, Cream, hasBars: true);
                mesh.Box(new(side * .43f, .7f, .14f), new(.8f, 1.2f, .1f), Gold, .04f);
            }

            mesh.Panel(0, 0, .05f, 1.7f, 2.5f, Ink);
            mesh.NameBoard("SALOON", 4.05f, level == 3 ? Brick : DarkWood, 1);
        }

        AddPorch(mesh);
    }

    static void AddPorch(MeshBuilder mesh)
    {
        mesh.Box(new(0, 0, 1.1f), new(6.8f, .16f, 1.9f), Wood, .04f);
        mesh.Box(new(0, 2.95f, 1.1f), new(6.8f, .16f, 1.8f), DarkWood, .04f);
        // Posts run from .1 to 3, so they end inside the deck (top at .16) and the roof (from
        // 2.95) and leave no gap.
        foreach (var x in (ReadOnlySpan<float>)[-3.2f, -1.2f, 1.2f, 3.2f])
            mesh.Box(new(x, .1f, 1.85f), new(.18f, 2.9f, .18f), DarkWood, .03f);
        // Each rail spans 1.25 to 3.15, between an inner and an outer post; the middle stays open
        // in front of the door.
        foreach (var side in Sides)
            mesh.Box(new(side * 2.2f, .8f, 1.85f), new(1.9f, .12f, .1f), DarkWood, .02f);
    }

    static void AddWheel(MeshBuilder mesh)
    {
        using var place = mesh.At(5.1f, 1, -4.6f, -25, -12);
        mesh.Plate(Shapes.Ring(1.1f, .88f), .16f, DarkWood, DarkWood, hasBack: true);
        for (var spoke = 0; spoke < 4; spoke++)
        {
            // A bar reaches across the whole wheel, so four turns of 45 degrees give eight spokes.
            // The scope ends with each pass, which keeps the turns from adding up.
            using var turn = mesh.At(0, 0, .08f, roll: spoke * 45);
            mesh.Box(new(0, -.95f, 0), new(.12f, 1.9f, .1f), DarkWood, .02f);
        }

        using var hub = mesh.At(0, 0, .1f);
        mesh.Plate(Shapes.Disc(0, 0, .22f), .12f, Gold);
    }

    static void AddGoldCart(MeshBuilder mesh)
    {
        using var place = mesh.At(5.4f, 0, -.4f, -20);
        mesh.Box(new(0, .35f, 0), new(1.8f, .75f, 1.1f), DarkWood, .05f);
        mesh.Heap(new(0, 1.05f, 0), 1, Gold, 2);
        foreach (var side in Sides)
            mesh.Box(new(side * .6f, 0, 0), new(.4f, .4f, 1.3f), Ink, .12f);
    }
}
