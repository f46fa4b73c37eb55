using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A dialog that is a state machine instead of a script.</summary>
public class DialogFsm(StateMachineGraph graph) : AsyncLoadedFsm(graph)
{
    public override void SetReferences(object controller)
    {
        base.SetReferences(controller);
        foreach (var action in Machine.States.SelectMany(state => state.Actions))
            SetActionReferences(action);
    }

    /// <summary>Where a derived dialog hands its actions what they need.</summary>
    protected virtual void SetActionReferences(StateAction action) { }
}
