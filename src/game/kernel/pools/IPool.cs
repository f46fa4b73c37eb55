namespace Orvanta.Core;

/// <summary>Reuses scene objects instead of creating and destroying them.</summary>
public interface IPool<T> : IDisposable
{
    /// <summary>Returns a free object, activated, wherever its last user left it.</summary>
    T Spawn();

    /// <summary>Takes it back; what the pool doesn't own is ignored.</summary>
    void Despawn(T sceneObject);
}
