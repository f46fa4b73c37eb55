using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.Modules.People;

public interface IPeoplePersistentIDService
{
    /// <summary>An id that no director or actor bears. It comes again until somebody bears it.</summary>
    int GeneratePersistentID();
}

public sealed class KinetraPeoplePersistentIDService : IPeoplePersistentIDService
{
    int nextID;

    [Inject]
    IMovieWorkersSystem MovieWorkers { get; set; } = null!;

    public int GeneratePersistentID()
    {
        while (MovieWorkers.MovieWorkers.ContainsKey(nextID))
            nextID = nextID == int.MaxValue ? 1 : nextID + 1;
        return nextID;
    }
}
