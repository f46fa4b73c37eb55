/*
 * Builds the vault set: panelled walls, a round door, a diamond on a pedestal and glowing beams
 * across the room. Build adds two more beams with each level, a computer from level 2, and a crate
 * of gold and the thief from level 3. AddDiamond also receives the level, to size the stone. Parts
 * are placed in frames from mesh.At, OnBackWall and OnSideWall, each of which holds until
 * disposed.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The vault with the diamond, and the light beams that guard it.</summary>
static class SpyScenery
{
    static readonly Paint beam = ((Paint)0xFF5A4A).On(Surface.Glow);

    public static void Build(MeshBuilder mesh, int level)
    {
        AddPanels(mesh);
        AddVaultDoor(mesh);
        AddDiamond(mesh, level);
        // Levels 1 to 3 give 4, 6 and 8 beams. Starts climb by .62 while i % 3 cycles depth and
        // end height: beam 4 runs from y 3.18, z -2.6 to y 2.1, so the beams cross instead of
        // lying parallel.
        for (var i = 0; i < 2 + level * 2; i++)
            mesh.Bar(new(-6.9f, .7f + i * .62f, -1.2f - i % 3 * 1.4f), new(5.8f, 1.2f + i % 3 * .9f, -5.9f), .035f, beam, 3);
        if (level >= 2)
            AddComputer(mesh);
        if (level < 3)
            return;
        mesh.Crate(6, 0, 1.6f, 1, 15, Steel);
        mesh.Heap(new(6, 1, 1.6f), .9f, Gold, 3);
        AddThief(mesh);
    }

    /// <summary>He comes from above and never touches the floor.</summary>
    static void AddThief(MeshBuilder mesh)
    {
        // Hangs almost over the pedestal at x 2.8, z -3.4. The rope belongs to the same tilted
        // frame.
        using var place = mesh.At(2.6f, 4.3f, -3.2f, -35, 14);
        mesh.Bar(new(0, .3f, 0), new(0, 2.9f, 0), .035f, Ink);
        // The body is seen from below, so its underside has to be built.
        mesh.Box(default, new(.5f, .4f, .9f), Gold, .14f, underside: true);
        mesh.Ball(new(0, .22f, .72f), .33f, Peach, Ink, 8);
        foreach (var side in Sides)
        {
            mesh.Bar(new(side * .2f, .2f, .3f), new(side * .6f, -.25f, .8f), .09f, Gold, 5);
            mesh.Bar(new(side * .15f, .2f, -.4f), new(side * .4f, .05f, -1.2f), .1f, Gold, 5);
        }
    }

    static void AddPanels(MeshBuilder mesh)
    {
        for (var i = 0; i < 6; i++)
        {
            using var wall = mesh.OnBackWall();
            mesh.Panel(Spread(i, 6, 11.6f), .3f, .02f, 2.1f, 6.4f, Steel.Dim(.35f), DarkSteel.Dim(.45f));
        }

        using var side = mesh.OnSideWall();
        for (var i = 0; i < 3; i++)
            mesh.Panel(Spread(i, 3, 5.2f), .3f, .02f, 2.4f, 6.4f, Steel.Dim(.4f), DarkSteel.Dim(.5f));
    }

    static void AddVaultDoor(MeshBuilder mesh)
    {
        // Pitch 90 turns the local y axis into the room: below, y is the distance from the wall
        // and x and z span the door.
        using var place = mesh.At(-2.6f, 2.9f, -6.2f, pitch: 90);
        mesh.Cylinder(default, 2.6f, .35f, DarkSteel, sides: 22, rim: .1f);
        mesh.Cylinder(new(0, .3f, 0), 2.2f, .4f, Steel, top: Steel.Lift(.2f), sides: 22, rim: .12f);
        mesh.Cylinder(new(0, .7f, 0), .7f, .3f, Gold, sides: 14, rim: .08f);
        for (var bolt = 0; bolt < 8; bolt++)
        {
            // SinCos returns the sine first. Bolt 2 stands at a quarter turn: sine 1, cosine 0, so
            // x 0 and z 1.75, between the hub at .7 and the edge at 2.2.
            var (sine, cosine) = MathF.SinCos(bolt * MathF.Tau / 8);
            mesh.Cylinder(new(cosine * 1.75f, .66f, sine * 1.75f), .17f, .14f, DarkSteel, sides: 6);
        }

        // Each bar passes through the centre, so three bars 60 degrees apart make six arms.
        for (var spoke = 0; spoke < 3; spoke++)
        {
            using var turn = mesh.At(0, 1, 0, spoke * 60);
            mesh.Box(new(0, 0, 0), new(2.3f, .12f, .16f), Gold, .04f);
        }
    }

    static void AddDiamond(MeshBuilder mesh, int level)
    {
        using var place = mesh.At(2.8f, 0, -3.4f);
        mesh.Cylinder(default, 1, .3f, Plum, sides: 12, rim: .06f);
        mesh.Cylinder(new(0, .3f, 0), .55f, 1.2f, Cream, .45f, sides: 10);
        mesh.Box(new(0, 1.5f, 0), new(1.1f, .2f, 1.1f), Magenta, .08f);
        Paint gem = ((Paint)0x7FE3F5).On(Surface.Glass);
        // The frame sits on the cushion's top, 1.5 + .2, so scaling grows the stone upwards from
        // its tip without lifting it off.
        using var stone = mesh.At(0, 1.7f, 0, scale: level == 3 ? 1.25f : .9f);
        // The lower cone widens to .62, exactly where the upper part takes over, so it needs no
        // caps.
        mesh.Cylinder(default, .04f, .7f, gem, .62f, sides: 8, caps: Caps.None);
        mesh.Cylinder(new(0, .7f, 0), .62f, .28f, gem.Lift(.4f), .36f, gem.Lift(.8f), 8);
    }

    static void AddComputer(MeshBuilder mesh)
    {
        using var place = mesh.At(5.6f, 0, -4.6f, -30);
        mesh.Box(default, new(2.4f, 1, 1), Ink, .08f);
        mesh.Box(new(0, 1.1f, -.2f), new(2.2f, 1.5f, .2f), Ink, .08f);
        mesh.Panel(0, 1.25f, -.08f, 1.9f, 1.2f, Teal.On(Surface.Glow), Mint.On(Surface.Glow));
        // The keys stand .01 before the desk front at .5.
        for (var key = 0; key < 5; key++)
            mesh.Panel(Spread(key, 5, 1.8f), .55f, .51f, .22f, .16f, key % 2 == 0 ? Coral : Gold);
    }
}
