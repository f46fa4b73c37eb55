using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What stands on the stage while the warehouse crew still hammers at the real set.</summary>
static class UnfinishedScenery
{
    public static void Build(MeshBuilder mesh, int level)
    {
        AddHalfPaintedWall(mesh, level);
        AddFrames(mesh, -3);
        if (level >= 2)
            AddFrames(mesh, 3.2f);
        AddTrestle(mesh);
        // Boards are .16 thick and .18 apart, so a thin gap shows between them; odd ones are
        // lighter.
        for (var board = 0; board < 5; board++)
            mesh.Box(new(5.2f, board * .18f, -1.6f), new(1, .16f, 3.2f), Wood.Lift(board % 2 * .14f), .02f);
        foreach (var (x, z, paint) in (ReadOnlySpan<(float, float, Paint)>)[(1.8f, -4.6f, Coral), (2.5f, -4.2f, Teal), (1.5f, -3.8f, Gold)])
        {
            mesh.Cylinder(new(x, 0, z), .28f, .5f, Steel, top: paint, sides: 9);
            // A band of paint around the rim from .36 to .5. It is .01 wider than the can, so it
            // shows outside the steel.
            mesh.Cylinder(new(x, .36f, z), .29f, .14f, paint, sides: 9, caps: Caps.None);
        }
    }

    static void AddHalfPaintedWall(MeshBuilder mesh, int level)
    {
        const string strokes = "M-6.8 .2 L1.2 .2 L1.6 1.4 L.4 2 L1 3 L-.8 3.6 L-.2 4.6 L-2.4 5.2 L-3 6.2 L-6.8 6.6 Z";
        // The ragged left edge follows the right edge of the first strokes about .4 further on,
        // which leaves a bare strip for most of the height. Change both drawings together.
        const string lastStrokes = "M.9 .2 L6.8 .2 L6.8 6.6 L-2.6 6.6 L-2 5.4 L.2 4.8 L-.4 3.8 L1.4 3.1 L.9 2.1 L2 1.5 Z";
        mesh.Cutout(Shapes.Drawing(strokes), SkyBlue.Lift(.2f).On(Surface.Scenery));
        if (level == 3)
            mesh.Cutout(Shapes.Drawing(lastStrokes), SkyBlue.Lift(.26f).On(Surface.Scenery));
        mesh.Cutout(Shapes.Drawing("M-6.8 .2 L-.6 .2 Q-2 2.4 -4 1.8 Q-5.4 3 -6.8 2 Z"), Leaf.On(Surface.Scenery), 1);
    }

    static void AddFrames(MeshBuilder mesh, float position)
    {
        // A frame is 5.2 wide. Centred on -3 and 3.2, the two span -5.6 to -.4 and .6 to 5.8 and
        // don't touch.
        using var place = mesh.At(position, 0, -4.6f);
        foreach (var x in (ReadOnlySpan<float>)[-2.4f, -.8f, .8f, 2.4f])
            mesh.Box(new(x, 0, 0), new(.2f, 3.4f, .2f), Wood, .03f);
        foreach (var y in (ReadOnlySpan<float>)[.2f, 1.8f, 3.3f])
            mesh.Box(new(0, y, .05f), new(5.2f, .2f, .16f), Wood.Lift(.12f), .03f);
        // Fills the bay between the first two posts, from just above the lowest rail up to the
        // middle one.
        mesh.Plate(Shapes.Rectangle(-2.4f, .3f, 1.6f, 1.5f), .16f, Coral, DarkWood);
        mesh.Bar(new(2.6f, 0, 1), new(1.2f, 3.4f, .1f), .07f, DarkWood);
    }

    static void AddTrestle(MeshBuilder mesh)
    {
        using var place = mesh.At(.6f, 0, -2.3f, 12);
        mesh.Box(new(0, .95f, 0), new(2.6f, .12f, .9f), Wood.Lift(.2f), .03f);
        foreach (var side in Sides)
        {
            // Legs start at 1, inside the table top (.95 to 1.07), and splay outwards to the
            // floor.
            mesh.Bar(new(side * .9f, 1, 0), new(side * 1.1f, 0, .4f), .06f, DarkWood);
            mesh.Bar(new(side * .9f, 1, 0), new(side * 1.1f, 0, -.4f), .06f, DarkWood);
        }

        mesh.Box(new(.3f, 1.07f, 0), new(.7f, .1f, .12f), Coral, .03f);
    }
}
