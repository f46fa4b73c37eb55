using orvanta.resources;

namespace orvanta.buildings;

// Building the ordinary way: the costs and a worker are taken at the start, and the level counts when it is finished.
public sealed partial class BuildingsController
{
    /// <summary>Starts the first level of a new building. A level that takes no time is complete at once.</summary>
    public bool Create(string id, string templateId, bool spendResources = true) => CreateInternal(id, templateId, spendResources);

    public bool CreateInternal(string id, string templateId, bool spendResources = true, bool recordOperation = true)
    {
        if (IsRefused(CheckCreation(id, templateId)))
            return false;
        var template = buildings_templates[templateId];
        if (IsRefused(CheckCosts(id, template, 0, spendResources) ?? CheckWorker(id, template)))
            return false;

        var building = AddBuilding(id, templateId);
        StartConstruction(building, template, 0, spendResources);
        RecordSuccess(recordOperation, building, template.CostsOf(0));
        return true;
    }

    /// <summary>Starts the next level of a building.</summary>
    /// <param name="level">The level whose requirements and costs apply: the building's own plus 1.</param>
    public bool Build(string id, int level, bool spendResources = true) => BuildInternal(id, level, spendResources);

    public bool BuildInternal(string id, int level, bool spendResources = true, bool recordOperation = true)
    {
        if (!TryFindBuilding(id, out var building) || IsRefused(CheckLevelUp(building, level)))
            return false;
        var template = buildings_templates[building.templateId];
        if (IsRefused(CheckWorker(id, template) ?? CheckCosts(id, template, level, spendResources)))
            return false;

        StartConstruction(building, template, level, spendResources);
        RecordSuccess(recordOperation, building, spendResources ? template.CostsOf(level) : []);
        return true;
    }

    /// <summary>Completes a construction, from its last second on.</summary>
    public bool FinishBuild(string id) => FinishBuildInternal(id);

    public bool FinishBuildInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template))
            return false;
        if (!building.IsUnderConstruction)
            return Refuse(GenerateInvalidStateError(id, template.id));
        if (SecondsLeft(building, template, building.NextLevel) > 0)
            return Refuse(GenerateInvalidOperationError(id, template.id, time));

        CompleteConstruction(building, template);
        RecordSuccess(recordOperation, building, xp: template.experience_reward.At(building.level));
        return true;
    }

    /// <summary>Refunds the level's costs, paid or not. A building that had no level yet is gone.</summary>
    /// <remarks>Without a construction the result is false, and no record is published.</remarks>
    public bool CancelBuild(string id) => CancelBuildInternal(id);

    public bool CancelBuildInternal(string id, bool recordOperation = true)
    {
        if (!TryFind(id, out var building, out var template) || building.bIsBuilding == 0)
            return false;

        var refund = template.CostsOf(building.NextLevel);
        foreach (var (resource, amount) in refund)
            resources.Store(resource, amount);
        EndConstruction(building, template);
        RecordSuccess(recordOperation, building, refund);
        return building.IsStanding || DestroyInternal(id, recordOperation: false);
    }

    /// <summary>Gives nothing back, not even the worker of a running construction.</summary>
    public bool Destroy(string id) => DestroyInternal(id);

    public bool DestroyInternal(string id, bool recordOperation = true)
    {
        if (!TryFindBuilding(id, out var building))
            return false;

        RemoveData(id);
        Count(building.templateId, -1);
        RecordSuccess(recordOperation, building);
        return true;
    }

    BuildingDynamicModel AddBuilding(string id, string templateId)
    {
        var building = new BuildingDynamicModel { id = id, templateId = templateId, level = -1 };
        SetData([building]);
        return building;
    }

    void StartConstruction(BuildingDynamicModel building, BuildingStaticModel template, int level, bool spendResources)
    {
        if (RequiresWorker(template.id))
            UseWorker(template.worker_required);
        if (spendResources)
            foreach (var (resource, amount) in template.CostsOf(level).Where(cost => cost.Resource != ResourcesWarehouse.None))
                resources.Spend(resource, amount);

        BreakGround(building);
        building.bIsBuilding = 1;
        if (template.DurationOf(level) == 0)
            CompleteConstruction(building, template);
    }

    /// <summary>A boost ends, and production that was still pending is lost.</summary>
    void BreakGround(BuildingDynamicModel building)
    {
        building.startBuildTime = time;
        building.lastProductionTime = time;
        building.bIsBoosted = 0;
    }

    void CompleteConstruction(BuildingDynamicModel building, BuildingStaticModel template)
    {
        EndConstruction(building, template);
        building.level++;
    }

    void EndConstruction(BuildingDynamicModel building, BuildingStaticModel template)
    {
        building.bIsBuilding = 0;
        building.lastProductionTime = time;
        if (RequiresWorker(template.id))
            FreeWorker(template.worker_required);
    }
}
