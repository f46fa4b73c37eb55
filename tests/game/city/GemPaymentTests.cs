/*
 * Checks that a gem payment is charged and reported once, even when replies go missing or arrive
 * damaged. Where a test needs a fault, it sets it before calling Pay, because the server carries
 * out a request at the moment it is sent. Pay notes in outcomes which of the two callbacks has
 * run, and the test then compares the gems held by the server with those the game shows.
 */
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

public sealed class GemPaymentTests : IDisposable
{
    const string Command = "User/UsePremium";

    readonly OpenedStudio studio = new();
    readonly List<string> outcomes = [];
    readonly int gems;

    public GemPaymentTests() => gems = studio.Server.Gems;

    ICurrencyService Purse => studio.Game.Get<ICurrencyService>();

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_payment_whose_replies_get_lost_is_taken_and_delivered_once(int lost)
    {
        // The server carries out every one of these tries. With lost = 3 the fourth is the first
        // to be answered, so charging per try would take 40 gems instead of 10.
        studio.Server.LoseReply(Command, lost);

        Pay(10);

        Assert.Equal(["paid"], outcomes);
        Assert.Equal((gems - 10, gems - 10), (studio.Server.Gems, Purse.GemsAmount));
    }

    [Fact]
    public void So_is_one_whose_reply_is_cut()
    {
        studio.Server.ChangeReply(Command, reply => reply[..^9]);

        Pay(10);

        Assert.Equal(["paid"], outcomes);
        Assert.Equal(gems - 10, studio.Server.Gems);
    }

    [Fact]
    public void Two_equal_payments_are_two()
    {
        Pay(10);
        Pay(10);

        Assert.Equal(gems - 20, studio.Server.Gems);
    }

    [Fact]
    public void Without_any_answer_the_game_says_that_it_cannot_tell_and_fetches_the_gems_back()
    {
        // As many as a payment has tries, so not one of them is answered.
        studio.Server.LoseReply(Command, times: 6);

        Pay(10);

        Assert.Equal(["not paid"], outcomes);
        Assert.Contains(ShownTexts(), text => text.Contains("can't tell"));
        Assert.Equal((gems, gems), (studio.Server.Gems, Purse.GemsAmount));
    }

    [Fact]
    public void Only_a_refusal_says_that_nothing_was_charged()
    {
        Pay(gems + 1);

        Assert.Contains(ShownTexts(), text => text.Contains("hasn't cost you anything"));
    }

    void Pay(int amount)
    {
        studio.Game.Get<LoadingPopupController>()
            .Show("", () => Purse.SpendGems(amount, () => outcomes.Add("paid"), () => outcomes.Add("not paid")));
        studio.Game.Play(5);
    }

    IEnumerable<string> ShownTexts() =>
        studio.Game.Get<KinetraUISystem>().CurrentMenu!.Object.GetAllInChildren<Label>().Select(label => label.Text);
}
