namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>What an analysis takes and gives, by the units of film resources that went into the film.</summary>
public sealed class FilmAnalysisSettings
{
    /// <summary>How many released films can wait for their analysis.</summary>
    public int LastMoviesAmountLimit;

    /// <summary>Money for each unit.</summary>
    public float CostMultiplier;

    /// <summary>Seconds for each unit.</summary>
    public float TimeMultiplier;

    /// <summary>Idea points for the square root of the units.</summary>
    public float IdeasPointsMultiplier;
}
