using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Orvanta.Core;

/// <summary>How records take in JSON when they hold values already.</summary>
/// <remarks>
/// Records and maps are filled in place. A list is replaced, or each login would make it longer. A property with a setter
/// of its own gets the new value, so that the setter can merge it. What is only computed is never written. A member that
/// could hold anything takes plain JSON, whatever type the text asks for.
/// </remarks>
sealed class RecordContractResolver : DefaultContractResolver
{
    public static readonly RecordContractResolver Shared = new();

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (IsList(property.PropertyType!) || HasOwnCode((member as PropertyInfo)?.SetMethod))
            property.ObjectCreationHandling ??= ObjectCreationHandling.Replace;
        if (member is PropertyInfo { SetMethod: null, GetMethod: var getter } && HasOwnCode(getter))
            property.Ignored = true;
        if (property.PropertyType == typeof(object))
            property.TypeNameHandling = TypeNameHandling.None;
        return property;
    }

    static bool IsList(Type type) => typeof(IList).IsAssignableFrom(type);

    static bool HasOwnCode(MethodInfo? accessor) =>
        accessor != null && !accessor.IsAbstract && !accessor.IsDefined(typeof(CompilerGeneratedAttribute));
}
