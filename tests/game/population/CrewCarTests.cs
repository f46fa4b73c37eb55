/*
 * Follows the cars that bring film workers to a set, park, and take them away again. The tests
 * play the game in an OpenedStudio and compare what must agree: the car's view, the parking spots,
 * and the vehicle id kept by the worker. NewDirector and SpawnCar prepare directors without a film
 * and cars without an owner; Follow plays on while checking that the car stays on the street. One
 * test drives the VehiclesSystem directly, for its ids.
 */
using System.Numerics;
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.Kinetra.Modules.Visitors;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Population;

public sealed class CrewCarTests : IDisposable
{
    /// <summary>
    /// xUnit makes an instance per test case, so each starts with its own studio. The substitute
    /// answers with defaults in place of the visitors' service; some tests count all vehicles,
    /// which other traffic would upset.
    /// </summary>
    readonly OpenedStudio studio = new(
        isDevelopment: true, overrides: builder => builder.RegisterInstance(Substitute.For<IVisitorsAvailabilityService>()));

    IVehiclesSystem Vehicles => studio.Game.Get<IVehiclesSystem>();

    IMovieWorkersVehicleService Cars => studio.Game.Get<IMovieWorkersVehicleService>();

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("F01_LOCAL_1")]
    [InlineData("F01_LOCAL_2")]
    [InlineData("F01_LOCAL_3")]
    [InlineData("F01_LOCAL_4")]
    public void A_director_comes_by_car_and_leaves_in_it_without_ever_leaving_the_street(string setId)
    {
        var set = (LocalZoneController)studio.Zone(setId);
        var director = NewDirector(eRarityStat.FAMOUS, set);
        var car = Cars.CreateMovieWorkerVehicle(director);
        // The view is kept, because car.View is null once the car has gone and its last position
        // is still wanted.
        var view = car.SpawnInWorld()!;
        Assert.True(Cars.TryAssignFreeParkingSpot(director, out var spot));
        Assert.Single(set.ParkingView!.Spots, each => !each.IsFree);
        Assert.Equal(eVehicleType.VEHICLE_TIER_2, car.model.type);

        Follow(car, until: () => director.View is not null);
        Assert.InRange(Vector3.Distance(view.Position, spot.Position), 0, .01f);
        Assert.InRange(Vector3.Distance(director.View!.Transform.Position, view.DoorPoint.Position), 0, .01f);

        // Having no film, the director gets in again.
        Follow(car, until: () => car.View is null);
        studio.Game.Play(.1f);
        Assert.InRange(view.Position.X, -113, -111);
        Assert.True(spot.IsFree);
        Assert.Null(director.View);
        Assert.Equal(MovieWorkerModel.None, director.MovieWorkerModel.vehicleAssignedID);
        Assert.Empty(Vehicles.Find(_ => true));
    }

    [Fact]
    public void Cars_that_are_nobodys_bring_the_crew_wait_for_the_premiere_and_take_them_home()
    {
        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        var crew = film.Crew.ToList();
        // Created without a worker, one per crew member; the game has to hand them out.
        var cars = crew.ConvertAll(_ => SpawnCar());

        studio.PlayUntil(() => crew.All(worker => worker.View is not null) && film.model.state == eFilmState.RELEASE_READY);
        studio.Game.Play(15);
        // Sorted, because it doesn't matter who gets which car, as long as each car goes to
        // exactly one of the crew.
        Assert.Equal(cars.Select(car => car.model.id).Order(), crew.Select(worker => worker.MovieWorkerModel.vehicleAssignedID).Order());
        Assert.Equal(2, studio.FilmSet.ParkingView!.Spots.Count(spot => !spot.IsFree));

        studio.ReleaseFilm();
        studio.PlayUntil(() => Vehicles.Find(_ => true) is []);
        Assert.All(crew, worker => Assert.Null(worker.View));
    }

    [Fact]
    public void A_car_that_finds_no_spot_passes_by()
    {
        // Vehicle id 99 occupies each spot, so the director's car finds none.
        foreach (var spot in studio.FilmSet.ParkingView!.Spots)
            spot.AssignVehicle(99);
        var director = NewDirector(eRarityStat.BEGINNER, studio.FilmSet);
        Assert.False(Cars.TryAssignFreeParkingSpot(director, out _));
        var car = Cars.CreateMovieWorkerVehicle(director);
        car.SpawnInWorld();

        Follow(car, until: () => car.View is null);

        Assert.Null(director.View);
        Assert.Equal(MovieWorkerModel.None, director.MovieWorkerModel.vehicleAssignedID);
    }

    [Fact]
    public void A_car_whose_driver_is_dismissed_on_the_way_still_frees_its_spot()
    {
        var director = NewDirector(eRarityStat.SUPER_STAR, studio.FilmSet);
        var car = Cars.CreateMovieWorkerVehicle(director);
        car.SpawnInWorld();
        studio.Game.Play(5);

        studio.Game.Get<IMovieWorkersSystem>().RemoveMovieWorker(director);
        // PlayUntil instead of Follow: here the test asks just for the car to vanish and the spots
        // to be free.
        studio.PlayUntil(() => car.View is null);

        Assert.All(studio.FilmSet.ParkingView!.Spots, spot => Assert.True(spot.IsFree));
    }

    [Fact]
    public void A_removed_vehicle_keeps_its_id_until_the_next_tick_and_ids_wrap_round()
    {
        var system = (VehiclesSystem)Vehicles;
        var first = system.Create(eVehicleType.VEHICLE_TIER_1);
        system.Remove(first.model.id);
        // This is the next id to be handed out. After int.MaxValue the count wraps round; 0 still
        // belongs to the removed first car, so the second new one gets 1.
        system.LastGeneratedId = int.MaxValue;

        Assert.Equal([int.MaxValue, 1], Enumerable.Range(0, 2).Select(_ => system.Create(eVehicleType.VEHICLE_TIER_1).model.id).ToArray());
        Assert.Same(first, system.Find(0));
        system.Tick(.1f);
        Assert.Null(system.Find(0));
        Assert.Null(system.Create(eVehicleType.UNKNOWN).SpawnInWorld());
    }

    /// <summary>
    /// Ties the director to the set, whose parking then provides the spot, but puts him in no film.
    /// </summary>
    MovieWorkerController NewDirector(eRarityStat rarity, LocalZoneController set)
    {
        var director = studio.Game.Get<IMovieWorkersSystem>().GenerateRandomMovieWorker(rarity, eKinetraPeopleType.DIRECTOR, new())!;
        director.AssociatedZone.AssociateZone(set);
        return director;
    }

    VehicleController SpawnCar()
    {
        var car = Vehicles.Create(eVehicleType.VEHICLE_TIER_1);
        car.SpawnInWorld();
        return car;
    }

    /// <summary>Plays on, and fails when the car jumps or drives over a block.</summary>
    void Follow(VehicleController car, Func<bool> until)
    {
        // The car must have been spawned, or there is no place to start from.
        var last = car.View!.Position;
        studio.PlayUntil(() =>
        {
            // Once the car is gone its last place stands in, and the distance is 0.
            var place = car.View?.Position ?? last;
            Assert.True(CityMeasures.GroundAt(place.X, place.Z) == CityMeasures.StreetLevel, $"The car is off the street at {place}.");
            Assert.InRange(Vector3.Distance(last, place), 0, 2);
            last = place;
            // Asked last, so that the place where the wait ends is checked as well.
            return until();
        });
    }
}
