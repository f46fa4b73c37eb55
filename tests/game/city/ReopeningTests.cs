using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Saves;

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
        Assert.Equal(
            ["User/Register", "User/Login"], studio.Server.Received.Where(command => command is "User/Register" or "User/Login"));
    }

    [Fact]
    public void The_remote_save_that_is_due_at_closing_reaches_the_server()
    {
        studio.Clock.Skip(TimeSpan.FromMinutes(3));

        studio.Close();

        Assert.Equal(studio.Clock.Timestamp, studio.Server.Account.Player.data_save_time);
    }

    [Fact]
    public void A_studio_that_is_being_taken_down_is_saved_by_no_way()
    {
        studio.Game.Get<IStatisticsSystem>().SetInt("FILMS", 3);
        var old = studio.Game.Get<ISaveService>();
        old.Save(null);
        var game = studio.Game.Get<GameSystem>();
        studio.Game.Engine.Scenes.Find<RestartManager>()!.Restart();
        while (game.IsGameplayRunning || studio.Game.Get<IStatisticsSystem>().GetInt("FILMS") > 0)
            studio.Game.Play(.1f);

        old.Save(null);
        old.ForceSaveInRemote(null);
        studio.WaitUntilOpen();

        Assert.Equal(3, studio.Game.Get<IStatisticsSystem>().GetInt("FILMS"));
    }

    [Fact]
    public void A_reward_in_flight_counts_in_the_saved_statistics()
    {
        var before = studio.Game.Get<IStatisticsSystem>().GetDouble("ACUMULATED_MONEY");
        studio.Game.Get<IResourcesEffectsService>().AddMoneyAnimated(500, Vector2.Zero, "", eCurrencyConcept.AWAY_SIMULATION);

        studio.Reopen();

        Assert.Equal(before + 500, studio.Game.Get<IStatisticsSystem>().GetDouble("ACUMULATED_MONEY"));
    }
}
