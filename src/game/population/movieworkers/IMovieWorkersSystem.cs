using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>Knows every director and actor whom the studio has met.</summary>
public interface IMovieWorkersSystem : IUnbuilt
{
    /// <summary>By the id under which each is stored.</summary>
    IReadOnlyDictionary<int, KinetraPeopleController> MovieWorkers { get; }
}
