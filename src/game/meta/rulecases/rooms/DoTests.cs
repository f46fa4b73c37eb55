using orvanta.unit;

namespace orvanta.rooms.test;

/// <summary>Runs the cases of the rooms alone.</summary>
public static class DoTests
{
    /// <param name="report">The console, when left out.</param>
    public static void main(TextWriter? report = null) => new TestRunner(report ?? Console.Out).Add(new UnitTests()).Run();
}
