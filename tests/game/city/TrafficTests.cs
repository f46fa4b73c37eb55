using System.Numerics;

namespace Orvanta.Game.Tests.City;

public sealed class TrafficTests
{
    [Fact]
    public void Cars_never_meet_and_always_get_on()
    {
        using var studio = new OpenedStudio();
        var cars = studio.Game.Engine.Scenes.FindAll<ModelRenderer>().Select(model => model.Object).Where(each => each.Name == "Car").ToArray();
        var before = Places();
        var nearest = float.MaxValue;
        for (var second = 0; second < 60; second++)
        {
            studio.Game.Play(1);
            var places = Places();
            for (var i = 0; i < places.Length; i++)
                for (var j = 0; j < i; j++)
                    nearest = MathF.Min(nearest, Vector3.Distance(places[i], places[j]));
        }
        Assert.True(nearest > 2.9f, nearest.ToString());
        Assert.All(before.Zip(Places()), way => Assert.True(Vector3.Distance(way.First, way.Second) > 3));

        Vector3[] Places() => [.. cars.Select(car => car.Transform.Position)];
    }
}
