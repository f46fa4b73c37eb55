/*
 * Stores models by id and keeps a queue of those whose references are not resolved yet. Register
 * puts a new model into both; the resolving methods call Resolve, which a subclass overrides to
 * look up what the model points at, and leave in the queue only what fails. A retry calls Resolve
 * again on the same model, so an override must bear repetition.
 */
using System.Collections;

namespace Orvanta.Core;

/// <inheritdoc/>
/// <remarks>Models that point at others need a warehouse that overrides <see cref="Resolve"/>.</remarks>
public abstract class DataWarehouse<T>(EngineLog log) : IWarehouse<T>
    where T : class
{
    readonly Dictionary<string, T> models = [];

    /// <summary>Those that still miss something, in the order in which they began to wait.</summary>
    public LinkedQueue<T> FailedElements { get; } = new();

    public virtual void Register(string id, T model)
    {
        if (models.TryAdd(id, model))
            FailedElements.Enqueue(model);
        else
            log.Warning($"#Warehouse# Model element with id {id} is already in warehouse {GetType().Name}");
    }

    public void Unregister(string id)
    {
        if (models.Remove(id, out var model))
            FailedElements.Remove(model);
        else
            log.Warning($"#Warehouse# Model elemen with id {id} is not registered in the warehouse {GetType().Name}");
    }

    /// <summary>
    /// With an id that is taken, the model stored earlier is resolved, not the one passed in.
    /// </summary>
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
        FailedElements.Clear();
    }

    public bool ResolveReferences(string id)
    {
        var isResolved = Find(id) is { } model && Resolve(model);
        // Leaves the queue first, so that the pass below doesn't resolve it a second time.
        if (isResolved)
            FailedElements.Remove(models[id]);
        // ResolveFailed stands first because the other order would skip the waiting models
        // whenever this one succeeds.
        return ResolveFailed() || isResolved;
    }

    public bool ResolveReferences(T model) => Resolve(model);

    public bool ResolveAllReferences()
    {
        FailedElements.Clear();
        foreach (var model in models.Values.Where(model => !Resolve(model)))
            FailedElements.Enqueue(model);
        return FailedElements.Count == 0 || ResolveFailed();
    }

    /// <summary>
    /// The second pass only runs when the first leaves something; it can help where a Resolve
    /// depends on a model further back in the queue.
    /// </summary>
    public bool ResolvePending() => ResolveFailed() || ResolveFailed();

    public bool ResolveFailed()
    {
        var haveAllSucceeded = true;
        // The count is taken beforehand, so each waiting model gets one try: with A, B and C
        // waiting and B failing, three rounds leave only B.
        for (var left = FailedElements.Count; left > 0; left--)
        {
            var model = FailedElements.Dequeue();
            if (Resolve(model))
                continue;
            FailedElements.Enqueue(model);
            haveAllSucceeded = false;
        }
        return haveAllSucceeded;
    }

    public IEnumerator<T> GetEnumerator() => models.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Sets what the model points at; false while something is missing.</summary>
    protected virtual bool Resolve(T model) => true;
}
