using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Hears when a workshop has made something for a film.</summary>
public interface IZoneFilmResourceEventsListener
{
    void OnFilmResourceProduced(FilmResourceController? currentResource, ResourceGeneratorZoneController generator);
}

/// <summary>Sends what a workshop has made to the set of its film, for the player to see.</summary>
public sealed class ZoneFilmResourceEventsListener(IFilmsSystem films, IResourceTokenWidgetsService tokens)
    : IZoneFilmResourceEventsListener
{
    public void OnFilmResourceProduced(FilmResourceController? currentResource, ResourceGeneratorZoneController generator)
    {
        if (currentResource is not null
            && films.FilmsInProduction.TryGetValue(currentResource.Model.AssignedFilmID, out var film) && film.Local is { } local)
            tokens.TrySpawn(local, generator, currentResource.Type);
    }
}
