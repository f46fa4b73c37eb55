using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>
/// One figure as the graphics card reads it, 80 bytes: where it stands, how its limbs are turned and its own colors.
/// Sine and cosine are worked out once for each figure instead of once for each corner.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct FigureInstance
{
    const float NeckHeight = 1.4f, HipHeight = .78f, ShoulderHeight = 1.3f, ShoulderWidth = .34f, HeadTilt = .4f;

    public Vector3 Position;
    public float Scale;

    public float YawSine, YawCosine;

    /// <summary>Meters that the whole body is lifted, such as in a jump, or lowered, such as on a bench.</summary>
    public float Lift;

    /// <summary>Angle of both arms away from the body; the head tilts with it.</summary>
    public float ArmSpread;

    public float LeftLegSine, LeftLegCosine, RightLegSine, RightLegCosine;
    public float LeftArmSine, LeftArmCosine, RightArmSine, RightArmCosine;

    /// <summary>Colors as <see cref="Paint.Packed"/>.</summary>
    public uint Skin, Top, Bottom, Hair;

    /// <summary>Where a corner of the body ends up. The figures' vertex shader does the same.</summary>
    public readonly (Vector3 Position, Vector3 Normal) Move(in MeshVertex corner)
    {
        var (joint, sine, cosine, roll) = JointOf((Limb)corner.Limb);
        var position = Swing(corner.Position - joint, sine, cosine);
        position += new Vector3(-roll * position.Y, roll * position.X, 0) + joint + new Vector3(0, Lift, 0);
        return (Turn(position) * Scale + Position, Turn(Swing(corner.Normal, sine, cosine)));
    }

    public readonly Vector3 ColorOf(in MeshVertex corner) => (Dye)corner.Surface switch
    {
        Dye.Skin => corner.Color * Unpack(Skin),
        Dye.Top => corner.Color * Unpack(Top),
        Dye.Bottom => corner.Color * Unpack(Bottom),
        Dye.Hair => corner.Color * Unpack(Hair),
        _ => corner.Color,
    };

    readonly (Vector3 Joint, float Sine, float Cosine, float Roll) JointOf(Limb limb) => limb switch
    {
        Limb.Head => (new(0, NeckHeight, 0), 0, 1, ArmSpread * HeadTilt),
        Limb.LeftLeg => (new(0, HipHeight, 0), LeftLegSine, LeftLegCosine, 0),
        Limb.RightLeg => (new(0, HipHeight, 0), RightLegSine, RightLegCosine, 0),
        Limb.LeftArm => (new(ShoulderWidth, ShoulderHeight, 0), LeftArmSine, LeftArmCosine, ArmSpread),
        Limb.RightArm => (new(-ShoulderWidth, ShoulderHeight, 0), RightArmSine, RightArmCosine, -ArmSpread),
        _ => (Vector3.Zero, 0, 1, 0),
    };

    static Vector3 Swing(Vector3 v, float sine, float cosine) => new(v.X, cosine * v.Y - sine * v.Z, sine * v.Y + cosine * v.Z);

    readonly Vector3 Turn(Vector3 v) => new(YawCosine * v.X + YawSine * v.Z, v.Y, YawCosine * v.Z - YawSine * v.X);

    static Vector3 Unpack(uint color) => new Vector3(color & 255, color >> 8 & 255, color >> 16 & 255) / 255;
}
