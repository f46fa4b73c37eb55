/*
 * Puts a burst on two trusses on top of the shared department house, and from level 3 a smoking
 * chimney beside it. DepartmentHouse.Build has to run first, as it returns the roof height and
 * prop scale and leaves the mesh on the spotlit surface.
 */
using SkiaSharp;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The effects department, known by the bang above it.</summary>
static class EffectsHouse
{
    public static void Build(MeshBuilder mesh, int level)
    {
        var frame = DepartmentHouse.Build(mesh, "EFFECTS", Magenta, level);
        using (mesh.At(0, frame.Roof, -1.2f, scale: frame.PropScale))
        {
            foreach (var side in Sides)
                mesh.Truss(new(side * 1.8f, 0, -.6f), new(side * 1.8f, 3.6f, -.6f), .5f, DarkSteel);
            using var burst = mesh.At(0, 3.9f, 0, 16, -8, 6);
            AddBurst(mesh, level == 5 ? Plum : Magenta);
        }

        // The chimney stands at fixed coordinates, outside the scaled scope. Its outer edge at 4.4
        // + .5 = 4.9 fits the half width of 5.3 from level 3 on, but not the 4.1 of level 1.
        if (level < 3)
            return;
        mesh.Cylinder(new(4.4f, 5, -1.8f), .5f, 1.9f, Steel, .42f, Ink, 10);
        mesh.Cloud(4.5f, 7.4f, -1.8f, .5f, 0xFFD9E4);
        mesh.Cloud(5.3f, 8.6f, -2.2f, .75f, White);
    }

    public static void AddBurst(MeshBuilder mesh, Paint outer)
    {
        // Each plate starts where the last one ends: -.2 + .5 = .3, .3 + .22 = .52, .52 + .2 =
        // .72.
        using (mesh.At(0, 0, -.2f))
            mesh.Plate(Shapes.Star(11, 4.2f, 2.85f, .1f), .5f, outer, outer.Dim(.25f), hasBack: true);
        using (mesh.At(0, 0, .3f))
            mesh.Plate(Shapes.Star(11, 3.3f, 2.2f, .1f), .22f, Gold, Amber);
        using (mesh.At(0, 0, .52f))
            mesh.Plate(Shapes.Star(11, 2.55f, 1.75f, .1f), .2f, ((Paint)0xFFF09E).On(Surface.Glow), Gold);
        using (mesh.At(0, 0, .72f))
            mesh.Plate(Bolt, .35f, outer, outer.Dim(.3f));
    }

    static SKPath Bolt =>
        Shapes.Polygon(.65f, 2.3f, -1.25f, -.3f, -.15f, -.3f, -.7f, -2.3f, 1.3f, .45f, .2f, .45f);
}
