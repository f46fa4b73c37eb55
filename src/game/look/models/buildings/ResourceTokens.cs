using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What flies from the departments to the set: each one's emblem from its roof, small enough to be carried.</summary>
static class ResourceTokens
{
    public static void BuildCamera(MeshBuilder mesh)
    {
        using var place = mesh.At(0, 0, 0, scale: .36f);
        PhotoHouse.AddCamera(mesh, SkyBlue);
    }

    public static void BuildHeadphones(MeshBuilder mesh)
    {
        using var place = mesh.At(0, 0, 0, scale: .2f);
        SoundHouse.AddHeadphones(mesh, rise: 7.4f, Plum, Gold);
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
