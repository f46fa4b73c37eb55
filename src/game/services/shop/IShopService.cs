namespace Orvanta.Core.InApp;

/// <summary>Knows what can be bought now, and for how much.</summary>
public interface IShopService
{
    bool IsAvailableInApp(string staticId);

    /// <summary>The price as the player pays it; nothing for what isn't sold.</summary>
    string? FindPrice(string staticId);
}

/// <summary>Whether a product can be bought again and again.</summary>
public enum ePurchaseType { CONSUMABLE, NON_CONSUMABLE }

/// <summary>What the player wants to buy.</summary>
/// <param name="id">The product.</param>
/// <param name="context">Where it was offered.</param>
/// <param name="eventsListener">Hears how it ends.</param>
public sealed record PurchaseData(string id, string context, IPurchaseEventsListener? eventsListener);

public interface IPurchaseEventsListener
{
    void OnPurchaseSuccess();

    void OnPurchaseCancel();

    void OnPurchaseError();
}
