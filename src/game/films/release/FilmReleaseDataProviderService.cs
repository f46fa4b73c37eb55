/*
 * Passes questions about a film's quality on to IFilmReleaseService, so that the earnings and the
 * release go by the same formulas. Nothing is stored, so each answer reflects the film as it is at
 * the call.
 */
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.FilmRelease;

/// <summary>Lets the earnings read a film's quality as the release judges it.</summary>
public sealed class FilmReleaseDataProviderService : IFilmReleaseDataProviderService
{
    [Inject]
    IFilmReleaseService Release { get; set; } = null!;

    /// <summary>
    /// Works the quality out anew and sets it against the film's own objective: 45 of 60 gives a
    /// notation of 7.
    /// </summary>
    public int GetCriticsNotation(FilmController film) => Release.GetCriticsNotation(GetQuality(film), film.GetQualityObjective());

    public int GetQuality(FilmController film) => Release.GetFilmQuality(film);

    public int GetFocusPointsQualityValue(FilmController film) => Release.GetFocusPointsQualityValue(film);

    public int GetStudioQualityValue(FilmController film) => Release.GetStudioQualityValue(film);

    public int GetMaxStudioQualityValue(int qualityObjective) => Release.GetMaxStudioQualityValue(qualityObjective);

    public int GetMovieWorkersQualityValue(FilmController film) => Release.GetMovieWorkersQualityValue(film);

    public int GetMaxMovieWorkersQualityValue(int qualityObjective) => Release.GetMaxMovieWorkersQualityValue(qualityObjective);

    public int GetMaxFocusPointsQualityValue(int qualityObjective) => Release.GetMaxFocusPointsQualityValue(qualityObjective);
}
