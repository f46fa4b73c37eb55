using System.Globalization;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>Random play with closings, absences and a failing server. See <see cref="Inspector"/> for what has to hold.</summary>
public sealed class MonkeyTests(ITestOutputHelper output)
{
    const int Moves = 1000;

    /// <summary>KINETRA_SEEDS=7 or KINETRA_SEEDS=100-199 plays other seeds.</summary>
    public static TheoryData<int> Seeds
    {
        get
        {
            var range = Environment.GetEnvironmentVariable("KINETRA_SEEDS") ?? "0-3";
            var ends = Array.ConvertAll(range.Split('-'), end => int.Parse(end, CultureInfo.InvariantCulture));
            return [.. Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)];
        }
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void Nothing_breaks_gets_stuck_pays_twice_or_is_lost(int seed)
    {
        using var monkey = new Monkey(seed);

        monkey.Play(Moves);

        output.WriteLine(monkey.Report);
    }
}
