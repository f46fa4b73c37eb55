using NSubstitute.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests;

/// <summary>
/// Substitutes that write their calls into one list, as "ZonesSystem.Find F01_R_PHOTO", for tests about the order of calls across
/// several services. For a single call, use <c>Received()</c>.
/// </summary>
static class CallLog
{
    public static T Substitute<T>(List<string> log) where T : class => (T)Substitute(typeof(T), log);

    public static object Substitute(Type service, List<string> log)
    {
        var substitute = NSubstitute.Substitute.For([service], []);
        SubstitutionContext.Current.GetCallRouterFor(substitute).RegisterCustomCallHandlerFactory(_ => new Recorder(log));
        return substitute;
    }

    sealed class Recorder(List<string> log) : ICallHandler
    {
        public RouteAction Handle(ICall call)
        {
            var method = call.GetMethodInfo();
            var arguments = call.GetArguments().Select(argument => argument is KinetraZoneController zone ? zone.model.id : argument);
            log.Add(string.Join(' ', arguments.Prepend($"{method.DeclaringType!.Name[1..]}.{method.Name}")));
            // A substituted widget has to build something that a layout can hold.
            return method.ReturnType == typeof(UIObject) ? RouteAction.Return(new UIObject("Empty")) : RouteAction.Continue();
        }
    }
}
