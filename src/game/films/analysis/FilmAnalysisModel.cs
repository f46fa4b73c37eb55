using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>The way of an analysis, in this order. The numbers are those of the save.</summary>
public enum eAnalysisState
{
    READY_TO_ANALIZE = 0,
    ANALYZING = 2,

    /// <summary>Finished; the report waits to be read.</summary>
    UNCOVERED = 4,

    ANALYZED = 3,
}

/// <summary>What the studio remembers of a released film, and what it has learned from it.</summary>
public sealed class FilmAnalysisModel
{
    public string name = "";
    public eGenreStat genre;
    public eThematicType mainThematic;
    public eThematicType subThematic;
    public eFilmLengthType length;
    public float criticsScore;

    /// <summary>What the analysis can still find out.</summary>
    public List<RelationModel> possibleClues = [];

    public List<RelationModel> discoveredClues = [];
    public eAnalysisState currentState;

    /// <summary>In the server's seconds.</summary>
    public int startAnalysisTimestamp;

    /// <summary>The units of film resources that were produced for the film.</summary>
    public int totalResourcePoints;

    public float movieCost;
    public float movieIncome;
    public int totalTicketsSold;
}
