namespace Orvanta.Frameworks.Assertion;

/// <summary>Who hears of a check that went wrong.</summary>
public sealed class AssertionSystemSettings
{
    public bool ShowPopupOnError { get; init; } = true;

    public bool SendAnalyticOnError { get; init; } = true;
}
