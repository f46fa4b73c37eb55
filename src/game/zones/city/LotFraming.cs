using System.Numerics;
using Orvanta.Cameras;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>
/// Turns the camera to the studio's lot, and keeps the same part of it in view, whatever the shape of the window. The nearest and the
/// farthest view are those of <see cref="LotCamera"/>.
/// </summary>
public sealed class LotFraming : Component
{
    /// <summary>The zoom that goes with it.</summary>
    public static CameraBounds3dZoom CreateZoom() => new()
    {
        minimumZoom = LotCamera.NearestMeters / LotCamera.DefaultMeters,
        maximumZoom = LotCamera.FarthestMeters / LotCamera.DefaultMeters,
    };

    float UsualDistance => new LotCamera(Vector3.Zero, Aspect: Engine.Screen.Aspect).Distance;

    protected override void OnAwake()
    {
        Transform.Position = LotCamera.TowardsEye * UsualDistance;
        Get<Camera>()!.LookAt(Vector3.Zero);
    }

    protected override void OnEnable()
    {
        Engine.Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisable() => Engine.Screen.Resized -= Fit;

    void Fit() => Get<CameraBounds3dZoom>()!.SetOriginalDistance(UsualDistance);
}
