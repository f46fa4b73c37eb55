namespace Orvanta.Kinetra.Modules.FilmEarnings;

/// <summary>What films earn after their release.</summary>
public interface IFilmEarningsSystem : IUnbuilt
{
    IReadOnlyList<LongTermEarningModel> Blockbusters { get; }

    /// <summary>What a visitor of the cinema pays now.</summary>
    float GetTicketPrice();
}

/// <summary>A film that goes on earning with every balance.</summary>
public sealed record LongTermEarningModel(string name, float cashPerTick);
