using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>
/// What somebody of the studio does: a machine that decides, and below it one for each state, made when it is first needed.
/// </summary>
/// <param name="state">The state that this machine stands for.</param>
public abstract class PeopleFsm<T>(StateMachineGraph graph, T state) : AsyncLoadedFsm(graph)
    where T : struct, Enum
{
    /// <summary>What the person is at.</summary>
    public T State => Children.Find(child => child.IsEnabled) is PeopleFsm<T> enabled ? enabled.State : state;

    public KinetraPeopleController? PeopleController { get; private set; }

    /// <summary>Tells every action of this machine whose it is. Those below hear it when they are enabled.</summary>
    public override void SetReferences(object controller)
    {
        base.SetReferences(controller);
        PeopleController = controller as KinetraPeopleController;
        if (PeopleController is null)
            return;
        foreach (var action in Machine.States.SelectMany(state => state.Actions))
        {
            (action as IPersonalAction)?.SetPerson(PeopleController);
            SetActionReferences(action);
        }
    }

    protected virtual void SetActionReferences(StateAction action) { }
}
