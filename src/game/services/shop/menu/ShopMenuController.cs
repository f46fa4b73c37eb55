/*
 * Passes purchase requests from the shop's cards to the purchases service and sends each outcome
 * back to the card through the listener in its PurchaseData. Success refreshes the menu before the
 * card hears of it, while failure and cancellation both put up the error popup first. The methods
 * that open the shop at a section wait until the menu has been shown before they move its focus.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Modules.Shop;

namespace Orvanta.Kinetra.UI;

/// <summary>Opens the shop, runs its purchases, and tells the card that was clicked how they ended.</summary>
public sealed class ShopMenuController(PurchasesService purchases, IKinetraHeaderWidget header, UnsavedStudioWarning warning)
    : MenuController<ShopMenu>, IShopMenuController, IShopMenuEventsListener
{
    public bool HasPendingPurchase => purchases.HasPendingPurchase;

    public void Show() => ShowMenu();

    /// <summary>The header's button may lie above menus that nothing must cover, since they close only while they are on top.</summary>
    public void ShowAndGoToGems()
    {
        if (uiSystem.TopMostMenu is not (LoadingPopup or GachaOpeningMenu))
            ShowMenu().OnComplete(menu.FocusOnGems);
    }

    public void ShowAndGoToManagers(Action onClosed)
    {
        menu.onHide += OnHidden;
        ShowMenu().OnComplete(menu.FocusOnManagers);

        void OnHidden(Menu _)
        {
            // Unsubscribing before the callback makes onClosed run once for this opening, even if
            // the callback opens the shop again.
            menu.onHide -= OnHidden;
            onClosed();
        }
    }

    public void FocusOnGachas() => menu.FocusOnGachas();

    public void OnPurchaseInApp(PurchaseData data) =>
        purchases.PurchaseInApp(data, () => OnSuccess(data), () => OnFailure(data), () => OnCancel(data));

    public void OnPurchaseInGame(PurchaseData purchaseData)
    {
        purchases.PurchaseInGame(purchaseData, OnPaid, () => OnFailure(purchaseData), () => OnCancel(purchaseData));

        void OnPaid()
        {
            // The gems are spent by now, and the card's reaction may open another menu, so the
            // header is refreshed first.
            header.RefreshGems();
            OnSuccess(purchaseData);
        }
    }

    public void ShowErrorPopup() => warning.ShowPurchaseError();

    void OnSuccess(PurchaseData data)
    {
        menu.Refresh();
        data.eventsListener?.OnPurchaseSuccess();
    }

    void OnFailure(PurchaseData data)
    {
        ShowErrorPopup();
        data.eventsListener?.OnPurchaseError();
    }

    void OnCancel(PurchaseData data)
    {
        ShowErrorPopup();
        data.eventsListener?.OnPurchaseCancel();
    }
}
