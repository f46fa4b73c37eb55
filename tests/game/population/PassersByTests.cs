using System.Numerics;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Game.Tests.Population;

public sealed class PassersByTests
{
    [Fact]
    public void Passers_by_never_stop_for_long_and_stay_on_the_pavement()
    {
        using var studio = new StudioFixture();
        var street = new SceneObject("Street") { new PassersBy(new PeopleFigures(new()), 20) };
        studio.Get<Scenes>().Lasting.Add(street);
        studio.Play(1);
        var before = Places();
        studio.Play(30);
        Assert.Equal(20, street.Children.Count);
        Assert.All(before.Zip(Places()), move => Assert.NotEqual(move.First, move.Second));
        Assert.All(Places(), place => Assert.True(MathF.Abs(place.Z) > 4 || MathF.Abs(place.X) > 16));

        Vector3[] Places() => [.. street.Children.Select(person => person.Transform.Position)];
    }
}
