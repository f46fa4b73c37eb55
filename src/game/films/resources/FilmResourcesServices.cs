using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>Where the designs of the film resources come from.</summary>
public interface IFilmResourcesStaticModelsService
{
    /// <summary>By the name of the resource.</summary>
    IReadOnlyDictionary<string, FilmResourceStaticModel> FilmResources { get; }
}

public sealed class FilmResourcesStaticModelsService(KinetraGameStaticModel gameData) : IFilmResourcesStaticModelsService
{
    public IReadOnlyDictionary<string, FilmResourceStaticModel> FilmResources => gameData.filmResources;
}

/// <summary>Finds the built workplaces that produce a resource.</summary>
public interface IFilmResourcesGeneratorsService
{
    IReadOnlyList<IFilmResourceGenerator> GetGeneratorsForResource(eFilmResourceType type);
}

public sealed class FilmResourcesGeneratorsService(IZonesSystem zones) : IFilmResourcesGeneratorsService
{
    public IReadOnlyList<IFilmResourceGenerator> GetGeneratorsForResource(eFilmResourceType type) => zones.FindGenerators(type);
}

/// <summary>Tells which resources a new film can be made of.</summary>
public interface IFilmResourcesAvailabilityService
{
    bool IsAvailableForProduction(eFilmResourceType type);
}

public sealed class FilmResourcesAvailabilityService(IZonesSystem zones) : IFilmResourcesAvailabilityService
{
    public bool IsAvailableForProduction(eFilmResourceType type) => zones.FindGenerators(type).Count > 0;
}
