/*
 * Exercises the income that videos raise and the actor they earn, at two levels. The first class
 * clicks through a real opened studio with a Playtester and closes and reopens it, so saving,
 * absence and menus take part. The second drives VideoProfitsService alone, with a substituted
 * clock and listener, to pin down limits and day changes to the second. In both, AddStep stands
 * for one watched video wherever the video itself doesn't matter.
 */
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.UI;
using Orvanta.Times;

namespace Orvanta.Game.Tests.Services;

/// <summary>The raised income and the daily actor in a played studio.</summary>
public sealed class VideoProfitsTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public VideoProfitsTests() => player = new Playtester(studio);

    /// <summary>
    /// Looked up through studio.Game on each use, so that after a Reopen the tests read the game
    /// that is open then.
    /// </summary>
    IVideoProfitsService Profits => studio.Game.Get<IVideoProfitsService>();

    IContactListService Contacts => studio.Game.Get<IContactListService>();

    float Income => studio.Game.Get<IEconomyBalanceService>().TotalIncomePerTick;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_video_doubles_the_income_through_a_kill_and_an_absence_until_its_time_is_up()
    {
        var usual = Income;
        player.Click("VideoProfitsButton");
        Assert.Empty(player.SaveWideAndTall("profits-idle"));
        player.WatchVideo();
        Assert.Empty(player.SaveWideAndTall("profits-running"));
        Assert.Equal(2 * usual, Income);

        studio.Kill();
        studio.Reopen(TimeSpan.FromMinutes(5));
        // Five minutes are 300 seconds, and 30 payments mean one every ten seconds. A 31st is
        // allowed because a tick may fall on the border. The doubled rate has to hold for the
        // whole absence.
        Assert.InRange(studio.Game.Get<WelcomeRewardService>().Pending!.Total, 2 * usual * 30, 2 * usual * 31);
        Assert.InRange(Profits.RemainingTime, 290, 300);
        player.Wait(1);
        player.Click("ContinueButton", 3);
        Assert.Empty(player.SaveWideAndTall("profits-widget"));

        // At most 300 seconds were left and 360 pass, so the income is back to usual while the
        // day's count of one stays.
        studio.Reopen(TimeSpan.FromMinutes(6));
        Assert.Equal((usual, 1), (Income, Profits.CurrentDailyWatches));
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Three_videos_bring_one_actor_also_with_a_double_click_and_a_kill_before_the_box_opens(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        var contacts = Contacts.Contacts.Count;
        AddSteps(3);
        player.Click("VideoProfitsButton");
        Assert.Empty(player.SaveWideAndTall($"profits-ready-{language}"));

        // The pixel is taken before the first press, so the second press lands on the same spot
        // whatever the first one has opened there.
        var claim = studio.Game.Engine.PixelOf("ClaimButton");
        player.Press(claim);
        player.Press(claim);
        player.Wait(1);
        Assert.IsType<GachaOpeningMenu>(studio.TopMenu);
        studio.Kill();
        studio.Reopen();
        studio.Game.Engine.Texts.SetLanguage(language);
        player.Wait(1);

        Assert.Equal((contacts + 1, false), (Contacts.Contacts.Count, Profits.IsDailyBonusAvailable));
        player.Click("VideoProfitsButton");
        Assert.Empty(player.SaveWideAndTall($"profits-claimed-{language}"));
    }

    [Fact]
    public void With_a_full_book_of_contacts_the_actor_waits()
    {
        // Ends only because each hire takes up a place in the book.
        while (Contacts.CanDirectlyAddToContacts(1))
            studio.Hire(eRarityStat.BEGINNER);
        AddSteps(3);
        player.Click("VideoProfitsButton");
        player.Click("ClaimButton");

        Assert.IsType<ErrorPopup>(studio.TopMenu);
        // The refused claim must not use up the bonus, or the actor would be lost.
        Assert.True(Profits.IsDailyBonusAvailable);
    }

    void AddSteps(int count)
    {
        for (var step = 0; step < count; step++)
            Profits.AddStep();
    }
}

