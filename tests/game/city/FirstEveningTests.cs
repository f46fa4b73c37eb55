/*
 * Lets the eager player play a simulated hour and holds the result against ranges for pauses, film
 * lengths, scores and the number of films. A change to the game data that makes the start too slow
 * or too generous fails here.
 */
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Game.Tests.City;

/// <summary>Plays the first hour of a new studio, to hold the pace of the game data.</summary>
/// <remarks>The test's output is the timeline.</remarks>
public sealed class FirstEveningTests(ITestOutputHelper output)
{
    const int Minute = 60, Hour = 60 * Minute;

    [Fact]
    public void There_is_always_something_to_do_and_films_grow_longer_and_better()
    {
        using var studio = new OpenedStudio();
        var player = new EagerPlayer(studio);
        player.Play(seconds: Hour);
        // Written before the assertions, so the timeline is there to read when one of them fails.
        foreach (var line in player.Timeline)
            output.WriteLine(line);

        var films = player.Producer.Premieres;
        // The end of the hour closes the list, so idling after the last move counts as a pause
        // too. Moves at 3200 and 3300 give pauses of 100 and 300, and 300 is over the limit of
        // 240.
        var moments = player.Moves.Select(move => move.Second).Append(Hour).ToList();
        Assert.InRange(moments.Zip(moments.Skip(1)).Max(pause => pause.Second - pause.First), 0, 4 * Minute);
        Assert.InRange(films[0].Second, Minute, 3 * Minute);
        Assert.InRange(films.First(film => film.Length == eFilmLengthType.SHORT).Second, 5 * Minute, 25 * Minute);
        Assert.InRange(films.Count, 25, 50);
        Assert.InRange(films[0].Score, 3, 7);
        Assert.InRange(films.Max(film => film.Score), 8, 10);
        Assert.Empty(studio.Game.Errors);
    }
}
