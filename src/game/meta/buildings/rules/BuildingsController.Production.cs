using orvanta.buildings.records;

namespace orvanta.buildings;

// Production. What has accrued but found no room, or is less than a unit, stays pending: the production clock is set back by its worth.
public sealed partial class BuildingsController
{
    const double SecondsPerHour = 3600;

    /// <param name="production">Units per hour.</param>
    public static double CalculateRegularProduction(double production, int lastCollectionTime, int currentTime) =>
        (currentTime - lastCollectionTime) / SecondsPerHour * production;

    /// <summary>Only the extra, for the part of the boost that lies between the last collection and now.</summary>
    public static double CalculateBoostedProduction(
        double production, int lastCollectionTime, int boostStartTime, int boostDuration, double boostFactor, int currentTime)
    {
        var (from, until) = (Math.Max(boostStartTime, lastCollectionTime), Math.Min(boostStartTime + boostDuration, currentTime));
        return until > from ? (boostFactor - 1) * CalculateRegularProduction(production, from, until) : 0;
    }

    public static double CalculateProduction(
        double production, int lastCollectionTime, int boostStartTime, int boostDuration, double boostFactor, int currentTime) =>
        CalculateRegularProduction(production, lastCollectionTime, currentTime)
        + CalculateBoostedProduction(production, lastCollectionTime, boostStartTime, boostDuration, boostFactor, currentTime);

    /// <summary>For a template with <c>produce_when_full</c>: fills the building up to its storage, whatever the player holds.</summary>
    /// <returns>The units added; negative when an overfull building was lowered to its storage.</returns>
    public int ProduceResources(string id) => ProduceResourcesInternal(id);

    public int ProduceResourcesInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template)
            || IsRefused(CheckMode(id, template, produceWhenFull: true) ?? CheckOpen(building) ?? CheckRate(building, template)))
            return 0;

        var output = template.OutputAt(building.level);
        var accrued = Accrued(building, template, output);
        if (accrued <= 0)
        {
            RecordSuccess(recordOperation: true, building, [(output.Resource, 0)]);
            return 0;
        }

        var added = Math.Min((int)accrued, output.Storage - building.storedResources);
        AddProduction(building, output, accrued, added);
        UpdateBoostStateInternal(id, recordOperation: false);
        RecordSuccess(recordOperation, building, [(output.Resource, output.Rate)]);
        return added;
    }

    /// <summary>For a template without <c>produce_when_full</c>: what the player holds counts against the storage too.</summary>
    /// <returns>The units added; negative when the two already hold more than the storage, and then nothing has changed.</returns>
    public int ProduceCombinedResources(string id) => ProduceCombinedResourcesInternal(id);

    public int ProduceCombinedResourcesInternal(string id, bool recordOperation = true)
    {
        if (!TryFindBuilding(id, out var building)
            || IsRefused(CheckOpen(building))
            || !TryFindTemplate(building.templateId, out var template)
            || IsRefused(CheckRate(building, template) ?? CheckMode(id, template, produceWhenFull: false)))
            return 0;

        var output = template.OutputAt(building.level);
        var accrued = Accrued(building, template, output);
        if (accrued <= 0)
        {
            RecordSuccess(recordOperation: true, building, [(output.Resource, output.Rate)]);
            return 0;
        }

        var added = Math.Min((int)accrued, output.Storage - resources.Get(output.Resource) - building.storedResources);
        if (added > 0)
            AddProduction(building, output, accrued, added);
        UpdateBoostStateInternal(id, recordOperation: false);
        RecordSuccess(recordOperation, building, [(output.Resource, added)]);
        return added;
    }

    /// <summary>Drops the pending production.</summary>
    public bool UpdateLastProductionTime(string id) => UpdateLastProductionTimeInternal(id);

    public bool UpdateLastProductionTimeInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template) || IsRefused(CheckRate(building, template)))
            return false;

        var output = template.OutputAt(building.level);
        building.lastProductionTime = time;
        RecordSuccess(recordOperation, building, [(output.Resource, output.Rate)]);
        return true;
    }

    /// <summary>The template's boost counts from the building's last boost start, whether or not it is marked as boosted.</summary>
    double Accrued(BuildingDynamicModel building, BuildingStaticModel template, LevelOutput output) => CalculateProduction(
        output.Rate, building.lastProductionTime, building.boostStartTime, template.boost_duration, template.boost_factor, time);

    void AddProduction(BuildingDynamicModel building, LevelOutput output, double accrued, int added)
    {
        var secondsPerUnit = Math.Ceiling(1 / (output.Rate / SecondsPerHour));
        building.storedResources += added;
        building.lastProductionTime = time - (int)((accrued - added) * secondsPerUnit);
    }

    BuildingOperationRecord? CheckMode(string id, BuildingStaticModel template, bool produceWhenFull) =>
        template.produce_when_full == produceWhenFull ? null : GenerateInvalidOperationError(id, template.id, time);

    BuildingOperationRecord? CheckOpen(BuildingDynamicModel building) =>
        building.IsOpen ? null : GenerateInvalidStateError(building.id, building.templateId);

    BuildingOperationRecord? CheckRate(BuildingDynamicModel building, BuildingStaticModel template) =>
        template.OutputAt(building.level).Rate > 0 ? null : GenerateNoProductionError(building.id, template.id, time);
}
