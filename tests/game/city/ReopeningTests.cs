using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Game.Tests.City;

public sealed class ReopeningTests : IDisposable
{
    readonly OpenedStudio studio = new();

    ICurrencyService Purse => studio.Game.Get<ICurrencyService>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Closing_saves_what_was_earned()
    {
        Purse.AddMoney(500, "", eCurrencyConcept.HACK);
        var money = Purse.MoneyAmount;

        studio.Reopen();

        Assert.Equal(money, Purse.MoneyAmount);
        Assert.Equal(["User/Register", "User/Login"], studio.Server.Received.Where(command => command.StartsWith("User/")));
    }
}
