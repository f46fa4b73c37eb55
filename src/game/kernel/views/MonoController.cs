using System.Numerics;

namespace Orvanta.Core;

/// <summary>Shows one model at a time in a single view, which it makes from a template when it is first needed.</summary>
public abstract class MonoController<T, TView> : Controller<T, TView>
    where T : class, IModel
    where TView : View<T>
{
    public Template? ViewPrefab { get; init; }

    public SceneObject? ViewParent { get; init; }

    /// <summary>A view that the scene has already.</summary>
    public TView? InitialView { get; init; }

    public TView? View { get; private set; }

    /// <summary>Where the view waits while it shows nothing.</summary>
    public Vector3 pooledPosition { get; init; }

    public override void Initialize() => View = InitialView ?? View;

    public override void Dispose()
    {
        View?.Object.Destroy();
        View = null;
    }

    public override TView Show(T? model) => View = base.Show(model);

    public override TView? Find(Predicate<T> criteria) => View;

    /// <summary>Frees the view when it shows this very model.</summary>
    public override bool FreeView(T? model) => View is { } view && view.Model == model && FreeView(view);

    public override bool FreeView(TView? view)
    {
        if (view is null)
            return true;
        view.Clean();
        view.Object.SetParent(null);
        view.Object.IsActive = false;
        view.Transform.Position = pooledPosition;
        return true;
    }

    public bool FreeView() => FreeView(View);

    protected override TView ProvideView()
    {
        if (View is not { IsAlive: true })
        {
            View = ViewPrefab!.Create(ViewParent ?? Object).Get<TView>()!;
            View.Transform.Position = pooledPosition;
        }
        if (ViewParent is not null)
            View.Object.SetParent(ViewParent);
        return View;
    }
}
