using System.Numerics;
using System.Runtime.CompilerServices;

namespace Orvanta.Engine;

/// <summary>A rectangle on the ground, such as the plot of a building.</summary>
public readonly record struct GroundArea(float MinX, float MinZ, float MaxX, float MaxZ)
{
    public bool Contains(Vector3 point) => point.X > MinX && point.X < MaxX && point.Z > MinZ && point.Z < MaxZ;

    /// <summary>Whether the endless line through a point meets the area. Much cheaper than <see cref="IsCrossed"/>.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool IsInLine(Vector3 point, Vector3 direction)
    {
        var aside = direction.X * (MinZ + MaxZ - 2 * point.Z) - direction.Z * (MinX + MaxX - 2 * point.X);
        return Math.Abs(aside) <= Math.Abs(direction.X) * (MaxZ - MinZ) + Math.Abs(direction.Z) * (MaxX - MinX);
    }

    /// <summary>Whether any part of a straight line lies inside.</summary>
    public bool IsCrossed(Vector3 start, Vector3 end)
    {
        var (enter, leave) = (0f, 1f);
        return Narrow(start.X, end.X - start.X, MinX, MaxX) && Narrow(start.Z, end.Z - start.Z, MinZ, MaxZ);

        // Keeps the part of the line that lies between two parallel sides.
        bool Narrow(float from, float along, float min, float max)
        {
            if (along == 0)
                return from > min && from < max;

            var (near, far) = ((min - from) / along, (max - from) / along);
            enter = Math.Max(enter, Math.Min(near, far));
            leave = Math.Min(leave, Math.Max(near, far));
            return enter < leave;
        }
    }
}
