namespace Orvanta.Core.InApp;

/// <summary>The platform's store, as far as the game needs it. It answers through the listener given to <see cref="Initialize"/>.</summary>
public interface IStore
{
    /// <summary>Purchases that are paid but not acknowledged, at most one for each product. They survive the process.</summary>
    IReadOnlyList<StoreTransaction> Pending { get; }

    void Initialize(IStoreListener listener);

    /// <summary>A product that is still pending isn't charged again: its purchase completes at once.</summary>
    void Purchase(string sku);

    /// <summary>The player has the goods; the purchase is no longer pending.</summary>
    void Acknowledge(StoreTransaction transaction);
}

/// <summary>Hears the store's answers, on the main thread.</summary>
public interface IStoreListener
{
    void OnInitialized(IReadOnlyList<StoreProduct> products);

    void OnInitializeFailed(StoreInitializationFailure reason);

    void OnPurchaseCompleted(StoreTransaction transaction);

    void OnPurchaseFailed(string sku, StorePurchaseFailure reason);
}

/// <summary>An entry of the store's catalog. Its texts are in the player's language.</summary>
public sealed record StoreProduct(string Sku, string Title, string Description, string PriceText, string CurrencyCode, decimal Price);

/// <summary>One payment for one product. The server credits each id once.</summary>
public sealed record StoreTransaction(string Id, string Sku);

public enum StoreInitializationFailure { PurchasingUnavailable, NoProductsAvailable, AppNotKnown }

public enum StorePurchaseFailure { UserCancelled, PaymentDeclined, PurchasingUnavailable, ProductUnavailable }
