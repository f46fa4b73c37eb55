using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Newtonsoft.Json.Serialization;
using Orvanta.Core;

namespace Orvanta.Saves;

/// <summary>Finds what parses as a save but would break the game: null where none is allowed, and numbers that aren't finite.</summary>
/// <remarks>It goes by the records' own nullability annotations, so a new block of the save needs no code here.</remarks>
static class SaveCheck
{
    static readonly ConcurrentDictionary<Type, Member[]> MembersByType = new();

    sealed record Member(string Name, IValueProvider Value, NullabilityInfo Nullability, bool MayBeNull);

    /// <exception cref="InvalidDataException">The message names the first such member.</exception>
    public static void ThrowIfUnplayable(GamePersistentModelBase save)
    {
        if (FindFault(save, declared: null, mayBeNull: false) is { } fault)
            throw new InvalidDataException($"The save can't be played: save{fault}.");
    }

    /// <returns>The path to the fault and what it is, or null.</returns>
    static string? FindFault(object? value, NullabilityInfo? declared, bool mayBeNull) => value switch
    {
        null => mayBeNull ? null : " is null",
        double number when !double.IsFinite(number) => $" is {number}",
        float number when !float.IsFinite(number) => $" is {number}",
        IConvertible => null,
        IDictionary map => FindFaultInItems(map.Values, declared),
        IEnumerable list => FindFaultInItems(list, declared),
        _ => FindFaultInMembers(value),
    };

    static string? FindFaultInItems(IEnumerable items, NullabilityInfo? collection)
    {
        var declared = collection?.ElementType ?? collection?.GenericTypeArguments.LastOrDefault();
        foreach (var item in items)
        {
            if (FindFault(item, declared, mayBeNull: declared?.ReadState != NullabilityState.NotNull) is { } fault)
                return "[]" + fault;
        }
        return null;
    }

    static string? FindFaultInMembers(object record)
    {
        foreach (var member in MembersByType.GetOrAdd(record.GetType(), ListMembers))
        {
            if (FindFault(member.Value.GetValue(record), member.Nullability, member.MayBeNull) is { } fault)
                return $".{member.Name}{fault}";
        }
        return null;
    }

    /// <summary>A member that is null in a new record may stay so, whatever its annotation says.</summary>
    static Member[] ListMembers(Type type)
    {
        if (RecordContractResolver.Shared.ResolveContract(type) is not JsonObjectContract contract)
            return [];

        var fresh = contract.DefaultCreator?.Invoke();
        return
        [
            .. from property in contract.Properties
               where property is { Ignored: false, Readable: true }
               let nullability = NullabilityOf(type, property)
               let startsAsNull = fresh is not null && property.ValueProvider!.GetValue(fresh) is null
               let mayBeNull = startsAsNull || nullability.ReadState != NullabilityState.NotNull
               select new Member(property.PropertyName!, property.ValueProvider!, nullability, mayBeNull),
        ];
    }

    /// <summary>Asked of the record's own type where possible, since only that knows the type arguments of a generic base.</summary>
    static NullabilityInfo NullabilityOf(Type record, JsonProperty property)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var name = property.UnderlyingName!;
        var member = record.GetMember(name, Any).FirstOrDefault() ?? property.DeclaringType!.GetMember(name, Any)[0];
        var context = new NullabilityInfoContext();
        return member is FieldInfo field ? context.Create(field) : context.Create((PropertyInfo)member);
    }
}
