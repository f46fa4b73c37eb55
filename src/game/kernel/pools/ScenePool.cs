namespace Orvanta.Core;

/// <summary>A pool whose copies live in a scene. It is filled lazily, because the scene must be loaded by then.</summary>
sealed class ScenePool<T>(Scene scene, Template template, int initialSize) : IDisposable where T : Component
{
    InternalPool<T>? pool;

    public T Spawn() => (pool ??= Fill()).Spawn();

    /// <summary>Objects of another type are ignored.</summary>
    public void Despawn(object lent)
    {
        if (lent is T own)
            pool?.Despawn(own);
    }

    public void Dispose() => pool?.Dispose();

    InternalPool<T> Fill()
    {
        var container = new SceneObject(template.Name + "s");
        scene.Add(container);
        return new InternalPool<T>(template, container, initialSize);
    }
}
