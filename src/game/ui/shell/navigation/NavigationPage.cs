using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>One of several pages that share a place on a menu: it fades in and out, and can be used only while it shows.</summary>
public abstract class NavigationPage : Component, IWidget
{
    Sequence? sequence;
    Parts parts = Parts.None;

    public float showDuration { get; init; } = .2f;

    public float hideDuration { get; init; } = .01f;

    protected CanvasGroup canvasGroup { get; private set; } = null!;

    /// <summary>What the page's buttons do.</summary>
    protected virtual IEnumerable<(ButtonBase Button, Action Clicked)> Buttons => [];

    /// <summary>Pieces of the page that live as long as it does.</summary>
    protected virtual IEnumerable<IWidget> Widgets => [];

    public void Initialize()
    {
        canvasGroup = Get<CanvasGroup>() ?? throw new InvalidOperationException($"The page {Object.Name} has no canvas group.");
        canvasGroup.Alpha = 0;
        canvasGroup.Interactable = false;
        Object.IsActive = false;
        parts = new Parts(Buttons, Widgets);
        parts.Initialize();
        InitializeInternal();
    }

    public void Dispose()
    {
        parts.Dispose();
        DisposeInternal();
    }

    public void SubscribeToEvents()
    {
        parts.SubscribeToEvents();
        SubscribeToEventsInternal();
    }

    public void UnSubscribeToEvents()
    {
        parts.UnSubscribeToEvents();
        UnSubscribeToEventsInternal();
    }

    public abstract void Tick(float deltaTime);

    public abstract void Refresh();

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    protected virtual void SubscribeToEventsInternal() { }

    protected virtual void UnSubscribeToEventsInternal() { }

    /// <summary>Ends whatever the page was doing, and begins a new movement.</summary>
    protected Sequence BeginSequence()
    {
        sequence?.Complete();
        return sequence = Engine.Tweens.Sequence();
    }
}
