/*
 * Runs a table of checks against AssertionSystem and compares both the returned outcome and the
 * error event sent to a fake analytics. The mode decides about the report alone: OnFalse reports a
 * check that fails, OnTrue one that holds, and the outcome is returned either way.
 */
using Orvanta.Core.Analytics;
using Orvanta.Frameworks.Assertion;
using static Orvanta.Frameworks.Assertion.EErrorMode;

namespace Orvanta.Game.Tests.Services;

public sealed class AssertionSystemTests
{
    /// <summary>
    /// Typed as object to choose the overload that compares references. That is why an equal text
    /// in a new string doesn't count as equal.
    /// </summary>
    static readonly object Word = "take";

    /// <summary>
    /// Each row holds a check, its outcome and the report after "Expected: ", or null where the
    /// mode calls for none. Floats are compared with a tolerance: 1.0000001 still equals 1, but
    /// 1.00001 doesn't.
    /// </summary>
    static readonly (Func<IAssertionSystem, bool> Check, bool Holds, string? Report)[] cases =
    [
        (checks => checks.IsEqual(0, 500, "Oh", OnFalse), false, "0 Received: 500"),
        (checks => checks.IsEqual(3, 3, "Oh", OnTrue), true, "Not 3 Received: 3"),
        (checks => checks.IsEqual(3, 4, "Oh", OnTrue), false, null),
        (checks => checks.IsEqual(1f, 1.0000001f, "Oh", OnFalse), true, null),
        (checks => checks.IsEqual(0f, 0f, "Oh", OnFalse), true, null),
        (checks => checks.IsEqual(1f, 1.00001f, "Oh", OnFalse), false, "1 Received: 1.00001"),
        (checks => checks.IsEqual("a", null, "Oh", OnFalse), false, "a Received: "),
        (checks => checks.IsEqual(Word, new string("take"), "Oh", OnFalse), false, "take Received: take"),
        (checks => checks.IsEqual((object?)null, null, "Oh", OnTrue), true, "Not null Received: null"),
        (checks => checks.IsNotEqual(Word, Word, "Oh", OnFalse), false, "Not take Received: take"),
        (checks => checks.IsNotEqual(Word, null, "Oh", OnTrue), true, "Not Not take Received: null"),
        (checks => checks.IsNotEqual((object?)null, null, "Oh", OnFalse), false, "Not null Received: null"),
        (checks => checks.IsNotEqual(null, Word, "Oh", OnTrue), true, "null Received: take"),
        (checks => checks.IsNotEqual(2, 2, "Oh", OnFalse), false, "2 Received: 2"),
        (checks => checks.IsNotEqual("a", "b", "Oh", OnTrue), true, "Not a Received: b"),
        (checks => checks.IsNotEqual(.5f, 2f, "Oh", OnTrue), true, "NOT Not 0.5 Received: 2"),
        (checks => checks.IsTrue(false, "Oh", OnFalse), false, "true Received: False"),
        (checks => checks.IsFalse(false, "Oh", OnTrue), true, "true Received: False"),
    ];

    /// <summary>
    /// Passes indexes because xUnit can't serialize the delegates in the rows.
    /// </summary>
    public static TheoryData<int> Cases => [.. Enumerable.Range(0, cases.Length)];

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_check_returns_its_outcome_and_reports_by_its_mode(int index)
    {
        var (check, holds, report) = cases[index];
        var analytics = new FakeAnalytics();

        Assert.Equal(holds, check(new AssertionSystem(new(), analytics)));
        // Shares the fake with the first system. With sending switched off the outcome must stay
        // the same and no second event may appear, as at most one is expected below.
        Assert.Equal(holds, check(new AssertionSystem(new() { SendAnalyticOnError = false }, analytics)));

        // Cuts the message before the stack, which depends on where the check was called.
        Assert.Equal(
            report is null ? [] : [$"ASSERTION_FAILED Debug Oh\nExpected: {report}"],
            analytics.Events.Cast<ErrorEvent>().Select(sent => $"{sent.Name} {sent.Severity} {sent.Message.Split("\nStack: ")[0]}"));
    }
}
