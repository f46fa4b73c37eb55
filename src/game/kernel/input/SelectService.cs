using System.Numerics;
using Orvanta.Cameras;

namespace Orvanta.Core;

/// <summary>
/// Casts a ray into the city for every tap, and reports the first hit; what a tap would hit also answers the mouse. It has to be the same
/// at the press and at the release: a menu may have closed in between, and the player has clicked on that.
/// </summary>
public sealed class SelectService(ICameraService cameraService, FilteredInputModule inputModule, World world) : ISelectService
{
    public const string LAYER_MASK_NAME = "Gameplay";

    SceneObject? pressed, hovered;

    public string ObjectNameFilter { get; private set; } = "";

    public bool IsFilterEnabled => ObjectNameFilter != "";

    public bool IsSubscribedToEvents { get; private set; }

    [Inject]
    ISelectServiceEventsListener Listener { get; set; } = null!;

    public void Initialize()
    {
        Unlock();
        Dispose();
        inputModule.Gestures.Pressed += OnPressed;
        inputModule.Gestures.SimpleTap += OnSimpleTap;
        inputModule.Gestures.Hover += OnHover;
        IsSubscribedToEvents = true;
    }

    public void Dispose()
    {
        inputModule.Gestures.Pressed -= OnPressed;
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

    void OnPressed(Gesture gesture) => pressed = FindSelectable(gesture.Position);

    void OnSimpleTap(Gesture gesture)
    {
        if (FindSelectable(gesture.Position) is { } hit && hit == pressed)
            Listener.OnSceneObjectSelected(hit);
    }

    void OnHover(Vector2? pixel)
    {
        var target = pixel is { } place ? FindSelectable(place) : null;
        if (target == hovered)
            return;
        if (hovered is { IsAlive: true })
            hovered.GetInParents<IHovered>()?.OnHoverChanged(false);
        hovered = target;
        hovered?.GetInParents<IHovered>()?.OnHoverChanged(true);
    }

    SceneObject? FindSelectable(Vector2 pixel)
    {
        if (inputModule.IsOverInterfaceAt(pixel))
            return null;
        var hit = world.Raycast(cameraService.Camera.RayThrough(pixel), LAYER_MASK_NAME);
        return hit is not null && inputModule.RunsCallbackOf(hit) && (!IsFilterEnabled || hit.Name == ObjectNameFilter) ? hit : null;
    }
}
