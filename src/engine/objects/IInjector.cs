namespace Orvanta.Engine;

/// <summary>Hands services to objects that something else has made: components of a scene, actions of a state machine.</summary>
public interface IInjector
{
    void Inject(object target);
}
