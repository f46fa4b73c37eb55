namespace Orvanta.Core.InApp;

/// <summary>Asks the player to confirm a purchase.</summary>
public interface ICheckout
{
    /// <param name="inAppId">The product's id in the design data.</param>
    /// <param name="answer">Called once: with null to buy, or with the reason not to.</param>
    void Ask(string inAppId, StoreProduct product, Action<StorePurchaseFailure?> answer);
}

/// <summary>The desktop's stand-in for a store. It lists the products of the design data, and never charges money.</summary>
public sealed class LocalStore(IGameStaticModel design, IPreferences preferences, Localization texts) : IStore
{
    const string Currency = "USD";

    readonly StoredList<StoreTransaction> pending = new(preferences, "PendingStorePurchases");

    IStoreListener? listener;

    /// <summary>Set by the scene that can show one; without it nothing can be bought.</summary>
    public ICheckout? Checkout { get; set; }

    public IReadOnlyList<StoreTransaction> Pending => pending;

    public void Initialize(IStoreListener listener)
    {
        this.listener = listener;
        if (design.InApps.Select(design.GetInApp).OfType<InAppStaticModel>().Select(Describe).ToList() is [_, ..] products)
            listener.OnInitialized(products);
        else
            listener.OnInitializeFailed(StoreInitializationFailure.NoProductsAvailable);
    }

    public void Purchase(string sku)
    {
        if (pending.FirstOrDefault(transaction => transaction.Sku == sku) is { } paid)
            listener?.OnPurchaseCompleted(paid);
        else if (design.FindInAppBySku(sku) is not { } inApp)
            listener?.OnPurchaseFailed(sku, StorePurchaseFailure.ProductUnavailable);
        else if (Checkout is null)
            listener?.OnPurchaseFailed(sku, StorePurchaseFailure.PurchasingUnavailable);
        else
            Checkout.Ask(inApp.id, Describe(inApp), failure => OnAnswered(sku, failure));
    }

    public void Acknowledge(StoreTransaction transaction) => pending.Remove(transaction);

    void OnAnswered(string sku, StorePurchaseFailure? failure)
    {
        if (failure is { } reason)
        {
            listener?.OnPurchaseFailed(sku, reason);
            return;
        }

        var transaction = new StoreTransaction(Guid.NewGuid().ToString("N"), sku);
        pending.AddRange(transaction);
        listener?.OnPurchaseCompleted(transaction);
    }

    StoreProduct Describe(InAppStaticModel inApp)
    {
        var price = inApp.pseudoprice - .01m;
        var priceText = price.ToString("C2", GameLanguage.NumbersOf(texts.Language));
        return new StoreProduct(inApp.sku, texts.Get($"UI_{inApp.id}_NAME"), texts.Get($"UI_{inApp.id}_DESC"), priceText, Currency, price);
    }
}
