using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>The films that are being made.</summary>
public interface IFilmsSystem
{
    /// <summary>By their ids, from the building of the set to the release.</summary>
    IReadOnlyDictionary<int, FilmController> FilmsInProduction { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>An empty page. Nobody keeps it unless its production is started.</summary>
    FilmController Create();

    /// <summary>Does nothing for a film that can't start. Whoever calls has paid already.</summary>
    void StartFilmProduction(FilmController film);

    /// <summary>It takes a set, a director and one actor.</summary>
    bool CanStartFilmProduction(FilmController film);

    /// <summary>A film whose set or crew is no longer known is left out.</summary>
    void LoadFilmData(FilmPersistentModel filmData);

    /// <summary>Whether a film set is free.</summary>
    bool CanStartNewFilmProduction();

    void RemoveFilmFromProduction(FilmController film);

    List<FilmController> Find(Func<FilmController, bool> filter);

    /// <summary>Works out again how long the films take that still need a resource.</summary>
    void RefreshProductionTime(eFilmResourceType resourceType);
}

/// <summary>Hears of each step in a film's production, but not of films that are loaded.</summary>
public interface IFilmsEventsListener
{
    void OnFilmSetBuildingStarted(FilmController film);

    void OnFilmRecordingStarted(FilmController film);

    void OnFilmRecordingFinished(FilmController film);

    void OnFilmRemovedFromProduction(FilmController film);
}
