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

    [Fact]
    public void Who_turns_back_strolls_over_to_the_other_side_of_the_pavement()
    {
        using var studio = new StudioFixture();
        var street = new SceneObject("Street") { new PassersBy(new PeopleFigures(new()), 30) };
        studio.Get<Scenes>().Lasting.Add(street);
        studio.Play(1);
        var (longest, before) = (0f, FromTheWay());
        for (var frame = 0; frame < 600; frame++)
        {
            studio.Play(.1f);
            var now = FromTheWay();
            longest = MathF.Max(longest, before.Zip(now).Max(step => Vector3.Distance(step.First, step.Second)));
            before = now;
        }
        Assert.InRange(longest, .05f, .13f);

        Vector3[] FromTheWay() =>
        [
            .. from person in street.Children
               let figure = person.Get<FigureRenderer>()!.At(studio.Get<GameEngine>().Time.Now)
               select (figure.Position - person.Transform.Position) with { Y = 0 },
        ];
    }
}
