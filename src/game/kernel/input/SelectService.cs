using Orvanta.Cameras;

namespace Orvanta.Core;

/// <summary>
/// Casts a ray into the city for every tap, and reports the first hit. It has to be the same at the press and at the release: a menu may
/// have closed in between, and the player has clicked on that.
/// </summary>
public sealed class SelectService(ICameraService cameraService, FilteredInputModule inputModule, World world) : ISelectService
{
    public const string LAYER_MASK_NAME = "Gameplay";

    SceneObject? pressed;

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
        IsSubscribedToEvents = true;
    }

    public void Dispose()
    {
        inputModule.Gestures.Pressed -= OnPressed;
        inputModule.Gestures.SimpleTap -= OnSimpleTap;
        IsSubscribedToEvents = false;
    }

    public void Lock(string objectName) => inputModule.clickableObject = ObjectNameFilter = objectName;

    public void Unlock()
    {
        ObjectNameFilter = "";
        inputModule.clickableObject = null;
    }

    void OnPressed(Gesture gesture) => pressed = FindSelectable(gesture);

    void OnSimpleTap(Gesture gesture)
    {
        if (FindSelectable(gesture) is { } hit && hit == pressed)
            Listener.OnSceneObjectSelected(hit);
    }

    SceneObject? FindSelectable(Gesture gesture)
    {
        if (inputModule.IsOverInterfaceAt(gesture.Position))
            return null;
        var hit = world.Raycast(cameraService.Camera.RayThrough(gesture.Position), LAYER_MASK_NAME);
        return hit is not null && inputModule.RunsCallbackOf(hit) && (!IsFilterEnabled || hit.Name == ObjectNameFilter) ? hit : null;
    }
}
