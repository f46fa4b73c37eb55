/*
 * Builds the samurai set: a painted sun and mountain behind a pagoda, gate and blossom tree. Build
 * passes its level on to AddPagoda, which grows a floor from level 2. That level also brings
 * lanterns and a bridge over a pond, and level 3 a second tree and a drum. The helpers place parts
 * in frames from mesh.At. Frames nest and are undone on disposal, which the pond and the drum
 * depend on.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>A red sun, a pagoda and blossoms that fall on cue.</summary>
static class SamuraiScenery
{
    static readonly Paint lacquer = 0xE0503C, tiles = 0x4A6A7E, blossom = ((Paint)0xF9A9BC).On(Surface.Leaf);

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.Cutout(Shapes.Disc(2.6f, 4.3f, 1.9f), Red.On(Surface.Scenery));
        mesh.Cutout(Shapes.Polygon(-1.8f, 0, 3, 5, 3.7f, 4.6f, 4.5f, 5, 7, 2.4f, 7, 0), ((Paint)0x8FA6C8).On(Surface.Scenery), 1);
        // The snow cap reuses the mountain's peak points (3, 5), (3.7, 4.6) and (4.5, 5), and its
        // outer corners lie on or close to the slopes. Reshape both polygons together.
        mesh.Cutout(Shapes.Polygon(2.2f, 4.17f, 3, 5, 3.7f, 4.6f, 4.5f, 5, 5.1f, 4.4f, 4.5f, 4, 3.8f, 4.3f, 3, 3.9f), White, 2);
        AddPagoda(mesh, level);
        AddBlossomTree(mesh, 5.7f, -4.4f, 1.1f);
        AddGate(mesh);
        if (level >= 2)
        {
            AddLantern(mesh, -5.9f, -1.6f);
            AddLantern(mesh, 5.9f, -1.4f);
            AddBridge(mesh);
        }

        if (level < 3)
            return;
        AddBlossomTree(mesh, -6.1f, -4.6f, .85f);
        AddDrum(mesh);
    }

    static void AddPagoda(MeshBuilder mesh, int level)
    {
        using var place = mesh.At(-3.1f, 0, -4.5f);
        mesh.Box(default, new(4.2f, .35f, 3), Rock.Lift(.3f), .05f);
        var floors = level == 1 ? 2 : 3;
        for (var floor = 0; floor < floors; floor++)
        {
            // Floors rise by 2 and shrink by .6: y .35, 2.35, 4.35 with widths 3.3, 2.7, 2.1.
            // Depth is .7 of the width, hence the .35 for the front face below.
            float y = .35f + floor * 2, width = 3.3f - floor * .6f;
            mesh.Box(new(0, y, 0), new(width, 1.3f, width * .7f), Cream, .04f);
            foreach (var side in Sides)
                mesh.Box(new(side * width * .46f, y, width * .33f), new(.2f, 1.3f, .2f), lacquer, .03f);
            mesh.Panel(0, y + .1f, width * .35f + .02f, width * .42f, 1, floor == 0 ? DarkWood : WarmLight);
            // The roof starts .1 below the wall top and ends at y + 2.05, a little above the next
            // floor's base, so no gap shows between floors.
            mesh.HipRoof(new(0, y + 1.2f, 0), new(width, .85f, width * .7f), tiles, width * .35f, .55f);
        }

        // Starts .1 below the top roof's tip: with three floors at 6.3, where the roof ends at
        // 4.35 + 2.05 = 6.4.
        mesh.Cylinder(new(0, floors * 2 + .3f, 0), .1f, 1, Gold, 0, sides: 6);
    }

    static void AddGate(MeshBuilder mesh)
    {
        using var place = mesh.At(2.2f, 0, -3.6f);
        foreach (var side in Sides)
            mesh.Cylinder(new(side * 1.3f, 0, 0), .2f, 3.3f, lacquer, .16f, sides: 8);
        mesh.Box(new(0, 2.45f, 0), new(3, .24f, .24f), lacquer, .04f);
        // Half of the plate's .5 thickness back, which centres the curved beam on the posts.
        using var beam = mesh.At(0, 3.2f, -.25f);
        mesh.Plate(Shapes.Drawing("M-2.1 .35 Q0 -.1 2.1 .35 L1.95 .75 Q0 .35 -1.95 .75 Z"), .5f, lacquer, Ink);
    }

    static void AddBlossomTree(MeshBuilder mesh, float x, float z, float scale)
    {
        using var place = mesh.At(x, 0, z, scale: scale);
        mesh.Tube([default, new(.25f, 1.1f, 0), new(-.1f, 2.2f, .1f)], .24f, DarkWood, 6, .12f);
        foreach (var (px, py, size) in (ReadOnlySpan<(float, float, float)>)[(-.1f, 2.9f, 1.1f), (.8f, 2.4f, .7f), (-.9f, 2.4f, .65f)])
            mesh.Ball(new(px, py, 0), new Vector3(size, size * .7f, size), blossom, blossom.Lift(.4f), 8, 5, .18f, 3);
    }

    static void AddLantern(MeshBuilder mesh, float x, float z)
    {
        using var place = mesh.At(x, 0, z);
        mesh.Cylinder(default, .2f, .9f, Rock, sides: 6);
        mesh.Box(new(0, .9f, 0), new(.6f, .5f, .6f), WarmLight, .08f);
        mesh.HipRoof(new(0, 1.4f, 0), new(.6f, .4f, .6f), Rock.Dim(.15f), overhang: .2f);
    }

    static void AddBridge(MeshBuilder mesh)
    {
        // The pond is drawn upright and pitched by -90 to lie flat, so a drawn y of 2.4 ends up at
        // z -2.4. The block closes this frame before the bridge is placed, or the bridge would be
        // laid flat too.
        using (mesh.At(0, .02f, 0, pitch: -90))
            mesh.Plate(Shapes.Drawing("M7 3 Q5 3.4 4.4 2.4 Q3.8 1.2 5 1.6 Q6 2 7 1.4 Z"), .01f, SkyBlue.On(Surface.Glass));
        using var place = mesh.At(4.7f, 0, -2.1f, 90);
        mesh.Plate(Shapes.Drawing("M-1.1 0 Q0 1 1.1 0 L1.1 .2 Q0 1.25 -1.1 .2 Z"), 1, lacquer, Wood, hasBack: true);
    }

    static void AddDrum(MeshBuilder mesh)
    {
        using var place = mesh.At(-.2f, 1, -2.6f, 10, 80);
        mesh.Cylinder(new(0, -.45f, 0), .6f, .9f, lacquer, .6f, Cream, rim: .08f);
        // Cancels the drum's pitch of 80 but keeps its yaw of 10, so the stand is vertical. Its
        // feet at -1 reach the ground because the outer frame is 1 up.
        using var upright = mesh.At(0, 0, 0, pitch: -80);
        foreach (var side in Sides)
            mesh.Box(new(side * .7f, -1, 0), new(.14f, 1.1f, .8f), DarkWood, .03f);
    }
}
