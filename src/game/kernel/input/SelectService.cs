using System.Numerics;
using Orvanta.Cameras;

namespace Orvanta.Core;

/// <summary>Casts a ray into the city for every tap, and reports the first hit. What a tap would hit also answers the mouse.</summary>
public sealed class SelectService(ICameraService cameraService, FilteredInputModule inputModule, World world) : ISelectService
{
    public const string LAYER_MASK_NAME = "Gameplay";

    SceneObject? hovered;

    public string ObjectNameFilter { get; private set; } = "";

    public bool IsFilterEnabled => ObjectNameFilter != "";

    public bool IsSubscribedToEvents { get; private set; }

    [Inject]
    ISelectServiceEventsListener Listener { get; set; } = null!;

    public void Initialize()
    {
        Unlock();
        Dispose();
        inputModule.Gestures.SimpleTap += OnSimpleTap;
        inputModule.Gestures.Hover += OnHover;
        IsSubscribedToEvents = true;
    }

    public void Dispose()
    {
        inputModule.Gestures.SimpleTap -= OnSimpleTap;
        inputModule.Gestures.Hover -= OnHover;
        IsSubscribedToEvents = false;
        hovered = null;
    }

    public void Lock(string objectName) => inputModule.clickableObject = ObjectNameFilter = objectName;

    public void Unlock()
    {
        ObjectNameFilter = "";
        inputModule.clickableObject = null;
    }

    void OnSimpleTap(Gesture gesture)
    {
        if (!inputModule.IsOverInterfaceAt(gesture.Position) && FindAt(gesture.Position) is { } hit)
            Listener.OnSceneObjectSelected(hit);
    }

    void OnHover(Vector2? pixel)
    {
        var target = pixel is { } place ? FindAt(place) : null;
        if (target == hovered)
            return;
        if (hovered is { IsAlive: true })
            hovered.GetInParents<IHovered>()?.OnHoverChanged(false);
        hovered = target;
        hovered?.GetInParents<IHovered>()?.OnHoverChanged(true);
    }

    /// <summary>What a tap there would select.</summary>
    SceneObject? FindAt(Vector2 pixel)
    {
        var hit = world.Raycast(cameraService.Camera.RayThrough(pixel), LAYER_MASK_NAME);
        return !IsFilterEnabled || hit?.Name == ObjectNameFilter ? hit : null;
    }
}
