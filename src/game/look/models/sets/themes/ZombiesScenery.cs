/*
 * Builds a ruined diner at night into the given MeshBuilder, with a moon, a ridge, a bare tree,
 * gravestones and hands that reach out of the ground. Build places everything and calls the
 * helpers; level 2 adds an ooze barrel, a hand and a gravestone, and level 3 another barrel and a
 * barrier on top of that. AddDiner opens a scope for its front wall and calls AddBoards inside it,
 * so the boards share the windows' coordinates.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The last diner before the quarantine line.</summary>
static class ZombiesScenery
{
    static readonly Paint ooze = ((Paint)0xA8E05A).On(Surface.Glow), wall = 0xC9C7A0;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintMoon(4.6f, 5.2f, 1, 0xF1F6B4);
        mesh.PaintRidge(0x5F7F62, 1, 1.6f, 2.2f, 1.4f, 2.4f, 1.5f, 2);
        AddDiner(mesh);
        mesh.BareTree(5.2f, -4.8f, 1.05f, 0x6A5A58);
        mesh.Gravestone(3.4f, -2.4f, 10, isCross: true);
        mesh.Gravestone(4.9f, -2, -7);
        AddHand(mesh, 3.5f, -1.5f);
        if (level >= 2)
        {
            AddOozeBarrel(mesh, -5.9f, -1.6f);
            AddHand(mesh, 5, -1, 40);
            mesh.Gravestone(6.2f, -.8f, 12);
        }

        if (level < 3)
            return;
        AddOozeBarrel(mesh, -6.3f, 0);
        mesh.Barrier(1.2f, -2.3f, -8);
    }

    static void AddDiner(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.5f, 0, -4.5f);
        mesh.Box(default, new(5.4f, 3.2f, 2), wall, .12f);
        mesh.Box(new(0, 3.1f, 0), new(5.8f, .4f, 2.4f), Teal.Dim(.2f), .1f);
        // The front face of the walls: they are 2 deep around the origin, so it lies at z = 1.
        // Door, windows, boards and sign all count from here.
        using (mesh.At(0, 0, 1))
        {
            mesh.Door(0, 1.1f, 2, Ink, DarkWood, hasGlass: false);
            foreach (var side in Sides)
            {
                mesh.Window(side * 1.75f, .9f, 1.3f, 1.2f, DarkWood, hasSill: false);
                AddBoards(mesh, side * 1.75f);
            }

            using var sign = mesh.At(0, 3.75f, 0, roll: -5);
            mesh.NameBoard("DINER", -.2f, Brick);
        }
    }

    static void AddBoards(MeshBuilder mesh, float x)
    {
        // Two boards per window, at heights 1.18 and 1.62, lean in opposite directions. The box
        // starts at -.14, half its height, so that it turns about its middle.
        foreach (var lean in Sides)
        {
            using var board = mesh.At(x, 1.4f + lean * .22f, .14f, roll: lean * 13);
            mesh.Box(new(0, -.14f, 0), new(1.9f, .28f, .08f), Wood, .03f);
        }
    }

    static void AddHand(MeshBuilder mesh, float x, float z, float yaw = 0)
    {
        Paint skin = 0x9CC07A;
        using var place = mesh.At(x, 0, z, yaw, 12);
        mesh.Dome(default, new(.5f, .18f, .4f), Dirt.Dim(.3f), sides: 7, rings: 2);
        mesh.Cylinder(default, .13f, .7f, skin, .11f, sides: 6);
        // Fingers start at .66, just inside the arm that ends at .7, and fan out from a spread of
        // .24 to .5.
        for (var finger = 0; finger < 4; finger++)
            mesh.Bar(new(Spread(finger, 4, .24f), .66f, 0), new(Spread(finger, 4, .5f), .98f, .08f), .045f, skin);
    }

    static void AddOozeBarrel(MeshBuilder mesh, float x, float z)
    {
        mesh.Barrel(x, 0, z, .95f, Amber);
        mesh.Cylinder(new(x, 1.02f, z), .38f, .06f, ooze, sides: 9);
        mesh.Cylinder(new(x + .2f, 0, z + .5f), .55f, .03f, ooze, sides: 9);
    }
}
