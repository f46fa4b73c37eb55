namespace Orvanta.Game.Tests.City;

/// <summary>Plays the first hours of a new studio, to hold the balance of the game data. The timeline is in the test's output.</summary>
public sealed class FirstEveningTests(ITestOutputHelper output)
{
    static readonly string content = Environment.GetEnvironmentVariable("KINETRA_CONTENT") ?? Path.Combine(AppContext.BaseDirectory, "content");

    [Fact]
    public void There_is_always_something_to_do()
    {
        using var studio = new DesignedStudio(content);
        var player = new EagerPlayer(studio, secondsBetweenIncomes: 60);
        player.Play(seconds: 3 * 3600);
        var moves = player.Moves.ToLookup(move => move.Second / 60);
        foreach (var minute in moves)
            output.WriteLine($"{minute.Key,4}:{minute.Count(),3} moves, {minute.Last().MoneyLeft,9:0} left, {minute.Last().Income,7:0} a period: {string.Join(", ", minute.Select(move => $"{move.What} -{move.Price:0}"))}");

        Assert.InRange(player.FirstBuildDone ?? int.MaxValue, 0, 10);
        Assert.All(Enumerable.Range(0, 10), minute => Assert.NotEmpty(moves[minute]));
    }
}
