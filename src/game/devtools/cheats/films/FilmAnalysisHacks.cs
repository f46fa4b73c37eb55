/*
 * Takes the first entry of LastMovies and starts its analysis; with an empty list the button does
 * nothing.
 */
using Orvanta.Kinetra.Modules.FilmAnalysis;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Has a released film analyzed for free.</summary>
public sealed class FilmAnalysisHacks : Hacks
{
    [Inject]
    IFilmAnalysisSystem Analyses { get; set; } = null!;

    public void StartAnalysis()
    {
        if (Analyses.LastMovies is [var film, ..])
            Analyses.StartFilmAnalysis(film);
    }
}
