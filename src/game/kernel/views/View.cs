/*
 * Holds the model that a view shows and drives its redraw. UpdateView activates the object, stores
 * the model and only then calls the subclass's Show, which can therefore read Model. Clean just
 * forgets the model, so hiding the object is the controller's job.
 */
namespace Orvanta.Core;

/// <summary>Base of everything that shows a model: a row, a card, an avatar.</summary>
public abstract class View<T> : Component, IUpdatableView, IUpdatableView<T> where T : class, IModel
{
    public event Action<View<T>>? ViewDestroyed;

    public T? Model { get; private set; }

    public virtual IModel? BaseModel
    {
        get => Model;
        set => Model = value as T;
    }

    /// <summary>
    /// A model that is not a T arrives as null.
    /// </summary>
    void IUpdatableView.UpdateView(IModel? model) => UpdateView(model as T);

    public virtual void UpdateView(T? model)
    {
        Object.IsActive = true;
        Model = model;
        Show(model);
    }

    public virtual void Clean() => Model = null;

    protected abstract void Show(T? model);

    protected override void OnDestroy() => ViewDestroyed?.Invoke(this);
}
