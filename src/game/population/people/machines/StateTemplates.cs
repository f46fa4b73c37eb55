namespace Orvanta.Kinetra.Modules.People;

/// <summary>Keeps the machines of single states where a person's deciding machine looks for them.</summary>
static class StateTemplates
{
    public const string Prefix = "State_";

    public static void RegisterStates<TState>(
        this Templates templates, string folder, Dictionary<TState, StateMachineGraph> states,
        Func<StateMachineGraph, TState, PeopleFsm<TState>> create) where TState : struct, Enum
    {
        foreach (var (state, graph) in states)
            templates.Register($"{folder}/{Prefix}{state}", () => new SceneObject { create(graph, state) });
    }
}
