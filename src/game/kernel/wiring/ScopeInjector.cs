using Autofac;

namespace Orvanta.Core;

/// <summary>Injects components and actions from the lifetime scope of their scene.</summary>
public sealed class ScopeInjector(ILifetimeScope services) : IInjector
{
    public void Inject(object target) => Injector.Inject(target, services);
}
