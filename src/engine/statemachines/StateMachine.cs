namespace Orvanta.Engine;

/// <summary>
/// A running instance of a <see cref="StateMachineGraph"/>, for a person, a car or a tutorial. Events and finishes that an action
/// raises are deferred until that action has returned.
/// </summary>
public sealed class StateMachine
{
    /// <summary>More changes of state than this at once mean a graph that runs in circles.</summary>
    const int MostChangesAtOnce = 100;

    readonly StateMachineGraph graph;
    readonly EngineLog log;
    readonly Variable[] variables;
    readonly MachineState[] states;
    readonly Queue<string> events = [];

    MachineState? next;
    bool isBusy;

    public StateMachine(StateMachineGraph graph, EngineLog log, object? owner = null)
    {
        this.graph = graph;
        this.log = log;
        Owner = owner;
        variables = graph.CreateVariables();
        states = graph.CreateStates(this);
    }

    /// <summary>The object that the machine drives.</summary>
    public object? Owner { get; }

    public IReadOnlyList<MachineState> States => states;

    /// <summary>The state it is in; none while it is disabled.</summary>
    public MachineState? Current { get; private set; }

    public bool IsEnabled { get; private set; }

    bool HasToLeave => next is not null || !IsEnabled;

    /// <summary>The variable of that name and type. Asking for one that the graph does not have is an error.</summary>
    public Variable<T> Variable<T>(string name) => FindVariable<T>(name)
        ?? throw new ArgumentException($"The state machine has no variable {name} of type {typeof(T).Name}.", nameof(name));

    public Variable<T>? FindVariable<T>(string name)
    {
        foreach (var variable in variables)
        {
            if (variable is Variable<T> found && found.Name == name)
                return found;
        }

        return null;
    }

    /// <summary>Enters the first state, or the one given. The variables keep what they hold.</summary>
    public void Enable(string? state = null)
    {
        if (IsEnabled)
            return;

        next = state is null ? states[0] : Find(state);
        IsEnabled = true;
        Settle();
    }

    /// <summary>Leaves the current state and forgets the events that wait.</summary>
    public void Disable()
    {
        IsEnabled = false;
        next = null;
        events.Clear();
        Settle();
    }

    /// <summary>Moves on if the current state, or the whole graph, knows a way for this event. Otherwise nothing happens.</summary>
    public void SendEvent(string eventName)
    {
        if (!IsEnabled)
            return;

        events.Enqueue(eventName);
        Settle();
    }

    public void Update(float delta)
    {
        if (isBusy || Current is null)
            return;

        isBusy = true;
        foreach (var action in Current.Begun)
        {
            if (!HasToLeave && !action.IsFinished)
                Run(action, static (action, delta) => action.OnUpdate(delta), delta);
            Listen();
        }

        isBusy = false;
        Settle();
    }

    /// <summary>Goes from state to state until there is one to stay in.</summary>
    void Settle()
    {
        if (isBusy)
            return;

        isBusy = true;
        for (var changes = 0; !Stays(); changes++)
        {
            if (changes == MostChangesAtOnce)
            {
                log.Error($"A state machine runs in circles through its state {Current?.Name}; it goes on in the next frame.");
                break;
            }

            Leave();
            Enter();
        }

        isBusy = false;
    }

    /// <summary>Does all that can be done in the current state now, and tells whether the machine remains in it.</summary>
    bool Stays()
    {
        if (Current is null)
            return next is null;

        Listen();
        while (!HasToLeave && Current.TakeNext() is { } action)
        {
            action.IsFinished = false;
            Run(action, static (action, _) => action.OnEnter());
            Listen();
        }

        if (!HasToLeave && Current is { IsFinished: true, Node.WayWhenFinished: { } state })
            next = Find(state);
        return !HasToLeave;
    }

    /// <summary>Processes queued events up to the first that has a transition.</summary>
    void Listen()
    {
        while (!HasToLeave && events.TryDequeue(out var name))
        {
            if (graph.Target(Current!, name) is { } state)
                next = Find(state);
        }
    }

    void Leave()
    {
        if (Current is null)
            return;

        foreach (var action in Current.Begun)
            Run(action, static (action, _) => action.OnExit());
        Current = null;
    }

    void Enter()
    {
        Current = next;
        next = null;
        Current?.Enter();
    }

    /// <summary>Runs one hook of an action. An action that throws counts as finished, so that it does not block its state.</summary>
    void Run(StateAction action, Action<StateAction, float> part, float delta = 0)
    {
        try
        {
            part(action, delta);
        }
        catch (Exception error)
        {
            log.Exception(error);
            action.IsFinished = true;
        }
    }

    MachineState Find(string name)
    {
        foreach (var state in states)
        {
            if (state.Name == name)
                return state;
        }

        throw new ArgumentException($"The state machine has no state {name}.", nameof(name));
    }
}
