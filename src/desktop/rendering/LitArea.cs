using System.Numerics;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>A rectangle of ground, in meters, that is lit or shaded by something.</summary>
readonly record struct LitArea(float Left, float Back, float Right, float Front)
{
    /// <summary>Light is blurred and shaded by what stands so near.</summary>
    const float LightReach = 4;

    /// <summary>Longest side of a piece, in meters.</summary>
    const float PieceSide = 30;

    public Vector3 Center => new((Left + Right) / 2, 0, (Back + Front) / 2);

    /// <summary>From the center to a corner.</summary>
    public float Radius => new Vector2(Right - Left, Front - Back).Length() / 2;

    public static LitArea Around(Vector3 middle, float reach) =>
        new(middle.X - reach, middle.Z - reach, middle.X + reach, middle.Z + reach);

    /// <summary>All the ground whose light a model takes or gives: its shadow falls away from the sun.</summary>
    public static LitArea ShadedBy(Mesh mesh, in Placement place)
    {
        var scale = place.Scale;
        var corner = Vector3.Max(-mesh.Min, mesh.Max);
        var reach = MathF.Sqrt(corner.X * corner.X + corner.Z * corner.Z) * scale + LightReach;
        var height = (place.Position.Y + mesh.Max.Y * scale) / LotLight.ToSun.Y;
        var (shadowX, shadowZ) = (-LotLight.ToSun.X * height, -LotLight.ToSun.Z * height);
        var (x, z) = (place.Position.X, place.Position.Z);
        var shaded = new LitArea(
            x - reach + MathF.Min(0, shadowX), z - reach + MathF.Min(0, shadowZ),
            x + reach + MathF.Max(0, shadowX), z + reach + MathF.Max(0, shadowZ));
        return mesh.LampPoolsAt(place).Aggregate(shaded, (area, pool) => area.Join(Around(pool.Middle, pool.Reach)));
    }

    public LitArea Join(LitArea? other) => other is not { } area ? this : new LitArea(
        MathF.Min(Left, area.Left), MathF.Min(Back, area.Back), MathF.Max(Right, area.Right), MathF.Max(Front, area.Front));

    /// <summary>The area, and all around it that its light depends on.</summary>
    public LitArea WithSurroundings => new(Left - LightReach, Back - LightReach, Right + LightReach, Front + LightReach);

    /// <summary>The area as a grid of small ones, without gaps or overlaps.</summary>
    public IEnumerable<LitArea> Pieces()
    {
        var (columns, rows) = (MathF.Ceiling((Right - Left) / PieceSide), MathF.Ceiling((Front - Back) / PieceSide));
        var (width, depth) = ((Right - Left) / columns, (Front - Back) / rows);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                yield return new LitArea(
                    Left + column * width, Back + row * depth, Left + (column + 1) * width, Back + (row + 1) * depth);
    }

    /// <summary>The part that also lies in another area.</summary>
    public LitArea Within(LitArea other) => new(
        Math.Clamp(Left, other.Left, other.Right), Math.Clamp(Back, other.Back, other.Front),
        Math.Clamp(Right, other.Left, other.Right), Math.Clamp(Front, other.Back, other.Front));

    public bool Touches(LitArea other) => Left < other.Right && other.Left < Right && Back < other.Front && other.Back < Front;
}
