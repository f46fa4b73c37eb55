namespace Orvanta.Engine;

/// <summary>Injects services into objects that the container didn't create: scene components and state-machine actions.</summary>
public interface IInjector
{
    void Inject(object target);
}
