using System.Reflection;

namespace Orvanta.Core;

/// <summary>
/// A value of an enumeration that is written as a class, so that others can extend it. Each subclass keeps its values in
/// static fields; the numbers run on through all of them.
/// </summary>
public abstract class EnumBaseType(string name) : IComparable<EnumBaseType>, IEquatable<EnumBaseType>
{
    static int id;

    public int Value { get; } = Interlocked.Increment(ref id) - 1;

    public string Name { get; } = name.ToUpperInvariant();

    /// <summary>What stands for a name that nobody has defined.</summary>
    public abstract EnumBaseType GetDefaultValue();

    public static T Parse<T>(string name) => Parse<T, T>(name);

    /// <summary>The value in the field of that name, whatever the case of its letters; for an unknown name, the default value.</summary>
    /// <exception cref="EnumBaseParseException">The name is unknown to a type without a default value, such as a plain enum.</exception>
    public static TRet Parse<T, TRet>(string name)
    {
        name = name.Trim();
        const BindingFlags fields = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy | BindingFlags.IgnoreCase;
        if (typeof(T).GetField(name, fields)?.GetValue(null) is TRet value)
            return value;

        var message = $"{name} is not defined for type {typeof(T).FullName}";
        Debug.EngineLog.Error(message);
        return typeof(T).IsSubclassOf(typeof(EnumBaseType))
            ? (TRet)(object)((EnumBaseType)Activator.CreateInstance(typeof(T), "new")!).GetDefaultValue()
            : throw new EnumBaseParseException(message);
    }

    public static T[] Parse<T>(string[] names) => Parse<T, T>(names);

    public static TRet[] Parse<T, TRet>(string[] names) => [.. names.Select(Parse<T, TRet>)];

    public override string ToString() => Name;

    public bool Equals(EnumBaseType? other) => other is not null && other.Value == Value;

    public override bool Equals(object? obj) => Equals(obj as EnumBaseType);

    public override int GetHashCode() => Value;

    /// <summary>The one made last sorts first.</summary>
    public int CompareTo(EnumBaseType? other) => other is null ? -1 : other.Value - Value;

    public static bool operator ==(EnumBaseType? one, EnumBaseType? other) => one is null ? other is null : one.Equals(other);

    public static bool operator !=(EnumBaseType? one, EnumBaseType? other) => !(one == other);
}

/// <summary>A name matches no value of an enumeration, and there is no default to fall back on.</summary>
public sealed class EnumBaseParseException(string message) : Exception(message);
