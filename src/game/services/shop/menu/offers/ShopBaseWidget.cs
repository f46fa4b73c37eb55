using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Shop;

namespace Orvanta.Kinetra.UI;

/// <summary>Whether a product can be bought again and again.</summary>
public enum ePurchaseType { CONSUMABLE, NON_CONSUMABLE }

/// <summary>A card of the shop, which sells one product of the store. Kinds of products add what only they have to show.</summary>
public abstract class ShopBaseWidget : ComposedWidget, IPurchaseEventsListener
{
    protected ButtonBase buyButton = null!;
    protected Label priceLabel = null!;

    /// <summary>The gems that come with the product, on cards that show them.</summary>
    protected Row? gemsFigure;

    IShopBaseWidgetEventsListener? listener;
    string staticId = "";

    public string inAppStaticId { get => staticId; init => staticId = value; }

    public ePurchaseType purchaseType { get; init; }

    public virtual bool IsAvailable => purchaseType == ePurchaseType.CONSUMABLE || ShopService.IsAvailableInApp(inAppStaticId);

    protected KinetraInAppStaticModel? InApp => Design.inApps.GetValueOrDefault(inAppStaticId);

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(buyButton, OnBuyButtonClicked)];

    [Inject]
    protected KinetraGameStaticModel Design { get; private set; } = null!;

    [Inject]
    IShopService ShopService { get; set; } = null!;

    [Inject]
    PseudoPriceConversionService PriceConversion { get; set; } = null!;

    public static string PictureOf(string inAppId) => "product_" + inAppId.ToLowerInvariant();

    public void SetListener(IShopBaseWidgetEventsListener? listener) => this.listener = listener;

    /// <summary>For cards that are reused; it takes effect when the card is next initialized.</summary>
    public void SetInAppStaticId(string inAppId) => staticId = inAppId;

    public virtual void Refresh() => Object.IsActive = buyButton.Interactable = IsAvailable;

    public virtual void OnPurchaseSuccess() { }

    public virtual void OnPurchaseCancel() { }

    public virtual void OnPurchaseError() { }

    protected virtual void OnBuyButtonClicked() => listener?.OnPurchaseInApp(new PurchaseData(inAppStaticId, "Shop", this));

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        if (ShopService.FindNativeInApp(inAppStaticId) is not { } product)
            return;

        priceLabel.Text = PriceConversion.TryConvertToRealPrice(product.price);
        if (gemsFigure is null || InApp is not { } inApp)
            return;

        var gems = PurchasesUtils.GetGemsReward(inApp);
        gemsFigure.As(out Label gemsLabel).IsActive = gems >= 1;
        gemsLabel.Text = gems.ToString("N0", GameLanguage.Numbers);
    }
}

/// <summary>Sells what the player has chosen from the shop's cards.</summary>
public interface IShopBaseWidgetEventsListener
{
    void OnPurchaseInApp(PurchaseData inAppData);
}
