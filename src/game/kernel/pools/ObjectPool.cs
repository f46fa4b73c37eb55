using System.Numerics;

namespace Orvanta.Core;

/// <summary>
/// Keeps copies of one template for reuse: list rows, icons, whatever comes and goes on a screen. Free copies wait inactive at
/// a fixed place.
/// </summary>
public class ObjectPool : Component, IInitializable, IDisposable
{
    bool isInitialized;

    public required Template prefab { get; init; }

    public required SceneObject pooledParent { get; init; }

    /// <summary>Where free copies wait, in the world.</summary>
    public Vector3 pooledPosition { get; init; }

    /// <summary>How many copies there are at least, from the start.</summary>
    public int initialElements { get; init; }

    /// <summary>Off, a freed copy stays where its user put it.</summary>
    public bool reparentOnFree { get; init; } = true;

    public List<PoolElement> pooledElements { get; init; } = [];

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        foreach (var element in pooledElements)
        {
            element.IsUsed = false;
            Park(element.SceneObject);
        }
        Expand(initialElements - pooledElements.Count);
    }

    /// <summary>Returns a free copy, activated; the caller places it.</summary>
    public SceneObject Provide()
    {
        pooledElements.RemoveAll(static element => !element.SceneObject.IsAlive);
        if (pooledElements.Find(static element => !element.IsUsed) is not { } provided)
        {
            Expand();
            provided = pooledElements[^1];
        }
        provided.IsUsed = true;
        provided.SceneObject.IsActive = true;
        return provided.SceneObject;
    }

    /// <summary>Takes a copy back; false when it isn't one of this pool.</summary>
    public bool Free(SceneObject copy)
    {
        if (Find(copy) is not { } element)
            return false;
        element.IsUsed = false;
        if (reparentOnFree)
            Park(copy);
        copy.IsActive = false;
        return true;
    }

    public void FreeAll()
    {
        foreach (var element in pooledElements.ToArray())
            Free(element.SceneObject);
    }

    public SceneObject Expand()
    {
        var made = prefab.Create();
        made.IsActive = false;
        pooledParent.Add(made);
        Register(made);
        return made;
    }

    public void Expand(int amount)
    {
        for (; amount > 0; amount--)
            Expand();
    }

    public bool Register(SceneObject copy)
    {
        Park(copy);
        pooledElements.Add(new PoolElement { SceneObject = copy });
        return true;
    }

    /// <summary>Forgets a copy and destroys it.</summary>
    public bool Unregister(SceneObject copy)
    {
        if (Find(copy) is not { } element)
            return false;
        pooledElements.Remove(element);
        copy.Destroy();
        return true;
    }

    public void Dispose()
    {
        foreach (var element in pooledElements)
            element.SceneObject.Destroy();
        pooledElements.Clear();
    }

    PoolElement? Find(SceneObject copy) => pooledElements.Find(element => element.SceneObject == copy);

    void Park(SceneObject copy)
    {
        copy.IsActive = false;
        copy.SetParent(pooledParent);
        copy.Transform.Position = pooledPosition;
    }
}

/// <summary>A copy of a pool, and whether somebody uses it.</summary>
public sealed class PoolElement
{
    public required SceneObject SceneObject { get; init; }

    public bool IsUsed { get; set; }
}
