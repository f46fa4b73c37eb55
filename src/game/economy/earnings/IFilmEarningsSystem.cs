using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.FilmEarnings;

/// <summary>What a film earns at its release, and the few blockbusters that go on earning afterwards.</summary>
public interface IFilmEarningsSystem
{
    IReadOnlyList<LongTermEarningModel> Blockbusters { get; }

    void Initialize();

    void Dispose();

    FilmEarningsData GetFilmEarningsData(FilmController film);

    /// <summary>Makes the film a blockbuster if there is room, or if it earns more than the weakest, whose place it takes.</summary>
    void ProcessFilmEarnings(FilmEarningsData earnings);

    /// <summary>Takes all saved blockbusters: the research that makes room for them is loaded later.</summary>
    void Load(IEnumerable<LongTermEarningPersistentModel> blockbusters);

    int GetBlockBustersCapacity();

    /// <summary>What a visitor of the cinema pays now, unless the film is too short to ask that much.</summary>
    float GetTicketPrice();
}

/// <summary>A film that goes on earning with every balance.</summary>
public sealed record LongTermEarningModel(string name, float cashPerTick);

/// <summary>How good a film is, as far as its earnings depend on it.</summary>
public interface IFilmReleaseDataProviderService
{
    int GetCriticsNotation(FilmController film);

    int GetQuality(FilmController film);

    int GetFocusPointsQualityValue(FilmController film);

    int GetStudioQualityValue(FilmController film);

    int GetMaxStudioQualityValue(int qualityObjective);

    int GetMovieWorkersQualityValue(FilmController film);

    int GetMaxMovieWorkersQualityValue(int qualityObjective);

    int GetMaxFocusPointsQualityValue(int qualityObjective);
}
