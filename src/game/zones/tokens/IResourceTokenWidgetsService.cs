using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lets the player see how the units of a film resource fly from their department to the film set.</summary>
public interface IResourceTokenWidgetsService
{
    void Initialize();

    void Despawn(IResourceTokenWidget widget);

    /// <summary>False when there are too many in the air already.</summary>
    bool TrySpawn(LocalZoneController destination, ResourceGeneratorZoneController generator, eFilmResourceType resourceType);

    void Tick(float deltaTime);
}

/// <summary>A building where tokens take off or land.</summary>
public interface IResourceTokenSpawner
{
    string ID { get; }

    IReadOnlyList<Transform> ResourceTokenSpawnPositions { get; }
}

/// <summary>Hears when a token has arrived.</summary>
public interface IResourceTokenAnimationListener
{
    void OnResourceTokenAnimationEnded(eFilmResourceType resourceType);
}
