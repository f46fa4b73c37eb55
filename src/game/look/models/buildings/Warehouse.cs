/*
 * Builds the prop store in two parts. AddHall draws walls, barrel roof, gate and roof windows in a
 * placement that is scaled down at low levels; AddStock draws crates, forklift and emblem outside
 * it, in the coordinates of the whole plot. OnRoof gives the curve of the roof, and the pieces set
 * on it are placed by hand from Eaves and Rise, so a new roof shape means checking them.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The prop store under its barrel roof; what no longer fits inside piles up in front.</summary>
static class Warehouse
{
    const float Width = 11, Depth = 9.5f, Eaves = 3.5f, Rise = 3;

    public static void Build(MeshBuilder mesh, int level)
    {
        // The scale covers just the hall: at .78 the building shrinks, while the stock in front
        // keeps its size and place.
        using (mesh.At(0, 0, -1, scale: level switch { 1 => .78f, 2 => .9f, _ => 1 }))
            AddHall(mesh, level);
        AddStock(mesh, level);
    }

    static void AddHall(MeshBuilder mesh, int level)
    {
        mesh.Box(default, new(Width + .4f, .3f, Depth + .4f), Sand.Dim(.1f), .05f);
        using (mesh.At(0, .3f, -Depth / 2))
        {
            // The drawing repeats the measures as plain numbers: 5.5 is half of Width, and 3.2 is
            // Eaves less the .3 plinth. Changing the constants alone would part the gable from the
            // roof. The plate starts at the back and is pulled forwards by Depth.
            const string gable = "M-5.5 0 L5.5 0 L5.5 3.2 A5.5 2.9 0 0 1 -5.5 3.2 Z";
            mesh.Plate(Shapes.Drawing(gable), Depth, Cream, Cream, hasBack: true);
        }

        var (roof, stripe) = level == 5 ? (Gold, Amber) : (Teal, Teal.Lift(.14f));
        AddBarrelRoof(mesh, roof, stripe);
        using (mesh.At(0, .3f, Depth / 2))
        {
            AddGate(mesh);
            using var board = mesh.At(0, 0, .05f);
            mesh.NameBoard(level == 1 ? "PROPS" : $"PROPS {level}", 4.1f, Teal.Dim(.3f), 1.05f);
        }

        if (level >= 3)
            AddSkylights(mesh);
        if (level >= 4)
            AddRidgeWindows(mesh, roof);
    }

    /// <summary>Windows under a roof of their own along the ridge: nobody should look for a prop in the dark.</summary>
    static void AddRidgeWindows(MeshBuilder mesh, Paint roof)
    {
        const float width = 2.8f, height = 1.3f, length = 7.2f;
        // Sunk .2 below the ridge at 6.5. The roof has fallen to about 6.41 at the box's edges,
        // 1.4 from the middle, so a base at the full height would leave a gap there.
        using var ridge = mesh.At(0, Eaves + Rise - .2f, -.4f);
        mesh.Box(default, new(width, height, length), Cream, .1f);
        mesh.Box(new(0, height, 0), new(width + .7f, .3f, length + .5f), roof, .1f, roof.Lift(.14f));
        foreach (var side in Sides)
        {
            using var wall = mesh.At(side * width / 2, 0, 0, side * 90);
            mesh.WindowRow(4, .4f, 5.2f, 1.2f, .65f, Gold, hasSill: false);
        }
    }

    static void AddBarrelRoof(MeshBuilder mesh, Paint paint, Paint stripe)
    {
        const int boards = 14;
        // The roof reaches .3 past the walls at front and back.
        const float front = Depth / 2 + .3f;
        for (var i = 0; i < boards; i++)
        {
            // The cast keeps the share a fraction, since i / boards in whole numbers would be 0
            // for all boards. One board's high edge is the next one's low edge, so the strips join
            // without gaps.
            Vector3 low = OnRoof(i / (float)boards, 0), high = OnRoof((i + 1) / (float)boards, 0), end = new(0, 0, front);
            // The corners run counterclockwise as seen from outside; another order would turn the
            // face inwards.
            mesh.Quad(low + end, low - end, high - end, high + end, i % 2 == 0 ? paint : stripe);
        }
    }

    /// <summary>A point of the arch: 0 at the right eaves, 1 at the left.</summary>
    static Vector3 OnRoof(float share, float z)
    {
        // Half an ellipse, .2 wider than the wall on either side. Share 0 gives (5.7, 3.5), .5 the
        // ridge at (0, 6.5), and 1 gives (-5.7, 3.5).
        var (sine, cosine) = MathF.SinCos(MathF.PI * share);
        return new Vector3(cosine * (Width / 2 + .2f), Eaves + sine * Rise, z);
    }

    static void AddGate(MeshBuilder mesh)
    {
        mesh.Box(new(0, 0, .05f), new(5.4f, 3.7f, .2f), Gold, .05f);
        // Slats are .4 high at a pitch of .42, so a thin gold line of the frame shows between
        // them. The last ends at 3.34, below the frame's top at 3.7.
        for (var slat = 0; slat < 8; slat++)
            mesh.Panel(0, slat * .42f, .17f, 4.8f, .4f, Steel.Lift(slat % 2 == 0 ? .3f : .15f));
    }

    static void AddSkylights(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++)
        {
            // On the right slope only. The roof is about 6.17 high at x 2.6, so a base at 6.12
            // sinks in slightly.
            using var place = mesh.At(2.6f, Eaves + 2.62f, -3 + i * 3, roll: -28);
            mesh.Box(default, new(1.6f, .22f, 1.5f), White, .05f, HighGlass);
        }
    }

    static void AddStock(MeshBuilder mesh, int level)
    {
        mesh.Crate(-4.4f, 0, 5, 1.3f, 10);
        mesh.Crate(4.3f, 0, 4.9f, 1.4f, -8, Rose);
        if (level >= 2)
        {
            // Stands on the first crate, whose size of 1.3 is this one's height above the ground.
            // The blue crate of level 3 rests on the 1.4 crate in the same way.
            mesh.Crate(-4.1f, 1.3f, 5, .95f, 30, Gold);
            mesh.Crate(-3, 0, 5.4f, 1, -12, Mint);
        }

        if (level >= 3)
        {
            mesh.Crate(4.4f, 1.4f, 4.9f, 1, 20, SkyBlue);
            mesh.Barrel(3, 0, 5.7f);
        }

        if (level >= 4)
            AddForklift(mesh);
        if (level == 5)
            AddEmblem(mesh);
    }

    static void AddEmblem(MeshBuilder mesh)
    {
        // These are plot coordinates, which fit because the hall has full scale at level 5. The
        // gable is then at -1 + 4.75 = 3.75, and the disc rises from 5.5 to 8.7, well above the
        // ridge.
        using var gable = mesh.At(0, 7.1f, 3.6f);
        mesh.Plate(Shapes.Disc(0, 0, 1.6f), .2f, White, Sand, hasBack: true);
        using (mesh.At(0, 0, .2f))
            mesh.Plate(Shapes.Disc(0, 0, 1.4f), .05f, Plum);
        mesh.GoldStar(0, 0, .25f, 1.15f);
    }

    static void AddForklift(MeshBuilder mesh)
    {
        using var place = mesh.At(5.9f, 0, 6.2f, -70);
        mesh.Wheels(.5f, .5f, .25f, .2f);
        mesh.Box(new(0, .25f, 0), new(1, .6f, 1.6f), Amber, .12f);
        mesh.Box(new(0, .85f, -.45f), new(.9f, .4f, .6f), Ink, .1f);
        foreach (var side in Sides)
        {
            mesh.Bar(new(side * .35f, .2f, .9f), new(side * .35f, 2.1f, .9f), .06f, Ink);
            mesh.Box(new(side * .3f, .12f, 1.4f), new(.14f, .08f, 1), DarkSteel, .02f);
        }

        // The forks end at .12 + .08 = .2, so at .22 the crate rests just above them.
        mesh.Crate(0, .22f, 1.45f, .8f, 0, Mint);
    }
}
