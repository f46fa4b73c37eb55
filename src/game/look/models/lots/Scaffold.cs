/*
 * Models a scaffold of any width and number of floors, centered on the caller's origin with its
 * feet at y = 0. Build adds boards and a rail per floor, then poles and braces per bay, and lastly
 * a ladder at the front. There must be at least one floor, since the braces take a remainder by
 * that number.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Poles and boards along x, open towards +z. Builders stand on the boards.</summary>
static class Scaffold
{
    /// <summary>Height of the lowest boards, and of each further floor above the one below.</summary>
    public const float FirstFloor = 2.02f, FloorStep = 2;

    const float Depth = 1.25f;

    public static void Build(MeshBuilder mesh, float width, int floors)
    {
        // Bays come out near 2.1 wide: a width of 10.4 gives 5, and 8.4 gives 4.
        var bays = (int)MathF.Round(width / 2.1f);
        // Two floors give 5.1, just above the upper rail at 5.02.
        var top = floors * FloorStep + 1.1f;
        for (var floor = 0; floor < floors; floor++)
        {
            // The height to stand on; the boards lie below it.
            var y = FirstFloor + floor * FloorStep;
            mesh.Box(new(0, y - .12f, 0), new(width + .2f, .12f, Depth + .05f), Wood, .03f);
            mesh.Bar(new(-width / 2, y + 1, Depth / 2), new(width / 2, y + 1, Depth / 2), .05f, Gold);
        }

        for (var pole = 0; pole <= bays; pole++)
        {
            var x = Spread(pole, bays + 1, width);
            mesh.Bar(new(x, 0, Depth / 2), new(x, top, Depth / 2), .075f, Gold);
            mesh.Bar(new(x, 0, -Depth / 2), new(x, top, -Depth / 2), .075f, Gold);
            if (pole == bays)
                continue;
            // Braces climb a floor with each bay and start over: with three floors they begin at
            // 0, 2, 4, 0, 2.
            var low = pole % floors * FloorStep;
            mesh.Bar(new(x, low, Depth / 2), new(x + width / bays, low + FloorStep, Depth / 2), .045f, Gold.Dim(.1f), 3);
        }

        AddLadder(mesh, width * .3f, Depth / 2 + .1f);
    }

    static void AddLadder(MeshBuilder mesh, float x, float z)
    {
        // Leaning 8 degrees over 3.2 takes up about .45, so the foot is set that far out and the
        // top comes back to z.
        using var place = mesh.At(x, 0, z + .45f, pitch: -8);
        foreach (var side in Sides)
            mesh.Bar(new(side * .3f, 0, 0), new(side * .3f, 3.2f, 0), .06f, DarkWood);
        for (var rung = 0; rung < 6; rung++)
            mesh.Bar(new(-.3f, .4f + rung * .48f, 0), new(.3f, .4f + rung * .48f, 0), .04f, DarkWood, 3);
    }
}
