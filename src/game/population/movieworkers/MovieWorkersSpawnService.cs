using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>Makes and removes the person behind a director or an actor. Showing them in the city is a step of its own.</summary>
public interface IMovieWorkersSpawnService
{
    /// <summary>Null for a type of people who don't make films.</summary>
    MovieWorkerController? Spawn(eRarityStat rarity, eKinetraPeopleType type);

    void Despawn(MovieWorkerController worker);
}

public sealed class MovieWorkersSpawnService(IPeopleSystem people) : IMovieWorkersSpawnService
{
    public MovieWorkerController? Spawn(eRarityStat rarity, eKinetraPeopleType type)
    {
        var worker = people.Spawn(people.GenerateUniqueId(), type.ToStaticModelID()) as MovieWorkerController;
        worker?.MovieWorkerModel.SetRarity(rarity);
        return worker;
    }

    public void Despawn(MovieWorkerController worker) => people.Despawn(worker.model.id);
}
