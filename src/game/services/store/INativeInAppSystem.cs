namespace Orvanta.Core.InApp;

/// <summary>Stands between the game and the store: holds its catalog, and buys one product at a time.</summary>
public interface INativeInAppSystem
{
    InAppSettings settings { get; }

    /// <summary>The catalog, by sku.</summary>
    IReadOnlyDictionary<string, NativeInApp> nativeInApps { get; }

    bool areNativeInAppsLoaded { get; }

    PURCHASE_RESULT lastPurchaseResult { get; }

    /// <inheritdoc cref="IStore.Pending"/>
    IReadOnlyList<StoreTransaction> Pending { get; }

    void Initialize();

    /// <summary>Marks the catalog as not loaded.</summary>
    void RequestInAppsData();

    /// <summary>Ignored, and never answered, while another purchase is in process. A successful one is pending afterwards.</summary>
    void Purchase(string sku, OnPurchase newPurchaseCallback);

    /// <summary>The server has credited the purchase.</summary>
    void Acknowledge(StoreTransaction transaction);
}
