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

    static readonly ConcurrentDictionary<Type, Action<object, IComponentContext>[]> Steps = new();

    /// <summary>Properties first, then methods; within both, those of the base type first.</summary>
    public static void Inject(object target, IComponentContext services)
    {
        foreach (var step in Steps.GetOrAdd(target.GetType(), FindSteps))
            step(target, services);
    }

    /// <summary>Does the reflection for a type ahead of its first injection; may be called from any thread.</summary>
    public static void Prepare(Type type) => Steps.GetOrAdd(type, FindSteps);

    static Action<object, IComponentContext>[] FindSteps(Type type)
    {
        var lineage = new Stack<Type>();
        for (var each = type; each != null && each != typeof(object); each = each.BaseType)
            lineage.Push(each);

        return
        [
            .. lineage.SelectMany(each => each.GetProperties(OwnMembers)).Where(IsInjected).Select(Filling),
            .. lineage.SelectMany(each => each.GetMethods(OwnMembers)).Where(IsInjected).Select(Calling),
        ];
    }

    static bool IsInjected(MemberInfo member) => member.IsDefined(typeof(InjectAttribute), inherit: false);

    static Action<object, IComponentContext> Filling(PropertyInfo property)
    {
        var isOptional = new NullabilityInfoContext().Create(property).WriteState == NullabilityState.Nullable;
        return (target, services) => property.SetValue(target,
            isOptional ? services.ResolveOptional(property.PropertyType) : services.Resolve(property.PropertyType));
    }

    static Action<object, IComponentContext> Calling(MethodInfo method)
    {
        var needed = method.GetParameters();
        return (target, services) => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null,
            [.. needed.Select(parameter => services.Resolve(parameter.ParameterType))], null);
    }
}
