using Orvanta.Kinetra.Modules.FilmRelease;

namespace Orvanta.Kinetra.Modules.FilmEarnings;

/// <summary>What released films still bring, in the save.</summary>
public sealed class FilmEarningPersistentModel
{
    public List<LongTermEarningPersistentModel> blockbusters = [];

    /// <summary>Zero, except in a save from the second after a release.</summary>
    public UnpaidEarnings unpaid;
}

/// <summary>A blockbuster in the save.</summary>
public sealed class LongTermEarningPersistentModel
{
    public string name = "";

    /// <summary>What it earns with every balance.</summary>
    public float cash;
}

/// <summary>Carries what films still earn into the save and back.</summary>
public interface IFilmEarningsPersistenceService
{
    FilmEarningPersistentModel GeneratePersistentData();

    void Load(FilmEarningPersistentModel model);
}

/// <inheritdoc/>
public sealed class FilmEarningsPersistenceService(IFilmEarningsSystem earnings, ReleasePayments payments) : IFilmEarningsPersistenceService
{
    public FilmEarningPersistentModel GeneratePersistentData() => new()
    {
        blockbusters = [.. earnings.Blockbusters.Select(Save)],
        unpaid = payments.Unpaid,
    };

    public void Load(FilmEarningPersistentModel model)
    {
        earnings.Load(model.blockbusters);
        payments.Settle(model.unpaid);
    }

    static LongTermEarningPersistentModel Save(LongTermEarningModel film) => new() { name = film.name, cash = film.cashPerTick };
}
