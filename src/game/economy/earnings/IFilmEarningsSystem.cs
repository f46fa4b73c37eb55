namespace Orvanta.Kinetra.Modules.FilmEarnings;

/// <summary>What films earn after their release.</summary>
public interface IFilmEarningsSystem
{
    IReadOnlyList<LongTermEarningModel> Blockbusters { get; }
}

/// <summary>A film that goes on earning with every balance.</summary>
public sealed record LongTermEarningModel(string name, float cashPerTick);
