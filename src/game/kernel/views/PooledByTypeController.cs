/*
 * Routes show and free requests to one of several pooled controllers, picked by an exact type name
 * or, when only a model or view is given, by asking them in array order. Show initializes all
 * pools first. Dispose clears the flag, so a later Show prepares them again.
 */
namespace Orvanta.Core;

/// <summary>Has a pool of views for each kind of thing, and finds the right one by the kind's name.</summary>
public sealed class PooledByTypeController : Component, IInitializable, IDisposable
{
    bool isInitialized;

    public PoolByTypeNode[] Pools { get; init; } = [];

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        foreach (var node in Pools)
            node.Pool.Initialize();
    }

    public void Dispose()
    {
        foreach (var node in Pools)
            node.Pool.Dispose();
        isInitialized = false;
    }

    public GenericPooledController? FindPool(string type)
    {
        // Names are compared case-sensitively, and the first of two nodes with the same type wins.
        if (Array.Find(Pools, node => node.Type == type) is { } found)
            return found.Pool;
        Engine.Log.Warning($"Controller {Object.Name} does not support the type {type}");
        return null;
    }

    public IUpdatableView? Show(string type, IModel? model)
    {
        Initialize();
        return FindPool(type)?.Show(model);
    }

    public bool FreeView(string type, IModel? model) => FindPool(type)?.FreeView(model) ?? false;

    public bool FreeView(string type, IUpdatableView? view) => FindPool(type)?.FreeView(view) ?? false;

    /// <summary>
    /// Stops at the first pool that frees something. A null model counts as freed there, so the
    /// result is true unless there are no pools.
    /// </summary>
    public bool FreeView(IModel? model) => Array.Exists(Pools, node => node.Pool.FreeView(model));

    public bool FreeView(IUpdatableView? view) => Array.Exists(Pools, node => node.Pool.FreeView(view));

    public void FreeAll()
    {
        foreach (var node in Pools)
            node.Pool.FreeAll();
    }
}

/// <summary>The views for one kind of thing.</summary>
public sealed record PoolByTypeNode(string Type, GenericPooledController Pool);
