namespace Orvanta.Core;

/// <summary>Leads a menu, whichever it is.</summary>
public interface IMenuController
{
    Menu menu { get; }

    void Initialize();

    void Dispose();
}

/// <summary>Leads one menu: opens and closes it, and listens to the studio for as long as it is open.</summary>
public abstract class MenuController<T> : IMenuController where T : Menu
{
    bool isSubscribedToEvents;

    [Inject]
    public T menu { get; private set; } = null!;

    Menu IMenuController.menu => menu;

    [Inject]
    protected UISystem uiSystem { get; private set; } = null!;

    public void Initialize()
    {
        menu.Initialize();
        InitializeInternal();
    }

    public void Dispose()
    {
        DisposeInternal();
        menu.Dispose();
    }

    public void SubscribeToEvents()
    {
        UnSubscribeToEvents();
        SubscribeToEventsInternal();
        isSubscribedToEvents = true;
    }

    public void UnSubscribeToEvents()
    {
        if (!isSubscribedToEvents)
            return;
        UnSubscribeToEventsInternal();
        isSubscribedToEvents = false;
    }

    /// <summary>Opens the menu on top of all others. Even when the stack refuses it, the controller listens from now on.</summary>
    public Sequence ShowMenu()
    {
        PreShow();
        SubscribeToEvents();
        return menu.Engine.Tweens.Sequence().Append(uiSystem.ShowMenu(menu)).Append(PostShow).SetTarget(uiSystem);
    }

    /// <summary>Closes the menu, which has to be the topmost.</summary>
    public Sequence HideMenu()
    {
        PreHide();
        UnSubscribeToEvents();
        return menu.Engine.Tweens.Sequence().Append(uiSystem.HideMenu(menu)).Append(PostHide).SetTarget(uiSystem);
    }

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    protected virtual void SubscribeToEventsInternal() { }

    protected virtual void UnSubscribeToEventsInternal() { }

    protected virtual void PreShow() { }

    protected virtual void PostShow() { }

    protected virtual void PreHide() { }

    protected virtual void PostHide() { }
}
