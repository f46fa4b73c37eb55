namespace Orvanta.Frameworks.Assertion;

/// <summary>Reports to the engine's log.</summary>
public sealed class AssertionSystem(EngineLog log) : IAssertionSystem
{
    public bool IsEqual(int expected, int received, string errorMessage, EErrorMode errorMode)
    {
        var holds = expected == received;
        if (holds == (errorMode == EErrorMode.OnTrue))
            log.Error($"{errorMessage} Expected {expected}, received {received}.");
        return holds;
    }
}
