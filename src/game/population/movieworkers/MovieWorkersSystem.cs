/*
 * Keeps the directors and actors of the studio, keyed by their persistent id. New people come from
 * GenerateRandomMovieWorker and saved ones from CreateMovieWorker; both go through Create, which
 * spawns the person and enters them in the shared dictionary. Stats, look and names are filled in
 * only after that, so a worker is listed before being complete.
 */
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

public sealed class MovieWorkersSystem(
    IMovieWorkersSpawnService spawner, IStatsGeneratorService statsGenerator, IPeoplePersistentIDService ids, Random random)
    : IMovieWorkersSystem
{
    readonly OrderedDictionary<int, MovieWorkerController> workers = [];

    public IReadOnlyDictionary<int, MovieWorkerController> MovieWorkers => workers;

    [Inject]
    IReputationService Reputation { get; set; } = null!;

    public void Initialize() => workers.Clear();

    public void Dispose()
    {
        // Despawning goes through the spawner and not RemoveMovieWorker, which would change the
        // dictionary during the loop.
        foreach (var worker in workers.Values)
            spawner.Despawn(worker);
        workers.Clear();
    }

    public List<T> Find<T>(Predicate<T> filter) where T : MovieWorkerController =>
        [.. workers.Values.OfType<T>().Where(worker => filter(worker))];

    public MovieWorkerController? GenerateRandomMovieWorker(
        eRarityStat rarity, eKinetraPeopleType type, GuaranteedStatsSettings guaranteedStats)
    {
        if (Create(rarity, type, MovieWorkerModel.None) is not { } worker)
            return null;
        worker.Stats.SetStats(statsGenerator.GenerateStats(new StatsGenerationSettings(rarity, type, Reputation.Amount, guaranteedStats)));
        worker.GenerateRandomVisualId();
        // Next leaves out its upper bound, so adding 1 gives name numbers from 1 to 40, and below
        // it surname numbers from 1 to 80.
        worker.MovieWorkerModel.nameId = 1 + random.Next(MovieWorkerModel.MAX_NAMES);
        worker.MovieWorkerModel.surnameId = 1 + random.Next(MovieWorkerModel.MAX_SURNAMES);
        return worker;
    }

    public MovieWorkerController? CreateMovieWorker(MovieWorkerPersistentModel record)
    {
        // A worker already listed under the saved id is reused and loaded over, so a repeated
        // record makes no second person.
        var worker = MovieWorkers.GetValueOrDefault(record.persistentID)
            ?? Create((eRarityStat)record.rarity, (eKinetraPeopleType)record.peopleType, record.persistentID);
        worker?.LoadPersistentData(record);
        return worker;
    }

    public void RemoveMovieWorker(MovieWorkerController worker)
    {
        spawner.Despawn(worker);
        workers.Remove(worker.MovieWorkerModel.persistentModelID);
    }

    MovieWorkerController? Create(eRarityStat rarity, eKinetraPeopleType type, int persistentId)
    {
        if (persistentId == MovieWorkerModel.None)
            persistentId = ids.GeneratePersistentID();
        // Checked before spawning, so that a refused id leaves no person behind who is missing
        // from the dictionary.
        if (workers.ContainsKey(persistentId))
        {
            Debug.LogError($"#MovieWorkers# Persistent ID {persistentId} already exists. Aborting movie worker creation.");
            return null;
        }
        if (spawner.Spawn(rarity, type) is not { } worker)
            return null;
        worker.MovieWorkerModel.persistentModelID = persistentId;
        return workers[persistentId] = worker;
    }
}
