namespace Orvanta.Core;

/// <summary>Lends scene objects instead of making and destroying them over and over.</summary>
public interface IPool<T> : IDisposable
{
    /// <summary>Hands out an object that nobody uses, active and wherever its last user left it.</summary>
    T Spawn();

    /// <summary>Takes it back; what the pool doesn't own is ignored.</summary>
    void Despawn(T sceneObject);
}
