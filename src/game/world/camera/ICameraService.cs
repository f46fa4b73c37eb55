using System.Numerics;

namespace Orvanta.Core;

/// <summary>How features look at the city: they ask for a view and leave the camera itself alone.</summary>
public interface ICameraService
{
    Camera Camera { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>Keeps the view between two places of the scene.</summary>
    void SetLimits(SceneObject lowerLimit, SceneObject upperLimit);

    /// <summary>Moves the middle of the view to a point; done when the camera has arrived.</summary>
    Task<bool> CenterOn(Vector3 point, float duration);

    void ZoomTo(float zoomFactor, float duration);

    void CenterOnPoint(Vector3 zoomPoint, float zoom, float duration);

    /// <summary>Centres and zooms at once, and leaves room below for what a menu covers.</summary>
    void CenterOn(Vector3 position, float zoomFactor, float verticalOffset, float duration);

    /// <summary>The player can't move the view until it is unlocked.</summary>
    void Lock();

    /// <summary>Follows something through the city.</summary>
    void LockOnElement(SceneObject element);

    void Unlock();

    /// <summary>The ground under a point of the picture.</summary>
    Vector3 ViewportToWorldPoint(Vector2 viewportPoint);

    /// <summary>The city isn't drawn while a menu covers it all.</summary>
    void HideCamera();

    void ShowCamera();
}
