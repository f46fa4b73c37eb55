/*
 * Builds a castle front with towers, a gate and tournament props. Build paints two ridges, then
 * sets the gatehouse between two equal towers, with a banner and a target to the right; level 2
 * extends the castle and adds a catapult, and level 3 a throne and another banner. AddTower
 * derives all its parts from radius and height, so one method serves big and small towers. The
 * stone paint ties gatehouse, towers and wall together.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>A castle for knights, queens and one very tired dragon trainer.</summary>
static class MedievalScenery
{
    static readonly Paint stone = 0xD8CCDC, roof = 0x4F7FD0;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintRidge(0x9CCB8A, 0, 1.8f, 2.8f, 2, 3, 1.8f, 2.6f, 1.9f);
        mesh.PaintRidge(0x7DB56A, 1, 1, 1.6f, 1.1f, 1.5f, .9f, 1.4f);
        AddGateHouse(mesh);
        AddTower(mesh, -5.4f, -4.6f, 1.15f, 4.6f, Coral);
        AddTower(mesh, .6f, -4.6f, 1.15f, 4.6f, roof);
        mesh.Banner(5.6f, .4f, -5.4f, 2.4f, Coral, Gold);
        AddTarget(mesh);
        if (level >= 2)
        {
            AddTower(mesh, 3.6f, -5, .9f, 3, Coral);
            // The wall runs from 1 to 3.2, so its ends are buried in the towers at .6 and 3.6.
            // Moving either tower can open a gap.
            mesh.Box(new(2.1f, 0, -5.2f), new(2.2f, 2, .9f), stone, .06f);
            AddCatapult(mesh);
        }

        if (level < 3)
            return;
        AddThrone(mesh);
        mesh.Banner(-6.5f, .4f, -2.6f, 2.2f, Blue, Gold);
    }

    static void AddGateHouse(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.4f, 0, -4.9f);
        // The doorway is cut out of the wall's outline, so the opening goes right through its
        // thickness of 1, and the bars at depth .6 hang inside it.
        mesh.Plate(Shapes.Rectangle(-2.4f, 0, 4.8f, 3.4f).Without(Shapes.Doorway(1.7f, 2.5f)), 1, stone, stone.Dim(.2f), hasBack: true);
        for (var tooth = 0; tooth < 5; tooth++)
            mesh.Box(new(Spread(tooth, 5, 3.8f), 3.4f, .5f), new(.52f, .5f, 1), stone.Lift(.2f), .04f);
        for (var bar = 0; bar < 4; bar++)
            mesh.Panel(Spread(bar, 4, 1.2f), .7f, .6f, .1f, 1.7f, DarkWood);
        mesh.Box(new(0, 0, 2), new(1.8f, .12f, 2), Wood, .03f);
        // The chains join the far end of the drawbridge, near z 3, to the wall's front face at z
        // 1.
        foreach (var side in Sides)
            mesh.Bar(new(side * .85f, .15f, 2.9f), new(side * .85f, 2.6f, 1), .05f, Ink);
    }

    static void AddTower(MeshBuilder mesh, float x, float z, float radius, float height, Paint cap)
    {
        using var place = mesh.At(x, 0, z);
        mesh.Cylinder(default, radius, height, stone.Dim(.06f), radius * .94f, caps: Caps.None);
        mesh.Cylinder(new(0, height, 0), radius * 1.15f, .45f, stone.Lift(.2f), caps: Caps.Both);
        // The cone closes to a point at height + .45 + 1.5 radii. For radius 1.15 and height 4.6
        // that is 6.775; the flag starts .15 lower, so its foot is hidden in the tip.
        mesh.Cylinder(new(0, height + .45f, 0), radius * 1.2f, radius * 1.5f, cap, 0);
        // Sits at the full base radius, while the wall has already tapered here, so the window
        // stays just outside it.
        mesh.Panel(0, height * .55f, radius, .3f, .75f, Ink);
        mesh.Flag(0, height + .3f + radius * 1.5f, 0, Gold, .8f);
    }

    static void AddTarget(MeshBuilder mesh)
    {
        using var place = mesh.At(5.8f, 0, -2.2f, -25);
        foreach (var side in Sides)
            mesh.Bar(new(0, 1.6f, -.1f), new(side * .6f, 0, -.3f), .06f, DarkWood);
        // The pitch turns the stacked discs to face the front, tilted up a little. Their faces end
        // at .14, .16 and .2, so each smaller ring shows before the larger one.
        using var face = mesh.At(0, 1.2f, 0, pitch: 80);
        mesh.Cylinder(default, .75f, .14f, White, sides: 14);
        mesh.Cylinder(new(0, .1f, 0), .52f, .06f, Coral, sides: 12);
        mesh.Cylinder(new(0, .14f, 0), .22f, .06f, Gold, sides: 8);
    }

    static void AddCatapult(MeshBuilder mesh)
    {
        using var place = mesh.At(3.6f, 0, -2.5f, -18);
        mesh.Wheels(.75f, .75f, .32f, .12f, DarkWood);
        mesh.Box(new(0, .3f, 0), new(1.3f, .2f, 2.2f), Wood, .04f);
        foreach (var side in Sides)
            mesh.Bar(new(side * .6f, .4f, .3f), new(side * .6f, 1.5f, 0), .09f, DarkWood);
        mesh.Bar(new(0, .5f, .7f), new(0, 2.3f, -1), .09f, Wood, 5);
        // Its centre is about .2 from the arm's end and its radius is .34, so the stone hides the
        // tip.
        mesh.Ball(new(0, 2.5f, -1.05f), .34f, Rock, sides: 7, rings: 5);
    }

    static void AddThrone(MeshBuilder mesh)
    {
        using var place = mesh.At(-5.7f, 0, -1.6f, 40);
        mesh.Box(default, new(1.8f, .2f, 1.6f), Red, .04f);
        mesh.Box(new(0, .2f, 0), new(1, .55f, .8f), Gold, .06f, Red);
        mesh.Box(new(0, .7f, -.35f), new(1, 1.5f, .16f), Gold, .06f);
        mesh.Panel(0, .85f, -.26f, .7f, 1.15f, Red);
    }
}
