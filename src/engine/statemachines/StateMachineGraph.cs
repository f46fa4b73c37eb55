namespace Orvanta.Engine;

/// <summary>
/// A way of behaving, written once for everybody who behaves so: the states, what is done in each, and the events that lead
/// from one to another. It is written from top to bottom, the first state being the one in which a machine starts:
/// <code>
/// new StateMachineGraph()
///     .Variable("zone", "")
///     .State("SEARCH")
///         .Do(machine => new FindZone { Type = "CAFE", Store = machine.Variable&lt;string&gt;("zone") })
///         .On("FOUND", "VISIT")
///     .State("VISIT")
///         .Do(machine => new WalkTo { Zone = machine.Variable&lt;string&gt;("zone") })
///         .Then(_ => new WaitAction(5, 10))
///         .OnFinished("SEARCH")
///     .OnAny("ZONE_CLOSED", "SEARCH");
/// </code>
/// </summary>
public sealed class StateMachineGraph
{
    readonly List<Variable> variables = [];
    readonly List<StateNode> nodes = [];
    readonly Dictionary<string, string> shared = [];

    bool isComplete;

    /// <summary>Gives every machine a variable of its own.</summary>
    public StateMachineGraph Variable<T>(string name, T initial)
    {
        variables.Add(new Variable<T>(name, initial));
        return this;
    }

    /// <summary>Begins the next state; the lines up to the next one describe it.</summary>
    public StateMachineGraph State(string name)
    {
        nodes.Add(new StateNode(name));
        return this;
    }

    /// <summary>Adds an action that begins together with the one before it.</summary>
    public StateMachineGraph Do(Func<StateMachine, StateAction> create) => Add(create, waits: false);

    public StateMachineGraph Do<T>() where T : StateAction, new() => Do(static _ => new T());

    /// <summary>Adds an action that begins when all actions before it have finished.</summary>
    public StateMachineGraph Then(Func<StateMachine, StateAction> create) => Add(create, waits: true);

    /// <summary>Leads from this state to another at an event.</summary>
    public StateMachineGraph On(string eventName, string state)
    {
        nodes[^1].Ways.Add(eventName, state);
        return this;
    }

    /// <summary>Leads from this state to another when all its actions have finished.</summary>
    public StateMachineGraph OnFinished(string state)
    {
        nodes[^1].WayWhenFinished = state;
        return this;
    }

    /// <summary>Leads to a state from every state that has no way of its own for the event.</summary>
    public StateMachineGraph OnAny(string eventName, string state)
    {
        shared.Add(eventName, state);
        return this;
    }

    internal Variable[] CreateVariables() => [.. variables.Select(variable => variable.Copy())];

    internal MachineState[] CreateStates(StateMachine machine)
    {
        RequireTargets();
        return [.. nodes.Select(node => new MachineState(node, machine))];
    }

    /// <summary>The state to which an event leads, if this state or the whole graph knows it.</summary>
    internal string? Target(MachineState state, string eventName) =>
        state.Node.Ways.GetValueOrDefault(eventName) ?? shared.GetValueOrDefault(eventName);

    void RequireTargets()
    {
        if (isComplete)
            return;

        var targets = nodes.SelectMany(node => node.Ways.Values.Append(node.WayWhenFinished)).Concat(shared.Values).OfType<string>();
        if (targets.Except(nodes.Select(node => node.Name)).FirstOrDefault() is { } missing)
            throw new InvalidOperationException($"The graph leads to a state {missing}, which it does not have.");

        isComplete = true;
    }

    StateMachineGraph Add(Func<StateMachine, StateAction> create, bool waits)
    {
        nodes[^1].Actions.Add((create, waits));
        return this;
    }
}
