/*
 * Checks how the income of films and buildings, less the wages, is shown in the menu and paid into
 * the purse once in a wage period. The test class registers itself as clock and wages service, so
 * a test sets Time or TotalWageCost and calls balance.Tick to bring a payment about. Ticks get a
 * delta of 0, because the period is measured by the clock alone. Payments and header updates are
 * read from the Heard list of the purse.
 */
using Autofac;
using NSubstitute;
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Economy;

public sealed class EconomyBalanceTests :
    IDisposable, ITimeProvider, IWagesService
{
    readonly Purse purse = new();
    readonly IFilmEarningsSystem earnings = Substitute.For<IFilmEarningsSystem>();
    readonly IVideoProfitsService videoProfits = Substitute.For<IVideoProfitsService>();
    readonly IContainer services;
    readonly IEconomyBalanceService balance;

    public EconomyBalanceTests()
    {
        var builder = new ContainerBuilder();
        builder.RegisterModule(new EngineInstaller(new GameEngine()));
        builder.RegisterModule<TestZonesInstaller>();
        builder.RegisterModule<BonusGameInstaller>();
        builder.RegisterModule<EconomyBalanceModuleInstaller>();
        builder.RegisterModule<EconomyBalanceGameInstaller>();
        builder.BindInstance(new WagesSettings { wagesTickTime = 60 });
        builder.RegisterInstance(Substitute.For<IKinetraManagerMultipliersService>());
        builder.RegisterInstance(earnings);
        builder.RegisterInstance(videoProfits);
        // A substitute would answer 0 unless told otherwise, and income multiplied by that would
        // vanish.
        videoProfits.IncomeFactor.Returns(1);
        builder.RegisterInstance(purse).AsImplementedInterfaces();
        // Without ExternallyOwned the container could call Dispose on this object while this
        // object is disposing the container.
        builder.RegisterInstance(this).AsImplementedInterfaces().ExternallyOwned();
        builder.RegisterInstance(Substitute.For<ISoundService>());
        builder.RegisterInstance(new ResourcesEffectsView(money: null, ideaPoints: null, gems: null)).ExternallyOwned();
        services = builder.Build();
        balance = services.Resolve<IEconomyBalanceService>();
        // Runs while Time is 1000, and the tests count the first period of 60 seconds from here.
        balance.Initialize();
    }

    IReadOnlyList<LongTermEarningModel> Blockbusters { set => earnings.Blockbusters.Returns(value); }

    /// <summary>
    /// Stands still until a test moves it, forwards or backwards.
    /// </summary>
    public int Time { get; set; } = 1000;

    public float TotalWageCost { get; set; }

    int IWagesService.LastWageUpdateTimestamp => 0;

    public void Dispose() => services.Dispose();

    void IWagesService.Initialize() { }

    void IWagesService.Dispose() { }

    void IWagesService.UpdateWageCost() { }

    [Fact]
    public void Films_and_buildings_earn_more_while_the_bonus_lasts()
    {
        // Films bring 10 + 15 = 25 and the building 5. With the factor 1.5 these become 37.5 and
        // 7.5, together 45, while GetFilmsIncome(false) leaves the factor out. Wages are 0, so the
        // benefits equal the income.
        Blockbusters = [new("Dust", 10), new("Dynamite", 15)];
        balance.AddExternalIncome("BaseIncome", 5);
        var menu = services.Resolve<UIEconomyBalanceAdapter>();
        Assert.Equal((30, 25, 5), (menu.GetBenefits(), menu.GetFilmsIncome(true), menu.GetStudioIncome(true)));
        videoProfits.IncomeFactor.Returns(1.5f);
        Assert.Equal(
            (45, 45, 37.5f, 25), (menu.GetBenefits(), menu.GetTotalIncome(), menu.GetFilmsIncome(true), menu.GetFilmsIncome(false)));
    }

    [Fact]
    public void Every_source_has_one_income()
    {
        balance.AddExternalIncome("BaseIncome", 5);
        // The same name replaces its income, 5 by 7, and does not add to it. An income of 0 leaves
        // the 7 standing, and only the removal takes it away.
        balance.AddExternalIncome("BaseIncome", 7);
        balance.AddExternalIncome("BaseIncome", 0);
        Assert.Equal(7, balance.TotalStudioIncomePerTick);
        balance.RemoveExternalIncome("BaseIncome");
        Assert.Equal(0, balance.TotalStudioIncomePerTick);
        // Four calls refresh the header three times, as the one with 0 changed nothing.
        Assert.Equal(3, purse.Heard.Count(shown => shown == "balance shown"));
    }

    [Fact]
    public void One_period_is_paid_however_late_it_is()
    {
        Blockbusters = [new("Dust", 10)];
        // The 1.5 idea points of a period are expected to arrive as 2.
        services.Resolve<IZonesSystem>().Build("LAB").AddUpgrade("CURRENCY OVER_TIME IDEA_POINTS GLOBAL", 1.5f);
        // Seconds since the last payment are 59, 60, 0, 59, 259 and 30. The second and the fifth
        // step pay, and 259 seconds pay one period, not four. The next period starts at the late
        // payment, so the last step brings nothing.
        foreach (var later in (int[])[59, 1, 0, 59, 200, 30])
        {
            Time += later;
            balance.Tick(0);
        }
        string[] period = ["money 10 EconomyBalance", "ideas 2 EconomyBalance"];
        Assert.Equal([.. period, .. period], purse.Heard);
    }

    [Fact]
    public void A_clock_that_is_set_back_delays_one_payment_only()
    {
        Blockbusters = [new("Dust", 10)];
        // Setting the clock back starts the period anew: the 59 seconds before it are lost, and 59
        // + 1 after it make the one payment.
        foreach (var later in (int[])[59, -3600, 59, 1])
        {
            Assert.Empty(purse.Heard);
            Time += later;
            balance.Tick(0);
        }
        Assert.Single(purse.Heard);
    }

    /// <summary>
    /// Wages of 50 without income: a purse of 30 loses 30, a purse of 80 loses 50, and an empty one
    /// has no movement at all, hence null.
    /// </summary>
    [Theory]
    [InlineData(30, "money -30 EconomyBalance")]
    [InlineData(80, "money -50 EconomyBalance")]
    [InlineData(0, null)]
    public void Losses_take_no_more_than_there_is(double money, string? expected)
    {
        (purse.MoneyAmount, TotalWageCost) = (money, 50);
        Time += 60;
        balance.Tick(0);
        Assert.Equal(expected, purse.Heard.SingleOrDefault());
    }
}
