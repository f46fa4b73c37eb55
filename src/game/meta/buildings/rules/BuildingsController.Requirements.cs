/*
 * Decides whether a building may be created or raised, from the templates, the held buildings, the
 * main building's level and the player's resources. The public queries answer with a bool or a
 * number; the Check methods use them to return a refusal record, or null when the rule is met. The
 * Check methods publish nothing themselves: IsRefused does that with their result. They also spend
 * nothing, so resources and workers are untouched until the operation itself takes them.
 */
using orvanta.buildings.records;
using orvanta.resources;

namespace orvanta.buildings;

// What a construction needs. Workers are resources: the amount of a kind is the number of its idle workers.
public sealed partial class BuildingsController
{
    /// <summary>
    /// Without a main building the level counts as -1, so a requirement of 0 isn't met either.
    /// </summary>
    int MainBuildingLevel => GetData(main_building_id)?.level ?? -1;

    /// <summary>
    /// The None resource passes whatever the amount, without a look at the warehouse.
    /// </summary>
    public bool HasEnoughResources(string resource, int amount) => resource == ResourcesWarehouse.None || resources.Get(resource) >= amount;

    /// <summary>
    /// Indexes the templates directly, so an unknown id throws. The checks resolve the template
    /// before they get here.
    /// </summary>
    public int GetMainBuildingRequirement(string templateId, int level) => buildings_templates[templateId].MainBuildingLevelFor(level);

    /// <summary>Nothing can be built while the main building is being created.</summary>
    public bool CanBeBuiltByLevel(string templateId, int level) => MainBuildingLevel >= GetMainBuildingRequirement(templateId, level);

    /// <summary>
    /// The comparison is strict because the new building isn't counted yet: with a limit of 3, a
    /// third is allowed while 2 exist, and a fourth is refused.
    /// </summary>
    public bool CanBeBuiltByQuantity(string templateId) =>
        QuantityOf(templateId) < buildings_templates[templateId].max_per_main_building_level.At(MainBuildingLevel);

    public bool CanBeBuiltByResources(string templateId, int level) =>
        buildings_templates[templateId].CostsOf(level).All(cost => resources.Get(cost.Resource) >= cost.Amount);

    public bool RequiresWorker(string templateId) => buildings_templates[templateId].worker_required != ResourcesWarehouse.None;

    /// <summary>The places for workers of a kind: the storage of the buildings that produce it.</summary>
    public int CalculateWorkerCapacity(string workerId) => BuildingsWithTemplates()
        .Where(each => each.Building.IsStanding && each.Template.StoredResourceAt(each.Building.level) == workerId)
        .Sum(each => each.Template.resource_storage.At(each.Building.level));

    /// <summary>
    /// Derived from the buildings at each call, not stored, so it follows construction states by
    /// itself.
    /// </summary>
    public int CalculateWorkersInUse(string workerId) =>
        BuildingsWithTemplates().Count(each => each.Building.IsUnderConstruction && each.Template.worker_required == workerId);

    /// <param name="recordOperation">Also refuses when as many are at work as there are places.</param>
    public bool IsWorkerAvailable(string workerId, bool recordOperation = false)
    {
        var idle = resources.Get(workerId);
        // The plain query looks only at idle workers and leaves lastOperation alone.
        if (!recordOperation)
            return idle > 0;

        var (inUse, capacity) = (CalculateWorkersInUse(workerId), CalculateWorkerCapacity(workerId));
        // Only full places publish a refusal. With 1 of 2 places in use and no idle worker, the
        // result is false and lastOperation is unchanged.
        return inUse < capacity ? idle > 0 : Refuse(GenerateAllWorkersUsedError(inUse, capacity, idle));
    }

    /// <summary>
    /// Pair each call with one FreeWorker, or the idle count drifts from the number of workers
    /// really free.
    /// </summary>
    public void UseWorker(string workerId) => resources.Spend(workerId, 1);

    public void FreeWorker(string workerId) => resources.Store(workerId, 1);

    // Each check returns its refusal, or null. Their order decides which code a caller gets, and the server has the same.

    BuildingOperationRecord? CheckCreation(string id, string templateId)
    {
        // The template must be found before the later checks, which look it up again by its id.
        // Creation is checked as level 0, and ?? stops at the first refusal.
        if (!IsValidId(id))
            return GenerateInvalidIdError(id);
        if (!IsIdAvailable(id))
            return GenerateIdUsedError(id);
        if (GetTemplate(templateId) is not { } template)
            return GenerateMissingTemplateError(templateId, time);
        return CheckMainBuilding(id, template) ?? CheckQuantity(id, template) ?? CheckLevel(id, template, 0);
    }

    BuildingOperationRecord? CheckLevelUp(BuildingDynamicModel building, int level)
    {
        if (building.IsUnderConstruction)
            return GenerateInvalidStateError(building.id, building.templateId);
        if (GetTemplate(building.templateId) is not { } template)
            return GenerateMissingTemplateError(building.templateId, time);
        // There is no quantity check, since this building already counts toward its template's
        // limit.
        return CheckMainBuilding(building.id, template) ?? CheckLevel(building.id, template, level);
    }

    /// <summary>
    /// The main building is exempt, as otherwise the first one could never be created.
    /// </summary>
    BuildingOperationRecord? CheckMainBuilding(string id, BuildingStaticModel template) =>
        id == main_building_id || GetData(main_building_id) != null ? null : GenerateMissingMainBuildingError(id, template.id, time);

    BuildingOperationRecord? CheckQuantity(string id, BuildingStaticModel template) =>
        id == main_building_id || CanBeBuiltByQuantity(template.id) ? null : GenerateMaxQuantityReachedError(id, template.id, time);

    BuildingOperationRecord? CheckLevel(string id, BuildingStaticModel template, int level)
    {
        // This comes before the last-level test, so a level that breaks both rules is reported as
        // a main building refusal.
        if (id != main_building_id && !CanBeBuiltByLevel(template.id, level))
            return GenerateInvalidMainBuildingLevelError(id, template.id, time);
        // The level is the one to be reached: with a LastLevel of 5, 5 passes and 6 is refused.
        if (level > template.LastLevel)
            return GenerateMaxLevelReachedError(id, template.id, time);
        return CheckDuration(id, template, level);
    }

    /// <summary>
    /// A negative level is refused before DurationOf is asked for it. A duration of 0 is valid.
    /// </summary>
    BuildingOperationRecord? CheckDuration(string id, BuildingStaticModel template, int level) =>
        level >= 0 && template.DurationOf(level) >= 0 ? null : GenerateInvalidDefinitionError(id, template.id, time);

    /// <summary>
    /// With spendResources false the costs aren't looked at; a level without costs passes too.
    /// </summary>
    BuildingOperationRecord? CheckCosts(string id, BuildingStaticModel template, int level, bool spendResources) =>
        !spendResources || template.CostsOf(level).All(cost => HasEnoughResources(cost.Resource, cost.Amount))
            ? null
            : GenerateNoResourcesError(id, template.id, time);

    /// <summary>
    /// Asks without recording, so the caller gets this refusal and not the one about used places.
    /// </summary>
    BuildingOperationRecord? CheckWorker(string id, BuildingStaticModel template) =>
        !RequiresWorker(template.id) || IsWorkerAvailable(template.worker_required)
            ? null
            : GenerateWorkerNotAvailableError(id, template.id, time);
}
