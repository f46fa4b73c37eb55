namespace Orvanta.StateMachines;

/// <summary>A tree whose machines all stand in the scene.</summary>
public sealed class Fsm(StateMachineGraph graph) : FsmComponent<Fsm>(graph);
