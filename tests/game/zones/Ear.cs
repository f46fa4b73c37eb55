/*
 * Notes each call to an interface as one line in the caller's list, by way of DispatchProxy. The
 * list is handed over right after creation, since the proxy is made without constructor arguments.
 */
using System.Reflection;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Zones;

/// <summary>Stands in for a service that is only told things, and notes them.</summary>
public class Ear : DispatchProxy
{
    List<string> heard = null!;

    public static T Of<T>(List<string> heard) where T : class
    {
        var ear = Create<T, Ear>();
        ((Ear)(object)ear).heard = heard;
        return ear;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var words = args!.Select(argument => argument is KinetraZoneController zone ? zone.model.id : argument);
        heard.Add(string.Join(' ', words.Prepend(targetMethod!.DeclaringType!.Name[1..] + "." + targetMethod.Name)));
        // A null result can't be unboxed into a value type, so such methods get their default.
        return targetMethod.ReturnType.IsValueType && targetMethod.ReturnType != typeof(void) ? Activator.CreateInstance(targetMethod.ReturnType) : null;
    }
}
