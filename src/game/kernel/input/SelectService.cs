using Orvanta.Cameras;

namespace Orvanta.Core;

/// <summary>Casts a ray into the city for every tap, and reports the first hit.</summary>
public sealed class SelectService(ICameraService cameraService, FilteredInputModule inputModule, World world) : ISelectService
{
    public const string LAYER_MASK_NAME = "Gameplay";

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
        IsSubscribedToEvents = true;
    }

    public void Dispose()
    {
        inputModule.Gestures.SimpleTap -= OnSimpleTap;
        IsSubscribedToEvents = false;
    }

    public void Lock(string objectName) => inputModule.clickableObject = ObjectNameFilter = objectName;

    public void Unlock()
    {
        ObjectNameFilter = "";
        inputModule.clickableObject = null;
    }

    void OnSimpleTap(Gesture gesture)
    {
        if (inputModule.IsOverInterfaceAt(gesture.Position))
            return;
        var ray = cameraService.Camera.RayThrough(gesture.Position);
        if (world.Raycast(ray, LAYER_MASK_NAME) is { } hit && (!IsFilterEnabled || hit.Name == ObjectNameFilter))
            Listener.OnSceneObjectSelected(hit);
    }
}
