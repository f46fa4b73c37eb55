using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A triangle on a grid of pixels: which pixels it covers and how a value changes across it.</summary>
readonly struct FlatTriangle(Vector2 a, Vector2 b, Vector2 c)
{
    /// <summary>Above 0 when the corners run clockwise on a grid whose y grows downwards.</summary>
    public float Area { get; } = (b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y);

    public int FirstRow => (int)MathF.Ceiling(MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - .5f);

    /// <summary>The row after the last one.</summary>
    public int EndRow => (int)MathF.Ceiling(MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - .5f);

    /// <summary>The columns of a row whose middle is inside, up to but without <c>End</c>.</summary>
    public (int Start, int End) ColumnsIn(int row, int width)
    {
        float left = float.MaxValue, right = float.MinValue, y = row + .5f;
        Cut(a, b, y, ref left, ref right);
        Cut(b, c, y, ref left, ref right);
        Cut(c, a, y, ref left, ref right);
        if (left > right)
            return (0, 0);
        return ((int)MathF.Ceiling(Math.Clamp(left - .5f, 0, width)), (int)MathF.Ceiling(Math.Clamp(right - .5f, 0, width)));
    }

    /// <summary>Spreads values that are known at the three corners evenly over the pixels.</summary>
    public Slope Spread(Vector4 atA, Vector4 atB, Vector4 atC)
    {
        Vector4 towardsB = (atB - atA) / Area, towardsC = (atC - atA) / Area;
        var across = towardsB * (c.Y - a.Y) - towardsC * (b.Y - a.Y);
        var down = towardsC * (b.X - a.X) - towardsB * (c.X - a.X);
        return new Slope(a - new Vector2(.5f), atA, across, down);
    }

    static void Cut(Vector2 from, Vector2 to, float y, ref float left, ref float right)
    {
        if (from.Y <= y == to.Y <= y)
            return;
        var x = from.X + (y - from.Y) * (to.X - from.X) / (to.Y - from.Y);
        left = MathF.Min(left, x);
        right = MathF.Max(right, x);
    }
}
