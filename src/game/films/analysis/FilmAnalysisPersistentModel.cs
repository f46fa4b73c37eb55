/*
 * Turns the studio's released films into plain records for the save, and back into models after
 * loading. From copies a model out and ToModel builds a new one from the record. Plain values go
 * across as they are, but a clue is cut down to its relation type and two ids, and Restore looks
 * the relation up again in the relations system.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>The latest released films in the save, the newest first.</summary>
public sealed class FilmAnalysisSystemPersistentModel
{
    /// <summary>
    /// The order carries meaning: FilmAnalysisSystem.Load appends the films as they stand here, and
    /// AddFilm later searches from the end for the oldest one to drop.
    /// </summary>
    public List<FilmAnalysisPersistentModel> lastMovies = [];
}

/// <summary>A <see cref="FilmAnalysisModel"/> in the save. What its clues are worth always comes from today's game data.</summary>
public sealed class FilmAnalysisPersistentModel
{
    public string name = "";
    public eGenreStat genre;
    public eThematicType mainThematic;
    public eThematicType subThematic;
    public eFilmLengthType length;
    public float criticsScore;
    public List<RelationPersistentModel> possibleClues = [];
    public List<RelationPersistentModel> discoveredClues = [];
    /// <summary>
    /// FilmAnalysisSystem.Load looks for ANALYZING here to pick up the analysis that was running
    /// when the game was saved.
    /// </summary>
    public eAnalysisState currentState;
    public int startAnalysisTimestamp;
    public int totalResourcePoints;
    public float movieCost;
    public float movieIncome;
    public int totalTicketsSold;

    /// <summary>
    /// ConvertAll makes new lists, so clues found later don't change a record that is already made.
    /// A new field of the model has to be added to this class, here and in ToModel, or it falls
    /// back to its default after loading.
    /// </summary>
    public static FilmAnalysisPersistentModel From(FilmAnalysisModel model) => new()
    {
        name = model.name,
        genre = model.genre,
        mainThematic = model.mainThematic,
        subThematic = model.subThematic,
        length = model.length,
        criticsScore = model.criticsScore,
        possibleClues = model.possibleClues.ConvertAll(Save),
        discoveredClues = model.discoveredClues.ConvertAll(Save),
        currentState = model.currentState,
        startAnalysisTimestamp = model.startAnalysisTimestamp,
        totalResourcePoints = model.totalResourcePoints,
        movieCost = model.movieCost,
        movieIncome = model.movieIncome,
        totalTicketsSold = model.totalTicketsSold,
    };

    /// <summary>Clues about relations that the game no longer has are dropped.</summary>
    public FilmAnalysisModel ToModel(IRelationsSystem relations) => new()
    {
        name = name,
        genre = genre,
        mainThematic = mainThematic,
        subThematic = subThematic,
        length = length,
        criticsScore = criticsScore,
        possibleClues = Restore(possibleClues, relations),
        discoveredClues = Restore(discoveredClues, relations),
        currentState = currentState,
        startAnalysisTimestamp = startAnalysisTimestamp,
        totalResourcePoints = totalResourcePoints,
        movieCost = movieCost,
        movieIncome = movieIncome,
        totalTicketsSold = totalTicketsSold,
    };

    /// <summary>
    /// These three values are the key that Restore passes to Find, in the same order. Renumbering
    /// eRelationType would make older saves point to other relations.
    /// </summary>
    static RelationPersistentModel Save(RelationModel clue) =>
        new() { relationType = (int)clue.relationType, firstImplied = clue.firstImplied, secondImplied = clue.secondImplied };

    /// <summary>
    /// Find yields null for a relation that is gone, and OfType skips nulls. Three saved clues with
    /// one unknown come back as two, in their saved order.
    /// </summary>
    static List<RelationModel> Restore(List<RelationPersistentModel> clues, IRelationsSystem relations) =>
    [
        .. clues.Select(clue => relations.Find((eRelationType)clue.relationType, clue.firstImplied, clue.secondImplied))
            .OfType<RelationModel>(),
    ];
}
