namespace Orvanta.Core.InApp;

/// <summary>Knows which of the store's products are on sale, by their ids in the design data.</summary>
public interface IShopService
{
    bool IsAvailableInApp(string staticId);

    /// <summary>Null, with an error in the log, for a product that the store doesn't have.</summary>
    NativeInApp? FindNativeInApp(string staticId);
}

/// <summary>The game's rule for whether a product is still of use to the player.</summary>
public interface IShopAvailabilityService
{
    bool IsInAppAvailable(string inAppId);
}

/// <inheritdoc cref="IShopService"/>
public sealed class ShopService(INativeInAppSystem store, IShopAvailabilityService availability, IGameStaticModel design) : IShopService
{
    public bool IsAvailableInApp(string staticId) => availability.IsInAppAvailable(staticId);

    public NativeInApp? FindNativeInApp(string staticId)
    {
        if (design.GetInApp(staticId) is { } inApp && store.nativeInApps.TryGetValue(inApp.sku, out var product))
            return product;

        Debug.LogError("Failed to find a native inapp with id " + staticId);
        return null;
    }
}
