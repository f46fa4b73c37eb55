/*
 * Turns requests to centre, zoom, lock and follow into calls on the pan and zoom components, which
 * hold the camera's state. Tick either follows the locked element or lets the pan component run,
 * not both in one frame. Centring and zooming return at once and go on as tweens, where a new one
 * replaces the last of its kind. Initialize comes before Tick, as it sets the axes that panning
 * and bounds work along.
 */
using System.Numerics;

namespace Orvanta.Cameras;

/// <summary>Leads the camera for menus, tutorials and dialogs.</summary>
public sealed class CameraService(CameraBounds3d worldCamera, CameraBounds3dZoom worldCameraZoom) : ICameraService
{
    const float ZOOM_POINT_FACTOR = -4;
    const float Y_OBJECT_FACTOR = 1.2f;
    const float _smoothDampTime = .3f;

    Vector3 velocity;

    public Camera Camera => worldCamera.CurrentCamera;

    public SceneObject? ElementLockedOn { get; private set; }

    /// <summary>Keeps the view from being centred with a zoom.</summary>
    public bool Disabled { get; set; }

    public float ZoomFactor
    {
        get => worldCameraZoom.ZoomFactor;
        set => worldCameraZoom.ApplyZoom(value);
    }

    public void Initialize() => worldCamera.Initialize();

    public void Dispose() => worldCamera.Dispose();

    public void Tick(float deltaTime)
    {
        // While an element is followed, swipes, glides and the audio listener aren't updated. Once
        // it is no longer alive the normal tick resumes, but that alone doesn't turn panning on
        // again.
        if (ElementLockedOn is { IsAlive: true } element)
            FocusOnWorldPointSmooth(element.Transform.Position, deltaTime);
        else
            worldCamera.Tick(deltaTime);
    }

    public void SetLimits(Transform lowerLimit, Transform upperLimit)
    {
        (worldCamera.lowerBound, worldCamera.upperBound) = (lowerLimit, upperLimit);
        worldCamera.RepositionCamera();
    }

    /// <remarks>A glide ends the tweens whose target is this service: they lead the view frame by frame, and would undo it.</remarks>
    public Task<bool> CenterOn(Vector3 point, float duration)
    {
        // A jump with 0 spares those tweens, so one of them can call this every frame without
        // ending itself.
        if (duration > 0)
            worldCamera.Engine.Tweens.Kill(this);
        var arrival = new TaskCompletionSource<bool>();
        // MoveCamera hooks this to the tween's end and to its kill, so it may run twice, which
        // TrySetResult tolerates. A move cut short by the next one also yields true.
        worldCamera.MoveCamera(point, duration, () => arrival.TrySetResult(true));
        return arrival.Task;
    }

    /// <remarks>A zoom that still runs gives way.</remarks>
    public void ZoomTo(float zoomFactor, float duration)
    {
        var tweens = worldCamera.Engine.Tweens;
        tweens.Kill(worldCameraZoom);
        // OutBack runs past its goal before it settles. ApplyZoom clamps to 0 to 1, so the
        // overshoot shows at a goal of .5 but not at 1.
        tweens.Play(Tween.Between(ZoomFactor, Math.Clamp(zoomFactor, 0, 1), duration, worldCameraZoom.ApplyZoom, Ease.OutBack()))
            .SetTarget(worldCameraZoom);
    }

    public void CenterOnPoint(Vector3 zoomPoint, float zoom, float duration)
    {
        CenterOn(zoomPoint, duration);
        ZoomTo(zoom, duration);
    }

    public void CenterOn(Vector3 position, float zoomFactor, float verticalOffset, float duration, float leftOffset = 0)
    {
        // Only this overload heeds Disabled; CenterOnPoint and the overload with a task move the
        // camera regardless.
        if (Disabled)
            return;
        CenterOnPoint(position + CalculatePositionOffset(zoomFactor, verticalOffset, leftOffset), zoomFactor, duration);
    }

    public void Lock() => worldCamera.UnsubscribeToEvents();

    public void LockOnElement(SceneObject element)
    {
        Lock();
        ElementLockedOn = element;
    }

    public void Unlock()
    {
        worldCamera.SubscribeToEvents();
        ElementLockedOn = null;
    }

    /// <summary>
    /// Viewport heights count from the bottom, pixels from the top: .25 in a picture 1000 pixels
    /// high is pixel row 750.
    /// </summary>
    public Vector3 ViewportToWorldPoint(Vector2 viewportPoint) =>
        worldCamera.GroundBelow(new Vector2(viewportPoint.X, 1 - viewportPoint.Y) * worldCamera.Engine.Screen.Size);

    public void HideCamera() => Camera.IsRendering = false;

    public void ShowCamera() => Camera.IsRendering = true;

    void FocusOnWorldPointSmooth(Vector3 target, float deltaTime)
    {
        var transform = worldCamera.Transform;
        // Shifting the camera by the gap between the target and the ground in mid-picture centres
        // the target; the call only computes this and puts the camera back.
        var centered = worldCamera.GetCorrectedCameraPosition(transform.Position + target - ViewportToWorldPoint(new Vector2(.5f)));
        var towards = Vector3.Normalize((target - centered) with { Y = 0 });
        // An element at height 0 puts the camera 4 behind the centred place, one at height 2 only
        // 1.6.
        var goal = centered + towards * (ZOOM_POINT_FACTOR + Y_OBJECT_FACTOR * target.Y);
        transform.Position = SmoothDamp(transform.Position, goal, deltaTime);
    }

    /// <summary>A critically damped spring: it arrives without swinging past.</summary>
    Vector3 SmoothDamp(Vector3 from, Vector3 to, float deltaTime)
    {
        const float stiffness = 2 / _smoothDampTime;
        var x = stiffness * deltaTime;
        // Approximates e^-x without an exponential: a step of .03 s gives x = .2 and a decay of
        // about .819. From rest, an offset of 1 shrinks to about .98 in that step.
        var decay = 1 / (1 + x + .48f * x * x + .235f * x * x * x);
        var offset = from - to;
        var pull = (velocity + stiffness * offset) * deltaTime;
        velocity = (velocity - stiffness * pull) * decay;
        return to + (offset + pull) * decay;
    }

    /// <summary>On the ground, from the middle of the picture towards its lower and right edge, as large as it is at that zoom.</summary>
    Vector3 CalculatePositionOffset(float desiredZoomFactor, float screenPercentajePoint, float leftOffset)
    {
        var (zoom, position) = (ZoomFactor, worldCamera.Transform.Position);
        // The offset can only be measured at the wanted zoom, so that zoom is applied for a
        // moment.
        ZoomFactor = desiredZoomFactor;
        var middle = ViewportToWorldPoint(new Vector2(.5f));
        var (fromTop, fromLeft) = (middle - ViewportToWorldPoint(new Vector2(.5f, 1)), middle - ViewportToWorldPoint(new Vector2(0, .5f)));
        ZoomFactor = zoom;
        // Comes after the zoom is restored, because each zoom change places the camera anew and
        // may push it inside its bounds.
        worldCamera.Transform.Position = position;
        return fromTop * screenPercentajePoint + fromLeft * leftOffset;
    }
}
