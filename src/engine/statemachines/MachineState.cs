namespace Orvanta.Engine;

/// <summary>One state of one machine, with the actions that are carried out in it.</summary>
public sealed class MachineState
{
    readonly StateAction[] actions;

    int begun;

    internal MachineState(StateNode node, StateMachine machine)
    {
        Node = node;
        actions = [.. node.Actions.Select(action => action.Create(machine))];
        foreach (var action in actions)
            action.Machine = machine;
    }

    public string Name => Node.Name;

    public IReadOnlyList<StateAction> Actions => actions;

    internal StateNode Node { get; }

    internal bool IsFinished => begun == actions.Length && HasFinishedBegun;

    bool HasFinishedBegun
    {
        get
        {
            for (var i = 0; i < begun; i++)
            {
                if (!actions[i].IsFinished)
                    return false;
            }

            return true;
        }
    }

    internal void Enter() => begun = 0;

    /// <summary>The next action whose turn has come, if any.</summary>
    internal StateAction? TakeNext() =>
        begun < actions.Length && (!Node.Actions[begun].Waits || HasFinishedBegun) ? actions[begun++] : null;

    /// <summary>The actions that have had their turn since the state was entered.</summary>
    internal ReadOnlySpan<StateAction> Begun => actions.AsSpan(0, begun);
}
