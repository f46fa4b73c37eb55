/*
 * Answers for the film, worker, contact, reputation and film menu services with empty, zero, false
 * or null results and methods that do nothing. Callers can run their usual code without asking
 * whether the studio makes films. No state changes here, so calls may come in any order and one
 * instance can serve all these interfaces.
 */
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules;

/// <summary>For a studio that builds its lot but shoots no films: nobody is cast, nothing is produced and nothing earned.</summary>
public sealed class NoFilms :
    IFilmsSystem, IFilmResourcesSystem, IFilmAnalysisSystem, IFilmEarningsSystem, IMovieWorkersSystem, IContactListService, IReputationService,
    IResourceTokenWidgetsService, ICreateAFilmMenu, IFinishFilmPopupController, IReleasePopupController
{
    /// <summary>
    /// Created once and left empty, so callers can loop over it or look up an id without a null
    /// check.
    /// </summary>
    public IReadOnlyDictionary<int, FilmController> FilmsInProduction { get; } = new Dictionary<int, FilmController>();

    public IReadOnlyDictionary<int, KinetraPeopleController> MovieWorkers { get; } = new Dictionary<int, KinetraPeopleController>();

    public IReadOnlyList<LongTermEarningModel> Blockbusters => [];

    public bool IsAnalyzing => false;

    /// <summary>
    /// Null agrees with IsAnalyzing being false; the two must stay in step.
    /// </summary>
    public IFilmAnalysis? CurrentAnalysis => null;

    /// <summary>The fame that every new studio begins with.</summary>
    public uint Amount => 1;

    public bool CanStartAnyAnalysis() => false;

    public float GetTicketPrice() => 0;

    public void RefreshProductionTime(eFilmResourceType resourceType) { }

    public bool IsNeeded(eFilmResourceType type) => false;

    /// <summary>
    /// The time span has no influence: 3600 seconds give 0 just as 1 second does.
    /// </summary>
    public float GetAmountProducedForTime(eFilmResourceType type, float seconds) => 0;

    public bool Contains(int workerId) => false;

    /// <summary>
    /// False tells the caller that nothing was spawned; neither zone is touched.
    /// </summary>
    public bool TrySpawn(KinetraZoneController destination, KinetraZoneController generator, eFilmResourceType resourceType) => false;

    /// <summary>
    /// The menu members are implemented explicitly, so they can be called only through their own
    /// interface and not on a NoFilms variable.
    /// </summary>
    bool ICreateAFilmMenu.IsVisible => false;

    void ICreateAFilmMenu.Refresh() { }

    void IFinishFilmPopupController.ShowMenu(FilmController film) { }

    void IReleasePopupController.Show(FilmController film) { }
}
