using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>Knows every director and actor whom the studio has met.</summary>
public interface IMovieWorkersSystem
{
    /// <summary>By their persistent ids.</summary>
    IReadOnlyDictionary<int, MovieWorkerController> MovieWorkers { get; }

    void Initialize();

    void Dispose();

    List<T> Find<T>(Predicate<T> filter) where T : MovieWorkerController;

    MovieWorkerController? GenerateRandomMovieWorker(eRarityStat rarity, eKinetraPeopleType type, GuaranteedStatsSettings guaranteedStats);

    /// <summary>The worker of a save record. One who bears its id already is brought up to date instead.</summary>
    MovieWorkerController? CreateMovieWorker(MovieWorkerPersistentModel record);

    void RemoveMovieWorker(MovieWorkerController worker);
}
