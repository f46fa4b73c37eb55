using System.Numerics;

namespace Orvanta.Zones;

/// <summary>Where the camera looks, and from how near, when a menu speaks of a zone.</summary>
public sealed class ZoneZoomPoint : Component
{
    public float zoom { get; init; } = .5f;

    public Vector3 position => Transform.Position;
}
