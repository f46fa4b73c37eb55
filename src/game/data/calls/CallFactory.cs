namespace Orvanta.Core.Server.Calls;

/// <summary>Makes fresh commands by their class.</summary>
public sealed class CallFactory(EngineLog log)
{
    readonly Dictionary<Type, ICallCreator> factories = [];

    /// <summary>The latest creator of a class serves it. The log hears of a change, unless it is meant.</summary>
    public void Add(Type t, ICallCreator f, bool ignoreOverwrite)
    {
        if (!ignoreOverwrite && factories.ContainsKey(t))
            log.Error($"Overwriting call: CallFactory already contains {t.FullName} registered call type.");
        factories[t] = f;
    }

    /// <summary>Every command of the game has its creator. For any other class there is an error in the log, and no command.</summary>
    public K Create<K>() where K : CallBase
    {
        if (factories.TryGetValue(typeof(K), out var creator))
            return (K)creator.CreateCall();
        log.Error("CallFactory::Create doesn't contains definition for " + typeof(K).FullName);
        return null!;
    }
}
