using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.FilmRelease;

/// <summary>Judges a finished film and brings it to the cinemas.</summary>
public interface IFilmReleaseService
{
    void Initialize();

    void Dispose();

    bool IsAnyFilmReadyForRelease();

    /// <summary>Releases the film on the terms that the player was shown. A film that has left production is not released again.</summary>
    void ReleaseFilm(FilmEarningsData earningsData);

    int GetMaxStudioQualityValue(int qualityObjective);

    /// <summary>What the film set, the theme's scenery and the studio's improvements bring.</summary>
    int GetStudioQualityValue(FilmController film);

    int GetMaxMovieWorkersQualityValue(int qualityObjective);

    /// <summary>What the director and the cast bring.</summary>
    int GetMovieWorkersQualityValue(FilmController film);

    int GetMaxFocusPointsQualityValue(int qualityObjective);

    /// <summary>What the focus points bring, by how well their departments suit the genre and the themes.</summary>
    int GetFocusPointsQualityValue(FilmController film);

    /// <summary>The three parts together, each held to its maximum.</summary>
    int GetFilmQuality(FilmController film);

    /// <summary>0 to 10: a point for each full tenth of the objective.</summary>
    int GetCriticsNotation(int filmQuality, int qualityObjective);
}

/// <summary>Hears of each release, first while the film is still in production and then when it has left.</summary>
public interface IFilmReleaseEventsListener
{
    void OnFilmReleased(FilmEarningsData filmEarningsData);

    void OnReleaseCompleted();
}
