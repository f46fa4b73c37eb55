using Orvanta.Cameras;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>A step of a graph that decides what the player may click.</summary>
public abstract class InputAction : StateAction
{
    [Inject]
    protected IInputService inputService { get; private set; } = null!;
}

public sealed class LockInput : InputAction
{
    /// <summary>No object bears this name.</summary>
    const string Marker = "CABALLO_VERDE_4567";

    protected override void OnEnter()
    {
        inputService.LockInput(Marker);
        Finish();
    }
}

public sealed class LockInputToElement : InputAction
{
    public required Setting<string> ElementName { get; init; }

    protected override void OnEnter()
    {
        inputService.LockInput(ElementName.Value);
        Finish();
    }
}

public sealed class UnlockInput : InputAction
{
    protected override void OnEnter()
    {
        inputService.UnlockInput();
        Finish();
    }
}

/// <summary>Frees the camera as well, and never finishes its state.</summary>
public sealed class UnlockAll : InputAction
{
    [Inject]
    ICameraService CameraService { get; set; } = null!;

    protected override void OnEnter()
    {
        CameraService.Unlock();
        inputService.UnlockInput();
    }
}
