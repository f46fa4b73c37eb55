/*
 * Lets a test container resolve interfaces that nothing has registered, by offering a single
 * shared substitute from CallLog that is given the heard list.
 */
using Autofac.Builder;
using Autofac.Core;

namespace Orvanta.Game.Tests.Kernel;

/// <summary>A registration source that supplies a substitute for every unbound interface.</summary>
sealed class UnbuiltFeatures(List<string> heard) : IRegistrationSource
{
    public bool IsAdapterForIndividualComponents => false;

    public IEnumerable<IComponentRegistration> RegistrationsFor(
        Service service, Func<Service, IEnumerable<ServiceRegistration>> registrationAccessor)
    {
        // Existing registrations are looked up first and win; interfaces outside namespaces that
        // begin with "orvanta", in whatever letter case, get nothing.
        if (service is not IServiceWithType { ServiceType: { IsInterface: true } type } || registrationAccessor(service).Any()
            || type.Namespace?.StartsWith("orvanta", StringComparison.OrdinalIgnoreCase) != true)
            return [];

        var substitute = RegistrationBuilder.ForDelegate(type, (_, _) => CallLog.Substitute(type, heard));
        return [substitute.As(service).SingleInstance().CreateRegistration()];
    }
}
