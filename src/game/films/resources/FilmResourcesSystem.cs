/*
 * Keeps one queue per resource type of what the films still need, and works out amounts, times and
 * costs from the designs, bonuses and built workplaces. Initialize must run first, since it makes
 * the queues. A resource is then made with Create, enters its queue through Register, and is
 * handed to a workplace by GetFilmResourceForNextProduction until it is fully produced. Unregister
 * takes it out again.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.FilmResources;

public sealed class FilmResourcesSystem(
    IFilmResourcesStaticModelsService designs,
    IFilmResourcesBonusService bonuses,
    IFilmResourcesAvailabilityService availability,
    FilmResourceController.Factory createResource,
    IFilmResourcesGeneratorsService generators) : IFilmResourcesSystem
{
    /// <summary>What work takes that nobody can do: a year, which still fits into whole seconds.</summary>
    const float Never = 365 * 24 * 3600;

    readonly Dictionary<eFilmResourceType, List<FilmResourceController>> queues = [];

    /// <summary>
    /// Gives out the live queues, not copies, so a change made by a caller changes the production
    /// order.
    /// </summary>
    public IReadOnlyDictionary<eFilmResourceType, List<FilmResourceController>> FilmResourcesToProduce => queues;

    public void Initialize()
    {
        foreach (var type in FilmResourcesExtensions.GetAllFilmResourcesTypes())
            queues[type] = [];
    }

    public void Dispose() => queues.Clear();

    /// <summary>
    /// Does not queue the resource: no workplace will pick it up until it is passed to Register.
    /// </summary>
    public FilmResourceController Create(eFilmResourceType type, int pointsInvested, int goalAmountToProduce, int filmID)
    {
        var model = new FilmResourceModel(DesignOf(type));
        model.SetPointsInvested(pointsInvested);
        model.SetFilmID(filmID);
        model.SetGoalAmount(goalAmountToProduce);
        var resource = createResource(model);
        // Stamps the current server time, so a new resource lines up behind those that have waited
        // longer.
        resource.Initialize();
        return resource;
    }

    public bool IsFilmResourceAvailableForProduction(eFilmResourceType type) => availability.IsAvailableForProduction(type);

    public List<eFilmResourceType> GetFilmResourcesAvailableForProduction() =>
        FilmResourcesExtensions.GetAllFilmResourcesTypes().FindAll(IsFilmResourceAvailableForProduction);

    public int GetTotalAmountToProduce(eFilmResourceType type, int pointsAllocated)
    {
        var design = DesignOf(type);
        // Adds up what each point calls for, from the first to the last allocated. Negative points
        // count as 0, because Enumerable.Range throws on a negative count.
        return Enumerable.Range(1, Math.Max(0, pointsAllocated)).Sum(point => GetAmountForPoint(design, point));
    }

    /// <summary>
    /// Workplaces add up: with one that takes 10 seconds a unit and one that takes 20, 60 seconds
    /// give 6 + 3 = 9 units.
    /// </summary>
    public float GetAmountProducedForTime(eFilmResourceType type, float time) =>
        generators.GetGeneratorsForResource(type).Sum(generator => time / generator.GetSingleAmountProductionTime());

    /// <summary>
    /// Divides by the units made per second. Without a workplace that rate is 0 and the float
    /// division gives infinity, which Never caps; an amount of 0 returns early, as 0 / 0 would be
    /// NaN.
    /// </summary>
    public float GetProductionTimeForAmount(eFilmResourceType type, int amount) =>
        amount <= 0 ? 0 : Math.Min(Never, amount / GetAmountProducedForTime(type, 1));

    public float GetBaseProductionTime(eFilmResourceType type) => DesignOf(type).baseProductionTime;

    public int GetSingleAmountProduced(eFilmResourceType type) => 1;

    /// <remarks>Films are served in turn, so no other one gets more units in between than this one asks for.</remarks>
    public float GetTotalProductionTime(eFilmResourceType type, int goalAmountToProduce, int excludedFilmID)
    {
        // For a goal of 10, other films with 4 and 25 units left add 4 + 10 = 14, so the time is
        // that of 24 units.
        var unitsInBetween = 0;
        foreach (var queued in queues.GetValueOrDefault(type) ?? [])
            if (queued.Model.AssignedFilmID != excludedFilmID)
                unitsInBetween += Math.Min(queued.Model.LeftToProduce, goalAmountToProduce);
        return GetProductionTimeForAmount(type, goalAmountToProduce + unitsInBetween);
    }

    /// <summary>
    /// The bonus comes off each unit before multiplying: at a price of 100 and a bonus of 30, 5
    /// units cost 350. A bonus above the price makes them free, not negative.
    /// </summary>
    public float GetTotalProductionCost(eFilmResourceType type, int goalAmountToProduce) =>
        Math.Max(0, DesignOf(type).baseProductionCost - bonuses.GetProductionCostRawBonus(type)) * goalAmountToProduce;

    public int GetAllocationPointsBonus(eFilmResourceType type) => bonuses.GetAllocationPointsBonus(type);

    public float GetExtraProductionChance(eFilmResourceType type) => bonuses.GetExtraFilmResourcesBonus(type);

    /// <remarks>Every idle workplace asks in every frame, so this allocates nothing.</remarks>
    public FilmResourceController? GetFilmResourceForNextProduction(eFilmResourceType type)
    {
        FilmResourceController? next = null;
        // Finished resources stay queued but are passed over. On equal timestamps the one
        // registered first wins, and null means there is nothing to do. A type without a queue
        // throws here.
        foreach (var queued in queues[type])
            if (!queued.IsFullyProduced && (next is null || queued.Model.LastProducedTimestamp < next.Model.LastProducedTimestamp))
                next = queued;
        return next;
    }

    public bool HasUniqueUser(eFilmResourceType resourceType)
    {
        // An empty queue, or one with only finished resources, also counts as unique.
        if (queues.TryGetValue(resourceType, out var queue))
            return queue.Count(queued => !queued.IsFullyProduced) <= 1;
        Debug.LogError($"Could not find resource {resourceType}");
        return false;
    }

    public void Register(FilmResourceController controller) => FindQueue(controller.Type)?.Add(controller);

    public void Unregister(FilmResourceController controller) => FindQueue(controller.Type)?.Remove(controller);

    FilmResourceStaticModel DesignOf(eFilmResourceType type) => designs.FilmResources[type.ToStaticModelID()];

    /// <summary>
    /// For a type without a queue this logs and returns null, so Register and Unregister then do
    /// nothing.
    /// </summary>
    List<FilmResourceController>? FindQueue(eFilmResourceType type)
    {
        if (!queues.TryGetValue(type, out var queue))
            Debug.LogError($"#FILMRESOURCES# Type {type} not found in system dictionary.");
        return queue;
    }

    /// <summary>A point that reaches a threshold calls for the next amount; points beyond the last fall back to the one before.</summary>
    static int GetAmountForPoint(FilmResourceStaticModel design, int point)
    {
        var (thresholds, amounts) = (design.productionPointsThresholds, design.productionPointsAmounts);
        // With thresholds 5 and 10, point 4 takes index 0, point 5 index 1 and point 10 index 2,
        // while point 11 drops back to index 1. So the amounts list needs one entry more than the
        // thresholds for the last one to have its own.
        var reached = thresholds.Count(threshold => threshold <= point);
        var index = thresholds is [.., var last] && point > last ? reached - 1 : reached;
        return amounts.AtOrNearest(index);
    }
}
