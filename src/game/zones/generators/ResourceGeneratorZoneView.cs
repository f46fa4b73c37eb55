using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A workplace of a department as it stands in the city.</summary>
public sealed class ResourceGeneratorZoneView(ZoneLayout layout) : KinetraZoneView(layout)
{
    public required eFilmResourceType FilmResourceType { get; init; }

    /// <summary>Where the gauge of the unit in production hangs.</summary>
    public required Transform TimedJobView { get; init; }

    /// <summary>Where finished units take off.</summary>
    public required IReadOnlyList<Transform> ResourceTokenSpawnPositions { get; init; }
}
