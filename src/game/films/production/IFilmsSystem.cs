using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>The films that are being made.</summary>
public interface IFilmsSystem : IUnbuilt
{
    /// <summary>By their ids, from the building of the set to the release.</summary>
    IReadOnlyDictionary<int, FilmController> FilmsInProduction { get; }

    /// <summary>Reckons anew how long the films take that still need a resource.</summary>
    void RefreshProductionTime(eFilmResourceType resourceType);
}
