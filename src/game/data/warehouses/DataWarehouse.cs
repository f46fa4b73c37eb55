using System.Collections;

namespace Orvanta.Core;

/// <inheritdoc/>
/// <remarks>Serves as it is for models that point at nothing; the others derive and override <see cref="Resolve"/>.</remarks>
public class DataWarehouse<T>(EngineLog log) : IWarehouse<T>
    where T : class
{
    readonly Dictionary<string, T> models = [];
    readonly LinkedList<T> pending = [];

    string Name => GetType().IsGenericType ? typeof(T).Name : GetType().Name;

    public void Register(string id, T model)
    {
        if (models.TryAdd(id, model))
            pending.AddLast(model);
        else
            log.Warning($"#Warehouse# Model element with id {id} is already in warehouse {Name}");
    }

    public void Unregister(string id)
    {
        if (models.Remove(id, out var model))
            pending.Remove(model);
        else
            log.Warning($"#Warehouse# Model elemen with id {id} is not registered in the warehouse {Name}");
    }

    public void RegisterAndResolve(string id, T model)
    {
        Register(id, model);
        ResolveReferences(id);
    }

    public T? Find(string? id) => id == null ? null : models.GetValueOrDefault(id);

    public IEnumerable<T> Find(Predicate<T> filter) => models.Values.Where(model => filter(model));

    public void Clear()
    {
        models.Clear();
        pending.Clear();
    }

    public bool ResolveReferences(string id)
    {
        var isResolved = Find(id) is { } model && Resolve(model);
        if (isResolved)
            pending.Remove(models[id]);
        return ResolveFailed() || isResolved;
    }

    public bool ResolveReferences(T model) => Resolve(model);

    public bool ResolveAllReferences()
    {
        pending.Clear();
        foreach (var model in models.Values.Where(model => !Resolve(model)))
            pending.AddLast(model);
        return pending.Count == 0 || ResolveFailed();
    }

    public bool ResolvePending() => ResolveFailed() || ResolveFailed();

    public bool ResolveFailed()
    {
        T[] waiting = [.. pending];
        foreach (var model in waiting)
        {
            pending.Remove(model);
            if (!Resolve(model))
                pending.AddLast(model);
        }
        return pending.Count == 0;
    }

    public IEnumerator<T> GetEnumerator() => models.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Sets what the model points at; false while something is missing.</summary>
    protected virtual bool Resolve(T model) => true;
}
