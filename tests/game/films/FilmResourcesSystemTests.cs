/*
 * Checks how the film resources system turns points into units, prices and times them, and shares
 * them out among films. The constructor builds a real FilmResourcesSystem around one script design
 * and substitutes for its services, then calls Initialize before a test body runs. Tests steer it
 * through the shared fields: desks to produce, a clock to stamp deliveries and a bonus service to
 * lower prices. xUnit makes a new instance for each case, so nothing queued or stubbed carries
 * over.
 */
using NSubstitute;
using orvanta.coreserver.controllers;
using Orvanta.Kinetra.Modules.FilmResources;
using static Orvanta.Kinetra.Modules.FilmResources.eFilmResourceType;

namespace Orvanta.Game.Tests.Films;

public sealed class FilmResourcesSystemTests
{
    /// <summary>
    /// The marginal price of a point rises at the thresholds, and the point that reaches one
    /// already pays the higher amount: 5 points need 4 × 1 + 10 = 14 units, 9 need 4 + 5 × 10 = 54.
    /// </summary>
    readonly FilmResourceStaticModel script = new()
    {
        id = "SCRIPT", baseProductionCost = 30, productionPointsThresholds = [5, 10], productionPointsAmounts = [1, 10, 100],
    };

    /// <summary>
    /// The stubbed generators service returns this same list, so desks added after Initialize still
    /// reach the system.
    /// </summary>
    readonly List<IFilmResourceGenerator> desks = [];
    readonly ITimeProvider clock = Substitute.For<ITimeProvider>();
    readonly IFilmResourcesBonusService bonuses = Substitute.For<IFilmResourcesBonusService>();
    readonly FilmResourcesSystem system;

    public FilmResourcesSystemTests()
    {
        var designs = Substitute.For<IFilmResourcesStaticModelsService>();
        designs.FilmResources.Returns(new Dictionary<string, FilmResourceStaticModel> { [script.id] = script });
        var generators = Substitute.For<IFilmResourcesGeneratorsService>();
        generators.GetGeneratorsForResource(SCRIPT).Returns(desks);
        system = new(designs, bonuses, Substitute.For<IFilmResourcesAvailabilityService>(), model => new(model, clock), generators);
        system.Initialize();
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(4, 4)]
    [InlineData(5, 14)]
    [InlineData(9, 54)]
    [InlineData(10, 154)]
    [InlineData(11, 164)]
    public void Later_points_call_for_more_units(int points, int units) =>
        Assert.Equal(units, system.GetTotalAmountToProduce(SCRIPT, points));

    /// <summary>
    /// The bonus is taken off the price of each unit before multiplying: (30 - 12) × 4 = 72. A
    /// bonus of 50 exceeds the base price of 30 and stops at 0.
    /// </summary>
    [Theory]
    [InlineData(0, 120)]
    [InlineData(12, 72)]
    [InlineData(50, 0)]
    public void Improvements_lower_the_price_of_a_unit_but_not_below_nothing(int discount, float cost)
    {
        bonuses.GetProductionCostRawBonus(SCRIPT).Returns(discount);
        Assert.Equal(cost, system.GetTotalProductionCost(SCRIPT, 4));
    }

    /// <summary>Desks of 4 and 12 seconds make a unit every 3 seconds together.</summary>
    [Theory]
    [InlineData(0, 12)]
    [InlineData(2, 18)]
    [InlineData(10, 24)]
    public void Another_film_delays_by_at_most_as_many_units_as_are_asked_for(int othersLeft, float seconds)
    {
        // The rates add up to 1/4 + 1/12 = 1/3 unit a second. Film 1's own queue is excluded, and
        // film 2 counts for at most the 4 units asked for: with 10 left, (4 + 4) × 3 = 24 seconds.
        AddDesk(seconds: 4);
        AddDesk(seconds: 12);
        Queue(filmId: 1, goal: 4);
        Queue(filmId: 2, othersLeft);
        Assert.Equal(seconds, system.GetTotalProductionTime(SCRIPT, 4, excludedFilmID: 1), .001f);
    }

    [Fact]
    public void Without_a_desk_nothing_takes_no_time_and_anything_else_very_long()
    {
        Assert.Equal(0, system.GetTotalProductionTime(SCRIPT, 0, -1));
        // The upper bound is half of int.MaxValue, so two such times still add up within an int.
        Assert.InRange(system.GetTotalProductionTime(SCRIPT, 1, -1), 1e6, int.MaxValue / 2);
    }

    [Fact]
    public void Films_are_served_in_turn_until_they_have_everything()
    {
        var (first, needless, second) = (Queue(filmId: 1, goal: 1), Queue(filmId: 2, goal: 0), Queue(filmId: 3, goal: 3));
        Assert.False(system.HasUniqueUser(SCRIPT));
        var served = new List<FilmResourceController>();
        while (system.GetFilmResourceForNextProduction(SCRIPT) is { } next)
        {
            served.Add(next);
            // The clock moves on before the delivery, so successive deliveries fall at different
            // times.
            clock.Time.Returns(served.Count);
            // Two units are offered each time, but the amount stops at the goal: first ends at 1
            // and second goes from 2 to 3. The loop relies on null once no film lacks units.
            next.AddProductAmount(2);
        }
        Assert.Equal([first, second, second], served);
        Assert.Equal([1, 0, 3], new[] { first, needless, second }.Select(resource => resource.Model.CurrentProductAmount));
        // True also when no film is waiting, so it does not mean that exactly one is.
        Assert.True(system.HasUniqueUser(SCRIPT));
    }

    [Fact]
    public void A_saved_resource_gets_its_points_back_but_not_those_of_another()
    {
        var resource = system.Create(SCRIPT, pointsInvested: 5, goalAmountToProduce: 14, filmID: 1);
        resource.LoadPersistentData(new() { type = FX, pointsInvested = 5 }, filmId: 1);
        // Create was given 5 points, so 0 shows that a record of another type clears them and does
        // not leave them as they were.
        Assert.Equal(0, resource.Model.PointsInvested);

        var saved = new FilmResourcePersistentModel
        {
            type = SCRIPT, pointsInvested = 5, goalAmount = 14, spreadGoalProductAmount = 3, currentAmount = 6, lastProducedTimestamp = 99,
        };
        resource.LoadPersistentData(saved, filmId: 2);
        // The film id comes from the argument and replaces the 1 given to Create. What is left is
        // the goal minus the spread amount, 14 - 3 = 11; the current amount of 6 plays no part.
        Assert.Equal((2, 11), (resource.Model.AssignedFilmID, resource.Model.LeftToProduce));
        Assert.Equivalent(saved, resource.GeneratePersistentData());
    }

    void AddDesk(float seconds)
    {
        desks.Add(Substitute.For<IFilmResourceGenerator>());
        desks[^1].GetSingleAmountProductionTime().Returns(seconds);
    }

    FilmResourceController Queue(int filmId, int goal)
    {
        var resource = system.Create(SCRIPT, 0, goal, filmId);
        system.Register(resource);
        return resource;
    }
}