/// <summary>The rules of the video profits, with the default definition.</summary>
public sealed class VideoProfitsServiceTests
{
    /// <summary>
    /// A whole number of days in seconds, hence a day's border. The product, 1,728,000,000, still
    /// fits an int.
    /// </summary>
    const int Midnight = 20_000 * 86_400;

    readonly IVideoProfitsEventsListener listener = Substitute.For<IVideoProfitsEventsListener>();
    readonly ITimeService time = Substitute.For<ITimeService>();
    readonly VideoProfitsService profits;

    public VideoProfitsServiceTests()
    {
        // The tests begin 100 seconds before midnight, which is also the TimeForReset expected
        // below.
        time.RealTime.Returns(Midnight - 100);
        profits = new VideoProfitsService(Substitute.For<IVideoProfitsStaticModelsService>(), listener, time);
        profits.Initialize();
        profits.Load(null);
    }

    [Fact]
    public void Time_gathers_up_to_the_limit_and_expires_once()
    {
        // Each video adds 1,800 seconds, so the twelfth reaches the limit of 21,600. The
        // thirteenth adds no time but is still counted.
        AddSteps(13);
        Assert.Equal((21_600, 13), (profits.RemainingTime, profits.CurrentDailyWatches));

        // Leaves 10 seconds; the next 12 overshoot and must stop at zero, and the last tick must
        // not report the end again.
        profits.Tick(21_590);
        profits.Tick(12);
        profits.Tick(12);
        Assert.Equal((0, 1), (profits.RemainingTime, profits.IncomeFactor));
        listener.Received(1).OnBonusExpired();
    }

    [Fact]
    public void The_daily_bonus_takes_three_videos_and_is_given_once()
    {
        AddSteps(2);
        profits.ClaimDailyBonus();
        listener.DidNotReceive().OnDailyBonusClaimed();

        AddSteps(1);
        profits.ClaimDailyBonus();
        profits.ClaimDailyBonus();
        listener.Received(1).OnDailyBonusClaimed();
        Assert.Equal(100, profits.TimeForReset);
    }

    /// <summary>
    /// Videos and claim happen 100 seconds before midnight. Loaded one second before midnight they
    /// still count; at midnight itself they don't. In the last row saving and loading share a day,
    /// but the videos belong to the day before, so the record must not pass them off as new. The
    /// time stays 3 * 1800 = 5400 throughout, since Load takes nothing off for the absence.
    /// </summary>
    [Theory]
    [InlineData(-50, -1, 3, true)]
    [InlineData(-50, 0, 0, false)]
    [InlineData(50, 60, 0, false)]
    public void Midnight_resets_count_and_claim_at_the_next_load_but_not_the_time(int saved, int loaded, int watches, bool isClaimed)
    {
        AddSteps(3);
        profits.ClaimDailyBonus();
        time.RealTime.Returns(Midnight + saved);
        var record = new VideoProfitsPersistenceService(profits).GeneratePersistentModel();

        time.RealTime.Returns(Midnight + loaded);
        profits.Load(record);

        Assert.Equal((watches, isClaimed, 5400), (profits.CurrentDailyWatches, profits.IsDailyBonusClaimed, profits.RemainingTime));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 3)]
    public void Playing_past_midnight_begins_a_new_day_but_drops_no_videos_that_have_brought_nothing_yet(bool isClaimed, int watches)
    {
        AddSteps(3);
        if (isClaimed)
            profits.ClaimDailyBonus();

        time.RealTime.Returns(Midnight);
        profits.Tick(1);
        profits.Load(new VideoProfitsPersistenceService(profits).GeneratePersistentModel());
        Assert.Equal((watches, !isClaimed), (profits.CurrentDailyWatches, profits.IsDailyBonusAvailable));

        // The clock still stands at midnight. If the carried count left the day change pending,
        // the next tick would wipe out this claim.
        AddSteps(3);
        profits.ClaimDailyBonus();
        profits.Tick(1);
        Assert.True(profits.IsDailyBonusClaimed);
    }

    void AddSteps(int count)
    {
        for (var step = 0; step < count; step++)
            profits.AddStep();
    }
}
