using Autofac;

namespace Orvanta.Core.Server.Calls;

/// <summary>Makes fresh commands by their class: from what the installers have bound, unless somebody has added a creator.</summary>
public sealed class CallFactory(ILifetimeScope services, EngineLog log)
{
    readonly Dictionary<Type, ICallCreator> factories = [];

    /// <summary>The latest creator of a class serves it. The log hears when it takes the place of another, unless that is meant.</summary>
    public void Add(Type t, ICallCreator f, bool ignoreOverwrite)
    {
        if (!ignoreOverwrite && factories.ContainsKey(t))
            log.Error($"Overwriting call: CallFactory already contains {t.FullName} registered call type.");
        factories[t] = f;
    }

    /// <summary>Every command of the game is bound. For any other class there is an error in the log, and no command.</summary>
    public K Create<K>() where K : CallBase
    {
        if (factories.TryGetValue(typeof(K), out var creator))
            return (K)creator.CreateCall();
        if (services.ResolveOptional<K>() is { } call)
            return call;
        log.Error("CallFactory::Create doesn't contains definition for " + typeof(K).FullName);
        return null!;
    }
}

/// <summary>Makes commands of one class.</summary>
public interface ICallCreator
{
    CallBase CreateCall();
}
