using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A pool of what hangs over the city. It is filled when it is first needed, since the scene has to stand by then.</summary>
sealed class ScenePool<T>(Scene scene, Template template, int initialSize) where T : Component
{
    InternalPool<T>? pool;

    public T Spawn() => (pool ??= Fill()).Spawn();

    /// <summary>What is of another kind stays where it is.</summary>
    public void Despawn(object widget)
    {
        if (widget is T own)
            pool?.Despawn(own);
    }

    InternalPool<T> Fill()
    {
        var container = new SceneObject(template.Name + "s");
        scene.Add(container);
        return new InternalPool<T>(template, container, initialSize);
    }
}
