using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Turns the camera to the building that a menu speaks of, and back to what the player was looking at.</summary>
public sealed class ZoneFocusService(ICameraService camera, Tweens tweens, FilteredInputModule input, Screen screen) : IDisposable
{
    const float FocusDuration = .2f;
    const float ReturnDuration = .5f;
    const float DefaultZoomFactor = .85f;

    /// <summary>In a tall window the building stands above the middle, where the menu leaves it free.</summary>
    const float VerticalOffset = .45f;

    /// <summary>The camera aims at a point behind the building; with this the building itself is in the middle of the height.</summary>
    const float VerticalOffsetBesideMenu = .18f;

    /// <summary>A wide window has little height for a building and the sign over its roof: the camera steps back.</summary>
    const float ZoomInWideWindow = .15f;

    /// <summary>Parts of the window, from its middle; farther out a building is cut off or lies under a bar.</summary>
    const float InSight = .3f;

    static readonly Vector2 middle = new(.5f);

    Vector3 originalPlace;
    float originalZoomFactor;
    Sequence? wayBack;

    /// <summary>Until the next building is focused: the camera stays where it is, and the player returns to where they were before.</summary>
    public bool IsWaiting { private get; set; }

    /// <summary>Keeps where the player was. On its way back from another building, the camera isn't there yet.</summary>
    public void Remember()
    {
        if (!IsWaiting && wayBack is not { IsActive: true })
            (originalPlace, originalZoomFactor) = (camera.ViewportToWorldPoint(middle), camera.ZoomFactor);
    }

    public void Focus(KinetraZoneController zone)
    {
        StopReturn();
        IsWaiting = false;
        camera.Lock();
        if (zone.View is not KinetraZoneView view)
            return;
        var (position, zoom) = view.zoomPoint is { } point ? (point.position, point.zoom) : (view.Transform.Position, DefaultZoomFactor);
        var (up, left) = screen.IsLandscape ? (VerticalOffsetBesideMenu, Drawer.ShareOfWidth(screen)) : (VerticalOffset, 0);
        camera.CenterOn(position, screen.IsWide ? zoom + ZoomInWideWindow : zoom, up, FocusDuration, left);
    }

    /// <summary>From a workplace the player comes back to its building: the camera stays near.</summary>
    public void Unfocus(KinetraZoneController zone)
    {
        camera.Unlock();
        if (zone.Hierarchy.ParentZone is null && !IsWaiting)
            Return();
    }

    /// <summary>Glides to a building where something begins, unless the player sees it well enough.</summary>
    public void BringIntoSight(KinetraZoneController zone)
    {
        if (zone.View is not KinetraZoneView { Transform.Position: var place })
            return;
        var offCenter = Vector2.Abs(camera.Camera.ToViewport(place) - middle);
        if (Math.Max(offCenter.X, offCenter.Y) <= InSight)
            return;
        StopReturn();
        (originalPlace, originalZoomFactor) = (place, camera.ZoomFactor);
        Return();
    }

    /// <summary>The gestures outlive the scene, and would keep all of it.</summary>
    public void Dispose() => StopReturn();

    /// <summary>Whoever pulls at the lot or zooms meanwhile is free to go elsewhere.</summary>
    void Return()
    {
        var (place, zoomFactor) = (camera.ViewportToWorldPoint(middle), camera.ZoomFactor);
        wayBack = tweens.Play(Tween.Between(0f, 1f, ReturnDuration, GoBack, Ease.OutCubic)).SetTarget(camera);
        input.Gestures.SwipeStart += StopReturn;
        input.Gestures.PinchIn += StopReturn;
        input.Gestures.PinchOut += StopReturn;

        void GoBack(float part)
        {
            camera.ZoomFactor = float.Lerp(zoomFactor, originalZoomFactor, part);
            camera.CenterOn(Vector3.Lerp(place, originalPlace, part), duration: 0);
        }
    }

    void StopReturn(Gesture swipe) => StopReturn();

    void StopReturn(float pinch) => StopReturn();

    void StopReturn()
    {
        input.Gestures.SwipeStart -= StopReturn;
        input.Gestures.PinchIn -= StopReturn;
        input.Gestures.PinchOut -= StopReturn;
        wayBack?.Kill();
    }
}
