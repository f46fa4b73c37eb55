using Autofac;

namespace Orvanta.Core.Server.Calls;

/// <summary>Makes fresh commands by their class.</summary>
public sealed class CallFactory(ILifetimeScope services, EngineLog log)
{
    /// <exception cref="InvalidOperationException">No installer has bound the command.</exception>
    public T Create<T>() where T : CallBase
    {
        if (services.ResolveOptional<T>() is { } call)
            return call;

        var message = "CallFactory::Create doesn't contains definition for " + typeof(T).FullName;
        log.Error(message);
        throw new InvalidOperationException(message);
    }
}
