/*
 * Puts a typewriter on the house that DepartmentHouse.Build makes, at the roof height and scale it
 * returns. Casing, keys, roller and page share one placement, so they are fitted to each other by
 * their numbers. AddPage is public because the page token draws the same sheet.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Where the stories are written: a typewriter with the next page in it.</summary>
static class ScriptHouse
{
    /// <summary>
    /// Widths of the printed lines from top to bottom. AddPage draws one panel per entry and takes
    /// 3.9 as the widest.
    /// </summary>
    static readonly float[] lines = [2.2f, 3.9f, 3.6f, 3.9f, 2.8f];

    public static void Build(MeshBuilder mesh, int level)
    {
        var frame = DepartmentHouse.Build(mesh, "SCRIPT", Amber, level);
        using var place = mesh.At(0, frame.Roof, -1.2f, scale: frame.PropScale * (level >= 4 ? .92f : 1));
        AddCasing(mesh, level == 5 ? Plum : Teal);
        AddKeys(mesh, level == 5 ? Gold : Cream);
        AddRoller(mesh);
        using (mesh.At(0, 2.6f, -1.1f, pitch: -9))
            AddPage(mesh);
    }

    static void AddCasing(MeshBuilder mesh, Paint paint)
    {
        // The profile is drawn from the side and pulled out by 7. Turned by -90 degrees, that
        // depth runs from x 3.5 to -3.5, and the profile's right end becomes the front.
        using var place = mesh.At(3.5f, 0, 0, yaw: -90);
        const string profile = "M-2.7 0 L2.9 0 L2.9 .55 L.6 1.75 L.2 2.5 L-2.2 2.5 Q-2.7 2.5 -2.7 2 Z";
        mesh.Plate(Shapes.Drawing(profile), 7, paint, paint, hasBack: true);
    }

    static void AddKeys(MeshBuilder mesh, Paint paint)
    {
        for (var row = 0; row < 3; row++)
        {
            for (var key = 0; key < 7; key++)
            {
                // Seven keys are centred by key - 3, with the middle row shifted by .2. A row
                // rises .41 while it moves .78 back, which follows the casing's slope of 1.2 over
                // 2.3.
                var x = (key - 3) * .86f + (row & 1) * .2f;
                mesh.Cylinder(new(x, .78f + row * .41f, 2.45f - row * .78f), .3f, .28f, paint, .28f, paint.Lift(.5f), 7);
            }
        }
    }

    static void AddRoller(MeshBuilder mesh)
    {
        using var axle = mesh.At(-4.5f, 2.75f, -.9f, roll: -90);
        mesh.Cylinder(new(0, .4f, 0), .5f, 8.2f, Ink, caps: Caps.None);
        foreach (var end in (ReadOnlySpan<float>)[0, 8.6f])
            mesh.Cylinder(new(0, end, 0), .68f, .45f, Gold, rim: .06f, caps: Caps.Both);
    }

    public static void AddPage(MeshBuilder mesh)
    {
        mesh.Box(default, new(5, 4.7f, .14f), White, .02f);
        for (var i = 0; i < lines.Length; i++)
        {
            // The title is centred. The others share a left edge at -1.95: a line of 2.8 moves by
            // (2.8 - 3.9) / 2 = -.55.
            var x = i == 0 ? 0 : (lines[i] - 3.9f) / 2;
            mesh.Panel(x, 3.8f - i * .68f, .1f, lines[i], .24f, i == 0 ? Coral : DarkSteel);
        }
    }
}
