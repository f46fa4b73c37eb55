using System.Numerics;

namespace Orvanta.Kinetra.Look;

/// <summary>How a person holds their limbs: angles in radians, forwards below 0 and backwards above, and meters of lift.</summary>
public readonly record struct Pose(
    float LeftLeg = 0, float RightLeg = 0, float LeftArm = 0, float RightArm = 0, float ArmSpread = Pose.Relaxed, float Lift = 0)
{
    /// <summary>Arms hang a little away from the body.</summary>
    public const float Relaxed = .12f;

    /// <summary>Part of the way to another pose, so that nobody jumps from one motion into the next.</summary>
    public Pose Towards(in Pose other, float share) => new(
        float.Lerp(LeftLeg, other.LeftLeg, share), float.Lerp(RightLeg, other.RightLeg, share),
        float.Lerp(LeftArm, other.LeftArm, share), float.Lerp(RightArm, other.RightArm, share),
        float.Lerp(ArmSpread, other.ArmSpread, share), float.Lerp(Lift, other.Lift, share));

    /// <summary>A person in this pose, ready to be drawn. Yaw is in degrees; at 0 they look towards +z.</summary>
    public FigureInstance At(Vector3 position, float yaw, in FigureLook look, float scale = 1)
    {
        var figure = new FigureInstance
        {
            Position = position,
            Scale = scale,
            Skin = look.Skin.Packed,
            Top = look.Top.Packed,
            Bottom = look.Bottom.Packed,
            Hair = look.Hair.Packed,
        };
        (figure.YawSine, figure.YawCosine) = MathF.SinCos(float.DegreesToRadians(yaw));
        ApplyTo(ref figure);
        return figure;
    }

    /// <summary>Turns the limbs of somebody who is about to be drawn.</summary>
    public void ApplyTo(ref FigureInstance figure)
    {
        figure.Lift = Lift;
        figure.ArmSpread = ArmSpread;
        (figure.LeftLegSine, figure.LeftLegCosine) = MathF.SinCos(LeftLeg);
        (figure.RightLegSine, figure.RightLegCosine) = MathF.SinCos(RightLeg);
        (figure.LeftArmSine, figure.LeftArmCosine) = MathF.SinCos(LeftArm);
        (figure.RightArmSine, figure.RightArmCosine) = MathF.SinCos(RightArm);
    }
}
