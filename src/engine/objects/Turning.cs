using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Where things look, and how far they have to turn for it.</summary>
public static class Turning
{
    /// <summary>The turn of something upright that looks in this direction.</summary>
    public static Quaternion ToLookRotation(this Vector3 direction)
    {
        var ahead = new Vector2(direction.X, direction.Z).Length();
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), -MathF.Atan2(direction.Y, ahead), 0);
    }

    /// <summary>A turn by so many degrees about each axis: z first, then x, then y.</summary>
    public static Quaternion FromDegrees(Vector3 angles) => Quaternion.CreateFromYawPitchRoll(
        float.DegreesToRadians(angles.Y), float.DegreesToRadians(angles.X), float.DegreesToRadians(angles.Z));

    /// <summary>Degrees between two turns.</summary>
    public static float AngleTo(this Quaternion from, Quaternion to) =>
        from == to ? 0 : float.RadiansToDegrees(2 * MathF.Acos(Math.Min(MathF.Abs(Quaternion.Dot(from, to)), 1)));
}
