using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// The view of the studio's lot from the south-east. It pans and zooms but never turns: <paramref name="Meters"/> are seen
/// across the shorter side of the picture, whose width is <paramref name="Aspect"/> times its height.
/// </summary>
public readonly record struct LotCamera(Vector3 Focus, float Meters = LotCamera.DefaultMeters, float Aspect = 1)
{
    public const float DefaultMeters = 40, NearestMeters = 24, FarthestMeters = 90;

    /// <summary>Of the picture's height, in degrees.</summary>
    public const float FieldOfView = 20;

    const float Pitch = 40, Yaw = 30;

    /// <summary>From anything on the lot to the camera.</summary>
    public static readonly Vector3 TowardsEye = Direction();

    static readonly float HalfHeight = MathF.Tan(float.DegreesToRadians(FieldOfView / 2));

    public float Distance => Meters / (2 * HalfHeight * MathF.Min(Aspect, 1));

    public Vector3 Eye => Focus + TowardsEye * Distance;

    /// <summary>World to clip space for row vectors, depth from -1 to 1 as OpenGL has it.</summary>
    public Matrix4x4 ViewProjection => Matrix4x4.CreateLookAt(Eye, Focus, Vector3.UnitY) * Projection(FieldOfView, Aspect, Distance);

    /// <summary>What the camera does to the view: everything between a third of the distance and far beyond it is seen.</summary>
    internal static Matrix4x4 Projection(float fieldOfView, float aspect, float distance)
    {
        var (near, far) = (distance * .35f, distance * 3.5f);
        var halfHeight = MathF.Tan(float.DegreesToRadians(fieldOfView / 2));
        return new Matrix4x4(
            1 / (halfHeight * aspect), 0, 0, 0,
            0, 1 / halfHeight, 0, 0,
            0, 0, (far + near) / (near - far), -1,
            0, 0, 2 * far * near / (near - far), 0);
    }

    static Vector3 Direction()
    {
        var (pitchSine, pitchCosine) = MathF.SinCos(float.DegreesToRadians(Pitch));
        var (yawSine, yawCosine) = MathF.SinCos(float.DegreesToRadians(Yaw));
        return new Vector3(yawSine * pitchCosine, pitchSine, yawCosine * pitchCosine);
    }
}
