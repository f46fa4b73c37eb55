using Orvanta.StateMachines;

namespace Orvanta.FSM.Demo.Scripts;

/// <summary>Ticks a tree of state machines, and sends it the clicks of the three mouse buttons.</summary>
/// <param name="fsmObject">Carries the root machine.</param>
public sealed class FSMDemoController(SceneObject fsmObject) : Component, IUpdated, IDisposable
{
    public const string LeftClick = "LeftClick", MiddleClick = "MiddleClick", RightClick = "RightClick";

    /// <summary>The variable that holds the degrees of one frame's turn.</summary>
    public const string Speed = "Speed";

    static readonly (PointerButton Button, string Event)[] clicks =
        [(PointerButton.Left, LeftClick), (PointerButton.Middle, MiddleClick), (PointerButton.Right, RightClick)];

    readonly Fsm _fsmUnit = fsmObject.Get<Fsm>()!;

    public void Dispose() => _fsmUnit.Dispose();

    void IUpdated.Update(float delta)
    {
        _fsmUnit.Tick(delta);
        foreach (var (button, click) in clicks)
            if (Engine.Input.IsButtonUp(button))
                _fsmUnit.SendEvent(click);
    }

    protected override void OnStart()
    {
        _fsmUnit.Initialize();
        _fsmUnit.Enable();
        _fsmUnit.SetGlobalFloat(Speed, 5);
    }
}
