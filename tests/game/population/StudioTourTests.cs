/*
 * Plays whole visitor tours in an opened studio, from the arriving bus to the last payment. Open
 * replaces the economy balance, so money differences show visitors' payments alone, and it can
 * swap the visitor settings or keep buses away. Tests wait with PlayUntil for a bus state or for
 * people, found afresh through BusesIn and VisitorsIn. Others spawn a visitor directly, or
 * interrupt a tour by minimizing or killing the game.
 */
using System.Numerics;
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.Kinetra.Modules.Visitors;
using Orvanta.People;
using static Orvanta.Kinetra.Modules.Visitors.eVisitorVehicleState;

namespace Orvanta.Game.Tests.Population;

public sealed class StudioTourTests
{
    [Fact]
    public void Visitors_get_off_tour_pay_and_all_find_their_way_back_to_the_bus()
    {
        using var studio = Open();
        var settings = studio.Game.Get<VisitorSettings>();
        var currency = studio.Game.Get<ICurrencyService>();
        // A studio starts with a reputation of 1, so this makes the 50 by which the payments are
        // multiplied below.
        studio.Game.Get<IReputationService>().AddAmount(49);
        var before = currency.MoneyAmount;

        var bus = WaitForBus(studio);
        Assert.InRange(studio.Game.Engine.Time.RealTimeSinceStart, 30, 30.3);
        studio.PlayUntil(() => bus.State == WAITING_VISITORS);
        var visitors = VisitorsIn(studio);
        Assert.Equal(settings.visitorsAmount, visitors.Count);
        Assert.All(visitors, visitor =>
        {
            Assert.Equal("F01_HEADQUARTERS", visitor.Route.GetNextZoneToVisitID());
            // The route must hold as many different built zones as the settings allow; a repeated
            // or unbuilt one would lower the count.
            Assert.Equal(settings.maxZonesToVisit, visitor.Route.ZonesToVisit.Distinct().Count(id => studio.Zone(id).IsBuilt));
        });
        Assert.Contains(visitors, visitor => visitor.Route.ZonesToVisit.Any(id => studio.Zone(id).Hierarchy.ParentZone is not null));

        var lastSeen = new Dictionary<VisitorPeopleController, Vector3>();
        // Taken while the bus is waiting, since its view is gone once it has left.
        var door = bus.View!.DoorPoint.Position;
        studio.PlayUntil(() =>
        {
            // The condition also records: on each check it stores where the visitors present are.
            // Whoever vanishes keeps his last entry, which must lie within half a unit of the bus
            // door.
            VisitorsIn(studio).ForEach(visitor => lastSeen[visitor] = visitor.View!.Transform.Position);
            return bus.State == GO_TO_STUDIO_EXIT;
        });

        Assert.Empty(VisitorsIn(studio));
        Assert.All(visitors, visitor => Assert.InRange(Vector3.Distance(lastSeen[visitor], door), 0, .5f));
        // Each visitor pays once for entering, hence the + 1, and once per zone. A payment is the
        // base money times the reputation.
        Assert.Equal(settings.visitorsAmount * (settings.maxZonesToVisit + 1) * settings.baseMoney * 50, currency.MoneyAmount - before);
        // A visitor who leaves must give up his slot, or it would stay taken by somebody who no
        // longer exists.
        var holders = studio.Zones.SelectMany(zone => zone.Slots.Slots).Select(slot => slot.PersonId);
        Assert.Empty(holders.Intersect(visitors.Select(visitor => visitor.model.id)));

        studio.PlayUntil(() => BusesIn(studio) is []);
        Assert.Null(bus.View);
        // The delay runs from the disappearance of the last bus: a second before its end there is
        // none, half a second after it there is one.
        studio.Game.Play(settings.delayBetweenBusSpawning - 1);
        Assert.Empty(BusesIn(studio));
        studio.Game.Play(1.5f);
        Assert.Single(BusesIn(studio));
    }

    [Fact]
    public void The_bus_counts_a_visitor_who_is_back_before_the_last_has_got_off()
    {
        // With no zones to visit and 130 seconds between the two, the first is back before the
        // second gets off. When the bus starts waiting, only the second is still about.
        using var studio = Open(new VisitorSettings { visitorsAmount = 2, visitorSpawnDelay = 130, maxZonesToVisit = 0 });
        var bus = WaitForBus(studio);

        studio.PlayUntil(() => bus.State == WAITING_VISITORS, patience: 500);
        Assert.Single(VisitorsIn(studio));
        studio.PlayUntil(() => bus.State == GO_TO_STUDIO_EXIT);
    }

    [Fact]
    public void An_empty_bus_drives_on_at_once()
    {
        using var studio = Open(new VisitorSettings());
        var bus = WaitForBus(studio);

        studio.PlayUntil(() => bus.State == SPAWNING_VISITORS);
        // Nobody gets off, so the bus must leave the spawning state within three tenths of a
        // second.
        studio.Game.Play(.3f);

        Assert.Equal(GO_TO_STUDIO_EXIT, bus.State);
    }

    [Fact]
    public void A_visitor_without_a_bus_goes_home_all_the_same()
    {
        using var studio = Open(new VisitorSettings(), hasBuses: false);

        studio.Game.Get<IVisitorSpawnService>().Spawn();
        studio.PlayUntil(() => VisitorsIn(studio) is []);
    }

