/*
 * Each button wraps the id from its text field in a PurchaseData and hands it to PurchasesService,
 * whose outcome arrives through one of three logging callbacks.
 */
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Modules.Shop;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Starts a purchase by its id, without the shop; it is paid for as any other.</summary>
public sealed class PurchasesHacks : Hacks
{
    /// <summary>
    /// Public and not a property, so that the panel offers it for editing before the purchase.
    /// </summary>
    public string inAppID = "GEMS_POUCH";
    public string inGameID = "GACHA_BASIC_ACTOR";

    [Inject]
    PurchasesService Purchases { get; set; } = null!;

    public void PurchaseInApp() => Purchases.PurchaseInApp(Request(inAppID), OnPurchaseSuccess, OnPurchaseFail, OnPurchaseCancel);

    public void PurchaseInGame() => Purchases.PurchaseInGame(Request(inGameID), OnPurchaseSuccess, OnPurchaseFail, OnPurchaseCancel);

    static PurchaseData Request(string id) => new(id, "HACKS", eventsListener: null);

    /// <summary>
    /// Private, as a public callback would get a button of its own.
    /// </summary>
    void OnPurchaseSuccess() => Log.Info("#HACKS# On Purchase success called");

    void OnPurchaseFail() => Log.Info("#HACKS# On Purchase Fail called");

    void OnPurchaseCancel() => Log.Info("#HACKS# On Purchase Cancel called");
}
