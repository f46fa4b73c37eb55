using Orvanta.Core;
using Orvanta.Core.Audio;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The base of every menu and popup of the studio. It comes and goes with a sound and a fade, or with the
/// <see cref="MenuAnimation"/> that stands beside it.
/// </summary>
public abstract class KinetraMenu : Menu
{
    const string APPEAR_SOUND = "ui_open_popup";
    const string DISAPPEAR_SOUND = "ui_close_popup";
    const float FadeDuration = .2f;

    /// <summary>A click beside the menu closes it, if there is such a button.</summary>
    protected Button? backgroundCloseButton;

    MenuAnimation? menuAnimation;
    Sequence? sequence;
    Parts parts = Parts.None;

    /// <summary>The menu covers the whole city, which need not be drawn then.</summary>
    public virtual bool HideCamera => false;

    /// <summary>What the studio owns stays visible above the menu.</summary>
    public virtual bool ShowHeader => false;

    /// <summary>The menu comes and goes without a sound.</summary>
    protected virtual bool IsSilent => false;

    /// <summary>What the menu's buttons do. They can be pressed while the player works with the menu.</summary>
    protected virtual IEnumerable<(ButtonBase Button, Action Clicked)> Buttons => [];

    /// <summary>Pieces of the menu that live as long as it does.</summary>
    protected virtual IEnumerable<IWidget> Widgets => [];

    [Inject]
    protected KinetraUISystem uiSystem { get; private set; } = null!;

    [Inject]
    protected ISoundService soundService { get; private set; } = null!;

    Sheet? Paper => Object.Children.OfType<Sheet>().FirstOrDefault();

    /// <summary>Everything that the player sees of the menu, with the menu itself on top.</summary>
    public abstract UIObject Build();

    /// <summary>The player has paid with gems while this was the topmost menu.</summary>
    public virtual void OnGemsSpendSuccess() { }

    protected override void InitializeInternal()
    {
        (menuAnimation, parts) = (Get<MenuAnimation>(), new Parts(Buttons, Widgets));
        menuAnimation?.Initialize();
        parts.Initialize();
    }

    protected override void DisposeInternal()
    {
        menuAnimation?.Dispose();
        parts.Dispose();
    }

    protected override void SubscribeToEventsInternal()
    {
        backgroundCloseButton?.Clicked += OnCloseButtonClicked;
        parts.SubscribeToEvents();
    }

    protected override void UnSubscribeToEventsInternal()
    {
        backgroundCloseButton?.Clicked -= OnCloseButtonClicked;
        parts.UnSubscribeToEvents();
    }

    protected override void TickInternal(float deltaTime) => parts.Tick(deltaTime);

    protected override Sequence ShowInternal()
    {
        BeginTransition(APPEAR_SOUND);
        return sequence = Exchange(menuAnimation?.Show() ?? CanvasGroup.FadeIn(FadeDuration), uiSystem.NextMenuInStack, uncovers: false);
    }

    protected override Sequence HideInternal()
    {
        BeginTransition(DISAPPEAR_SOUND);
        return sequence = Exchange(menuAnimation?.Hide() ?? CanvasGroup.FadeOut(FadeDuration), uiSystem.CurrentMenu, uncovers: true);
    }

    protected override void ShowInstantlyInternal()
    {
        Object.IsActive = true;
        CanvasGroup.Alpha = 1;
    }

    protected override void HideInstantlyInternal()
    {
        Object.IsActive = false;
        CanvasGroup.Alpha = 0;
    }

    protected override void PreShow() => LiftHeader();

    protected override void GainFocusInternal() => LiftHeader();

    protected override void PostHide()
    {
        if (ShowHeader)
            uiSystem.Header.ResetSortingLayer();
        uiSystem.MainMenu.RefreshQuestNotification();
    }

    void BeginTransition(string sound)
    {
        if (!IsSilent)
            soundService.PlaySound(sound);
        sequence?.Complete();
    }

    /// <summary>
    /// Only the uppermost menu dims the city, or it would get too dark; the one below does so before and after. Its sheet is hidden
    /// meanwhile, unless a mere popup lies on it.
    /// </summary>
    Sequence Exchange(Sequence movement, Menu? below, bool uncovers)
    {
        var exchange = Engine.Tweens.Sequence().Append(movement);
        if (below is not KinetraMenu covered)
            return exchange;
        if (covered.menuAnimation is { } animation)
            exchange.Join(animation.Dim(uncovers));
        if (Paper is not (null or Popup) && covered.Paper?.Get<CanvasGroup>() is { } sheet)
            exchange.Join(Tween.To(() => sheet.Alpha, alpha => sheet.Alpha = alpha, uncovers ? 1f : 0, FadeDuration));
        return exchange;
    }

    void LiftHeader()
    {
        if (ShowHeader)
            uiSystem.Header.ChangeSortingOrder(SortingOrder + 1);
    }
}
