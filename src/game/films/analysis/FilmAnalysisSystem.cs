/*
 * Holds the released films in one list and tracks which of them is being analyzed. AddFilm wraps a
 * film's figures and possible clues in a model and puts it in front. StartFilmAnalysis makes one
 * film current, and Tick ends it through FinishFilmAnalysis when its time is up. Initialze has to
 * come before Load, because Load appends to the list.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <inheritdoc/>
public sealed class FilmAnalysisSystem(
    FilmAnalysisSettings settings,
    Func<FilmAnalysisModel, FilmAnalysisController> createController,
    IFilmRelationsService filmRelations,
    IRelationsSystem relations,
    IZonesSystem zones,
    IFilmAnalysisEventsListener listener) : IFilmAnalysisSystem
{
    readonly List<FilmAnalysisController> lastMovies = [];

    public IReadOnlyList<FilmAnalysisController> LastMovies => lastMovies;

    public FilmAnalysisController? CurrentAnalysis { get; private set; }

    public bool IsAnalyzing => CurrentAnalysis is not null;

    /// <summary>
    /// Also true when no headquarters is found, since null doesn't match the pattern;
    /// StartFilmAnalysis then refuses.
    /// </summary>
    public bool IsHQBuilding => Headquarters is not { IsBuilding: false };

    /// <summary>
    /// The zone is kept once found. A null result isn't, so the search is repeated at the next
    /// read.
    /// </summary>
    KinetraZoneController? Headquarters =>
        field ??= zones.FindFirst<KinetraZoneController>(zone => zone.StaticModel.kinetraZoneType == eKinetraZoneType.HEADQUARTERS);

    public void Initialze() => lastMovies.Clear();

    public void Dispose() { }

    public void Tick(float deltaTime)
    {
        if (CurrentAnalysis is { RemainingTime: < 1 } due)
            FinishFilmAnalysis(due);
    }

    public void StartFilmAnalysis(FilmAnalysisController filmAnalysis)
    {
        if (IsAnalyzing || IsHQBuilding || !lastMovies.Contains(filmAnalysis) || !filmAnalysis.CanStartAnalysis())
            return;

        // Set before StartAnalysis, so that whatever the start sets off already sees IsAnalyzing
        // as true.
        CurrentAnalysis = filmAnalysis;
        filmAnalysis.StartAnalysis();
    }

    public void FinishFilmAnalysis(FilmAnalysisController filmAnalysis)
    {
        if (filmAnalysis != CurrentAnalysis)
            return;

        // Cleared first, so a second call for the same film stops at the check above.
        CurrentAnalysis = null;
        filmAnalysis.FinishAnalysis();
    }

    public void AddFilm(FilmController film, float criticsNotation, float quality, float movieIncome, int ticketsSold)
    {
        var analysis = createController(new FilmAnalysisModel
        {
            name = film.Name,
            genre = film.Genre,
            mainThematic = film.MainThematic,
            subThematic = film.SubThematic,
            length = film.LengthType,
            criticsScore = criticsNotation,
            possibleClues = filmRelations.GetPossibleRelations(film),
            totalResourcePoints = film.Resources.TotalProductionAmount,
            movieCost = film.model.filmTotalProductionCost,
            movieIncome = movieIncome,
            totalTicketsSold = ticketsSold,
        });
        // With a limit of 3 and the films C, B, A, where A is being analyzed, B goes and the list
        // becomes D, C, A. If the running film is the only one, nothing is removed and the list
        // grows past the limit.
        if (lastMovies.Count >= settings.LastMoviesAmountLimit && lastMovies.FindLast(kept => kept != CurrentAnalysis) is { } oldest)
            lastMovies.Remove(oldest);
        lastMovies.Insert(0, analysis);
        listener.OnFilmAddedForAnalysis(analysis);
    }

    public void Load(FilmAnalysisSystemPersistentModel? model)
    {
        lastMovies.AddRange((model?.lastMovies ?? []).Select(saved => createController(saved.ToModel(relations))));
        // Null when no saved film was being analyzed, which leaves the studio free to start one.
        CurrentAnalysis = lastMovies.FindLast(analysis => analysis.Model.currentState == eAnalysisState.ANALYZING);
    }

    public bool CanStartAnyAnalysis() => !IsAnalyzing && lastMovies.Exists(analysis => analysis.CanStartAnalysis());
}
