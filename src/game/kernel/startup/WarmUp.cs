using Autofac;
using Newtonsoft.Json.Serialization;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Game;

/// <summary>
/// Fills on spare cores the caches that the start and the menus would fill one after the other. Nobody waits for it: what isn't ready
/// in time is done on first use.
/// </summary>
public static class WarmUp
{
    static Task? menus;

    public static Task Run() => Task.WhenAll(Task.Run(Container), Task.Run(Injection), Task.Run(JsonContracts));

    /// <summary>For when the city is open, so that it takes nothing from the start. Only the first call counts.</summary>
    public static void RunForMenus() => menus ??= Task.Run(Icons.Prepare);

    static void Container()
    {
        var builder = new ContainerBuilder();
        builder.BindSingle<object>();
        using var container = builder.Build();
        using var scope = container.BeginLifetimeScope(_ => { });
        scope.Resolve<IEnumerable<object>>();
    }

    static void Injection()
    {
        foreach (var type in typeof(WarmUp).Assembly.GetExportedTypes())
            if (type is { IsAbstract: false, IsValueType: false, IsGenericType: false })
                Injector.Prepare(type);
    }

    /// <summary>Of the game data, the account and the save, and of every record in them.</summary>
    static void JsonContracts()
    {
        var known = new HashSet<Type>();
        Visit(typeof(UserModel));
        Visit(typeof(KinetraGameDynamicModel));
        Visit(typeof(KinetraGameStaticModel));
        Visit(typeof(GamePersistentModel));

        void Visit(Type? type)
        {
            if (type is null || !known.Add(type))
                return;
            switch (RecordContractResolver.Shared.ResolveContract(type))
            {
                case JsonObjectContract record:
                    foreach (var member in record.Properties.Where(member => !member.Ignored))
                        Visit(member.PropertyType);
                    break;
                case JsonDictionaryContract map:
                    Visit(map.DictionaryValueType);
                    break;
                case JsonArrayContract list:
                    Visit(list.CollectionItemType);
                    break;
            }
        }
    }
}
