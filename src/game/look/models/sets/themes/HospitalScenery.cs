/*
 * Builds a hospital ward against a back wall and a side wall. Build always sets up the walls, a
 * bed, a monitor and a desk; level 2 adds a second bed, a curtain between the beds and a trolley,
 * and level 3 a scanner and a pot. Walls are dressed through the OnBackWall and OnSideWall
 * placements, and furniture stands in its own local placement. Parts mostly join by overlapping
 * slightly, so a changed height or depth usually affects its neighbours.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The ward where every diagnosis comes with a close-up.</summary>
static class HospitalScenery
{
    static readonly Paint screen = ((Paint)0x8FF0C8).On(Surface.Glow);

    public static void Build(MeshBuilder mesh, int level)
    {
        AddWalls(mesh);
        AddBed(mesh, -3.9f, -3.8f, Teal);
        AddMonitor(mesh, -2.1f, -4.8f);
        AddDesk(mesh);
        if (level >= 2)
        {
            AddBed(mesh, .2f, -3.8f, Coral);
            AddCurtain(mesh);
            AddTrolley(mesh);
        }

        if (level < 3)
            return;
        AddScanner(mesh);
        mesh.Pot(-6.2f, .9f, .8f);
    }

    static void AddWalls(MeshBuilder mesh)
    {
        // The block closes the back wall's placement before the side wall's opens; nested, the
        // side wall would be measured from the wrong origin.
        using (mesh.OnBackWall())
        {
            mesh.Panel(0, 0, .02f, 13.8f, 1.6f, Mint.On(Surface.Scenery));
            foreach (var x in (ReadOnlySpan<float>)[-4.4f, -.4f])
                mesh.Window(x, 2.9f, 2.2f, 2.2f, White, hasBars: true);
            using var cross = mesh.At(3.9f, 4.6f, 0);
            mesh.Plate(Shapes.Disc(0, 0, 1.45f), .08f, White);
            // Two centred bars are merged into one outline. The cross is .16 thick and the disc
            // .08, so it stands out by half its thickness.
            mesh.Plate(Shapes.Rectangle(-.32f, -1, .64f, 2).With(Shapes.Rectangle(-1, -.32f, 2, .64f)), .16f, Red);
        }

        using var side = mesh.OnSideWall();
        mesh.Panel(0, 0, .02f, 7.8f, 1.6f, Mint.On(Surface.Scenery));
        mesh.Door(1.6f, 2, 3, Teal, White);
    }

    static void AddBed(MeshBuilder mesh, float x, float z, Paint blanket)
    {
        using var place = mesh.At(x, 0, z);
        mesh.Box(new(0, .45f, 0), new(1.4f, .3f, 2.8f), White, .08f);
        // Slightly wider than the mattress, 1.5 against 1.4, so the blanket hangs over both edges.
        // It starts at z -.5 and leaves the head end free for the pillow.
        mesh.Box(new(0, .68f, .45f), new(1.5f, .16f, 1.9f), blanket, .07f);
        mesh.Box(new(0, .74f, -1), new(1, .2f, .55f), Cream, .09f);
        mesh.Box(new(0, .2f, -1.42f), new(1.5f, 1.2f, .1f), Steel, .05f);
        foreach (var side in Sides)
            mesh.Box(new(side * .6f, 0, .1f), new(.1f, .5f, 2.4f), Steel, .02f);
    }

    static void AddMonitor(MeshBuilder mesh, float x, float z)
    {
        using var place = mesh.At(x, 0, z);
        mesh.Cylinder(default, .35f, .1f, Steel, sides: 8);
        mesh.Bar(default, new(0, 1.5f, 0), .06f, Steel);
        mesh.Box(new(0, 1.4f, 0), new(1.1f, .85f, .3f), White, .08f);
        mesh.Panel(0, 1.52f, .16f, .9f, .6f, Ink);
        using var pulse = mesh.At(0, 1.8f, .17f);
        // The path runs right along one edge and returns about .05 higher, which closes the line
        // into a thin ribbon that can be filled.
        const string heartbeat = "M-.4 0 L-.15 0 L-.05 .22 L.08 -.2 L.16 0 L.4 0 L.4 .05 L.13 .05 L.08 -.08 L-.05 .32 L-.18 .05 L-.4 .05 Z";
        mesh.Plate(Shapes.Drawing(heartbeat), 0, screen);
    }

    static void AddDesk(MeshBuilder mesh)
    {
        using var place = mesh.At(4.6f, 0, -3.3f, -12);
        mesh.Box(default, new(3.4f, 1.1f, 1), White, .1f, Teal);
        // The band is .02 wider than the desk and set .02 forward, so it shows on the front and
        // ends without sharing their planes.
        mesh.Box(new(0, .4f, .02f), new(3.42f, .2f, 1), Teal, .04f);
        mesh.Box(new(-.8f, 1.1f, 0), new(.8f, .6f, .12f), Ink, .04f);
        mesh.Ball(new(1, 1.25f, .1f), .18f, Gold, sides: 7, rings: 4);
    }

    static void AddCurtain(MeshBuilder mesh)
    {
        mesh.Bar(new(-1.4f, 3.2f, -6), new(-1.4f, 3.2f, -2.6f), .05f, Steel);
        // Tubes of radius .17 every .3 overlap by .04, so the curtain has no gaps. They start at
        // .5 and are 2.7 tall, which ends them at the rail's 3.2. Odd folds are lighter.
        for (var fold = 0; fold < 6; fold++)
            mesh.Cylinder(new(-1.4f, .5f, -5.7f + fold * .3f), .17f, 2.7f, Mint.Lift(fold % 2 * .3f), sides: 6, caps: Caps.None);
    }

    static void AddTrolley(MeshBuilder mesh)
    {
        using var place = mesh.At(1.9f, 0, -2.6f, 20);
        foreach (var y in (ReadOnlySpan<float>)[.35f, .95f])
            mesh.Box(new(0, y, 0), new(1.1f, .08f, .65f), Steel.Lift(.3f), .03f);
        foreach (var x in Sides)
            mesh.Box(new(x * .5f, .08f, 0), new(.07f, 1.1f, .6f), Steel, .02f);
        // Both bottles stand at 1.03, the top of the upper shelf: .95 plus its .08 thickness.
        mesh.Cylinder(new(-.2f, 1.03f, 0), .12f, .32f, Coral, sides: 7);
        mesh.Cylinder(new(.2f, 1.03f, .1f), .1f, .24f, SkyBlue, sides: 7);
    }

    static void AddScanner(MeshBuilder mesh)
    {
        using var place = mesh.At(5.7f, 0, -5.2f, -20);
        // Raised by its outer radius so the ring rests on the floor. The hole then spans .6 to 1.9
        // in height, and the table at .8 to .96 slides into it.
        mesh.Plate(Shapes.Ring(1.25f, .65f).Moved(0, 1.25f), .9f, White, Mint, hasBack: true);
        mesh.Box(new(0, .8f, 1.1f), new(.8f, .16f, 1.9f), Teal, .05f);
    }
}
