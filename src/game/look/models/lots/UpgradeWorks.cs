/*
 * Dresses the edge of a lot for an upgrade, mostly along its +x side. Build turns a two-floor
 * scaffold sideways and hangs two sheets on it within the same transform, then places barriers,
 * crates, boards and a hoist in lot coordinates.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Stands around a building that is being enlarged and leaves it in sight.</summary>
static class UpgradeWorks
{
    public static void Build(MeshBuilder mesh)
    {
        using (mesh.At(6.75f, 0, -1.2f, 90))
        {
            Scaffold.Build(mesh, 8.4f, 2);
            AddSheet(mesh, -2.1f, Teal);
            AddSheet(mesh, 2.1f, Coral);
        }

        foreach (var z in (ReadOnlySpan<float>)[-3.4f, 1])
            mesh.Barrier(7.74f, z, 90);
        mesh.Crate(-6.7f, 0, 5.6f, 1, 12);
        // Starts at y = 1, on top of the first crate.
        mesh.Crate(-6.5f, 1, 5.6f, .7f, 35, Gold);
        for (var board = 0; board < 3; board++)
            mesh.Box(new(6.9f, board * .17f, 7.4f), new(2, .15f, .7f), Wood.Lift(board % 2 * .14f), .02f);
        AddHoist(mesh);
    }

    /// <summary>Cloth that keeps the dust off the street.</summary>
    static void AddSheet(MeshBuilder mesh, float x, Paint paint)
    {
        // Hangs between the floors at 2.02 and 4.02, just in front of the poles' center line at
        // .625. A change to the scaffold's depth or floor heights has to be followed here.
        mesh.Panel(x, 2.15f, .66f, 3.9f, 1.7f, paint, paint.Lift(.15f));
        mesh.Panel(x, 2.75f, .67f, 3.9f, .4f, White);
    }

    static void AddHoist(MeshBuilder mesh)
    {
        using var place = mesh.At(6.9f, 0, 4.4f);
        mesh.Bar(default, new(0, 7.4f, 0), .14f, Gold, 5);
        mesh.Bar(new(0, 7.2f, 0), new(-2.2f, 7.2f, 0), .11f, Gold, 5);
        mesh.Bar(new(0, 6.1f, 0), new(-1.1f, 7.2f, 0), .08f, Gold);
        // The rope ends at 4.7, the top of the load (4 + .7).
        mesh.Bar(new(-2, 7.2f, 0), new(-2, 4.7f, 0), .03f, Ink, 3);
        mesh.Box(new(-2, 4, 0), new(1, .7f, .8f), Coral, .06f);
    }
}
