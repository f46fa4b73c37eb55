namespace Orvanta.Core;

/// <summary>A pool of copies of one template, kept below a container. It grows when all copies are in use, and never shrinks.</summary>
public sealed class InternalPool<T> : IPool<T> where T : Component
{
    readonly Template template;
    readonly SceneObject container;
    readonly List<PooledObject> pooledObjects;

    /// <summary>Takes in what already stands below the container, then makes copies until there are enough.</summary>
    public InternalPool(Template template, SceneObject container, int initialSize)
    {
        this.template = template;
        this.container = container;
        pooledObjects = new(initialSize);
        foreach (var found in container.GetAllInChildren<T>(includeInactive: true))
            Register(found);
        while (Size < initialSize)
            Expand();
    }

    /// <summary>Copies in use and free ones together.</summary>
    public int Size => pooledObjects.Count;

    public T Spawn()
    {
        pooledObjects.RemoveAll(static each => !each.SceneObject.IsAlive);
        var spawned = pooledObjects.Find(static each => !each.IsUsed) ?? Expand();
        spawned.IsUsed = true;
        spawned.SceneObject.Object.IsActive = true;
        return spawned.SceneObject;
    }

    public void Despawn(T sceneObject)
    {
        if (!sceneObject.IsAlive || pooledObjects.Find(each => each.SceneObject == sceneObject) is not { } pooled)
            return;
        pooled.IsUsed = false;
        sceneObject.Object.SetParent(container);
        sceneObject.Object.IsActive = false;
    }

    /// <summary>Destroys all copies. The pool itself can go on.</summary>
    public void Dispose()
    {
        foreach (var pooled in pooledObjects)
            if (pooled.SceneObject.IsAlive)
                pooled.SceneObject.Object.Destroy();
        pooledObjects.Clear();
    }

    PooledObject Expand()
    {
        var made = template.Create();
        made.IsActive = false;
        container.Add(made);
        return Register(made.Get<T>() ?? throw new InvalidOperationException($"The template {template.Name} has no {typeof(T).Name}."));
    }

    PooledObject Register(T sceneObject)
    {
        sceneObject.Object.IsActive = false;
        var pooled = new PooledObject(sceneObject);
        pooledObjects.Add(pooled);
        return pooled;
    }

    sealed class PooledObject(T sceneObject)
    {
        public T SceneObject { get; } = sceneObject;

        public bool IsUsed { get; set; }
    }
}
