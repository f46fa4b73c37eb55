/*
 * Runs camera commands as steps: each hands its work to ICameraService when entered and calls
 * Finish when done. The centring steps share CenterThenFinish and finish only once the camera's
 * task has ended. Locking and unlocking finish within OnEnter, so a lock outlasts its step and
 * stays until something lifts it.
 */
using System.Numerics;

namespace Orvanta.Cameras;

/// <summary>A step of a tutorial or dialog that leads the camera.</summary>
public abstract class CameraAction : StateAction
{
    [Inject]
    protected ICameraService CameraService { get; private set; } = null!;

    [Inject]
    EngineLog Log { get; set; } = null!;

    /// <summary>
    /// OnEnter returns void and can't await, so the task goes to the log instead of being dropped.
    /// </summary>
    protected void CenterThenFinish(Vector3 point, float duration) => Log.Watch(CenterAsync(point, duration));

    async Task CenterAsync(Vector3 point, float duration)
    {
        // With a duration of 0 CameraService returns a finished task, and Finish then runs before
        // OnEnter returns.
        await CameraService.CenterOn(point, duration);
        Finish();
    }
}

public sealed class CenterCameraOnElement : CameraAction
{
    public required Setting<SceneObject> SceneObject { get; init; }

    public Setting<float> Duration { get; init; }

    protected override void OnEnter() => CenterThenFinish(SceneObject.Value.Transform.Position, Duration.Value);
}

public sealed class CenterCameraOnPoint : CameraAction
{
    public Setting<Vector3> FocusPoint { get; init; }

    public Setting<float> Duration { get; init; }

    protected override void OnEnter() => CenterThenFinish(FocusPoint.Value, Duration.Value);
}

public sealed class LockCamera : CameraAction
{
    protected override void OnEnter()
    {
        CameraService.Lock();
        Finish();
    }
}

public sealed class LockCameraOnElement : CameraAction
{
    public required Setting<SceneObject> SceneObject { get; init; }

    protected override void OnEnter()
    {
        CameraService.LockOnElement(SceneObject.Value);
        Finish();
    }
}

public sealed class UnlockCameraFromSceneElement : CameraAction
{
    protected override void OnEnter()
    {
        CameraService.Unlock();
        Finish();
    }
}
