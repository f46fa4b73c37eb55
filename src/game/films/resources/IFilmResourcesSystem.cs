namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>What the departments produce for films: how much focus points call for, what that costs, and whose turn it is.</summary>
public interface IFilmResourcesSystem
{
    /// <summary>The queue of each department. What is complete stays in it and is passed over.</summary>
    IReadOnlyDictionary<eFilmResourceType, List<FilmResourceController>> FilmResourcesToProduce { get; }

    /// <summary>A resource that is in no queue yet. It takes no points until it has been allowed some.</summary>
    FilmResourceController Create(eFilmResourceType type, int pointsInvested, int goalAmountToProduce, int filmID);

    bool IsFilmResourceAvailableForProduction(eFilmResourceType type);

    List<eFilmResourceType> GetFilmResourcesAvailableForProduction();

    /// <summary>Units that so many focus points call for.</summary>
    int GetTotalAmountToProduce(eFilmResourceType type, int pointsAllocated);

    /// <summary>Units that all workplaces of a department make together in so many seconds.</summary>
    float GetAmountProducedForTime(eFilmResourceType type, float time);

    /// <summary>Seconds, if the department had nothing else to do.</summary>
    float GetProductionTimeForAmount(eFilmResourceType type, int amount);

    /// <summary>Seconds for one unit at a workplace without improvements.</summary>
    float GetBaseProductionTime(eFilmResourceType type);

    /// <summary>Units that one job yields.</summary>
    int GetSingleAmountProduced(eFilmResourceType type);

    /// <summary>Seconds, while the department serves other films in turn.</summary>
    /// <param name="type">The department.</param>
    /// <param name="goalAmountToProduce">Units.</param>
    /// <param name="excludedFilmID">The film that asks; -1 for none.</param>
    float GetTotalProductionTime(eFilmResourceType type, int goalAmountToProduce, int excludedFilmID);

    float GetTotalProductionCost(eFilmResourceType type, int goalAmountToProduce);

    int GetAllocationPointsBonus(eFilmResourceType type);

    float GetExtraProductionChance(eFilmResourceType type);

    /// <summary>The unfinished one that has waited longest.</summary>
    FilmResourceController? GetFilmResourceForNextProduction(eFilmResourceType type);

    /// <summary>Whether at most one film waits for the department.</summary>
    bool HasUniqueUser(eFilmResourceType resourceType);

    void Register(FilmResourceController controller);

    void Unregister(FilmResourceController controller);

    void Initialize();

    void Dispose();
}

/// <summary>Hears of every unit that is begun and finished.</summary>
public interface IFilmResourcesEventsListener
{
    void OnFilmResourceProductionStarted(FilmResourceController filmResource);

    void OnFilmResourceProductionFinished(FilmResourceController filmResource, int amountProduced);
}
