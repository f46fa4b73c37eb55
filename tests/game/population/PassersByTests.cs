/*
 * Checks the walkers of a street by sampling their positions while a PeopleFixture plays the game
 * forward. Each test adds a PassersBy component to a lasting scene object and plays a second, so
 * that the people are there as its children. It then compares samples, either of a person's place
 * or of the drawn figure's offset from that place.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Game.Tests.Population;

public sealed class PassersByTests
{
    [Fact]
    public void Passers_by_never_stop_for_long_and_stay_on_the_pavement()
    {
        using var studio = new PeopleFixture();
        var street = new SceneObject("Street") { new PassersBy(new PeopleFigures(new()), 20) };
        studio.Get<Scenes>().Lasting.Add(street);
        studio.Play(1);
        // Exact Vector3 values go into a set, so somebody who stands still adds nothing; more than
        // three places in thirty samples proves that he moved on.
        var ways = street.Children.Select(person => (person.Transform, Places: new HashSet<Vector3>())).ToArray();
        for (var second = 0; second < 30; second++)
        {
            studio.Play(1);
            foreach (var (person, places) in ways)
                places.Add(person.Position);
        }
        Assert.Equal(20, ways.Length);
        Assert.All(ways, way => Assert.True(way.Places.Count > 3));
        // The roadway is the area with |Z| up to 4 and |X| up to 16: (0, 0, 3) fails, while (0, 0,
        // 5) and (17, 0, 0) pass.
        Assert.All(ways.SelectMany(way => way.Places), place => Assert.True(MathF.Abs(place.Z) > 4 || MathF.Abs(place.X) > 16));
    }

    [Fact]
    public void Nobody_rests_where_somebody_else_stands()
    {
        using var studio = new PeopleFixture();
        var street = new SceneObject("Street") { new PassersBy(new PeopleFigures(new()), 60) };
        studio.Get<Scenes>().Lasting.Add(street);
        studio.Play(1);
        var (before, rests) = (Places(), 0);
        for (var second = 0; second < 60; second++)
        {
            studio.Play(.8f);
            var now = Places();
            // The index pairs a person with his earlier place, which relies on the street's
            // children keeping their order between samples.
            var resting = now.Where((place, person) => place == before[person]).ToArray();
            Assert.Equal(resting.Length, resting.Distinct().Count());
            (before, rests) = (now, rests + resting.Length);
        }
        // Sixty people over sixty samples could give 3600 rests. The lower bound keeps the test
        // from passing when nobody rests at all.
        Assert.InRange(rests, 20, 3000);

        Vector3[] Places() => [.. street.Children.Select(person => person.Transform.Position)];
    }

    [Fact]
    public void Who_turns_back_strolls_over_to_the_other_side_of_the_pavement()
    {
        using var studio = new PeopleFixture();
        var street = new SceneObject("Street") { new PassersBy(new PeopleFigures(new()), 30) };
        studio.Get<Scenes>().Lasting.Add(street);
        studio.Play(1);
        var (longest, before) = (0f, FromTheWay());
        for (var frame = 0; frame < 600; frame++)
        {
            studio.Play(.1f);
            var now = FromTheWay();
            // The largest sideways shift within one frame of .1 seconds; the bounds below allow .5
            // to 1.3 units a second, so a figure may neither jump across nor stay on its side.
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
