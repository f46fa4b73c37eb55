using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>The blob shadow under something that moves: 32 bytes, in the layout of its vertex attributes.</summary>
[StructLayout(LayoutKind.Sequential)]
struct SoftShadow
{
    const float FigureHeight = 1.75f, FigureWidth = .42f, Rim = .5f;

    /// <summary>Along the ground, towards the sun.</summary>
    static readonly Vector2 sunward = Vector2.Normalize(new(LotLight.ToSun.X, LotLight.ToSun.Z));

    /// <summary>Length of the shadow of one meter.</summary>
    static readonly float stretch = new Vector2(LotLight.ToSun.X, LotLight.ToSun.Z).Length() / LotLight.ToSun.Y;

    public Vector3 Position;
    public float Strength;
    public float TurnSine, TurnCosine;
    public float HalfWidth, HalfLength;

    /// <summary>A person's shadow lies at the feet, stretched away from the sun.</summary>
    public static SoftShadow Of(in FigureInstance figure)
    {
        var half = FigureHeight * figure.Scale * stretch / 2;
        return new SoftShadow
        {
            Position = figure.Position - new Vector3(sunward.X * half, 0, sunward.Y * half),
            Strength = FigureWidth,
            TurnSine = sunward.X,
            TurnCosine = sunward.Y,
            HalfWidth = FigureWidth,
            HalfLength = half + .45f,
        };
    }

    public static SoftShadow Of(Mesh vehicle, in Placement place)
    {
        var scale = place.Scale;
        var half = (vehicle.Max - vehicle.Min) / 2 * scale;
        return new SoftShadow
        {
            Position = place.Position - new Vector3(sunward.X * Rim, 0, sunward.Y * Rim),
            Strength = .6f,
            TurnSine = place.TurnSine / scale,
            TurnCosine = place.TurnCosine / scale,
            HalfWidth = half.X + Rim,
            HalfLength = half.Z + Rim,
        };
    }
}
