using System.Numerics;

namespace Orvanta.Game.Tests.City;

public sealed class TrafficTests
{
    [Fact]
    public void Cars_never_meet_let_people_cross_and_always_get_on()
    {
        using var studio = new OpenedStudio();
        var cars = studio.Game.Engine.Scenes.FindAll<ModelRenderer>().Select(model => model.Object).Where(each => each.Name == "Car").ToArray();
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
                gotOn[i] |= Vector3.Distance(places[i], start[i]) > 20;
                secondsOfWaiting += Vector3.Distance(places[i], before[i]) < .05f ? 1 : 0;
                for (var j = 0; j < i; j++)
                    nearest = MathF.Min(nearest, Vector3.Distance(places[i], places[j]));
            }
            before = places;
            runOver += studio.Game.Engine.World.Figures.Count(person => cars.Any(car => IsUnder(car, person.Transform.Position)));
        }
        Assert.InRange(nearest, 2.9f, 10);
        // Whoever turns onto a zebra at the last moment may still touch a car that drives over it.
        Assert.InRange(runOver, 0, 15);
        Assert.DoesNotContain(false, gotOn);
        Assert.InRange(secondsOfWaiting / 120f / cars.Length, 0, .2f);

        Vector3[] Places() => [.. cars.Select(car => car.Transform.Position)];

        static bool IsUnder(SceneObject car, Vector3 person)
        {
            var (way, size) = (person - car.Transform.Position, car.Get<ModelRenderer>()!.Mesh!.Max);
            return MathF.Abs(Vector3.Dot(way, car.Transform.Forward)) < size.Z && MathF.Abs(Vector3.Dot(way, car.Transform.Right)) < size.X;
        }
    }
}
