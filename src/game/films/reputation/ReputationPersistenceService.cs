/*
 * Copies the fame between the reputation service and a plain record for the save, going through
 * Restore on the way back, so the loaded value is capped and announced.
 */
namespace Orvanta.Kinetra.Modules.Reputation;

/// <summary>The studio's fame in the save.</summary>
public sealed class ReputationPersistentModel
{
    public uint amount;
}

/// <summary>Carries the studio's fame into the save and back.</summary>
public interface IReputationPersistenceService
{
    ReputationPersistentModel GeneratePersistentData();

    void LoadPersistentData(ReputationPersistentModel? reputationPersistentData);
}

/// <inheritdoc/>
public sealed class ReputationPersistenceService(ReputationService reputation) : IReputationPersistenceService
{
    /// <summary>
    /// Saves Amount, not the raw field, so a studio that has gained nothing is stored as 1.
    /// </summary>
    public ReputationPersistentModel GeneratePersistentData() => new() { amount = reputation.Amount };

    public void LoadPersistentData(ReputationPersistentModel? reputationPersistentData)
    {
        // Without a record the fame stays as it is and no listener is called.
        if (reputationPersistentData is not null)
            reputation.Restore(reputationPersistentData.amount);
    }
}
