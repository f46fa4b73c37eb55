/*
 * Runs the added cases in order and reports on them. Run passes each case to RunCase, which passes
 * each of its tests to RunTest and prints the returned mark at once; the problems are listed after
 * the last case. The tests of a case share one instance, so setup has to restore whatever state
 * they depend on.
 */
using System.Diagnostics;
using System.Reflection;

namespace orvanta.unit;

/// <summary>Runs test cases, and writes one mark for each test and then a report.</summary>
public sealed class TestRunner(TextWriter output)
{
    const char SuccessMark = '.', FailureMark = 'F', ErrorMark = 'E', NoAssertionMark = 'W';

    readonly List<TestCase> cases = [];

    public TestRunner Add(TestCase testCase)
    {
        cases.Add(testCase);
        return this;
    }

    /// <returns>Whether every test succeeded.</returns>
    public bool Run()
    {
        // The list makes the tests run here, once; a lazy sequence would run them again each time
        // it was read below.
        var results = cases.SelectMany(RunCase).ToList();
        // A test that asserted nothing counts as failed too, since any mark but the dot does.
        var failed = results.Where(result => result.Mark != SuccessMark).ToList();

        output.WriteLine();
        foreach (var (test, _, problem) in failed)
            output.WriteLine($"* {test.ReflectedType!.FullName}.{test.Name}: {problem}");
        output.WriteLine(failed.Count == 0 ? "OK" : "FAILED");
        output.WriteLine($"{results.Count} tests, {failed.Count} failed, {results.Count - failed.Count} succeeded");
        return failed.Count == 0;
    }

    List<Result> RunCase(TestCase testCase)
    {
        var results = new List<Result>();
        output.Write($"{testCase.GetType().FullName} ");
        foreach (var test in testCase.Tests)
        {
            results.Add(RunTest(testCase, test));
            output.Write(results[^1].Mark);
            testCase.tearDown();
        }
        output.WriteLine();
        return results;
    }

    static Result RunTest(TestCase testCase, MethodInfo test)
    {
        try
        {
            testCase.setup();
            // Reset after the set-up, so that assertions made there don't count as the test's own.
            testCase.HasAsserted = false;
            // A delegate lets exceptions through as they are, whereas MethodInfo.Invoke would wrap
            // them and the first catch would miss a failed assertion. It also requires tests to
            // return void and take no parameters.
            test.CreateDelegate<Action>(testCase)();
            return testCase.HasAsserted ? new(test, SuccessMark) : new(test, NoAssertionMark, "no assertion was made");
        }
        catch (AssertionFailure failure)
        {
            return new(test, FailureMark, failure.Message + PositionIn(test, failure));
        }
        catch (Exception error)
        {
            return new(test, ErrorMark, $"{error.GetType().Name}: {error.Message}{PositionIn(test, error)}");
        }
    }

    /// <summary>The test's own line, even when a helper threw. Empty without debug symbols, and when the set-up threw.</summary>
    static string PositionIn(MethodInfo test, Exception error) =>
        new StackTrace(error, fNeedFileInfo: true).GetFrames().FirstOrDefault(frame => frame.GetMethod() == test) is { } own
        && own.GetFileName() is { } file
            ? $" at {Path.GetFileName(file)}:{own.GetFileLineNumber()}"
            : "";

    sealed record Result(MethodInfo Test, char Mark, string Problem = "");
}
