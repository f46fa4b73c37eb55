namespace Orvanta.Core;

/// <summary>Takes its views from an <see cref="ObjectPool"/>, its own or the one on the same object.</summary>
public abstract class PooledController<T, TView> : Controller<T, TView>
    where T : class, IModel
    where TView : View<T>
{
    bool isInitialized;

    public ObjectPool? Pool { get; set; }

    ObjectPool ReadyPool
    {
        get
        {
            Initialize();
            return Pool!;
        }
    }

    public override void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        Pool ??= Get<ObjectPool>();
        Pool!.Initialize();
    }

    /// <summary>The pool and its copies stay.</summary>
    public override void Dispose() => isInitialized = false;

    public override TView? Find(Predicate<T> criteria) => ReadyPool.pooledElements
        .Where(element => element.IsUsed)
        .Select(element => element.SceneObject.Get<TView>())
        .FirstOrDefault(view => view?.Model is { } model && criteria(model));

    /// <summary>Frees the first view of this very model, whether or not it is in use. No model counts as freed.</summary>
    public override bool FreeView(T? model)
    {
        if (model is null)
            return true;
        var view = ReadyPool.pooledElements
            .Select(element => element.SceneObject.Get<TView>())
            .FirstOrDefault(view => view?.Model == model);
        return view is not null && FreeView(view);
    }

    public override bool FreeView(TView? view)
    {
        if (view is null)
            return true;
        view.Clean();
        return ReadyPool.Free(view.Object);
    }

    public void FreeAll() => ReadyPool.FreeAll();

    protected override TView ProvideView() => ReadyPool.Provide().Get<TView>()!;

    protected override void OnViewDestroyed(View<T> view)
    {
        base.OnViewDestroyed(view);
        ReadyPool.Unregister(view.Object);
    }
}
