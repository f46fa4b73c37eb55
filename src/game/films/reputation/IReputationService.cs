namespace Orvanta.Kinetra.Modules.Reputation;

/// <summary>The studio's fame.</summary>
public interface IReputationService
{
    uint Amount { get; }
}
