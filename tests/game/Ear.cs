using System.Reflection;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests;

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
        // The interface name loses its first letter: Stop(3) on an IFilm is noted as "Film.Stop
        // 3".
        heard.Add(string.Join(' ', words.Prepend(targetMethod!.DeclaringType!.Name[1..] + "." + targetMethod.Name)));
        return AnswerOf(targetMethod.ReturnType);
    }

    /// <summary>Nothing, in whatever form is expected.</summary>
    static object? AnswerOf(Type type)
    {
        if (type == typeof(void))
            return null;
        if (type == typeof(UIObject))
            return new UIObject("Nothing");
        if (type.IsValueType || type.GetConstructor([]) is not null)
            return Activator.CreateInstance(type);
        // An IReadOnlyList<string> gets an empty string[]; a string, not being generic, gets null.
        var list = type.GenericTypeArguments is [var item] ? item.MakeArrayType() : null;
        return type.IsAssignableFrom(list) ? Array.CreateInstance(list!.GetElementType()!, 0) : null;
    }
}
