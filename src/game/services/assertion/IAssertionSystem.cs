namespace Orvanta.Frameworks.Assertion;

/// <summary>When a check is worth a report: because it holds, or because it does not.</summary>
public enum EErrorMode { OnTrue, OnFalse }

/// <summary>Checks that report and never stop the game. Each returns whether it holds, whatever the mode.</summary>
public interface IAssertionSystem
{
    /// <summary>Whether the two are the same object.</summary>
    bool IsEqual(object? expected, object? received, string errorMessage, EErrorMode errorMode);

    bool IsEqual(int expected, int received, string errorMessage, EErrorMode errorMode);

    /// <summary>Whether the two differ by no more than rounding.</summary>
    bool IsEqual(float expected, float received, string errorMessage, EErrorMode errorMode);

    bool IsEqual(string? expected, string? received, string errorMessage, EErrorMode errorMode);

    bool IsNotEqual(object? expected, object? received, string errorMessage, EErrorMode errorMode);

    bool IsNotEqual(int expected, int received, string errorMessage, EErrorMode errorMode);

    bool IsNotEqual(float expected, float received, string errorMessage, EErrorMode errorMode);

    bool IsNotEqual(string? expected, string? received, string errorMessage, EErrorMode errorMode);

    bool IsTrue(bool received, string errorMessage, EErrorMode errorMode);

    bool IsFalse(bool received, string errorMessage, EErrorMode errorMode);
}
