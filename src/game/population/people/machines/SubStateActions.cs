using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Hands the person over to the machine of another state.</summary>
public class GoToSubState<T> : PeopleControllerStateAction
    where T : struct, Enum
{
    public T subState { get; init; }

    protected override void OnEnter()
    {
        (PeopleController.Fsm as AsyncLoadedFsm)?.EnableSubFsm(subState.ToString());
        Finish();
    }
}

/// <summary>Hands the person back to the machine that decides.</summary>
public sealed class ReturnToParent : PeopleControllerStateAction
{
    public const string DefaultEvent = "RETURN_TO_PARENT";

    public string eventToSend { get; init; } = DefaultEvent;

    protected override void OnEnter()
    {
        (Machine.Owner as SceneObject)?.Get<IFsm>()?.Disable();
        PeopleController.SendEvent(eventToSend);
        Finish();
    }
}
