using System.Reflection;

namespace orvanta.unit;

/// <summary>A set of tests that share a set-up. Its tests are its public methods whose names begin with "test".</summary>
/// <remarks>The rule cases ship with the program and run without developer tools, so they bring their own framework.</remarks>
public abstract class TestCase
{
    /// <summary>Whether the running test has checked anything yet.</summary>
    internal bool HasAsserted { get; set; }

    /// <summary>In the order of their declaration; the files of a partial class come in the order of their names.</summary>
    internal IEnumerable<MethodInfo> Tests => GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public)
        .Where(method => method.Name.StartsWith("test", StringComparison.Ordinal))
        .OrderBy(method => method.MetadataToken);

    /// <summary>Runs before every test.</summary>
    public virtual void setup() { }

    /// <summary>Runs after every test, whatever its outcome.</summary>
    public virtual void tearDown() { }

    protected void assertTrue(bool condition) => Check(condition, "expected true but was false");

    protected void assertFalse(bool condition) => Check(!condition, "expected false but was true");

    protected void assertEquals<T>(T expected, T actual) => Check(Equals(expected, actual), $"expected {expected} but was {actual}");

    void Check(bool holds, string otherwise)
    {
        HasAsserted = true;
        if (!holds)
            throw new AssertionFailure(otherwise);
    }
}

/// <summary>Ends a test whose expectation was not met.</summary>
sealed class AssertionFailure(string message) : Exception(message);
