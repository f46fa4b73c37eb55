/*
 * Runs the engine's own rule cases through their console-style runner and checks the report it
 * writes. The runner is then checked itself with MixedCase, whose four methods fail, throw, check
 * nothing and pass. Lines splits a report so that its last entry is the closing sum, and a final
 * theory covers the conversion of dates into Unix seconds.
 */
using System.Globalization;
using orvanta;
using orvanta.unit;

namespace Orvanta.Game.Tests.Meta.Buildings;

public sealed class RuleCasesTests
{
    [Fact]
    public void Every_rule_case_succeeds()
    {
        var report = new StringWriter();

        // The report serves as the failure message, so a broken rule case is named in this run's
        // output.
        Assert.True(RuleCases.Run(report), report.ToString());
        Assert.Equal("61 tests, 0 failed, 61 succeeded", Lines(report)[^1]);
    }

    [Fact]
    public void Buildings_and_rooms_can_be_run_alone()
    {
        var (buildings, rooms) = (new StringWriter(), new StringWriter());

        orvanta.buildings.test.DoTests.main(buildings);
        orvanta.rooms.test.DoTests.main(rooms);

        // The two groups add up to the 61 above; a new rule case changes its group's sum and the
        // total.
        Assert.Equal("56 tests, 0 failed, 56 succeeded", Lines(buildings)[^1]);
        Assert.Equal("5 tests, 0 failed, 5 succeeded", Lines(rooms)[^1]);
    }

    [Fact]
    public void A_test_that_goes_wrong_ends_alone_and_is_reported_with_its_position()
    {
        var (report, mixed) = (new StringWriter(), new MixedCase());

        Assert.False(new TestRunner(report).Add(mixed).Run());

        // Each method is enclosed by setup and tearDown, even when it fails or throws. "goes on"
        // is missing because a failed assertion ends its method.
        Assert.Equal("(fails)(throws)(idle)(holds)", mixed.Steps);
        // The marks follow the order of the methods: failed, error, warning, passed. A method
        // without an assertion counts as failed, hence 3 of 4. The position is matched by pattern,
        // as it moves with every edit above it.
        Assert.Collection(Lines(report),
            marks => Assert.EndsWith("MixedCase FEW.", marks),
            failure => Assert.Matches(@"MixedCase\.testFails: expected 1 but was 2 at RuleCasesTests\.cs:\d+$", failure),
            error => Assert.Contains("testThrows: InvalidOperationException: broken at ", error),
            warning => Assert.EndsWith("testChecksNothing: no assertion was made", warning),
            verdict => Assert.Equal("FAILED", verdict),
            sum => Assert.Equal("4 tests, 3 failed, 1 succeeded", sum));
    }

    /// <summary>
    /// Half a second before the epoch gives 0, where rounding down would give -1.
    /// </summary>
    [Theory]
    [InlineData("2001-09-09 01:46:40", 1_000_000_000)]
    [InlineData("1970-01-01 00:00:01.9", 1)]
    [InlineData("1969-12-31 23:59:59.5", 0)]
    [InlineData("1969-12-31 23:59:58", -2)]
    public void A_timestamp_is_truncated_toward_zero(string date, long seconds) =>
        Assert.Equal(seconds, TestUtil.UnixTimestampFromDateTime(DateTime.Parse(date, CultureInfo.InvariantCulture)));

    /// <summary>
    /// Empty entries are removed, so the line break at the end does not become the last line.
    /// </summary>
    static string[] Lines(StringWriter report) => report.ToString().Split(report.NewLine, StringSplitOptions.RemoveEmptyEntries);

    sealed class MixedCase : TestCase
    {
        /// <summary>
        /// All four methods append to this one string, so their declaration order is part of the
        /// expected result.
        /// </summary>
        public string Steps { get; private set; } = "";

        public override void setup() => Steps += "(";

        public override void tearDown() => Steps += ")";

        public void testFails()
        {
            Steps += "fails";
            assertEquals(1, 2);
            Steps += "goes on";
        }

        public void testThrows()
        {
            Steps += "throws";
            throw new InvalidOperationException("broken");
        }

        public void testChecksNothing() => Steps += "idle";

        public void testHolds()
        {
            Steps += "holds";
            assertFalse(false);
        }
    }
}
