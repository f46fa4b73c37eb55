/*
 * Connects untyped callers, which know only the interfaces, with typed subclasses that supply,
 * find and free the views.
 */
using System.Numerics;

namespace Orvanta.Core;

/// <summary>Base of the controllers for one kind of model and its kind of view.</summary>
public abstract class Controller<T, TView> : Component, IController, IInitializable, IDisposable
    where T : class, IModel
    where TView : View<T>
{
    /// <summary>
    /// A model of another type becomes null here and is passed on as null, so overrides must cope
    /// with that; both FreeView forwarders do the same.
    /// </summary>
    IUpdatableView IController.Show(IModel? model) => Show(model as T);

    bool IController.FreeView(IModel? model) => FreeView(model as T);

    bool IController.FreeView(IUpdatableView? view) => FreeView(view as TView);

    public abstract void Initialize();

    public abstract void Dispose();

    public virtual TView Show(T? model)
    {
        var view = ProvideView();
        view.UpdateView(model);
        return view;
    }

    /// <summary>Shows a model at the very place of a parent, upright in the world.</summary>
    public TView Show(T? model, SceneObject parent)
    {
        var view = Show(model);
        view.Object.SetParent(parent);
        // Set after the parent, because position and scale are relative to it. Rotation is in
        // world space: under a parent turned by 90 degrees the view stays upright, but it still
        // takes on the parent's scale.
        view.Transform.LocalPosition = Vector3.Zero;
        view.Transform.Rotation = Quaternion.Identity;
        view.Transform.LocalScale = Vector3.One;
        return view;
    }

    public abstract TView? Find(Predicate<T> criteria);

    public abstract bool FreeView(T? model);

    public abstract bool FreeView(TView? view);

    protected abstract TView ProvideView();

    protected virtual void OnViewDestroyed(View<T> view) => UnregisterView((TView)view);

    /// <summary>
    /// Pair it with UnregisterView, or the view keeps a reference to this controller through the
    /// event.
    /// </summary>
    protected virtual void RegisterView(TView view) => view.ViewDestroyed += OnViewDestroyed;

    protected virtual void UnregisterView(TView view) => view.ViewDestroyed -= OnViewDestroyed;
}
