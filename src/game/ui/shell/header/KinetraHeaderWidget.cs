/*
 * Shows the studio's money, gems, idea points, fame, balance and builders, reading each from its
 * service when a refresh method is called. Nothing here polls, so whoever changes an amount must
 * ask for the refresh. The widgets come from Build in the layout part, which has to run first.
 * KinetraUISystem initializes and ticks the header, fades it as menus open and close, and changes
 * its sorting order.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Wages;

namespace Orvanta.Kinetra.UI;

/// <inheritdoc cref="IKinetraHeaderWidget"/>
/// <remarks>It lies below all menus, unless one of them lifts it above itself.</remarks>
public sealed partial class KinetraHeaderWidget : ComposedWidget, IKinetraHeaderWidget
{
    const int DEFAULT_ORDER_IN_LAYER = 99;
    const float FADE_ANIMATION_TIME = .2f;

    /// <summary>
    /// Made with the object rather than in Build, which places it and takes its widget out as
    /// economyBalanceWidget.
    /// </summary>
    readonly GainChip balanceChip = new("Balance", "coin");

    Canvas canvas = null!;
    CanvasGroup canvasGroup = null!;
    CurrencyWidget moneyCurrencyWidget = null!;
    CurrencyWidget gemsCurrencyWidget = null!;
    CurrencyWidget ideaPointsCurrencyWidget = null!;
    ReputationWidget reputationWidget = null!;
    CurrencyWidget economyBalanceWidget = null!;

    /// <summary>
    /// The fade started last, kept so that the next one can kill it. Null until the first Show or
    /// Hide.
    /// </summary>
    Sequence? sequence;

    public BuildersHeaderWidget BuildersWidget { get; private set; } = null!;

    /// <summary>Where flying rewards arrive.</summary>
    public Transform MoneyCounter => moneyCurrencyWidget.icon.Transform;

    /// <inheritdoc cref="MoneyCounter"/>
    public Transform GemsCounter => gemsCurrencyWidget.icon.Transform;

    /// <inheritdoc cref="MoneyCounter"/>
    public Transform IdeaPointsCounter => ideaPointsCurrencyWidget.icon.Transform;

    /// <summary>
    /// True as well when no menu is open or the uppermost one isn't a KinetraMenu, because the
    /// pattern then doesn't match.
    /// </summary>
    public bool IsInSight => Menus.TopMostMenu is not KinetraMenu { ShowHeader: false };

    /// <summary>
    /// Reads fields that Build fills, so it yields nulls before then.
    /// </summary>
    protected override IEnumerable<IWidget> Widgets =>
        [moneyCurrencyWidget, gemsCurrencyWidget, ideaPointsCurrencyWidget, reputationWidget, economyBalanceWidget];

    [Inject]
    UISystem Menus { get; set; } = null!;

    [Inject]
    ICurrencyService CurrencyService { get; set; } = null!;

    [Inject]
    IReputationService ReputationService { get; set; } = null!;

    [Inject]
    WagesSettings Wages { get; set; } = null!;

    [Inject]
    IEconomyBalanceService EconomyBalanceService { get; set; } = null!;

    [Inject]
    IShopMenuController ShopMenu { get; set; } = null!;

    /// <summary>
    /// Brings everything up to date at once. The amounts count towards their new values, while the
    /// builders' text changes immediately.
    /// </summary>
    public void Refresh()
    {
        moneyCurrencyWidget.SetAmount(CurrencyService.MoneyAmount);
        RefreshGems();
        ideaPointsCurrencyWidget.SetAmount(CurrencyService.IdeaPointsAmount);
        reputationWidget.SetAmount(ReputationService.Amount);
        RefreshEconomyBalance();
        RefreshBuilders();
    }

    public void RefreshEconomyBalance() => economyBalanceWidget.SetAmount(EconomyBalanceService.BalanceValue);

    public void RefreshGems() => gemsCurrencyWidget.SetAmount(CurrencyService.GemsAmount);

    public void RefreshBuilders() => BuildersWidget.Refresh();

    public void ChangeSortingOrder(int orderLayer) => canvas.Order = orderLayer;

    /// <summary>
    /// Undoes ChangeSortingOrder, which otherwise stays in force after the menu that caused it has
    /// closed.
    /// </summary>
    public void ResetSortingLayer() => canvas.Order = DEFAULT_ORDER_IN_LAYER;

    public void Show() => Fade(canvasGroup.FadeIn(FADE_ANIMATION_TIME));

    public void Hide() => Fade(canvasGroup.FadeOut(FADE_ANIMATION_TIME));

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Only money and gems get their sprite here; idea points and balance keep the icons they
        // were built with.
        moneyCurrencyWidget.SetCurrency(eCurrencyType.MONEY);
        gemsCurrencyWidget.SetCurrency(eCurrencyType.GEMS);
        // The balance is an amount per wages tick, so its unit is a slash and the length of that
        // tick, written in units from seconds to hours.
        balanceChip.Unit.Text = "/" + Wages.wagesTickTime.ToShortReadableTime(IntExtensions.AllUnits, TIME_UNIT.SECOND, TIME_UNIT.HOUR);
    }

    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        // Paired with the removal below; a subscription left behind would open the shop twice on
        // one tap after the next subscribing.
        gemsCurrencyWidget.onButtonClicked += OnGemsButtonClicked;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        gemsCurrencyWidget.onButtonClicked -= OnGemsButtonClicked;
    }

    /// <summary>A fade that still runs stops where it is; else its end would undo the new one.</summary>
    void Fade(Sequence next)
    {
        sequence?.Kill();
        sequence = next;
    }

    void OnGemsButtonClicked() => ShopMenu.ShowAndGoToGems();
}
