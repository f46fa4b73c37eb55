using Autofac;

namespace Orvanta.Core.Server.Calls;

/// <summary>Makes fresh commands by their class.</summary>
public sealed class CallFactory(EngineLog log)
{
    readonly Dictionary<Type, Func<CallBase>> factories = [];

    /// <summary>The last one who offers to make a command makes it. Whoever replaces another on purpose says so.</summary>
    public void Add<T>(Func<T> create, bool ignoreOverwrite = false) where T : CallBase
    {
        if (factories.ContainsKey(typeof(T)) && !ignoreOverwrite)
            log.Error($"Overwriting call: CallFactory already contains {typeof(T).FullName} registered call type.");

        factories[typeof(T)] = create;
    }

    /// <exception cref="InvalidOperationException">No installer has bound the command.</exception>
    public T Create<T>() where T : CallBase
    {
        if (factories.TryGetValue(typeof(T), out var create))
            return (T)create();

        var message = "CallFactory::Create doesn't contains definition for " + typeof(T).FullName;
        log.Error(message);
        throw new InvalidOperationException(message);
    }
}

public static class CallBindings
{
    /// <summary>Binds a command and tells the <see cref="CallFactory"/> of it as soon as the container stands.</summary>
    public static void BindCall<T>(this ContainerBuilder builder) where T : CallBase
    {
        builder.BindNew<T>();
        builder.RegisterBuildCallback(services => services.Resolve<CallFactory>().Add(services.Resolve<Func<T>>()));
    }
}
