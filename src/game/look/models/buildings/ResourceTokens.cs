/*
 * Draws the small tokens. Camera, page and burst reuse the models of their houses inside a scaled
 * placement, so a change to AddCamera, AddPage or AddBurst shows here as well; headphones and
 * spark are drawn here directly.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What flies from the departments to the set: the emblem of each, small enough to be carried.</summary>
static class ResourceTokens
{
    public static void BuildCamera(MeshBuilder mesh)
    {
        using var place = mesh.At(0, 0, 0, scale: .36f);
        PhotoHouse.AddCamera(mesh, SkyBlue);
    }

    public static void BuildHeadphones(MeshBuilder mesh)
    {
        // Nine points span half a circle in steps of 22.5 degrees, from (1, .8) over the top at
        // (0, 2) to (-1, .8).
        Vector3[] band = [.. from step in Enumerable.Range(0, 9)
                             let angle = MathF.PI * step / 8
                             select new Vector3(MathF.Cos(angle), .8f + 1.2f * MathF.Sin(angle), 0)];
        mesh.Tube(band, .2f, Plum, 8);
        foreach (var side in Symmetry.Sides)
        {
            // The roll turns the local y axis outwards on either side, so a cup grows from .6 to
            // 1.25 and takes in the band's end at 1.
            using var cup = mesh.At(side * .6f, .7f, 0, roll: -side * 90);
            mesh.Cylinder(default, .68f, .65f, Violet, .58f, Gold, 14, .12f, caps: Caps.Both);
        }
    }

    public static void BuildPage(MeshBuilder mesh)
    {
        using var place = mesh.At(0, 0, 0, pitch: -15, scale: .42f);
        mesh.Box(new(0, 0, -.3f), new(5.6f, 5.3f, .3f), Amber, .12f);
        using (mesh.At(0, .3f, 0))
            ScriptHouse.AddPage(mesh);
    }

    public static void BuildBurst(MeshBuilder mesh)
    {
        using var place = mesh.At(0, 1.4f, 0, pitch: -15, scale: .34f);
        EffectsHouse.AddBurst(mesh, Magenta);
    }

    /// <summary>As high as the middle of a token.</summary>
    public static void BuildSpark(MeshBuilder mesh) => mesh.Ball(new(0, .9f, 0), .42f, SignLight);
}
