/*
 * Dresses the house that DepartmentHouse.Build makes with headphones around it and an equaliser on
 * the roof. The headphones scale with the width of the house, the equaliser with its prop scale.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The sound department: the whole house wears headphones, and an equaliser dances on its roof.</summary>
static class SoundHouse
{
    static readonly float[] bars = [1.1f, 2, 3, 2.2f, 3.5f, 2.5f, 1.5f];

    public static void Build(MeshBuilder mesh, int level)
    {
        var frame = DepartmentHouse.Build(mesh, "SOUND", Violet, level);
        // The headphones are measured for a house 10.6 wide, and the ratio fits them to other
        // widths.
        using (mesh.At(0, 0, -1, scale: frame.Width / 10.6f))
            AddHeadphones(mesh, level >= 4 ? 7.4f : 6.2f, level == 5 ? Gold : Plum, level == 5 ? Plum : Gold);
        using (mesh.At(0, frame.Roof, level >= 4 ? .2f : 1.1f, scale: frame.PropScale * (level >= 4 ? .8f : 1)))
            AddEqualiser(mesh);
    }

    static void AddHeadphones(MeshBuilder mesh, float rise, Paint band, Paint padding)
    {
        // Seventeen points make half a circle from left to right: x goes from -6.3 to 6.3, and y
        // climbs from 3.2 to 3.2 + rise at index 8.
        var arc = new Vector3[17];
        for (var i = 0; i < arc.Length; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * i / (arc.Length - 1));
            arc[i] = new Vector3(-cosine * 6.3f, 3.2f + sine * rise, 0);
        }

        mesh.Tube(arc, .42f, band, 8);
        // Points 4 to 12 are the part from 45 to 135 degrees, even around the top. Lowered by .42,
        // the padding shows below the band.
        using (mesh.At(0, -.42f, 0))
            mesh.Tube(arc.AsSpan(4, 9), .5f, padding, 8);
        foreach (var side in Sides)
        {
            // The roll points the local y axis away from the house, so the layers of a cup stack
            // outwards from 5.45.
            using var cup = mesh.At(side * 5.45f, 2.9f, 0, roll: -side * 90);
            mesh.Cylinder(default, 2.05f, .75f, Ink, 2.2f, sides: 20, rim: .15f);
            mesh.Cylinder(new(0, .7f, 0), 2, .75f, Violet, 1.7f, Violet.Lift(.15f), 20, .15f);
            mesh.Cylinder(new(0, 1.45f, 0), .95f, .12f, Gold, sides: 16, rim: .04f);
        }
    }

    static void AddEqualiser(MeshBuilder mesh)
    {
        for (var i = 0; i < bars.Length; i++)
        {
            var paint = i % 2 == 0 ? Violet : Rose;
            // The 3 is the index of the middle bar of seven; another number of bars needs another
            // middle.
            mesh.Box(new((i - 3) * 1.15f, 0, 0), new(.78f, bars[i], .7f), paint, .16f, paint.Lift(.3f));
        }
    }
}
