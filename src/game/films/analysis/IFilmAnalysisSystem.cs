namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>Finds out what made the last films good or bad.</summary>
public interface IFilmAnalysisSystem
{
    bool IsAnalyzing { get; }
}
