namespace Orvanta.Game.Tests.City;

/// <summary>Plays the first hours of a new studio, to hold the balance of the game data.</summary>
/// <remarks>The test's output is the timeline.</remarks>
public sealed class FirstEveningTests(ITestOutputHelper output)
{
    const int Minute = 60, Hour = 60 * Minute;

    [Fact]
    public void There_is_something_to_do_even_for_a_studio_that_makes_no_films()
    {
        using var studio = new DesignedStudio();
        var player = new EagerPlayer(studio);
        player.Play(seconds: 2 * Hour);
        foreach (var line in player.Timeline)
            output.WriteLine(line);

        Assert.InRange(player.FirstBuildDone ?? int.MaxValue, 0, 10);
        Assert.Equal(Enumerable.Range(0, 10), player.Moves.Select(move => move.Second / Minute).Distinct().Take(10));
        Assert.InRange(LongestPause(until: Hour / 2), 0, 3 * Minute);
        Assert.InRange(LongestPause(until: 2 * Hour), 0, 10 * Minute);

        int LongestPause(int until)
        {
            var moments = player.Moves.Select(move => move.Second).Append(2 * Hour).ToList();
            return moments.Zip(moments.Skip(1)).Where(pause => pause.First < until).Max(pause => pause.Second - pause.First);
        }
    }
}
