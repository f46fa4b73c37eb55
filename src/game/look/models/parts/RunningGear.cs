using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What rolls on the lot, from a camera's dolly to the visitors' bus, rolls on these.</summary>
static class RunningGear
{
    /// <summary>Four wheels on the ground, so far to the sides of the middle and so far before and behind it.</summary>
    public static void Wheels(this MeshBuilder mesh, float x, float z, float radius, float width = .3f, Paint? tyre = null)
    {
        foreach (var side in Sides)
        {
            foreach (var end in Sides)
            {
                using var wheel = mesh.At(side * x, radius, end * z, roll: -side * 90);
                mesh.Cylinder(new(0, -width * .4f, 0), radius, width, tyre ?? Ink, rim: .05f);
                mesh.Cylinder(new(0, width * .6f, 0), radius * .55f, .03f, Cream, radius * .5f, sides: 8);
            }
        }
    }
}
