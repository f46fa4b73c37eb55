using System.Numerics;

namespace Orvanta.Cameras;

/// <summary>What features may ask of the camera over the lot.</summary>
public interface ICameraService
{
    Camera Camera { get; }

    /// <summary>0 at the closest, 1 at the farthest.</summary>
    float ZoomFactor { get; set; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    void SetLimits(Transform lowerLimit, Transform upperLimit);

    /// <summary>Brings a point to the middle of the picture; ends when it is there.</summary>
    Task<bool> CenterOn(Vector3 point, float duration);

    void ZoomTo(float zoomFactor, float duration);

    void CenterOnPoint(Vector3 zoomPoint, float zoom, float duration);

    /// <param name="verticalOffset">How far from the middle the point is to be, as a part of half the picture's height.</param>
    /// <param name="leftOffset">How far to the left of the middle, as a part of half the picture's width.</param>
    void CenterOn(Vector3 position, float zoomFactor, float verticalOffset, float duration, float leftOffset = 0);

    /// <summary>The player can't pan until <see cref="Unlock"/>.</summary>
    void Lock();

    /// <summary>Follows something that moves.</summary>
    void LockOnElement(SceneObject element);

    void Unlock();

    /// <summary>The place on the ground at a point of the picture, (0, 0) lower left.</summary>
    Vector3 ViewportToWorldPoint(Vector2 viewportPoint);

    /// <summary>The world isn't drawn while a menu covers it.</summary>
    void HideCamera();

    void ShowCamera();
}
