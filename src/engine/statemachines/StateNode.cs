namespace Orvanta.Engine;

/// <summary>One state as its graph describes it.</summary>
sealed class StateNode(string name)
{
    public string Name => name;

    public List<(Func<StateMachine, StateAction> Create, bool Waits)> Actions { get; } = [];

    /// <summary>The next state for each event.</summary>
    public Dictionary<string, string> Ways { get; } = [];

    public string? WayWhenFinished { get; set; }
}
