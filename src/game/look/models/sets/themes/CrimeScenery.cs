/*
 * Builds a bank robbery scene: the bank, loot sacks and a waiting car under a painted skyline.
 * Build always places these, then adds police tape and a second sack from level 2, and an alley
 * bin with a crate and a gold heap from level 3. Bank, sacks, car and alley are built in local
 * placements, whereas the tape uses scene coordinates. The car's shape comes from Cars, and this
 * code sets its place, turn, scale and colour.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>A bank, an alley and a getaway car with the engine running.</summary>
static class CrimeScenery
{
    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintSkyline(0x5B4684, 0xFFD27A, 21, 4.8f);
        AddBank(mesh);
        mesh.StreetLamp(1.6f, -3.4f, Ink);
        AddLoot(mesh, -.2f, -2.2f);
        AddGetawayCar(mesh);
        if (level >= 2)
        {
            AddTape(mesh);
            AddLoot(mesh, .8f, -1.7f);
        }

        if (level < 3)
            return;
        AddAlley(mesh);
        mesh.Heap(new(-.9f, 0, -1.5f), .8f, Gold, 5);
    }

    static void AddBank(MeshBuilder mesh)
    {
        using var place = mesh.At(-3, 0, -4.9f);
        mesh.Box(default, new(6, 3.8f, 1.4f), Cream.Dim(.08f), .08f);
        mesh.Box(new(0, 0, 1), new(6.4f, .3f, 1.6f), Kerb, .04f);
        // The bank stacks by height: the step ends at .3, columns of 3.4 reach 3.7, the beam ends
        // at 4.1 and the gable starts there. Change one height and those above must shift.
        for (var column = 0; column < 4; column++)
            mesh.Column(Spread(column, 4, 5), .3f, 1.25f, 3.4f, Cream);
        mesh.Box(new(0, 3.7f, .7f), new(6.5f, .4f, 2.1f), Cream, .06f);
        using (mesh.At(0, 4.1f, .1f))
            mesh.Plate(Shapes.Polygon(-3.3f, 0, 3.3f, 0, 0, 1.7f), 1.5f, Cream.Lift(.3f), Sand);
        // The gable runs from .1 to 1.6 in depth, so 1.63 holds the letters just in front of it.
        using (mesh.At(0, 4.35f, 1.63f))
            mesh.Letters("BANK", .7f, 0, Amber);
        using var wall = mesh.At(0, .3f, .71f);
        mesh.Door(0, 1.4f, 2.4f, Ink, Gold, hasGlass: false);
    }

    static void AddLoot(MeshBuilder mesh, float x, float z)
    {
        Paint sack = 0xE0C08A;
        using var place = mesh.At(x, 0, z);
        mesh.Ball(new(0, .42f, 0), new Vector3(.46f, .44f, .42f), sack, sack.Lift(.2f), 9);
        mesh.Cylinder(new(0, .78f, 0), .13f, .25f, sack, .24f, sides: 7);
        // Placed at .44, just past the sack's .42 depth, so the sign is not buried in it.
        using var sign = mesh.At(0, .22f, .44f);
        mesh.Letters("$", .4f, 0, Leaf.Dim(.2f));
    }

    static void AddGetawayCar(MeshBuilder mesh)
    {
        using var place = mesh.At(4.6f, 0, -3.2f, 62, scale: .95f);
        Cars.AddCar(mesh, Plum);
    }

    static void AddTape(MeshBuilder mesh)
    {
        foreach (var x in (ReadOnlySpan<float>)[2.6f, 6.4f])
            mesh.Cylinder(new(x, 0, -.9f), .08f, 1.1f, Ink, sides: 6);
        // Eight pieces of .475 make 3.8, the distance between the posts at 2.6 and 6.4. The first
        // centre is about half a piece past the left post; even pieces are gold and odd ones dark.
        for (var piece = 0; piece < 8; piece++)
            mesh.Panel(2.85f + piece * .475f, .75f, -.88f, .475f, .24f, piece % 2 == 0 ? Gold : Ink);
    }

    static void AddAlley(MeshBuilder mesh)
    {
        using var place = mesh.At(-6.3f, 0, -.9f, 90);
        mesh.Box(default, new(1.6f, 1.1f, .9f), Teal.Dim(.2f), .06f);
        // The lid has its own block so that its tilt ends before the crate is placed, which needs
        // the bin's upright axes.
        using (mesh.At(0, 1.1f, -.4f, pitch: -35))
            mesh.Box(default, new(1.65f, .1f, .95f), Teal, .03f);
        mesh.Crate(1.4f, 0, .1f, .7f, 20);
    }
}
