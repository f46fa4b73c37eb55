namespace Orvanta.Core;

/// <summary>Shows any model in a view from the <see cref="ObjectPool"/> on the same object.</summary>
public class GenericPooledController : Component, IController, IInitializable, IDisposable
{
    bool isInitialized;

    public ObjectPool Pool { get; private set; } = null!;

    public virtual void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        Pool = Get<ObjectPool>() ?? throw new InvalidOperationException($"{Object.Name} has no {nameof(ObjectPool)}.");
        Pool.Initialize();
    }

    public virtual void Dispose()
    {
        if (isInitialized)
            Pool.Dispose();
        isInitialized = false;
    }

    public virtual IUpdatableView Show(IModel? model)
    {
        Initialize();
        var view = ViewOf(Pool.Provide())!;
        view.UpdateView(model);
        return view;
    }

    /// <summary>Frees the first view of this very model, whether or not it is in use. No model counts as freed.</summary>
    public virtual bool FreeView(IModel? model)
    {
        if (model is null)
            return true;
        Initialize();
        var view = Pool.pooledElements.Select(element => ViewOf(element.SceneObject)).FirstOrDefault(view => view?.BaseModel == model);
        return view is not null && FreeView(view);
    }

    public virtual bool FreeView(IUpdatableView? view)
    {
        if (view is null)
            return true;
        Initialize();
        view.Clean();
        return Pool.Free(view.Object);
    }

    public void FreeAll()
    {
        Initialize();
        foreach (var view in UsedObjects().Select(ViewOf).OfType<IUpdatableView>().ToArray())
            FreeView(view);
    }

    /// <summary>The first copy in use that is the wanted one.</summary>
    public SceneObject? Find(Predicate<SceneObject> predicate)
    {
        Initialize();
        return UsedObjects().FirstOrDefault(used => predicate(used));
    }

    /// <summary>The first view in use whose model is the wanted one.</summary>
    public TView? Find<T, TView>(Predicate<T> criteria)
        where T : class, IModel
        where TView : View<T>
    {
        Initialize();
        return UsedObjects().Select(used => used.Get<TView>()).FirstOrDefault(view => view?.Model is { } model && criteria(model));
    }

    IEnumerable<SceneObject> UsedObjects() => Pool.pooledElements
        .Where(element => element is { IsUsed: true, SceneObject.IsAlive: true })
        .Select(element => element.SceneObject);

    static IUpdatableView? ViewOf(SceneObject copy) => copy.Get<IUpdatableView>();
}
