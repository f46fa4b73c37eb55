/*
 * Checks that income earned during an absence is offered in the welcome menu and paid once,
 * however the player leaves or pays. The constructor notes money, gems and income rate before a
 * test begins. A test then lets time pass with ComeBackAfter or Leave, acts through the menu, and
 * compares with AssertEarned, which allows two extra periods for time the test itself plays. The
 * studio's server keeps its own gem count, so a payment can be checked apart from what the game
 * believes.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Zones;

/// <summary>Whatever the welcome-back menu offers, or was paid for in it, arrives exactly once.</summary>
public sealed class WelcomeRewardTests : IDisposable
{
    const int TripleCost = 10;

    static readonly TimeSpan Hour = TimeSpan.FromHours(1);

    /// <summary>
    /// Replaces the shop in the container, so a test can catch the callback that is to run when it
    /// closes.
    /// </summary>
    readonly IShopMenuController shop = Substitute.For<IShopMenuController>();
    readonly OpenedStudio studio;
    readonly Playtester player;
    readonly double startMoney;
    readonly double perPeriod;
    readonly double perHour;
    readonly int startGems;

    public WelcomeRewardTests()
    {
        studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(shop));
        player = new Playtester(studio);
        (startMoney, startGems) = (player.Money, studio.Server.Gems);
        // Read before any absence, so that expected sums follow the design data instead of fixed
        // amounts.
        perPeriod = studio.Game.Get<IEconomyBalanceService>().TotalIncomePerTick;
        // Turns income per tick into income per hour: a tick of 60 seconds would mean 60 periods.
        perHour = perPeriod * 3600 / studio.Game.Get<WagesSettings>().wagesTickTime;
    }

    public enum Ending { Closed, Killed, Minimized }

    /// <summary>
    /// Asked for on each use, so it belongs to the game that is current after a kill or a
    /// reopening.
    /// </summary>
    WelcomeMenu Menu => studio.Game.Get<WelcomeMenu>();

    /// <summary>
    /// The separator keeps a searched phrase from matching across two neighbouring labels.
    /// </summary>
    string Shown => string.Join("|", Menu.Object.GetAllInChildren<Label>().Select(label => label.Text));

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_game_starts_only_when_the_reward_has_been_collected()
    {
        ComeBackAfter(Hour);
        Assert.Contains("away for 1h", Shown);
        // Going back must not skip the reward: the game stays stopped and the main menu hidden.
        player.GoBack();
        Assert.False(studio.Game.IsRunning);
        Assert.False(studio.Game.Get<KinetraUISystem>().MainMenu.IsVisible);

        player.Click("ContinueButton", secondsAfter: 0);
        // A second press before the first has taken effect; the sum below leaves no room for
        // another hour's pay.
        studio.Game.Get<WelcomeMenuController>().OnContinueButtonClicked();
        player.Wait(2);

        Assert.True(studio.Game.IsRunning);
        AssertEarned(perHour);
    }

    [Theory]
    [InlineData(Ending.Closed, 1)]
    [InlineData(Ending.Killed, 1)]
    [InlineData(Ending.Minimized, 1)]
    [InlineData(Ending.Closed, 3)]
    [InlineData(Ending.Killed, 3)]
    [InlineData(Ending.Minimized, 3)]
    public void A_reward_that_is_left_in_the_menu_is_there_at_the_next_start(Ending ending, int multiplier)
    {
        // The first hour is left in the menu, tripled or not, and half an hour more follows.
        // Tripled, that makes 3 + 0.5 = 3.5 hours of income, as the multiplier does not reach the
        // second absence. The gems are charged once.
        ComeBackAfter(Hour);
        if (multiplier == 3)
            player.Click("TripleButton", secondsAfter: 2);

        Leave(ending, Hour / 2);
        Collect();

        AssertEarned(multiplier * perHour + perHour / 2);
        Assert.Equal(multiplier == 3 ? startGems - TripleCost : startGems, studio.Server.Gems);
    }

    [Theory]
    [InlineData(.2f)]
    [InlineData(3)]
    public void A_kill_after_collecting_pays_neither_twice_nor_never(float secondsLater)
    {
        ComeBackAfter(Hour);
        player.Click("ContinueButton", secondsLater);

        Leave(Ending.Killed, TimeSpan.Zero);
        // Depending on how far the collecting had got, the reward is either paid already or on
        // offer again. Both ways must end with one hour's income.
        if (Menu.IsVisible)
            Collect();

        AssertEarned(perHour);
    }

    [Fact]
    public void A_tripling_whose_reply_was_never_heard_is_refunded_and_offered_again()
    {
        ComeBackAfter(Hour);
        studio.Server.LoseReply("User/UsePremium", times: 1);
        player.Click("TripleButton", secondsAfter: 0);
        // Waits until the server has taken the gems. Killing earlier would test a payment that had
        // not happened yet.
        while (studio.Server.Gems == startGems)
            player.Wait(.1f);

        Leave(Ending.Killed, TimeSpan.Zero);

        // The game's own count is back at the start, so the lost tripling is refunded before it is
        // bought again.
        Assert.Equal(startGems, studio.Game.Get<ICurrencyService>().GemsAmount);
        player.Click("TripleButton", secondsAfter: 2);
        Assert.Equal(startGems - TripleCost, studio.Server.Gems);
        Assert.Contains("X3! That's more like it.", Shown);
        Assert.Empty(player.SaveWideAndTall("welcome-tripled"));
        Collect();
        AssertEarned(3 * perHour);
    }

    [Fact]
    public void A_payment_that_never_arrived_leaves_the_offer_as_it_was()
    {
        ComeBackAfter(Hour);
        // The server is out of reach before the click, so no gems are taken and the plain hour
        // remains to be collected.
        studio.Server.IsAway = true;
        player.Click("TripleButton", secondsAfter: 4);
        player.GoBack();

        Assert.Contains("Triple it", Shown);
        Collect();
        AssertEarned(perHour);
    }

    [Fact]
    public void A_video_doubles_the_reward_and_ends_the_other_offer()
    {
        ComeBackAfter(Hour);
        var controller = studio.Game.Get<WelcomeMenuController>();

        // Both calls go to the controller itself, so the tripling is refused there and not merely
        // by a missing button.
        controller.OnVideoWatched();
        controller.OnTripleButtonClicked();

        Assert.DoesNotContain("Triple it", Shown);
        Collect();
        AssertEarned(2 * perHour);
        Assert.Equal(startGems, studio.Server.Gems);
    }

    [Fact]
    public void Closing_a_minimized_window_keeps_the_absence()
    {
        // The hour passes while the window is paused, and the reopening adds none, so the reward
        // can come just from the pause.
        studio.Game.Engine.SetPaused(true);
        studio.Clock.Sleep(Hour);

        ComeBackAfter(TimeSpan.Zero);
        Collect();

        AssertEarned(perHour);
    }

    [Fact]
    public void A_computer_that_sleeps_is_an_absence_like_any_other()
    {
        // The clock jumps without any pause being announced, so the game has to notice the gap by
        // itself.
        studio.Clock.Sleep(Hour);
        // The lock screen takes the focus before the first frame, and the game saves.
        studio.Game.Engine.SetFocus(false);
        player.Wait(1);
        studio.WaitUntilOpen();
        Collect();

        AssertEarned(perHour);
    }

    [Fact]
    public void Time_that_was_played_is_not_paid_again()
    {
        studio.Minimize(Hour);
        Collect();
        player.Wait(40);
        // Taken after the first hour was collected and 40 seconds were played. Reopening without
        // an absence must leave exactly this sum.
        var money = player.Money;

        ComeBackAfter(TimeSpan.Zero);

        Assert.False(Menu.IsVisible);
        Assert.Equal(money, player.Money);
    }

    /// <summary>
    /// 160 minutes exceed the limit of 2 hours but not by a whole hour, so the menu keeps quiet;
    /// 180 do, and it tells. With the manager the limit is 4 hours, and 300 minutes are one hour
    /// beyond it.
    /// </summary>
    [Theory]
    [InlineData(160, false, 2, false)]
    [InlineData(180, false, 2, true)]
    [InlineData(300, true, 4, true)]
    public void The_studio_earns_up_to_its_limit_and_says_so_from_the_next_whole_hour(int minutes, bool hasManager, int hours, bool isTold)
    {
        if (hasManager)
            studio.Game.Get<IManagerService>().HireManager("MANAGER_AFK_1");

        ComeBackAfter(TimeSpan.FromMinutes(minutes));

        Assert.Equal(hours * perHour, Menu.IncomeAmount);
        Assert.Contains($"{hours}h limit", Shown);
        Assert.Equal(isTold, Shown.Contains($"only earns for {hours} hours"));
        Assert.Empty(player.SaveWideAndTall($"welcome-{minutes}"));
    }

    [Fact]
    public void Less_than_a_minute_is_told_in_seconds()
    {
        ComeBackAfter(TimeSpan.FromSeconds(30));

        // Accepts 30 to 39 seconds, as the test's own steps may add a few.
        Assert.Matches(@"away for 3\ds", Shown);
    }

    [Fact]
    public void A_clock_that_was_set_back_earns_nothing()
    {
        ComeBackAfter(-Hour);

        // The game runs without Collect, so no menu held it back.
        Assert.True(studio.Game.IsRunning);
        AssertEarned(0);
    }

    [Fact]
    public void Hiring_pays_and_leads_to_the_shop_after_which_the_game_starts()
    {
        Action closeShop = null!;
        // Set up before the click, so that the callback handed to the shop is kept and the test
        // can close the shop when it likes.
        shop.ShowAndGoToManagers(Arg.Do<Action>(onClosed => closeShop = onClosed));
        ComeBackAfter(Hour);

        player.Click("HireButton", secondsAfter: 3);
        // The reward is paid on the way to the shop, while the game itself still waits for the
        // shop to close.
        AssertEarned(perHour);
        Assert.False(studio.Game.IsRunning);

        closeShop();
        player.Wait(2);
        Assert.True(studio.Game.IsRunning);
    }

    [Fact]
    public void With_every_manager_hired_nobody_is_on_offer()
    {
        foreach (var manager in studio.Game.Get<IKinetraManagerService>().GetManagersOfType("CASH_AFK"))
            studio.Game.Get<IManagerService>().HireManager(manager.id);

        ComeBackAfter(Hour);

        Assert.Contains("All shifts are covered", Shown);
        Assert.DoesNotContain("Hire", Shown);
        Assert.Empty(player.SaveWideAndTall("welcome-all-hired"));
    }

    [Fact]
    public void The_menu_fits_in_Spanish()
    {
        // Five hours are well beyond the limit without managers, so the sentence about the limit
        // has to fit too.
        ComeBackAfter(5 * Hour);

        studio.Game.Engine.Texts.SetLanguage("ES");
        // Texts already on the labels are written again in the new language.
        Menu.Refresh();

        Assert.Empty(player.SaveWideAndTall("welcome-es"));
    }

    void ComeBackAfter(TimeSpan absence) => studio.Reopen(absence);

    void Leave(Ending ending, TimeSpan absence)
    {
        // A kill comes before the reopening below, while Closed goes straight to it. Minimized
        // takes the other branch and keeps the same game.
        if (ending == Ending.Killed)
            studio.Kill();
        if (ending == Ending.Minimized)
            studio.Minimize(absence);
        else
            studio.Reopen(absence);
    }

    /// <summary>
    /// The two seconds afterwards let the payment arrive before money is compared.
    /// </summary>
    void Collect() => player.Click("ContinueButton", secondsAfter: 2);

    /// <summary>The seconds that the test itself plays may earn a period or two.</summary>
    void AssertEarned(double money) => Assert.InRange(player.Money - startMoney, money, money + 2 * perPeriod);
}
