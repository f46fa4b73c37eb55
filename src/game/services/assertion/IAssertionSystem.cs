namespace Orvanta.Frameworks.Assertion;

/// <summary>When a check is worth a report: because it holds, or because it does not.</summary>
public enum EErrorMode { OnTrue, OnFalse }

/// <summary>Checks that report and never stop the game. Each returns whether it holds.</summary>
public interface IAssertionSystem
{
    bool IsEqual(int expected, int received, string errorMessage, EErrorMode errorMode);
}
