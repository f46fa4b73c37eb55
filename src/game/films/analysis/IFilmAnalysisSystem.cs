namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>Finds out what made a released film good or bad.</summary>
public interface IFilmAnalysisSystem : IUnbuilt
{
    bool IsAnalyzing { get; }

    /// <summary>The one that runs.</summary>
    IFilmAnalysis? CurrentAnalysis { get; }

    /// <summary>Whether the player could begin one at once.</summary>
    bool CanStartAnyAnalysis();
}

public interface IFilmAnalysis
{
    /// <summary>0 to 1.</summary>
    float ProgressNormalized { get; }
}
