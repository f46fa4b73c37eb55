using Autofac;

namespace Orvanta.Core;

/// <summary>Serves components and actions from the services of the scene to which they belong.</summary>
public sealed class ScopeInjector(ILifetimeScope services) : IInjector
{
    public void Inject(object target) => Injector.Inject(target, services);
}
