using System.Collections.Concurrent;
using System.Reflection;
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

    public override void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        base.BindToName(serializedType, out assemblyName, out typeName);
        assemblyName = serializedType.GetCustomAttribute<JsonModuleAttribute>()?.Name ?? assemblyName;
    }

    static Type? FindGameType(string typeName) => AppDomain.CurrentDomain.GetAssemblies()
        .Where(assembly => assembly.GetName().Name!.StartsWith("Orvanta.", StringComparison.Ordinal))
        .Select(assembly => assembly.GetType(typeName))
        .FirstOrDefault(type => type != null);
}

/// <summary>The module name that stored JSON gives in this record's "$type", where it isn't the name of the assembly.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class JsonModuleAttribute(string name) : Attribute
{
    public string Name => name;
}
