namespace Orvanta.Core.InApp;

/// <summary>What the player wants to buy.</summary>
/// <param name="id">The product.</param>
/// <param name="context">Where it was offered.</param>
/// <param name="eventsListener">Hears how it ends.</param>
public sealed record PurchaseData(string id, string context, IPurchaseEventsListener? eventsListener);

/// <summary>The offer from which a purchase was asked for.</summary>
public interface IPurchaseEventsListener
{
    void OnPurchaseSuccess();

    void OnPurchaseCancel();

    void OnPurchaseError();
}
