using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

public static class FilmPosters
{
    /// <param name="film">One with a theme and a genre, or still without.</param>
    /// <param name="withTitle">False for posters that are too small to be read.</param>
    public static Poster CreatePoster(this FilmController film, bool withTitle = true) =>
        new(SpriteNames.Of("", film.MainThematic), SpriteNames.Of("", film.Genre), withTitle ? film.Name : "");

    /// <summary>The poster of a film that has been released.</summary>
    public static Poster CreatePoster(this FilmAnalysisModel film) =>
        new(SpriteNames.Of("", film.mainThematic), SpriteNames.Of("", film.genre), film.name);
}
