using System.Collections.Concurrent;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Orvanta.Core;

/// <summary>Lets "$type" name records of the game and nothing else, whichever of its assemblies they live in.</summary>
sealed class GameTypesBinder : DefaultSerializationBinder
{
    readonly ConcurrentDictionary<string, Type?> known = new();

    public override Type BindToType(string? assemblyName, string typeName) =>
        known.GetOrAdd(typeName, FindGameType)
        ?? throw new JsonSerializationException($"{typeName} is no record of the game.");

    static Type? FindGameType(string typeName) => AppDomain.CurrentDomain.GetAssemblies()
        .Where(assembly => assembly.GetName().Name!.StartsWith("Orvanta.", StringComparison.Ordinal))
        .Select(assembly => assembly.GetType(typeName))
        .FirstOrDefault(type => type != null);
}
