using Orvanta.Cameras;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Turns the camera to the building that a menu speaks of, and back to what the player was looking at.</summary>
public sealed class ZoneFocusService(ICameraService camera, GameTime time)
{
    const float FocusDuration = .2f;
    const float ReturnDuration = .5f;
    const float DefaultZoomFactor = .85f;

    /// <summary>The building stands above the middle, where the menu leaves it free.</summary>
    const float VerticalOffset = .45f;

    float originalZoomFactor;
    double returnEnd;

    /// <summary>Keeps how near the player was. On its way back from another building, the camera isn't there yet.</summary>
    public void Remember()
    {
        if (time.Now >= returnEnd)
            originalZoomFactor = camera.ZoomFactor;
    }

    public void Focus(KinetraZoneController zone)
    {
        camera.Lock();
        if (zone.View is not KinetraZoneView view)
            return;
        var (position, zoom) = view.zoomPoint is { } point ? (point.position, point.zoom) : (view.Transform.Position, DefaultZoomFactor);
        camera.CenterOn(position, zoom, VerticalOffset, FocusDuration);
    }

    /// <summary>From a workplace the player comes back to its building: the camera stays near.</summary>
    public void Unfocus(KinetraZoneController zone)
    {
        camera.Unlock();
        if (zone.Hierarchy.ParentZone is not null)
            return;
        returnEnd = time.Now + ReturnDuration;
        camera.ZoomTo(originalZoomFactor, ReturnDuration);
    }
}
