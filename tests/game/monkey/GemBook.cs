/*
 * Keeps a second account of the gems beside the server's. Each command the server has processed is
 * turned into a change of the balance and booked by the command's name, while a wrapped checkout
 * notes what was bought. Audit may run at any time and allows for gems still on their way;
 * AssertAllPaid wants exact equality and so needs a settled game. Gifts have to be announced
 * through NoteGift, or they count as gems without a source.
 */
using Orvanta.Core.InApp;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Server;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>
/// Holds every rise of the account's gems against what was claimed, confirmed at the checkout or offered for a video, and every payment
/// against what the game has handed out for it.
/// </summary>
sealed class GemBook
{
    static readonly Dictionary<string, InAppDefinition> products = DesignData.Read<InAppDefinition>("inApps");
    static readonly float mostForVideo = DesignData.Read<BoosterDefinition>("boosters")["BOOSTER_GEMS"].maxAmount.Max();

    readonly OpenedStudio studio;
    readonly List<string> faults = [];
    Account? account;
    /// <summary>
    /// The balance as last seen is held; risen leaves out videos, refunds and gifts, which are
    /// checked apart from what is due.
    /// </summary>
    int held, risen, bought, paid, videoOffers, purchases, payments;

    public GemBook(OpenedStudio studio)
    {
        this.studio = studio;
        studio.Server.Processed += Note;
    }

    /// <summary>The price of all that the game has handed out for gem payments.</summary>
    public int Delivered { get; set; }

    public string Report => $"{purchases} purchases, {payments} gem payments";

    /// <summary>
    /// Needs the account, which is known from the first processed command on.
    /// </summary>
    int Due => bought + Prizes.ForQuests(account!, GameContent.Gems) + Prizes.ForTiers(account!, GameContent.Gems);

    /// <summary>
    /// Raises the expected balance ahead of the gift, so that the next command sees no change from
    /// it.
    /// </summary>
    public void NoteGift(int gems) => held += gems;

    /// <summary>Every start brings a new checkout.</summary>
    public void WatchCheckout()
    {
        var store = studio.Game.Get<LocalStore>();
        // Wraps whatever checkout is there, so it may run only once for each start: a second
        // wrapping would note every purchase twice.
        store.Checkout = new WatchedCheckout(store.Checkout!, this);
    }

    public void Audit()
    {
        Assert.True(faults is [], string.Join('\n', faults));
        Assert.True(risen <= Due, $"{risen} gems have come in where {Due} were due.");
        Assert.True(Delivered <= paid, $"{paid} gems have paid for what costs {Delivered}.");
        Assert.True(held >= 0, $"The account holds {held} gems.");
    }

    public void AssertAllPaid()
    {
        Assert.True(risen == Due, $"Only {risen} of {Due} gems have come in.");
        Assert.True(Delivered == paid, $"{paid} gems were taken, and only {Delivered} have bought something.");
        Assert.Equal(held, studio.Gems);
    }

    void Note(string command)
    {
        account = studio.Server.Account;
        var change = account.Held(GameContent.Gems) - held;
        held += change;
        switch (command)
        {
            case "User/UsePremium" or "User/RefundPremium":
                (paid, payments) = (paid - change, payments + (change < 0 ? 1 : 0));
                // A use that takes 50 gems has a change of -50 and adds 50 to paid. Its refund
                // takes the 50 off again, but doesn't count as a payment.
                break;
            case "User/DroneKill":
                videoOffers++;
                break;
            // A claim that brings nothing falls through to the last case, where it adds 0, and
            // uses up no offer.
            case "User/DroneClaim" when change != 0:
                if (--videoOffers < 0 || change > mostForVideo)
                    faults.Add($"{change} gems have come for a video that wasn't offered.");
                break;
            // What an account holds from its registration is no income, so only held takes it in.
            case not "User/Register":
                risen += Math.Max(0, change);
                break;
        }
    }

    void NotePurchase(InAppDefinition product)
    {
        purchases++;
        bought += product.resource1 == GameContent.Gems ? product.amount1 : 0;
    }

    sealed class WatchedCheckout(ICheckout checkout, GemBook book) : ICheckout
    {
        public void Ask(string inAppId, StoreProduct product, Action<StorePurchaseFailure?> answer) =>
            checkout.Ask(inAppId, product, failure =>
            {
                // Noted before the game hears the answer, so that the purchase is on record before
                // gems can come in for it.
                if (failure is null)
                    book.NotePurchase(products[inAppId]);
                answer(failure);
            });
    }
}
