/*
 * Answers questions about time and price without changing any building. Every time comes from
 * SecondsLeft, which measures against the engine's own clock, so an answer is only as current as
 * the last time update. Every price is a conversion to premium currency, and the instant
 * operations charge through the same two helpers. Asking can still publish a record, which a
 * nested call suppresses with recordOperation.
 */
using orvanta.resources;

namespace orvanta.buildings;

// How long a construction still runs, and what skipping it costs. A level here is the one under construction.
public sealed partial class BuildingsController
{
    /// <summary>The time or the price for a building or a template that doesn't exist.</summary>
    public const int NoAnswer = -1;

    /// <summary>True from the second after the construction's end, one later than <see cref="FinishBuild"/> accepts it.</summary>
    public bool CheckBuildCompletion(string id) => CheckBuildCompletionInternal(id);

    public bool CheckBuildCompletionInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return false;
        // Only the times are compared, not whether a construction is running. A finished one
        // returns here without publishing a record.
        if (SecondsLeft(building, template, building.NextLevel) < 0)
            return true;

        RecordSuccess(recordOperation, building);
        return false;
    }

    public int CalculateBuildRemainingTime(string id, int level) => CalculateBuildRemainingTimeInternal(id, level);

    public int CalculateBuildRemainingTimeInternal(string id, int level, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return NoAnswer;
        // A building at its last level has no next one, so the request is capped: with five costs
        // the last level is 4, and asking for 5 reads 4.
        var remaining = SecondsLeft(building, template, Math.Min(level, template.LastLevel));
        // A construction that is over gives 0, which keeps it distinct from NoAnswer. A caller
        // that tests for <= 0 treats both alike.
        if (remaining < 0)
            return 0;

        RecordSuccess(recordOperation, building);
        return remaining;
    }

    public int CalculateCreatePremiumCost(string templateId) => CalculateCreatePremiumCostInternal(templateId);

    public int CalculateCreatePremiumCostInternal(string templateId, bool recordOperation = true)
    {
        if (!TryFindTemplate(templateId, out var template))
            return NoAnswer;

        // There is no building yet, so the record names only the template.
        if (recordOperation)
            lastOperation = Success(dataId: null, templateId);
        return PriceOfLevel(template, 0);
    }

    public int CalculateBuildPremiumCost(string id, int level) => CalculateBuildPremiumCostInternal(id, level);

    public int CalculateBuildPremiumCostInternal(string id, int level, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return NoAnswer;

        RecordSuccess(recordOperation, building);
        // This is the price of the whole level, however far a construction has come. It makes none
        // of the level-up checks, so BuildInstantly may still refuse.
        return PriceOfLevel(template, Math.Min(level, template.LastLevel));
    }

    public int CalculateFinishPremiumCost(string id, int level) => CalculateFinishPremiumCostInternal(id, level);

    public int CalculateFinishPremiumCostInternal(string id, int level, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out _))
            return NoAnswer;

        RecordSuccess(recordOperation, building);
        // The inner call stays silent because this question has already published its record. Its
        // result can't be NoAnswer here, since TryFind has succeeded, so -1 is never priced as a
        // time.
        return PriceOfTime(CalculateBuildRemainingTimeInternal(id, level, recordOperation: false));
    }

    /// <summary>Negative after the end.</summary>
    int SecondsLeft(BuildingDynamicModel building, BuildingStaticModel template, int level) =>
        building.startBuildTime + template.DurationOf(level) - time;

    /// <summary>
    /// The time and each of the two costs are converted separately and then added: conversions of
    /// 5, 3 and 2 make a price of 10.
    /// </summary>
    int PriceOfLevel(BuildingStaticModel template, int level) =>
        PriceOfTime(template.DurationOf(level))
        + template.CostsOf(level).Sum(cost => resources.CalculateConversionToPremium(cost.Resource, cost.Amount));

    int PriceOfTime(int seconds) => resources.CalculateConversionToPremium(ResourcesWarehouse.Time, seconds);
}
