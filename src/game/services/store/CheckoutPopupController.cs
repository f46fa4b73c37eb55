using Orvanta.Core;
using Orvanta.Core.InApp;

namespace Orvanta.Kinetra.UI;

/// <summary>Lends the <see cref="LocalStore"/> its payment screen for as long as the game's interface exists.</summary>
public sealed class CheckoutPopupController(LocalStore store) : MenuController<CheckoutPopup>, ICheckout, ICheckoutPopupEventsListener
{
    Action<StorePurchaseFailure?>? waiting;

    public void Ask(string inAppId, StoreProduct product, Action<StorePurchaseFailure?> answer)
    {
        waiting = answer;
        menu.SetData(inAppId, product);
        ShowMenu();
    }

    public void OnCancelButtonClicked() => Answer(StorePurchaseFailure.UserCancelled);

    public void OnConfirmButtonClicked() => Answer(null);

    protected override void InitializeInternal() => store.Checkout = this;

    protected override void DisposeInternal() => store.Checkout = null;

    /// <summary>Only once the popup has gone, since the loading popup below can't close before that.</summary>
    void Answer(StorePurchaseFailure? failure)
    {
        if (waiting is not { } answer || !menu.IsVisible)
            return;

        waiting = null;
        HideMenu().OnComplete(() => answer(failure));
    }
}