    [Fact]
    public void The_entry_fee_is_paid_once_and_payments_are_shown_one_after_the_other()
    {
        // One payment comes to 100,000 × 32,768 = 3,276,800,000, more than an int can hold, so a
        // sum kept in one would show up here.
        using var studio = Open(new VisitorSettings { baseMoney = 100_000 }, hasBuses: false);
        studio.Game.Get<IReputationService>().AddAmount(32_767);
        var player = new Playtester(studio);
        var before = player.Money;
        var visitor = studio.Game.Get<IVisitorSpawnService>().Spawn();

        // The second entry is free. One fee and one zone make the two payments expected below.
        visitor.Payment.OnStudioEntryEntered();
        visitor.Payment.OnStudioEntryEntered();
        visitor.Payment.OnZoneVisited();

        Assert.Equal(2 * 3_276_800_000d, player.Money - before);
        // Both payments are made in the same moment, but the second label has to wait until the
        // first is gone. Despawning the visitor takes away the label still showing.
        player.Wait(.4f);
        var first = Assert.Single(ShownLabels(studio));
        Assert.StartsWith("+3", first._amountText.Text);
        player.Wait(1);
        Assert.NotSame(first, Assert.Single(ShownLabels(studio)));
        studio.Game.Get<IVisitorSpawnService>().Despawn(visitor);
        Assert.Empty(ShownLabels(studio));
    }

    [Fact]
    public void Tours_begin_anew_after_a_restart_in_the_middle_of_one()
    {
        using var studio = Open();
        studio.Game.Get<IReputationService>().AddAmount(30);
        WaitForBus(studio);
        // A visible payment proves that visitors are in the middle of their tour when the game is
        // interrupted.
        studio.PlayUntil(() => ShownLabels(studio) is [_, ..]);

        studio.Minimize(TimeSpan.FromMinutes(2));

        Assert.Empty(VisitorsIn(studio));
        Assert.Empty(studio.Game.Complaints);
        studio.PlayUntil(() => VisitorsIn(studio) is [_, ..]);
    }

    [Fact]
    public void What_visitors_have_paid_outlasts_a_kill_and_comes_once()
    {
        using var studio = Open();
        studio.Game.Get<IReputationService>().AddAmount(30);
        var before = studio.Game.Get<ICurrencyService>().MoneyAmount;
        // Waits for an income of at least 150, so there is something that could be lost or paid
        // twice on reopening.
        studio.PlayUntil(() => studio.Game.Get<ICurrencyService>().MoneyAmount >= before + 5 * 30);
        var paid = studio.Game.Get<ICurrencyService>().MoneyAmount;

        studio.Kill();
        studio.Reopen();

        Assert.Equal(paid, studio.Game.Get<ICurrencyService>().MoneyAmount);
        Assert.Empty(VisitorsIn(studio));
    }

    [Theory]
    [InlineData(29, false, false)]
    [InlineData(30, true, false)]
    [InlineData(30, false, true)]
    public void Only_a_studio_of_some_reputation_is_visited_and_no_lesson_disturbed(uint reputation, bool isInLesson, bool isVisited)
    {
        var tutorials = Substitute.For<ITutorialsService>();
        tutorials.IsAnyTutorialRunning.Returns(isInLesson);
        using var studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(tutorials));
        var fame = studio.Game.Get<IReputationService>();
        // AddAmount adds to what is there, so the present amount is subtracted to land on exactly
        // the wanted reputation.
        fame.AddAmount(reputation - fame.Amount);

        // Well past the 30 seconds after which the first bus appears.
        studio.Game.Play(40);

        Assert.Equal(isVisited, BusesIn(studio) is [_]);
    }

    /// <summary>A studio whose only income is what visitors pay.</summary>
    static OpenedStudio Open(VisitorSettings? settings = null, bool hasBuses = true) => new(overrides: builder =>
    {
        builder.RegisterInstance(Substitute.For<IEconomyBalanceService>());
        if (settings is not null)
            builder.RegisterInstance(settings);
        // An unconfigured substitute answers false to a yes-or-no question, so no bus sets out and
        // visitors come only through Spawn.
        if (!hasBuses)
            builder.RegisterInstance(Substitute.For<IVisitorsAvailabilityService>());
    });

    static VisitorsVehicleController WaitForBus(OpenedStudio studio)
    {
        // Waits for exactly one bus; with two the pattern would not match.
        studio.PlayUntil(() => BusesIn(studio) is [_]);
        return BusesIn(studio)[0];
    }

    static List<VisitorsVehicleController> BusesIn(OpenedStudio studio) =>
        [.. studio.Game.Get<IVehiclesSystem>().Find(_ => true).OfType<VisitorsVehicleController>()];

    static List<VisitorPeopleController> VisitorsIn(OpenedStudio studio) =>
        [.. studio.Game.Get<IPeopleSystem>().Find(_ => true).OfType<VisitorPeopleController>()];

    static List<VisitorPaymentView> ShownLabels(OpenedStudio studio) =>
    [
        .. studio.Game.Engine.Scenes.FindAll<VisitorPaymentView>()
            .Where(label => label is { IsActiveAndEnabled: true, Transform.LocalScale.X: > 0 }),
    ];
}
