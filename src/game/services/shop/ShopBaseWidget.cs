/*
 * Connects a card of the shop with the product it sells. A derived class has to set buyButton and
 * priceLabel before initialization, which fills in the price. Refresh hides what isn't on sale. A
 * click sends the listener the product together with the card itself, which is to hear how the
 * purchase ends.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;

namespace Orvanta.Kinetra.UI;

/// <summary>A card of the shop, which sells one product. Kinds of products add what only they have to show.</summary>
public abstract class ShopBaseWidget : ComposedWidget, IPurchaseEventsListener
{
    protected ButtonBase buyButton = null!;
    protected Label priceLabel = null!;

    IShopBaseWidgetEventsListener? listener;

    public required string inAppStaticId { get; init; }

    public ePurchaseType purchaseType { get; init; }

    /// <summary>
    /// CONSUMABLE is the enum's first member and so the default: a card that names no type is on
    /// sale without asking the shop.
    /// </summary>
    public virtual bool IsAvailable => purchaseType == ePurchaseType.CONSUMABLE || ShopService.IsAvailableInApp(inAppStaticId);

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(buyButton, OnBuyButtonClicked)];

    [Inject]
    IShopService ShopService { get; set; } = null!;

    public void SetListener(IShopBaseWidgetEventsListener listener) => this.listener = listener;

    public virtual void Refresh() => Object.IsActive = buyButton.Interactable = IsAvailable;

    public virtual void OnPurchaseSuccess() { }

    public virtual void OnPurchaseCancel() { }

    public virtual void OnPurchaseError() { }

    /// <summary>
    /// A click before SetListener does nothing.
    /// </summary>
    protected virtual void OnBuyButtonClicked() => listener?.OnPurchaseInApp(new PurchaseData(inAppStaticId, "Shop", this));

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Without a price the label keeps the text it has.
        if (ShopService.FindPrice(inAppStaticId) is { } price)
            priceLabel.Text = price;
    }
}

/// <summary>Sells what the player has chosen from the shop's cards.</summary>
public interface IShopBaseWidgetEventsListener
{
    void OnPurchaseInApp(PurchaseData inAppData);
}
