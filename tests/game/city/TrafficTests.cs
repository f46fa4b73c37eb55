/*
 * Runs the traffic for minutes of game time and samples it after each step, instead of checking
 * single decisions of the drivers. One test looks for overlapping outlines of cars and buses and
 * for people under a bus; the other measures distances, progress and waiting of the cars. Both
 * find the cars once at the start by CarsIn and test people with IsUnder. What happens between two
 * samples goes unseen, so the step length sets how fine the check is.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Game.Tests.City;

public sealed class TrafficTests
{
    /// <summary>The tour bus takes part: it comes, waits for its visitors and leaves, more than once.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void No_two_vehicles_ever_overlap_and_the_bus_lets_people_cross(int seed)
    {
        using var studio = new OpenedStudio();
        var engine = studio.Game.Engine;
        // Discarding as many random numbers as the seed says shifts the sequence, so the four
        // cases see different traffic.
        for (var draw = 0; draw < seed; draw++)
            engine.Random.Next();
        studio.Game.Get<IReputationService>().AddAmount(30);
        var cars = CarsIn(studio);
        // Collects the controllers over the whole run, so a bus that stays for many samples counts
        // once.
        var buses = new HashSet<VehicleController>();
        var secondsOverPeople = 0f;
        for (var time = 0f; time < 600; time += .3f)
        {
            studio.Game.Play(.3f);
            var underWay = studio.Game.Get<IVehiclesSystem>().Find(vehicle => vehicle.View is not null);
            buses.UnionWith(underWay);
            var bodies = underWay.ConvertAll(bus => bus.View!.Transform.Object.GetInChildren<ModelRenderer>()!.Object);
            // Adds up seconds per person: two people under a bus in one sample add .6.
            secondsOverPeople += .3f * engine.World.Figures.Count(person => bodies.Exists(bus => IsUnder(bus, person.Transform.Position)));
            GroundArea[] taken = [.. cars.Concat(bodies).Select(AreaOf)];
            for (var i = 0; i < taken.Length; i++)
                for (var j = 0; j < i; j++)
                    if (Overlap(taken[i], taken[j]))
                        Assert.Fail($"{taken[i]} and {taken[j]} after {time} s");
        }
        Assert.InRange(buses.Count, 2, 3);
        Assert.InRange(secondsOverPeople, 0, 3);

        static GroundArea AreaOf(SceneObject vehicle)
        {
            var (place, size) = (vehicle.Transform.Position, vehicle.Get<ModelRenderer>()!.Mesh!.Max);
            // The mesh's largest corner serves as half its size, measured from the middle. A
            // vehicle that faces along X has its length on X, so the two sides swap; the outline
            // stays parallel to the axes.
            var (x, z) = MathF.Abs(vehicle.Transform.Forward.X) > .5f ? (size.Z, size.X) : (size.X, size.Z);
            return new GroundArea(place.X - x, place.Z - z, place.X + x, place.Z + z);
        }

        // Strict comparisons: outlines that merely share an edge do not overlap.
        static bool Overlap(GroundArea one, GroundArea other) =>
            one.MinX < other.MaxX && other.MinX < one.MaxX && one.MinZ < other.MaxZ && other.MinZ < one.MaxZ;
    }

    [Fact]
    public void Cars_never_meet_let_people_cross_and_always_get_on()
    {
        using var studio = new OpenedStudio();
        var cars = CarsIn(studio);
        var start = Places();
        var before = start;
        var gotOn = new bool[cars.Length];
        var nearest = float.MaxValue;
        var (runOver, secondsOfWaiting) = (0, 0);
        for (var second = 0; second < 120; second++)
        {
            studio.Game.Play(1);
            var places = Places();
            for (var i = 0; i < places.Length; i++)
            {
                // Once true it stays true, so a car that comes round to its starting place later
                // still counts as having got on.
                gotOn[i] |= Vector3.Distance(places[i], start[i]) > 20;
                // Less than .05 of movement within a second counts as a second of standing.
                secondsOfWaiting += Vector3.Distance(places[i], before[i]) < .05f ? 1 : 0;
                for (var j = 0; j < i; j++)
                    nearest = MathF.Min(nearest, Vector3.Distance(places[i], places[j]));
            }
            before = places;
            runOver += studio.Game.Engine.World.Figures.Count(person => cars.Any(car => IsUnder(car, person.Transform.Position)));
        }
        // The upper bound shows that cars did come near one another, so the lower one was put to
        // the test.
        Assert.InRange(nearest, 2.9f, 10);
        // Whoever turns onto a zebra at the last moment may still touch a car that drives over it.
        Assert.InRange(runOver, 0, 15);
        Assert.DoesNotContain(false, gotOn);
        // The share of time an average car stands: with 10 cars, 240 seconds of waiting give 240 /
        // 120 / 10 = .2, the limit.
        Assert.InRange(secondsOfWaiting / 120f / cars.Length, 0, .2f);

        Vector3[] Places() => [.. cars.Select(car => car.Transform.Position)];
    }

    static SceneObject[] CarsIn(OpenedStudio studio) =>
        [.. studio.Game.Engine.Scenes.FindAll<ModelRenderer>().Select(model => model.Object).Where(each => each.Name == "Car")];

    static bool IsUnder(SceneObject car, Vector3 person)
    {
        var (way, size) = (person - car.Transform.Position, car.Get<ModelRenderer>()!.Mesh!.Max);
        // Measures along the car's own axes, so unlike AreaOf it holds for any heading, also in
        // the middle of a turn.
        return MathF.Abs(Vector3.Dot(way, car.Transform.Forward)) < size.Z && MathF.Abs(Vector3.Dot(way, car.Transform.Right)) < size.X;
    }
}
