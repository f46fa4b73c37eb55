/*
 * Builds the studio's entrance: two pillars, an arch with the studio's name, a porter's lodge and
 * a raised barrier. Build adds pillars and arch and then calls a helper for each of the rest.
 * AddName computes the arch's lower curve from the Arch constants, and the drawing in Build spells
 * out the same numbers as text, so both have to change together or the letters leave the arch.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The arch over the street where every visitor takes a picture.</summary>
static class StudioGate
{
    /// <summary>The pillars stand between those who walk on the pavement and the plots beside it.</summary>
    const float Pillar = 5.35f;

    /// <summary>The arch bends from foot to foot towards its peak without reaching it.</summary>
    const float ArchEnd = 4.9f, ArchFoot = 4.2f, ArchPeak = 8.2f, ArchHeight = 1.35f;

    public static void Build(MeshBuilder mesh, string studioName)
    {
        foreach (var side in Sides)
        {
            mesh.Box(new(side * Pillar, 0, 0), new(1.2f, 5.4f, 1.6f), Cream, .18f);
            mesh.Box(new(side * Pillar, 0, 0), new(1.4f, .8f, 1.8f), Coral, .08f);
            mesh.Box(new(side * Pillar, 5.3f, 0), new(1.5f, .4f, 1.9f), Coral, .1f);
            mesh.Ball(new(side * Pillar, 6.15f, 0), .55f, WarmLight);
        }

        // Puts the plate, .35 thick, between z = -.17 and .18; the letters at .2 lie just in front
        // of it.
        using (mesh.At(0, 0, -.17f))
        {
            const string arch = "M-4.9 4.2 Q0 8.2 4.9 4.2 L4.9 5.55 Q0 9.65 -4.9 5.55 Z";
            mesh.Plate(Shapes.Drawing(arch), .35f, Coral, Coral.Dim(.2f), hasBack: true);
        }

        // The suffix keeps the name from being empty, so AddName can divide by its length even if
        // studioName is empty or null.
        AddName(mesh, studioName + " PICTURES");
        AddPorter(mesh);
        AddBarrier(mesh);
    }

    /// <summary>Each letter leans with the arch below it.</summary>
    static void AddName(MeshBuilder mesh, string name)
    {
        // Up to 11 characters get the full .82; 19 characters shrink to about .48, so that long
        // names still fit.
        var height = MathF.Min(.82f, 9.2f / name.Length);
        for (var i = 0; i < name.Length; i++)
        {
            // Maps the letters' middles into .07 to .93 of the curve, which keeps them off the
            // feet.
            float t = (i + .5f) / name.Length * .86f + .07f, u = 1 - t;
            // A quadratic Bézier curve: in the middle, t = .5 gives 6.2, halfway between foot and
            // peak.
            var y = u * u * ArchFoot + 2 * u * t * ArchPeak + t * t * ArchFoot;
            // The curve's rise over its run as an angle: positive on the left, 0 in the middle,
            // negative on the right.
            var slope = MathF.Atan2(2 * (u - t) * (ArchPeak - ArchFoot), 2 * ArchEnd);
            // Skipped after its share of the curve is counted, so the gap between words remains.
            if (name[i] == ' ')
                continue;
            using var place = mesh.At(ArchEnd * (t - u), y + (ArchHeight - height) / 2 + .06f, .2f, roll: float.RadiansToDegrees(slope));
            mesh.Letters(name[i].ToString(), height, 0, SignLight);
        }
    }

    static void AddPorter(MeshBuilder mesh)
    {
        using var place = mesh.At(Pillar + .05f, 0, 2);
        mesh.Box(default, new(1.2f, 2.6f, 1.6f), Cream, .12f);
        mesh.Box(new(0, 2.6f, 0), new(1.5f, .3f, 1.9f), Teal, .08f);
        using (mesh.At(0, 0, .8f))
            mesh.Window(0, 1, .7f, 1.1f, White, hasSill: false);
        using var side = mesh.At(.6f, 0, 0, 90);
        mesh.Window(0, 1, .9f, 1.1f, White, hasSill: false);
    }

    static void AddBarrier(MeshBuilder mesh)
    {
        // The pivot is the boom's right end, since the box reaches from 0 to -5.4. The roll of -72
        // degrees swings the other end up, so the way is open.
        using var place = mesh.At(4.6f, 1.1f, .95f, roll: -72);
        mesh.Box(new(-2.7f, 0, 0), new(5.4f, .18f, .14f), White, .03f);
        for (var stripe = 0; stripe < 4; stripe++)
            mesh.Box(new(-.9f - stripe * 1.2f, -.01f, 0), new(.55f, .2f, .16f), Coral, .03f);
    }
}
