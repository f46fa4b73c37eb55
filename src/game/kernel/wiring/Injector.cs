using System.Collections.Concurrent;
using System.Reflection;
using Autofac;

namespace Orvanta.Core;

/// <summary>Fills the <see cref="InjectAttribute">[Inject]</see> members of an object, inherited and private ones included.</summary>
/// <remarks>A property of a nullable type may stay empty; any other one must have its service bound.</remarks>
public static class Injector
{
    const BindingFlags OwnMembers =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, Members> MembersByType = new();

    /// <summary>Within both, those of the base type come first.</summary>
    sealed record Members(PropertyInfo[] Properties, MethodInfo[] Methods);

    /// <summary>Properties first, then methods.</summary>
    public static void Inject(object target, IComponentContext services)
    {
        var members = MembersOf(target.GetType());
        foreach (var property in members.Properties)
            property.SetValue(target, ValueFor(property, services));
        foreach (var method in members.Methods)
            method.Invoke(target, BindingFlags.DoNotWrapExceptions, null,
                [.. method.GetParameters().Select(parameter => services.Resolve(parameter.ParameterType))], null);
    }

    static Members MembersOf(Type? type) =>
        type is null || type == typeof(object) ? new([], []) : MembersByType.GetOrAdd(type, FindMembers);

    static Members FindMembers(Type type)
    {
        var inherited = MembersOf(type.BaseType);
        return new(
            [.. inherited.Properties, .. type.GetProperties(OwnMembers).Where(IsInjected)],
            [.. inherited.Methods, .. type.GetMethods(OwnMembers).Where(IsInjected)]);
    }

    static bool IsInjected(MemberInfo member) => member.IsDefined(typeof(InjectAttribute), inherit: false);

    /// <summary>Nullability is slow to read, so it is read only for a service that isn't bound.</summary>
    static object? ValueFor(PropertyInfo property, IComponentContext services) =>
        services.ResolveOptional(property.PropertyType) ?? (IsOptional(property) ? null : services.Resolve(property.PropertyType));

    static bool IsOptional(PropertyInfo property) => new NullabilityInfoContext().Create(property).WriteState == NullabilityState.Nullable;
}
