using System.Numerics;

namespace Orvanta.Game.Tests.City;

public sealed class TrafficTests
{
    [Fact]
    public void Cars_never_meet_and_always_get_on()
    {
        using var studio = new OpenedStudio();
        var cars = studio.Game.Engine.Scenes.FindAll<ModelRenderer>().Select(model => model.Object).Where(each => each.Name == "Car").ToArray();
        var start = Places();
        var gotOn = new bool[cars.Length];
        var nearest = float.MaxValue;
        for (var second = 0; second < 90; second++)
        {
            studio.Game.Play(1);
            var places = Places();
            for (var i = 0; i < places.Length; i++)
            {
                gotOn[i] |= Vector3.Distance(places[i], start[i]) > 20;
                for (var j = 0; j < i; j++)
                    nearest = MathF.Min(nearest, Vector3.Distance(places[i], places[j]));
            }
        }
        Assert.InRange(nearest, 2.9f, 10);
        Assert.DoesNotContain(false, gotOn);

        Vector3[] Places() => [.. cars.Select(car => car.Transform.Position)];
    }
}
