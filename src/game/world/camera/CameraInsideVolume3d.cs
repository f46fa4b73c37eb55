/*
 * Tests the camera's own position against walls, where the base class tests what the picture
 * shows. Initialize turns the four transforms into planes once, so walls moved later need a new
 * call. The base class calls RefreshBounds after each position it tries while it searches its way
 * inside.
 */
using System.Numerics;

namespace Orvanta.Cameras;

/// <summary>A camera that itself has to stay between four walls.</summary>
public sealed class CameraInsideVolume3d : CameraBounds3d
{
    Plane[] planes = [];

    public required Transform leftPlane { get; init; }

    public required Transform rightPlane { get; init; }

    public required Transform topPlane { get; init; }

    public required Transform bottomPlane { get; init; }

    /// <summary>Left, right, down and up; their normals point outwards.</summary>
    public void SetVolumePlanes(Plane[] walls) => planes = walls;

    public void SetVolumePlanesFromTransforms(Transform left, Transform right, Transform bottom, Transform top) => SetVolumePlanes(
    [
        Wall(left, -left.Right),
        Wall(right, right.Right),
        Wall(bottom, -bottom.Forward),
        Wall(top, top.Forward),
    ]);

    public override eSide RefreshBounds()
    {
        // Matched to the planes by index, so both must keep this order.
        eSide[] sides = [eSide.Left, eSide.Right, eSide.Down, eSide.Up];
        var reached = eSide.None;
        for (var i = 0; i < planes.Length; i++)
            if (Plane.DotCoordinate(planes[i], Transform.Position) > 0)
                reached |= sides[i];
        return reached;
    }

    protected override void InitializeInternal() => SetVolumePlanesFromTransforms(leftPlane, rightPlane, bottomPlane, topPlane);

    /// <summary>
    /// A wall at x = 5 facing +X gets D = -5: a camera at x = 6 yields 1, outside, and at x = 5
    /// yields 0, still inside.
    /// </summary>
    static Plane Wall(Transform at, Vector3 normal) => new(normal, -Vector3.Dot(normal, at.Position));
}
