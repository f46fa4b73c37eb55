namespace Orvanta.Core;

/// <summary>
/// A store of models by id, in the order in which they came. Models may point at others that come later: those that miss
/// something wait until it is there.
/// </summary>
public interface IWarehouse<T> : IEnumerable<T>
{
    /// <summary>The first model of an id stays.</summary>
    void Register(string id, T model);

    void Unregister(string id);

    void RegisterAndResolve(string id, T model);

    T? Find(string? id);

    IEnumerable<T> Find(Predicate<T> filter);

    void Clear();

    /// <summary>Resolves one model, and gives those that wait another try.</summary>
    bool ResolveReferences(string id);

    bool ResolveReferences(T model);

    /// <summary>Resolves every model anew. True when none misses anything.</summary>
    bool ResolveAllReferences();

    /// <summary>Gives those that wait two tries.</summary>
    bool ResolvePending();

    /// <summary>Gives those that wait one try.</summary>
    bool ResolveFailed();
}
