using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lets the player see how the units of a film resource fly from their workshop to the film set.</summary>
public interface IResourceTokenWidgetsService : IUnbuilt
{
    /// <summary>False when there are too many in the air already.</summary>
    bool TrySpawn(KinetraZoneController destination, KinetraZoneController generator, eFilmResourceType resourceType);
}
