using System.Numerics;

namespace Orvanta.Core;

/// <summary>Turns its object without end, such as a reel on a roof.</summary>
public sealed class Rotate : Component, IUpdated
{
    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; init; }

    public Vector3 Axis { get; init; }

    public void Update(float delta) => Transform.Rotation *= Turning.FromDegrees(Axis * RotationSpeed * delta);
}
