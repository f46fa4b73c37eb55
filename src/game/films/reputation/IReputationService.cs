namespace Orvanta.Kinetra.Modules.Reputation;

/// <summary>The studio's fame, which only grows: it opens better drafts and raises what stars ask for.</summary>
public interface IReputationService
{
    /// <summary>A new studio counts as 1, so that drafts and prices have something to grow from.</summary>
    uint Amount { get; }

    void AddAmount(uint amount);
}

/// <summary>Hears of the fame that the studio gains.</summary>
public interface IReputationEventsListener
{
    /// <param name="amount">What was gained, not the new total.</param>
    void OnReputationAdded(uint amount);
}
