using System.Numerics;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>A rectangle of ground, in metres, that is lit or shaded by something.</summary>
readonly record struct LitArea(float Left, float Back, float Right, float Front)
{
    /// <summary>Light is blurred and shaded by what stands so near.</summary>
    const float LightReach = 4;

    /// <summary>All the ground whose light a model takes: its shadow falls away from the sun.</summary>
    public static LitArea ShadedBy(Mesh mesh, in Placement place)
    {
        var scale = place.Scale;
        var corner = Vector3.Max(-mesh.Min, mesh.Max);
        var reach = MathF.Sqrt(corner.X * corner.X + corner.Z * corner.Z) * scale + LightReach;
        var height = (place.Position.Y + mesh.Max.Y * scale) / LotLight.ToSun.Y;
        var (shadowX, shadowZ) = (-LotLight.ToSun.X * height, -LotLight.ToSun.Z * height);
        var (x, z) = (place.Position.X, place.Position.Z);
        return new LitArea(
            x - reach + MathF.Min(0, shadowX), z - reach + MathF.Min(0, shadowZ),
            x + reach + MathF.Max(0, shadowX), z + reach + MathF.Max(0, shadowZ));
    }

    public LitArea Join(LitArea? other) => other is not { } area ? this : new LitArea(
        MathF.Min(Left, area.Left), MathF.Min(Back, area.Back), MathF.Max(Right, area.Right), MathF.Max(Front, area.Front));

    public bool Touches(LitArea other) => Left < other.Right && other.Left < Right && Back < other.Front && other.Back < Front;
}
