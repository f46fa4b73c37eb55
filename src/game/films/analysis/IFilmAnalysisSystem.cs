using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>Keeps the latest released films, and lets the headquarters find out, one at a time, what made them good or bad.</summary>
public interface IFilmAnalysisSystem
{
    /// <summary>The newest first.</summary>
    IReadOnlyList<FilmAnalysisController> LastMovies { get; }

    /// <summary>The one that runs.</summary>
    FilmAnalysisController? CurrentAnalysis { get; }

    bool IsAnalyzing { get; }

    /// <summary>No analysis begins while builders are at work on the headquarters.</summary>
    bool IsHQBuilding { get; }

    void Initialze();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>Does nothing while the headquarters is busy, or if the studio can't pay.</summary>
    void StartFilmAnalysis(FilmAnalysisController filmAnalysis);

    /// <summary>Ends the running analysis now; any other is left alone.</summary>
    void FinishFilmAnalysis(FilmAnalysisController filmAnalysis);

    /// <summary>In a full list the film takes the place of the oldest one that is not being analyzed.</summary>
    void AddFilm(FilmController film, float criticsNotation, float quality, float movieIncome, int ticketsSold);

    void Load(FilmAnalysisSystemPersistentModel? model);

    /// <summary>Whether no analysis runs and the player could pay for one.</summary>
    bool CanStartAnyAnalysis();
}

/// <summary>Hears how the analyses of films go.</summary>
public interface IFilmAnalysisEventsListener
{
    void OnFilmAnalysisStarted(FilmAnalysisController controller);

    void OnFilmAnalysisFinished(FilmAnalysisController controller);

    void OnFilmAddedForAnalysis(FilmAnalysisController controller);
}
