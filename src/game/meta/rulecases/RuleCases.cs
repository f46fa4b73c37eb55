using orvanta.unit;

namespace orvanta;

/// <summary>The self-test of the building rules. Its numbers are the reference: an engine that answers otherwise is wrong.</summary>
public static class RuleCases
{
    /// <returns>Whether every case succeeded.</returns>
    public static bool Run(TextWriter report) =>
        new TestRunner(report).Add(new buildings.test.UnitTests()).Add(new rooms.test.UnitTests()).Run();
}
