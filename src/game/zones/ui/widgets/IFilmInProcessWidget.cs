using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Hangs over a film set and shows how far its film is.</summary>
public interface IFilmInProcessWidget
{
    Transform Transform { get; }

    LocalZoneController? Local { get; }

    int FilmID { get; }

    void Initialize();

    /// <param name="filmID">A film in production.</param>
    /// <param name="local">The set where it is made.</param>
    void SetData(int filmID, LocalZoneController local);

    void Tick(float deltaTime);

    /// <summary>A unit of the resource has reached the set.</summary>
    void OnResourceConsumed(eFilmResourceType resourceType);

    void Show();

    void Hide();
}

public interface IFilmInProcessWidgetsPool
{
    IFilmInProcessWidget Spawn();

    void Despawn(IFilmInProcessWidget widget);
}
