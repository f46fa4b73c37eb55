using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// Good weather is what the studio came here for: its people have their desks in front of the houses. Whoever does well gets a
/// parasol, then a carpet and a lamp, and at last gold.
/// </summary>
static class OutdoorWorkplace
{
    public const int Levels = 4;

    public static void Build(MeshBuilder mesh, int level, Paint hue)
    {
        if (level >= 3)
            mesh.Box(default, new(2.5f, .04f, 2.5f), hue, .01f, hue.Lift(.3f));
        AddDesk(mesh, hue);
        if (level >= 2)
            AddParasol(mesh, hue, level == Levels ? Gold : White);
        if (level < 3)
            return;
        mesh.Cylinder(new(-1, 0, .1f), .05f, 1.5f, Plum, .05f, sides: 6, caps: Caps.None);
        mesh.Ball(new(-1, 1.6f, .1f), .16f, WarmLight, sides: 7, rings: 4);
    }

    /// <summary>What comes before a new workplace can be used; it stands beside it.</summary>
    public static void BuildCrates(MeshBuilder mesh)
    {
        using var place = mesh.At(-1.9f, 0, .2f);
        mesh.Crate(-.45f, 0, 0, .85f, 12);
        mesh.Crate(.5f, 0, .1f, .7f, -20, Gold);
        mesh.Crate(-.3f, .85f, 0, .55f, 40, Teal);
    }

    /// <summary>Its owner stands behind it, and looks over it to the street.</summary>
    static void AddDesk(MeshBuilder mesh, Paint hue)
    {
        mesh.Box(new(0, .72f, .3f), new(1.7f, .1f, .8f), Wood, .03f, Wood.Lift(.2f));
        mesh.Box(new(0, .12f, .62f), new(1.6f, .6f, .08f), hue, .03f);
        foreach (var side in Sides)
            mesh.Box(new(side * .75f, 0, .3f), new(.1f, .72f, .66f), hue.Dim(.2f), .02f);
        mesh.Box(new(.42f, .82f, .35f), new(.5f, .34f, .1f), Plum, .03f, White);
        mesh.Box(new(-.4f, .82f, .3f), new(.42f, .06f, .5f), White, .01f);
    }

    /// <summary>It stands behind, away from the eye: nobody is hidden below it.</summary>
    static void AddParasol(MeshBuilder mesh, Paint hue, Paint stripe)
    {
        using var place = mesh.At(-1, 0, -1.5f);
        mesh.Parasol(3.1f, 1.4f, hue, stripe);
    }
}
