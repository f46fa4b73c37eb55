/*
 * Checks how PathFinder hands out the answers to the requests of several PathRequesters. Each
 * walker writes its answer into a shared list, and nothing arrives there until the finder is
 * updated, so the tests step it by hand and compare the list after each step. The graph is a
 * single edge of 100 units along x, which makes the end of a path easy to tell.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public class PathRequesterTests
{
    readonly List<string> answers = [];
    readonly List<LogEntry> logged = [];
    readonly NavigationGraph graph = new();
    readonly PathFinder finder;

    public PathRequesterTests()
    {
        var log = new EngineLog();
        log.Written += logged.Add;
        // Two answers a frame let three requests show the limit: two come in the first update, the
        // third in the second.
        finder = new PathFinder(log) { AnswersPerFrame = 2 };
        graph.Connect(graph.AddNode(Vector3.Zero), graph.AddNode(new(100, 0, 0)));
        graph.Rebuild();
    }

    /// <summary>
    /// Notes the error or else the x of the last point, so a path to (5, 0, 0) for walker a reads
    /// "a:5".
    /// </summary>
    PathRequester Walker(string name) => new(finder, graph)
    {
        Answered = answer => answers.Add($"{name}:{answer.Error ?? answer.Points[^1].X.ToString()}"),
    };

    [Fact]
    public void Answers_come_in_later_frames_in_the_order_of_the_requests()
    {
        foreach (var name in new[] { "a", "b", "c" })
            Walker(name).Request(Vector3.Zero, new(5, 0, 0));
        Assert.Empty(answers);

        finder.Update();
        Assert.Equal(["a:5", "b:5"], answers);

        finder.Update();
        Assert.Equal(["a:5", "b:5", "c:5"], answers);
    }

    [Fact]
    public void Only_the_latest_request_is_answered_and_a_cancelled_one_never()
    {
        var (changing, cancelled) = (Walker("changing"), Walker("cancelled"));
        changing.Request(Vector3.Zero, new(5, 0, 0));
        changing.Request(Vector3.Zero, new(7, 0, 0));
        cancelled.Request(Vector3.Zero, new(5, 0, 0));
        cancelled.Cancel();

        finder.Update();
        // A second update would bring to light an outdated answer that was merely late.
        finder.Update();

        Assert.Equal(["changing:7"], answers);
    }

    [Fact]
    public void A_walker_that_fails_does_not_keep_the_others_waiting()
    {
        // Asks first, so its exception comes before the answer to the next walker in the same
        // update.
        new PathRequester(finder, graph) { Answered = _ => throw new InvalidOperationException("lost") }.Request(default, default);
        Walker("next").Request(Vector3.Zero, new(5, 0, 0));

        finder.Update();

        Assert.Equal(["next:5"], answers);
        Assert.Contains("lost", Assert.Single(logged).Message);
    }

    [Fact]
    public void Without_any_way_the_answer_is_an_error()
    {
        // Covers the only edge from end to end.
        graph.Rebuild(new GroundArea(-1, -1, 101, 1));
        Walker("a").Request(Vector3.Zero, new(5, 0, 0));

        finder.Update();

        Assert.Equal(["a:There is no way to go on."], answers);
    }
}
