using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Name boards, bulbs and flags: what makes a house a part of show business.</summary>
static class Signs
{
    /// <summary>How far the painted side of a <see cref="Billboard"/> stands in front of its middle.</summary>
    public const float BoardFront = .12f;

    const float LampReach = 5.5f;

    /// <summary>A lit board in the middle of the wall, as wide as its text.</summary>
    public static void NameBoard(this MeshBuilder mesh, string text, float y, Paint board, float height = 1.1f)
    {
        var width = text.Length * height * .71f + .8f;
        mesh.Box(new(0, y, .05f), new(width, height, .22f), board, .08f);
        mesh.Mark(Mesh.LampPool, new(0, 0, 2.5f), new(LampReach), SignLight);
        using var place = mesh.At(0, y + height * .22f, .18f);
        mesh.Letters(text, height * .56f, 0, SignLight, spacing: .08f);
    }

    /// <summary>A board on two posts, painted inside its white frame. Letters stand on <see cref="BoardFront"/>.</summary>
    public static void Billboard(this MeshBuilder mesh, float foot, float width, float height, Paint paint, Paint? top = null)
    {
        const float frame = .12f;
        foreach (var side in Sides)
            mesh.Box(new(side * width * .37f, 0, -.1f), new(.2f, foot + height * .8f, .2f), DarkWood, .03f);
        mesh.Box(new(0, foot, 0), new(width, height, .2f), White, .05f);
        mesh.Panel(0, foot + frame, BoardFront - .01f, width - frame * 2, height - frame * 2, paint, top);
    }

    /// <summary>A row of lit bulbs from one point of the wall to another.</summary>
    public static void Bulbs(
        this MeshBuilder mesh, float fromX, float fromY, float toX, float toY, int count, float z, float radius = .1f)
    {
        for (var i = 0; i < count; i++)
        {
            var share = count == 1 ? 0 : i / (count - 1f);
            float x = float.Lerp(fromX, toX, share), y = float.Lerp(fromY, toY, share);
            mesh.Cylinder(new(x, y - radius, z), radius, radius * 2, WarmLight, radius * .6f, sides: 4);
        }
    }

    public static void Flag(this MeshBuilder mesh, float x, float y, float z, Paint cloth, float height = 3)
    {
        mesh.Cylinder(new(x, y, z), .06f, height, White, .05f, sides: 6, caps: Caps.None);
        mesh.Ball(new(x, y + height + .05f, z), .13f, Gold, sides: 6, rings: 4);
        using var place = mesh.At(x, y + height - .08f, z, yaw: -18);
        const string wave = "M0 0 Q.5 .25 1 .02 L1.75 .08 L1.35 -.42 L1.7 -.92 Q.9 -1.05 .5 -.78 Q.25 -.7 0 -.86 Z";
        mesh.Plate(Shapes.Drawing(wave), .05f, cloth, cloth.Dim(.2f), hasBack: true);
    }

    /// <summary>A star on the wall or on a stick.</summary>
    public static void GoldStar(this MeshBuilder mesh, float x, float y, float z, float radius, Surface surface = Surface.Matte)
    {
        using var place = mesh.At(x, y, z);
        mesh.Plate(Shapes.Star(5, radius, radius * .48f), radius * .3f, Gold.On(surface), Amber, hasBack: true);
    }
}
