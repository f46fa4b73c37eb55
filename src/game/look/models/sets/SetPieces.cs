/*
 * Draws props for themes and backdrops as extension methods on MeshBuilder. Many open a scope at
 * the given place, draw around their own origin and restore the caller's position on return; the
 * rest add the place to each part. Either way coordinates are relative to the scope the caller has
 * open, so y = 0 is the ground only inside the one SceneryTheme opens. Parts overlap a little on
 * purpose, which hides seams and the open ends of uncapped cylinders.
 */
using System.Numerics;
using SkiaSharp;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Things from the prop store that several themes share. They stand on the set's ground.</summary>
static class SetPieces
{
    public static void Cactus(this MeshBuilder mesh, float x, float z, float scale)
    {
        Paint green = 0x4FA36A, tip = 0x86C77B;
        using var place = mesh.At(x, 0, z, scale: scale);
        mesh.Cylinder(default, .42f, 2.7f, green, .4f, sides: 9, caps: Caps.None);
        mesh.Dome(new(0, 2.7f, 0), new(.4f, .4f, .4f), green, tip, 8, 3);
        foreach (var side in Sides)
        {
            var low = side > 0 ? 1.1f : 1.5f;
            // One arm shape serves both sides: the left one is the same tube turned by 180 degrees
            // and set .4 higher. The tube starts at .3, inside the trunk, so the joint does not
            // show.
            using var arm = mesh.At(0, low, 0, yaw: side > 0 ? 0 : 180);
            mesh.Tube([new(.3f, 0, 0), new(.75f, .1f, 0), new(1, .45f, 0), new(1, 1, 0)], .2f, green, 6);
            mesh.Dome(new(1, 1, 0), new(.2f, .2f, .2f), tip, sides: 7, rings: 3);
        }

        mesh.Dome(new(0, 3.08f, 0), new(.2f, .14f, .2f), Rose, sides: 6, rings: 3);
    }

    /// <summary>A fir of three cones.</summary>
    public static void Fir(this MeshBuilder mesh, float x, float z, float scale, Paint paint)
    {
        using var place = mesh.At(x, 0, z, scale: scale);
        mesh.Cylinder(default, .2f, .7f, DarkWood, sides: 6, caps: Caps.None);
        // A top radius of 0 makes each cylinder a cone. They start at .6, 1.65 and 2.7 and are 1.6
        // high, so each tip is hidden in the next cone and the tree is 4.3 high before scaling.
        for (var tier = 0; tier < 3; tier++)
            mesh.Cylinder(new(0, .6f + tier * 1.05f, 0), 1.25f - tier * .3f, 1.6f, paint.Lift(tier * .08f), 0, sides: 8);
    }

    public static void BareTree(this MeshBuilder mesh, float x, float z, float scale, Paint paint)
    {
        using var place = mesh.At(x, 0, z, scale: scale);
        mesh.Tube([default, new(.1f, 1.4f, 0), new(-.15f, 2.6f, 0), new(.2f, 3.8f, .1f)], .3f, paint, 6, .08f);
        mesh.Tube([new(0, 1.7f, 0), new(.9f, 2.5f, .1f), new(1.1f, 3.3f, 0)], .15f, paint, 5, .04f);
        mesh.Tube([new(-.1f, 2.2f, 0), new(-1, 2.8f, 0), new(-1.2f, 3.7f, .1f)], .13f, paint, 5, .04f);
        // Starts close to the bend of the first branch, so move the two together.
        mesh.Bar(new(.95f, 2.6f, .1f), new(1.7f, 2.9f, 0), .05f, paint);
    }

    public static void Gravestone(this MeshBuilder mesh, float x, float z, float lean, bool isCross = false)
    {
        // Sunk by .05 because the roll lifts one lower corner: at a lean of 6, a slab .9 wide
        // rises .45 * sin 6° = .047 there. A much stronger lean would show a gap.
        using var place = mesh.At(x, -.05f, z, lean * 2, roll: lean);
        var shape = isCross
            ? Shapes.Rectangle(-.15f, 0, .3f, 1.5f).With(Shapes.Rectangle(-.5f, .8f, 1, .3f))
            : Shapes.Doorway(.9f, 1.3f);
        mesh.Plate(shape, .24f, Rock.Lift(.25f), Rock);
    }

    public static void Crystal(this MeshBuilder mesh, float x, float z, float scale, float lean, Paint paint)
    {
        using var place = mesh.At(x, 0, z, 20, 0, lean, scale);
        // The shaft widens to .5, the radius at which the tip starts. Keep both equal or a ledge
        // appears.
        mesh.Cylinder(default, .4f, 1.6f, paint, .5f, sides: 6, caps: Caps.None);
        mesh.Cylinder(new(0, 1.6f, 0), .5f, .7f, paint.Lift(.5f), 0, sides: 6);
    }

    public static void Flame(this MeshBuilder mesh, float x, float y, float z, float scale)
    {
        using var place = mesh.At(x, y, z, scale: scale);
        // The casts are needed because On belongs to Paint, not to a number.
        Paint outer = ((Paint)0xFF8A2E).On(Surface.Glow), inner = ((Paint)0xFFE27A).On(Surface.Glow);
        mesh.Cylinder(default, .2f, .3f, outer, .42f, sides: 7, caps: Caps.None);
        mesh.Cylinder(new(0, .3f, 0), .42f, 1.1f, outer, 0, sides: 7);
        // Lies inside the flame's scope, so its scale multiplies with the caller's. The shift of
        // .3 along z pushes the bright core out through the front of the outer flame; centred, it
        // would be hidden.
        using var core = mesh.At(.12f, .1f, .3f, scale: .55f);
        mesh.Cylinder(new(0, .3f, 0), .42f, 1.1f, inner, 0, sides: 6);
    }

