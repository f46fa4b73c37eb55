/*
 * Evaluates checks for the game and sends an analytics error when the outcome is the one that the
 * caller's mode asks about. Each public method works out whether its condition holds and words the
 * expectation, then leaves the rest to Check, which reports if needed and returns the plain
 * outcome. No state is kept between checks.
 */
using System.Diagnostics;
using Orvanta.Core.Analytics;

namespace Orvanta.Frameworks.Assertion;

/// <summary>Reports checks to analytics. The wording of what was expected is irregular, and stays so: reports are grouped by it.</summary>
public sealed class AssertionSystem(AssertionSystemSettings settings, IAnalyticsProvider analytics) : IAssertionSystem
{
    const string Null = "null";

    /// <summary>
    /// Compares references, so two separately boxed copies of the same number count as different.
    /// Null equals null.
    /// </summary>
    public bool IsEqual(object? expected, object? received, string errorMessage, EErrorMode errorMode) =>
        Check(ReferenceEquals(expected, received), TextFor(errorMode, expected ?? Null), received ?? Null, errorMessage, errorMode);

    public bool IsEqual(int expected, int received, string errorMessage, EErrorMode errorMode) =>
        Check(expected == received, TextFor(errorMode, expected), received, errorMessage, errorMode);

    public bool IsEqual(float expected, float received, string errorMessage, EErrorMode errorMode) =>
        Check(AreClose(expected, received), TextFor(errorMode, expected), received, errorMessage, errorMode);

    public bool IsEqual(string? expected, string? received, string errorMessage, EErrorMode errorMode) =>
        Check(expected == received, TextFor(errorMode, expected), received, errorMessage, errorMode);

    public bool IsNotEqual(object? expected, object? received, string errorMessage, EErrorMode errorMode)
    {
        // The prefix here comes on top of the one from TextFor: an expected X reads "Not X" under
        // OnFalse and "Not Not X" under OnTrue.
        var expectedText = expected is null && errorMode == EErrorMode.OnTrue ? Null : "Not " + TextFor(errorMode, expected ?? Null);
        return Check(!ReferenceEquals(expected, received), expectedText, received ?? Null, errorMessage, errorMode);
    }

    public bool IsNotEqual(int expected, int received, string errorMessage, EErrorMode errorMode) =>
        Check(expected != received, TextFor(errorMode, expected), received, errorMessage, errorMode);

    public bool IsNotEqual(float expected, float received, string errorMessage, EErrorMode errorMode) =>
        Check(!AreClose(expected, received), "NOT " + TextFor(errorMode, expected), received, errorMessage, errorMode);

    public bool IsNotEqual(string? expected, string? received, string errorMessage, EErrorMode errorMode) =>
        Check(expected != received, TextFor(errorMode, expected), received, errorMessage, errorMode);

    /// <summary>
    /// The text names the value that would have caused no report: true received under OnTrue is
    /// reported as "Expected: false Received: True".
    /// </summary>
    public bool IsTrue(bool received, string errorMessage, EErrorMode errorMode) =>
        Check(received, errorMode == EErrorMode.OnFalse ? "true" : "false", received, errorMessage, errorMode);

    public bool IsFalse(bool received, string errorMessage, EErrorMode errorMode) =>
        Check(!received, errorMode == EErrorMode.OnFalse ? "false" : "true", received, errorMessage, errorMode);

    /// <summary>
    /// The tolerance grows with the larger magnitude: at 1000 it is about 0.001, so 1000 and
    /// 1000.0005 are close, while 1 and 1.00001 are not. The comparison is strict, so the tiny
    /// fixed minimum is what lets 0 equal 0. NaN is close to nothing, not even itself.
    /// </summary>
    static bool AreClose(float a, float b) => Math.Abs(a - b) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    static string TextFor(EErrorMode errorMode, object? expected) => errorMode == EErrorMode.OnTrue ? $"Not {expected}" : $"{expected}";

    bool Check(bool holds, string expected, object? received, string errorMessage, EErrorMode errorMode)
    {
        // Reports when the outcome matches the mode: a check that holds under OnTrue, or one that
        // doesn't under OnFalse. The stack trace is taken only then, and skips Check's own frame.
        if (settings.SendAnalyticOnError && holds == (errorMode == EErrorMode.OnTrue))
            analytics.SendEvent(new ErrorEvent("ASSERTION_FAILED", ErrorEvent.ESeverity.Debug,
                $"{errorMessage}\nExpected: {expected} Received: {received}\nStack: {new StackTrace(skipFrames: 1)}"));
        return holds;
    }
}
