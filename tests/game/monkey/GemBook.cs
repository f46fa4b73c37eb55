using Orvanta.Core.InApp;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Server;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>Holds every rise of the account's gems against what was claimed, confirmed at the checkout, or promised for a video.</summary>
sealed class GemBook
{
    static readonly Dictionary<string, InAppDefinition> products = DesignData.Read<InAppDefinition>("inApps");

    readonly OpenedStudio studio;
    Account? account;
    int held, risen, granted, purchases, payments;

    public GemBook(OpenedStudio studio)
    {
        this.studio = studio;
        studio.Server.Processed += Note;
    }

    public string Report => $"{purchases} purchases, {payments} gem payments";

    public void NoteGift(int gems) => held += gems;

    /// <summary>Every start brings a new checkout.</summary>
    public void WatchCheckout()
    {
        var store = studio.Game.Get<LocalStore>();
        store.Checkout = new WatchedCheckout(store.Checkout!, this);
    }

    public void Audit()
    {
        var due = granted + Prizes.ForQuests(account!, GameContent.Gems) + Prizes.ForTiers(account!, GameContent.Gems);
        Assert.True(risen <= due && held >= 0, $"{risen} gems have come in where {due} were due, and {held} are left.");
        if (studio.ShowsCity)
            Assert.InRange(studio.Game.Get<ICurrencyService>().GemsAmount, 0, int.MaxValue);
    }

    void Note(string command)
    {
        var before = account;
        account = studio.Server.Account;
        var rise = account.Held(GameContent.Gems) - held;
        held += rise;
        if (before is null)
            return;
        risen += Math.Max(0, rise);
        payments += rise < 0 ? 1 : 0;
        if (command == "User/DroneClaim")
            granted += before.PromisedGems - account.PromisedGems;
    }

    void NotePurchase(InAppDefinition product)
    {
        purchases++;
        granted += product.resource1 == GameContent.Gems ? product.amount1 : 0;
    }

    sealed class WatchedCheckout(ICheckout checkout, GemBook book) : ICheckout
    {
        public void Ask(string inAppId, StoreProduct product, Action<StorePurchaseFailure?> answer) =>
            checkout.Ask(inAppId, product, failure =>
            {
                if (failure is null)
                    book.NotePurchase(products[inAppId]);
                answer(failure);
            });
    }
}
