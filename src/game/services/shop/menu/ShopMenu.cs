/*
 * Runs the shop's page: its offers, its scrolling and the tabs that follow it. Initialization
 * collects the cards and makes the menu their listener, and purchases pass through to the injected
 * Listener. PreShow refreshes the offers and starts at the top; PostShow carries out a jump that
 * was asked for while the shop was hidden. From then on each tick compares the scroll position
 * with markedPosition, and picks a new tab only when the player has moved the page.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;

namespace Orvanta.Kinetra.UI;

/// <summary>Everything that is for sale, in one long page. It hands the player's wishes to its listener.</summary>
public sealed partial class ShopMenu : KinetraMenu, IShopBaseWidgetEventsListener, IShopInGameBaseWidgetEventsListener
{
    const float ScrollDuration = .2f;

    readonly ShopManagerSection managerSection = new();

    ScrollView scrollView = null!;
    Label noteLabel = null!;
    List<ShopBaseWidget> shopBaseElements = [];
    List<ShopInGameBaseWidget> inGameElements = [];
    /// <summary>
    /// Holds one jump only: a later request to the hidden shop replaces an earlier one.
    /// </summary>
    JumpTab? pendingTarget;
    Sequence? scrolling;

    /// <summary>The position for which the lit tab was chosen.</summary>
    float markedPosition;

    bool isResized;

    public override bool ShowHeader => true;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        from tab in Tabs select (tab.Button, (Action)(() => ScrollToTarget(tab, instant: false)));

    protected override IEnumerable<IWidget> Widgets => [packsSection, managerSection, .. builders, gachaSection, .. gemPacks];

    /// <summary>
    /// In the order of the page. When two sections are equally near, the earlier tab is lit.
    /// </summary>
    JumpTab[] Tabs => [packsTab, managersTab, buildersTab, gachasTab, gemsTab];

    [Inject]
    IShopMenuEventsListener Listener { get; set; } = null!;

    /// <summary>A target that is higher than the view is shown from its top.</summary>
    public static Sequence ScrollToCenter(ScrollView view, UIObject target, float duration)
    {
        // Centring a target of 1200 in a view of 800 would cut off 200 at its top. The excess is
        // 400, and half of it moves the view up to the target's top edge. A target that fits has
        // no excess and stays centred.
        var excess = Math.Max(0, target.Rect.Height - ((UIObject)view.Object).Rect.Height);
        var end = view.PositionCenteredOn(target);
        end.Y = Math.Min(1, end.Y + view.NormalizeScrollDistance(1, excess / 2));
        return view.Engine.Tweens.Sequence()
            .Append(Tween.To(() => view.NormalizedPosition, position => view.NormalizedPosition = position, end, duration, Ease.OutBack()));
    }

    public void Refresh()
    {
        foreach (var offer in shopBaseElements)
            offer.Refresh();
        foreach (var offer in inGameElements)
            offer.Refresh();
        managerSection.Refresh();
        // Without offers the section disappears together with its tab, and ScrollToTarget ignores
        // it.
        managersTab.IsActive = managersTab.Target.IsActive = managerSection.HasOffers;
        // Hidden or returning cards change the page's length, so the layout has to be current
        // before anything measures or scrolls it.
        Engine.Interface.UpdateLayouts();
    }

    public void FocusOnPacks() => ScrollToTarget(packsTab, instant: false);

    public void FocusOnManagers() => ScrollToTarget(managersTab, instant: false);

    public void FocusOnBuilders() => ScrollToTarget(buildersTab, instant: false);

    public void FocusOnGachas() => ScrollToTarget(gachasTab, instant: false);

    public void FocusOnGems() => ScrollToTarget(gemsTab, instant: false);

    /// <summary>The tab stays lit until the player scrolls, also where its section can't reach the middle.</summary>
    /// <param name="instant">Otherwise a hidden shop scrolls after it is next shown.</param>
    public void ScrollToTarget(JumpTab target, bool instant)
    {
        if (!instant && !IsVisible)
        {
            pendingTarget = target;
            return;
        }

        // A pending jump is checked here too, after PreShow has refreshed which sections have
        // offers.
        if (!target.IsActive)
            return;

        scrolling?.Kill();
        scrollView.StopMoving();
        // Lit at once rather than on arrival; the tick leaves the tabs alone while the scroll
        // runs.
        Select(target);
        scrolling = ScrollToCenter(scrollView, target.Target, ScrollDuration)
            .OnComplete(() => markedPosition = scrollView.NormalizedPosition.Y);
        if (instant)
            scrolling.Complete();
    }

    /// <summary>
    /// The data names the card as its own listener, so the outcome needn't come back through the
    /// menu.
    /// </summary>
    public void OnPurchaseInApp(PurchaseData inAppData) => Listener.OnPurchaseInApp(inAppData);

    public void OnPurchaseInGame(PurchaseData purchaseData) => Listener.OnPurchaseInGame(purchaseData);

    protected override void OnEnable() => Engine.Screen.Resized += NoteResize;

    protected override void OnDisable() => Engine.Screen.Resized -= NoteResize;

    protected override void InitializeInternal()
    {
        // Inactive cards count as well: an offer that is hidden now may come back with a later
        // Refresh.
        shopBaseElements = Object.GetAllInChildren<ShopBaseWidget>(includeInactive: true);
        inGameElements = Object.GetAllInChildren<ShopInGameBaseWidget>(includeInactive: true);
        base.InitializeInternal();
        managerSection.SetListener(this);
        shopBaseElements.ForEach(offer => offer.SetListener(this));
        inGameElements.ForEach(offer => offer.SetListener(this));
    }

    protected override void PreShow()
    {
        base.PreShow();
        gachaSection.HideInfoPanels();
        Refresh();
        RefreshNote();
        // Stops leftover motion first, which could carry the page away from the top, where Y is 1.
        scrollView.StopMoving();
        scrollView.NormalizedPosition = scrollView.NormalizedPosition with { Y = 1 };
        RefreshButtonsSelector(1);
    }

    protected override void PostShow()
    {
        // Waits until the shop is visible, because ScrollToTarget would only store the target
        // again before that.
        if (pendingTarget is { } target)
            ScrollToTarget(target, instant: false);
        pendingTarget = null;
    }

    protected override void PostHide()
    {
        base.PostHide();
        managerSection.Despawn();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // Repeated on each tick, since a pending purchase may arrive while the shop is open.
        RefreshNote();
        if (isResized)
            StayAtSection();
        // Skipped during a jump, or the tabs of all sections on the way would light up in turn.
        if (scrolling is not { IsActive: true } && scrollView.NormalizedPosition.Y != markedPosition)
            RefreshButtonsSelector(scrollView.NormalizedPosition.Y);
    }

    /// <summary>
    /// Only sets a flag, so that several changes of size between two ticks cost one new layout.
    /// </summary>
    void NoteResize() => isResized = true;

    /// <summary>In a window of another shape the page has another length, and may have left the view altogether.</summary>
    void StayAtSection()
    {
        isResized = false;
        Engine.Interface.UpdateLayouts();
        // Returns to the top so that the page is in view before the target's place is measured.
        // The lit tab survives this, because only the tick or a jump picks another. With no tab
        // lit, the page stays at the top.
        scrollView.NormalizedPosition = scrollView.NormalizedPosition with { Y = 1 };
        if (Array.Find(Tabs, tab => tab.Selector.IsActive) is { } lit)
            ScrollToTarget(lit, instant: true);
    }

    void RefreshNote() => noteLabel.Text = Engine.Texts.Get(Listener.HasPendingPurchase ? "UI_SHOP_PENDING" : "UI_SHOP_NO_CHARGE");

    /// <summary>Lights the tab of the section nearest to a line that moves down the view as the page scrolls.</summary>
    void RefreshButtonsSelector(float position)
    {
        var view = (UIObject)scrollView.Object;
        var bounds = view.TransformBoundsTo(view);
        var line = float.Lerp(bounds.Top, bounds.Bottom, position);
        // If no tab is active, MinBy gives null and Select turns all of them off.
        Select(Tabs.Where(tab => tab.IsActive).MinBy(DistanceFromLine));
        markedPosition = position;

        float DistanceFromLine(JumpTab tab)
        {
            var section = tab.Target.TransformBoundsTo(view);
            // Zero while the line is inside the section, otherwise the gap to its nearer edge: for
            // a section from 100 to 400, a line at 450 is 50 away.
            return Math.Abs(line - Math.Clamp(line, section.Top, section.Bottom));
        }
    }

    void Select(JumpTab? chosen)
    {
        foreach (var tab in Tabs)
            tab.Selector.IsActive = tab == chosen;
    }
}

/// <summary>Carries out what the player decides in the <see cref="ShopMenu"/>.</summary>
public interface IShopMenuEventsListener
{
    /// <summary>Something was bought that hasn't arrived yet.</summary>
    bool HasPendingPurchase { get; }

    void OnPurchaseInApp(PurchaseData data);

    void OnPurchaseInGame(PurchaseData purchaseData);
}
