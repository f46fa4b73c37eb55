using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Orvanta.Core;

/// <summary>How records take in JSON when they hold values already.</summary>
/// <remarks>
/// Records and maps are filled in place. A list is replaced, or each login would make it longer. A property with a setter
/// of its own gets the new value, so that the setter can merge it. What is only computed is no member, unless an attribute
/// says so. A member that could hold anything takes plain JSON, whatever type the text asks for.
/// </remarks>
sealed class RecordContractResolver : DefaultContractResolver
{
    public static readonly RecordContractResolver Shared = new();

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (IsList(property.PropertyType!) || HasOwnCode((member as PropertyInfo)?.SetMethod))
            property.ObjectCreationHandling ??= ObjectCreationHandling.Replace;
        if (!property.HasMemberAttribute && member is PropertyInfo { SetMethod: null, GetMethod: var getter } && HasOwnCode(getter))
            property.Ignored = true;
        if (property.PropertyType == typeof(object))
            property.TypeNameHandling = TypeNameHandling.None;
        return property;
    }

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        if (contract.DictionaryValueType == typeof(object))
            contract.ItemTypeNameHandling = TypeNameHandling.None;
        return contract;
    }

    static bool IsList(Type type) => typeof(IList).IsAssignableFrom(type);

    static bool HasOwnCode(MethodInfo? accessor) =>
        accessor is { IsAbstract: false } && !IsGenerated(accessor) && !IsGenerated(accessor.DeclaringType!);

    static bool IsGenerated(MemberInfo member) => member.IsDefined(typeof(CompilerGeneratedAttribute));
}
