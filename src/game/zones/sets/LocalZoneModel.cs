using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A film set, and the film that is made there.</summary>
public sealed class LocalZoneModel(string id, KinetraZoneStaticModel template) : KinetraZoneModel(id, template)
{
    public int CurrentFilmID { get; private set; } = FilmModel.NoFilm;

    public bool IsAssignedToFilm => CurrentFilmID != FilmModel.NoFilm;

    public void SetFilmID(int id) => CurrentFilmID = id;
}
