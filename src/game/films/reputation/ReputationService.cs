/*
 * Holds the fame between 1 and MAX_AMOUNT, the floor applied on reading and the cap on writing,
 * and tells the listener after each change.
 */
namespace Orvanta.Kinetra.Modules.Reputation;

/// <inheritdoc/>
public sealed class ReputationService(IReputationEventsListener listener) : IReputationService
{
    public const uint MAX_AMOUNT = 100_000;

    uint stored;

    public uint Amount => Math.Max(1, stored);

    public void AddAmount(uint amount)
    {
        // Counts from Amount, so a first gain of 5 gives 6. The sum is taken as ulong because a
        // large uint gain would wrap round before the cap applies.
        stored = (uint)Math.Min(MAX_AMOUNT, (ulong)Amount + amount);
        listener.OnReputationAdded(amount);
    }

    /// <summary>Takes up the fame of a saved studio.</summary>
    public void Restore(uint amount)
    {
        stored = Math.Min(MAX_AMOUNT, amount);
        listener.OnReputationAdded(stored);
    }
}
