using System.Numerics;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>What the camera sees in one frame.</summary>
sealed class View(Camera camera)
{
    readonly (Plane Left, Plane Right, Plane Bottom, Plane Top) edges = camera.EdgePlanes();

    public Matrix4x4 WorldToPicture { get; } = camera.ViewProjection;

    /// <summary>From the camera to the middle of the picture.</summary>
    public float Distance { get; } = camera.Distance;

    /// <summary>Height of a meter in the middle of the picture.</summary>
    public float PixelsPerMeter { get; } =
        camera.Engine.Screen.Height / (2 * camera.Distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)));

    /// <summary>Seconds by which leaves sway and people move.</summary>
    public double Now { get; } = camera.Engine.Time.Now;

    /// <summary>Whether a thing reaches into the picture; one that was shrunk to nothing doesn't.</summary>
    public bool Shows(Vector3 center, float radius) =>
        radius > 0
        && Plane.DotCoordinate(edges.Left, center) > -radius
        && Plane.DotCoordinate(edges.Right, center) > -radius
        && Plane.DotCoordinate(edges.Bottom, center) > -radius
        && Plane.DotCoordinate(edges.Top, center) > -radius;
}
