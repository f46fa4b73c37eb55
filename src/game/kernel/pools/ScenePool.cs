namespace Orvanta.Core;

/// <summary>A pool that puts its copies into a scene. It is filled when it is first needed, since the scene has to stand by then.</summary>
sealed class ScenePool<T>(Scene scene, Template template, int initialSize) : IDisposable where T : Component
{
    InternalPool<T>? pool;

    public T Spawn() => (pool ??= Fill()).Spawn();

    /// <summary>What is of another kind stays where it is.</summary>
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
