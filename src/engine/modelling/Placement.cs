using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>Where one copy of a model stands, 32 bytes, laid out as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Placement
{
    public Vector3 Position;

    /// <summary>Brightness of this copy: a row of equal trees looks alive when each differs a little.</summary>
    public float Shade;

    /// <summary>Sine and cosine of the turn about the vertical, both times the scale.</summary>
    public float TurnSine, TurnCosine;

    /// <summary>How far the wind moves a leaf one meter above the ground.</summary>
    public Vector2 Sway;

    public Placement(Vector3 position, float yaw = 0, float scale = 1, float shade = 1)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(yaw));
        Position = position;
        Shade = shade;
        TurnSine = sine * scale;
        TurnCosine = cosine * scale;
    }

    public readonly float Scale => MathF.Sqrt(TurnSine * TurnSine + TurnCosine * TurnCosine);

    public readonly Vector3 Move(Vector3 position) => Turn(position) + new Vector3(0, position.Y * Scale, 0) + Position;

    public readonly Vector3 MoveNormal(Vector3 normal) => Turn(normal) / Scale + new Vector3(0, normal.Y, 0);

    readonly Vector3 Turn(Vector3 v) => new(TurnCosine * v.X + TurnSine * v.Z, 0, TurnCosine * v.Z - TurnSine * v.X);
}
