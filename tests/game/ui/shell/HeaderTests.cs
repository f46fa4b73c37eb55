/*
 * Checks the money display in a running studio: a large sum must leave no complaint in the wide
 * and tall pictures, and a payment sets off particles only where the money can be seen.
 */
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class HeaderTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public HeaderTests() => player = new Playtester(studio);

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_fortune_of_eight_digits_can_be_read()
    {
        studio.Game.Get<ICurrencyService>().AddMoney(88_880_000, "", eCurrencyConcept.HACK);
        player.Wait(3);

        Assert.Empty(player.SaveWideAndTall("header-fortune"));
    }

    [Theory]
    [InlineData("ShopButton", true)]
    [InlineData("SettingsButton", false)]
    public void A_pay_day_sparkles_only_where_the_money_is_in_sight(string button, bool sparkles)
    {
        player.Click(button);

        // Calls the listener directly, so the test need not wait for a pay day. Any burst playing
        // in any scene counts.
        studio.Game.Get<IEconomyBalanceEventsListener>().OnEconomyBalanceTick(100);

        Assert.Equal(sparkles, player.Engine.Scenes.FindAll<ParticleBurst>().Any(burst => burst.IsPlaying));
    }
}
