using System.Collections;
using System.Numerics;
using Orvanta.Core;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>
/// The people of the town, who have no business with the studio: they stroll from door to door and stop now and then. They
/// cost little, having neither a state machine nor a place among the studio's people.
/// </summary>
public sealed class PassersBy(PeopleFigures figures, int count) : Component, IUpdated
{
    const float WidestLane = .6f;
    const float ShortestRest = 1, LongestRest = 8;

    static readonly string[] outfits =
        ["walker", "walker_long_hair", "walker_bun", "walker_curls", "walker", "walker_long_hair", "visitor", "visitor_sun_hat"];

    readonly List<Vector3> path = [];
    readonly HashSet<Vector3> taken = [];
    readonly PriorityQueue<(PasserBy Person, Vector3 Place), double> resting = new();

    [Inject]
    UnitWalkSystem WalkSystem { get; set; } = null!;

    [Inject]
    CityWays Ways { get; set; } = null!;

    /// <returns>False where somebody else stands already.</returns>
    internal bool LetRest(PasserBy person, Vector3 place)
    {
        if (!taken.Add(place))
            return false;
        resting.Enqueue((person, place), Engine.Time.Now + float.Lerp(ShortestRest, LongestRest, Engine.Random.NextSingle()));
        return true;
    }

    void IUpdated.Update(float delta)
    {
        while (resting.TryPeek(out var rest, out var end) && end <= Engine.Time.Now)
        {
            resting.Dequeue();
            taken.Remove(rest.Place);
            rest.Person.GoOn();
        }
    }

    protected override void OnStart() => Engine.Routines.Start(ComeOut(), Object);

    /// <summary>Nobody is about before the city knows its ways.</summary>
    IEnumerator ComeOut()
    {
        while (!Ways.AreOpen)
            yield return null;
        for (var i = 0; i < count && WalkSystem.CanCreateMoreUnits; i++)
            Add(Engine.Random);
    }

    void Add(Random random)
    {
        var outfit = random.Pick(outfits);
        var figure = figures.Create(outfit, random, lane: random.NextSingle() * WidestLane);
        var person = new PasserBy(this, Ways, pastime: outfit == "visitor" ? "hold" : "idle");
        figure.Add(person);
        Object.Add(figure);
        PutOnTheWay(figure, random);
        person.Begin(WalkSystem, path);
    }

    /// <summary>Finds the rest of a walk that has begun some time ago. Who is at their goal already rests there.</summary>
    void PutOnTheWay(SceneObject figure, Random random)
    {
        var from = figure.Transform.Position = Ways.AnyPlace(random);
        Ways.Pavements.FindPath(from, Ways.AnyPlace(random), path);
        if (path.Count < 2)
            return;
        var passed = random.Next(path.Count - 1);
        path.RemoveRange(0, passed);
        path[0] = Vector3.Lerp(path[0], path[1], random.NextSingle());
    }
}
