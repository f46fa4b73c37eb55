/*
 * Ends the game in different ways, by closing, killing, sleeping or restarting, and checks what
 * the next start still knows. Reopen replaces the running program and its services, so values are
 * fetched from the studio again after it, and Purse looks its service up at each use. The folder,
 * the account on the server and the clock outlive the program, and the tests turn these to set up
 * a conflict or a loss.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Away;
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
        // Comparing the filtered sequence checks order and count at once: the second start adds
        // neither another registration nor another login to the list.
        Assert.Equal(
            ["User/Register", "User/Login"], studio.Server.Received.Where(command => command is "User/Register" or "User/Login"));
    }

    /// <summary>Nobody tells the game before: it was behind another window all evening.</summary>
    [Fact]
    public void What_came_before_the_computer_fell_asleep_is_kept_and_the_sleep_is_paid_once()
    {
        Purse.AddMoney(500, "", eCurrencyConcept.HACK);
        var money = Purse.MoneyAmount;

        studio.Clock.Sleep(TimeSpan.FromHours(1));
        studio.Game.Play(.5f);
        studio.WaitUntilOpen();

        Assert.Equal(money, Purse.MoneyAmount);
        // One hour is 3600 seconds; the range leaves two more for frames played around the sleep.
        Assert.InRange(studio.Game.Get<WelcomeRewardService>().Pending!.secondsAway, 3600, 3602);
        studio.Reopen();
        // The reward is still pending after another start and has not grown to a second hour; the
        // wider range covers the time that reopening takes.
        Assert.InRange(studio.Game.Get<WelcomeRewardService>().Pending!.secondsAway, 3600, 3620);
    }

    [Fact]
    public void The_older_copy_on_the_server_does_not_win_when_the_clock_is_set_back()
    {
        studio.Clock.Skip(TimeSpan.FromMinutes(3));
        studio.Game.Get<IKinetraSaveService>().Save();
        studio.Game.Play(1);
        Assert.InRange(studio.Server.Account.Player.data_save_time, studio.Clock.Timestamp - 2, studio.Clock.Timestamp);
        // From here on the local clock is five hours behind the copy the server has just received,
        // so a choice by timestamp alone would prefer the server's, which lacks the three films.
        studio.Clock.Sleep(TimeSpan.FromHours(-5));
        studio.Game.Get<IStatisticsSystem>().SetInt("FILMS", 3);
        // With the server away during closing, the three films reach only the local save; it is
        // back before the reopening, so both copies compete.
        studio.Server.IsAway = true;
        studio.Close();
        studio.Server.IsAway = false;

        studio.Reopen();

        Assert.Equal(3, studio.Game.Get<IStatisticsSystem>().GetInt("FILMS"));
    }

    [Fact]
    public void A_power_cut_costs_no_more_than_some_minutes()
    {
        studio.Game.Get<IStatisticsSystem>().SetInt("FILMS", 3);
        studio.Game.Play(150, frame: .3f);

        studio.Kill();
        studio.Reopen();

        Assert.Equal(3, studio.Game.Get<IStatisticsSystem>().GetInt("FILMS"));
    }

    [Fact]
    public void Whoever_deletes_the_folder_while_the_game_runs_finds_a_save_there_that_can_be_read()
    {
        Directory.Delete(studio.Folder, recursive: true);

        studio.Close();

        Assert.StartsWith("{", studio.ReadSave(), StringComparison.Ordinal);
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
        // Goes on until gameplay has stopped and the statistics read zero. At that point the
        // studio is half taken down, and a save would store the empty state over the three films.
        while (game.IsGameplayRunning || studio.Game.Get<IStatisticsSystem>().GetInt("FILMS") > 0)
            studio.Game.Play(.1f);

        // This service was fetched before the restart, as a late caller might still hold it.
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

        // No frame is played between the animated reward and closing, so the 500 have not landed
        // yet when the save is written.
        studio.Reopen();

        Assert.Equal(before + 500, studio.Game.Get<IStatisticsSystem>().GetDouble("ACUMULATED_MONEY"));
    }
}
