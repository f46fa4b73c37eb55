/*
 * Gives cards that are paid for with gems their price and their path to a purchase. The product id
 * selects the entry in the design, whose amount is put on the button at initialization. A click
 * sends the id to the listener together with the card itself, so that the outcome can come back
 * through the OnPurchase methods.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.UI;

/// <summary>A card that sells one product for gems.</summary>
public abstract class ShopInGameBaseWidget : ComposedWidget, IPurchaseEventsListener
{
    protected BuyButton buyButton = null!;

    IShopInGameBaseWidgetEventsListener? listener;

    /// <summary>
    /// Has to be set before initialization, which looks up the product by it; a later change
    /// doesn't alter the price on the button until the card is initialized again.
    /// </summary>
    public string inGameStaticId { get; set; } = "";

    protected KinetraInGameStaticModel InGame => Design.inGames[inGameStaticId];

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(buyButton, OnBuyClicked)];

    [Inject]
    protected KinetraGameStaticModel Design { get; private set; } = null!;

    public void SetListener(IShopInGameBaseWidgetEventsListener listener) => this.listener = listener;

    public virtual void Refresh() => buyButton.Refresh();

    public virtual void OnPurchaseSuccess() { }

    public virtual void OnPurchaseCancel() { }

    public virtual void OnPurchaseError() { }

    /// <summary>
    /// Without a listener the click does nothing.
    /// </summary>
    protected virtual void OnBuyClicked() => listener?.OnPurchaseInGame(new PurchaseData(inGameStaticId, "InGame", this));

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        buyButton.SetCurrency(BuyButton.eCurrencyType.GEMS);
        buyButton.SetValue(InGame.amount);
        buyButton.SetInteractable(true);
    }
}

/// <summary>Sells what the player has chosen to pay for with gems.</summary>
public interface IShopInGameBaseWidgetEventsListener
{
    void OnPurchaseInGame(PurchaseData purchaseData);
}