    /// <summary>What visitors from other worlds arrive in; every other lamp has the color of its dome.</summary>
    public static void Saucer(this MeshBuilder mesh, Paint light)
    {
        const int lamps = 8;
        // Takes no position: the caller opens a scope first. The lower hull widens to 1.7 at y =
        // .1, just where the upper one starts.
        mesh.Cylinder(new(0, -.3f, 0), .7f, .4f, Steel, 1.7f, sides: 18, caps: Caps.Bottom);
        mesh.Cylinder(new(0, .1f, 0), 1.7f, .35f, Steel.Lift(.3f), .9f, sides: 18);
        mesh.Dome(new(0, .4f, 0), new(.85f, .75f, .85f), light.On(Surface.Glass), light.Lift(.5f).On(Surface.Glass), 12, 5);
        for (var lamp = 0; lamp < lamps; lamp++)
        {
            using var turn = mesh.At(0, 0, 0, lamp * 360f / lamps);
            mesh.Ball(new(1.45f, .2f, 0), .13f, lamp % 2 == 0 ? WarmLight : light.On(Surface.Glow), sides: 5, rings: 3);
        }
    }

    /// <summary>A column with foot and head.</summary>
    public static void Column(this MeshBuilder mesh, float x, float y, float z, float height, Paint paint, float radius = .3f)
    {
        mesh.Box(new(x, y, z), new(radius * 3, .25f, radius * 3), paint, .04f);
        // Runs .05 into both foot and head, which hide its open ends. With a height of 3 the foot
        // fills 0 to .25, the shaft .2 to 2.8 and the head 2.75 to 3, so the column is exactly as
        // high as asked.
        mesh.Cylinder(new(x, y + .2f, z), radius, height - .4f, paint.Lift(.15f), radius * .85f, sides: 10, caps: Caps.None);
        mesh.Box(new(x, y + height - .25f, z), new(radius * 3, .25f, radius * 3), paint, .04f);
    }

    /// <summary>Cloth on a pole with a swallow tail, facing +z.</summary>
    public static void Banner(this MeshBuilder mesh, float x, float y, float z, float height, Paint cloth, Paint sign)
    {
        using var place = mesh.At(x, y, z);
        mesh.Box(new(0, height, 0), new(1.2f, .1f, .1f), DarkWood, .02f);
        // The lower edge falls from .4 at both sides to a point at y = 0 in the middle, and the
        // cloth hangs from the bar at height.
        mesh.Plate(Shapes.Polygon(-.5f, .4f, 0, 0, .5f, .4f, .5f, height, -.5f, height), .06f, cloth, hasBack: true);
        using var star = mesh.At(0, height * .62f, .07f);
        mesh.Plate(Shapes.Star(4, .34f, .16f), .03f, sign);
    }

    public static void StreetLamp(this MeshBuilder mesh, float x, float z, Paint paint)
    {
        mesh.Cylinder(new(x, 0, z), .18f, .4f, paint, .1f, sides: 7);
        // The open top at 3.4 ends inside the ball, which reaches down to 3.25.
        mesh.Cylinder(new(x, .4f, z), .07f, 3, paint, sides: 6, caps: Caps.None);
        mesh.Ball(new(x, 3.55f, z), .3f, WarmLight, sides: 8, rings: 5);
        mesh.Cylinder(new(x, 3.75f, z), .36f, .2f, paint, .1f, sides: 8);
    }

    /// <summary>Bags stacked to a low wall along x.</summary>
    public static void Sandbags(this MeshBuilder mesh, float x, float z, float yaw, int length, int rows)
    {
        using var place = mesh.At(x, 0, z, yaw);
        for (var row = 0; row < rows; row++)
        {
            // Each row has one bag fewer than the row below, and rows beyond length stay empty.
            for (var bag = 0; bag < length - row; bag++)
            {
                var sack = Dirt.Lift((bag + row) % 3 * .12f);
                // Centring each row shifts it by half a bag: with a length of 4 the first row
                // starts at -1.23 and the second at -.82, so joints are staggered as in brickwork.
                mesh.Box(new((bag - (length - row - 1) / 2f) * .82f, row * .34f, 0), new(.8f, .36f, .5f), sack, .16f);
            }
        }
    }

    /// <summary>The flat front of a house, held up from behind. Its wall is the plane z = .3.</summary>
    public static void HouseFront(this MeshBuilder mesh, SKPath outline, Paint paint) =>
        mesh.Plate(outline, .3f, paint, DarkWood, hasBack: true);

    /// <summary>A bundle of small round things: fruit, stones, coins.</summary>
    public static void Heap(this MeshBuilder mesh, Vector3 at, float size, Paint paint, int seed)
    {
        // A fixed seed gives the same heap at every build. Give neighbouring heaps different seeds
        // or they look alike.
        var random = new Random(seed);
        for (var i = 0; i < 5; i++)
        {
            // Four pieces lie on the ground within .6 of size from the middle, and the fifth is
            // raised by .36 of size to top the heap.
            var offset = new Vector3(random.NextSingle() - .5f, i < 4 ? 0 : .3f, random.NextSingle() - .5f) * size * 1.2f;
            mesh.Dome(at + offset, new(size * .3f, size * .32f, size * .3f), paint, paint.Lift(.2f), 5, 2);
        }
    }
}
