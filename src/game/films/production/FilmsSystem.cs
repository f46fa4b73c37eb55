/*
 * Keeps the films in production by id and leads them from the building of the set to their
 * removal. Create makes a film that isn't kept yet; StartFilmProduction or LoadFilmData takes it
 * in, Tick marks it ready for release, and RemoveFilmFromProduction lets it go. Call Initialize
 * before films are created or loaded, as it empties the collection and starts the ids at 0 again.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Films;

public sealed class FilmsSystem(Func<FilmModel, FilmController> createFilm, IZonesSystem zones) : IFilmsSystem
{
    readonly OrderedDictionary<int, FilmController> films = [];
    int nextId;

    public IReadOnlyDictionary<int, FilmController> FilmsInProduction => films;

    [Inject]
    IMovieWorkersSystem MovieWorkers { get; set; } = null!;

    /// <summary>
    /// FilmsEventsListener asks for IFilmsSystem in its turn; if both were constructor parameters,
    /// the container could build neither.
    /// </summary>
    [Inject]
    IFilmsEventsListener Listener { get; set; } = null!;

    public void Initialize()
    {
        films.Clear();
        nextId = 0;
    }

    public void Dispose()
    {
        foreach (var film in films.Values)
            film.Dispose();
        films.Clear();
    }

    public void Tick(float deltaTime)
    {
        // Nothing called from this loop may start or remove a film, because changing the
        // dictionary while it is enumerated throws.
        foreach (var film in films.Values)
        {
            film.Campaigns.Tick(deltaTime);
            if (film.IsRecording && film.Resources.IsFilmResourcesProductionFinished())
                film.SetState(eFilmState.RELEASE_READY);
        }
    }

    public FilmController Create()
    {
        var film = createFilm(new FilmModel(nextId++));
        film.Initialize();
        return film;
    }

    public void StartFilmProduction(FilmController film)
    {
        if (!CanStartFilmProduction(film))
            return;
        // Added before the state changes, so whatever the new state sets off finds the film in
        // FilmsInProduction.
        films.Add(film.ID, film);
        film.Length.Remember();
        film.SetState(eFilmState.BUILDING_SET);
    }

    public bool CanStartFilmProduction(FilmController film) =>
        !films.ContainsKey(film.ID) && film is { Director: not null, Local: not null, model.actors: [not null, ..] };

    public bool CanStartNewFilmProduction() => zones.FindFirst<LocalZoneController>(local => local.IsBuilt && !local.IsFilming) is not null;

    public void LoadFilmData(FilmPersistentModel filmData)
    {
        var known = MovieWorkers.MovieWorkers;
        // Director and actors are checked together before a film is created, so a record left out
        // uses up no id, and the lookups below can't fail.
        var isCrewKnown = filmData.actors.Prepend(filmData.director).All(known.ContainsKey);
        if (!isCrewKnown || zones.Find(filmData.local) is not LocalZoneController local)
            return;
        var film = Create();
        film.SetLocal(local);
        film.SetDirector(known[filmData.director]);
        film.Load(filmData);
        film.RecastAsSaved([.. filmData.actors.Select(id => known[id])]);
        films.Add(film.ID, film);
        film.ResumeProduction();
    }

    public void RemoveFilmFromProduction(FilmController film)
    {
        if (!films.Remove(film.ID))
        {
            Debug.LogError($"#Film# Couldn't find movie id {film.ID} in FilmsInProduction dictionary.");
            return;
        }
        // The film has left the dictionary by now, so the save that the listener makes no longer
        // holds it.
        film.Resources.UnregisterFilmResources();
        Listener.OnFilmRemovedFromProduction(film);
    }

    public List<FilmController> Find(Func<FilmController, bool> filter) => [.. films.Values.Where(filter)];

    public void RefreshProductionTime(eFilmResourceType resourceType)
    {
        foreach (var film in Find(film => !film.HasFinishedProduction && film.Resources.HasToProduceResource(resourceType)))
            film.Resources.UpdateProductionTime();
    }
}
