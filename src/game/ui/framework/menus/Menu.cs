namespace Orvanta.Core;

/// <summary>
/// A screen or popup of the studio: it comes and goes with an animation, and knows whether the player sees it and works with it.
/// A <see cref="MenuController{T}"/> leads it, the <see cref="UISystem"/> stacks it.
/// </summary>
public abstract class Menu : Component, IDisposable
{
    /// <summary>The button that closes the menu, if it has one; the back key clicks it.</summary>
    protected Button? closeButton;

    Canvas? canvas;

    /// <summary>A show has ended.</summary>
    public event Action<Menu>? onShow;

    /// <summary>A hide has ended.</summary>
    public event Action<Menu>? onHide;

    /// <summary>The menu asks to be closed.</summary>
    public event Action<Menu>? onCloseButtonClicked;

    public bool IsInitialized { get; private set; }

    public bool IsSubscribedToEvents { get; private set; }

    public bool IsVisible { get; private set; }

    /// <summary>It is just appearing or disappearing.</summary>
    public bool IsTransitioning { get; private set; }

    /// <summary>It is the menu that the player works with.</summary>
    public bool HasFocus { get; private set; }

    /// <summary>Seconds since the last show ended, counted while it is visible.</summary>
    public double VisibleElapsedTime { get; private set; }

    public int SortingOrder => canvas?.Order ?? 0;

    /// <summary>Fades the whole menu.</summary>
    protected CanvasGroup CanvasGroup { get; private set; } = null!;

    public void Initialize()
    {
        if (IsInitialized)
            return;
        canvas = Get<Canvas>();
        CanvasGroup = Get<CanvasGroup>() ?? throw new InvalidOperationException($"The menu {Object.Name} has no canvas group.");
        InitializeInternal();
        IsVisible = Object.IsActiveInHierarchy;
        IsInitialized = true;
    }

    public virtual void Dispose()
    {
        UnSubscribeToEvents();
        DisposeInternal();
        IsInitialized = false;
    }

    public void SubscribeToEvents()
    {
        UnSubscribeToEvents();
        closeButton?.Clicked += OnCloseButtonClicked;
        SubscribeToEventsInternal();
        IsSubscribedToEvents = true;
    }

    public void UnSubscribeToEvents()
    {
        if (!IsSubscribedToEvents)
            return;
        UnSubscribeToEventsInternal();
        closeButton?.Clicked -= OnCloseButtonClicked;
        IsSubscribedToEvents = false;
    }

    public void GainFocus()
    {
        HasFocus = true;
        SubscribeToEvents();
        GainFocusInternal();
    }

    public void LoseFocus()
    {
        HasFocus = false;
        UnSubscribeToEvents();
        LoseFocusInternal();
    }

    /// <summary>The way onto the screen. A menu that is there already, or on its way, only says so in the log.</summary>
    public Sequence Show()
    {
        if (IsTransitioning)
            return Refuse("is transitioning. Show operation ignored.");
        if (IsVisible)
            return Refuse("is already visible. Show operation ignored.");
        return Engine.Tweens.Sequence().Append(BeginShow).Append(ShowInternal()).Append(EndShow);
    }

    /// <summary>The way off the screen.</summary>
    public Sequence Hide()
    {
        if (IsTransitioning)
            return Refuse("is transitioning. Hide operation ignored.");
        if (!IsVisible)
            return Refuse("is already hidden. Hide operation ignored.");
        return Engine.Tweens.Sequence().Append(BeginHide).Append(HideInternal()).Append(EndHide);
    }

    public void ShowInstantly()
    {
        PreShow();
        (IsVisible, IsTransitioning) = (true, false);
        ShowInstantlyInternal();
        PostShow();
    }

    public void HideInstantly()
    {
        PreHide();
        (IsVisible, IsTransitioning) = (false, false);
        HideInstantlyInternal();
        PostHide();
    }

    public void Tick(float deltaTime)
    {
        if (!IsVisible)
            return;
        VisibleElapsedTime += deltaTime;
        TickInternal(deltaTime);
    }

    /// <summary>Lifts the menu to a place in the order of drawing; canvases in it keep their distance from it.</summary>
    public void ChangeSortOrder(string layerName, int order)
    {
        if (canvas is null)
            return;
        var inner = Object.GetAllInChildren<Canvas>(includeInactive: true).FindAll(each => each != canvas && each.OverridesSorting);
        var lift = order - canvas.Order;
        canvas.OverridesSorting = true;
        canvas.SortingLayer = layerName;
        canvas.Order = order;
        foreach (var each in inner)
            each.Order += lift;
    }

    public bool IsClosedBy(string? button) => closeButton is not null && closeButton.Object.Name == button;

    public virtual void OnAndroidBackButtonClicked()
    {
        if (closeButton is not null)
            closeButton.Click();
        else
            OnCloseButtonClicked();
    }

    public void OnCloseButtonClicked() => onCloseButtonClicked?.Invoke(this);

    public override string ToString() => Object.Name;

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    protected virtual void SubscribeToEventsInternal() { }

    protected virtual void UnSubscribeToEventsInternal() { }

    protected abstract Sequence ShowInternal();

    protected abstract Sequence HideInternal();

    protected abstract void ShowInstantlyInternal();

    protected abstract void HideInstantlyInternal();

    protected virtual void PreShow() { }

    protected virtual void PostShow() { }

    protected virtual void PreHide() { }

    protected virtual void PostHide() { }

    protected virtual void TickInternal(float deltaTime) { }

    protected virtual void GainFocusInternal() { }

    protected virtual void LoseFocusInternal() { }

    void BeginShow()
    {
        Engine.Log.Info($"#UI# Trying to show element {Object.Name}");
        PreShow();
        IsTransitioning = true;
        (CanvasGroup.Interactable, CanvasGroup.BlocksPointer) = (false, true);
    }

    void EndShow()
    {
        Engine.Log.Info($"#UI# Element {Object.Name} finished showing.");
        (IsVisible, IsTransitioning) = (true, false);
        CanvasGroup.Interactable = true;
        VisibleElapsedTime = 0;
        PostShow();
        onShow?.Invoke(this);
    }

    void BeginHide()
    {
        Engine.Log.Info($"#UI# Trying to hide element {Object.Name}");
        PreHide();
        IsTransitioning = true;
        CanvasGroup.Interactable = false;
    }

    void EndHide()
    {
        Engine.Log.Info($"#UI# Element {Object.Name} finished hidding.");
        (IsVisible, IsTransitioning) = (false, false);
        (CanvasGroup.Interactable, CanvasGroup.BlocksPointer) = (true, false);
        PostHide();
        onHide?.Invoke(this);
    }

    Sequence Refuse(string reason)
    {
        var name = Object.Name;
        return Engine.Tweens.Sequence().Append(() => Engine.Log.Warning($"#UI# Element {name} {reason}"));
    }
}
