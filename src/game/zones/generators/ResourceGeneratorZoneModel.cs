using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A workplace of a department, and what is produced there.</summary>
public sealed class ResourceGeneratorZoneModel(string id, KinetraZoneStaticModel template) : KinetraZoneModel(id, template)
{
    /// <summary>Unknown until its view in the city has told.</summary>
    public eFilmResourceType ResourceType { get; private set; }

    public void SetType(eFilmResourceType type) => ResourceType = type;
}
