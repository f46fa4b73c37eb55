/*
 * Builds the records that tell a caller how a building operation ended, and puts them in
 * lastOperation. The Generate methods only build a refusal through Refusal and change no state, so
 * a check can return one without publishing it. Refuse and IsRefused publish a refusal and turn it
 * into a bool for the running operation. RecordSuccess does the same job for a success, once the
 * operation has done its work. Since lastOperation holds a single record, each publication
 * replaces the one before.
 */
using orvanta.buildings.records;

namespace orvanta.buildings;

// The records of refusals and successes.
public sealed partial class BuildingsController
{
    /// <summary>
    /// The instance id stays null, because callers such as TryFindTemplate know only the template
    /// id when the lookup fails.
    /// </summary>
    public BuildingOperationRecord GenerateMissingTemplateError(string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsInvalidTemplateId, null, templateId, time, $"Missing template with id {templateId}");

    /// <summary>
    /// The template id stays null: it would be read from the very instance that wasn't found.
    /// </summary>
    public BuildingOperationRecord GenerateMissingDataError(string dataId, int time) =>
        Refusal(ErrorCodes.BuildingsInvalidInstanceId, dataId, null, time, $"Missing instance with id {dataId}");

    public BuildingOperationRecord GenerateMissingMainBuildingError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsMainBuildingMissing, dataId, templateId, time,
            $"Missing main building to build {dataId} with template {templateId}");

    public BuildingOperationRecord GenerateMaxQuantityReachedError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsMaxQuantityReached, dataId, templateId, time,
            $"Max amount of buildings of type {templateId} when building {dataId}");

    public BuildingOperationRecord GenerateInvalidDefinitionError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsInvalidDefinition, dataId, templateId, time,
            $"Building construction definition with template {templateId} is invalid.");

    public BuildingOperationRecord GenerateMaxLevelReachedError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsMaxLevelReached, dataId, templateId, time,
            $"Building {dataId} with template {templateId} has reached max level.");

    public BuildingOperationRecord GenerateNoResourcesError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsNoResources, dataId, templateId, time,
            $"Not enough resource to build {dataId} with template {templateId}");

    public BuildingOperationRecord GenerateNoProductionError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsNoProduction, dataId, templateId, time,
            $"Building {dataId} with template {templateId} has no production defined.");

    public BuildingOperationRecord GenerateInvalidOperationError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsInvalidOperation, dataId, templateId, time,
            $"Invalid operation over {dataId} with template {templateId}");

    public BuildingOperationRecord GenerateInvalidMainBuildingLevelError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsInvalidMainBuildingLevel, dataId, templateId, time,
            $"Main building level requirement not met by {dataId} with template {templateId}");

    /// <summary>
    /// Takes no time argument, so the record is stamped with the controller's time field, which
    /// must be up to date before the call.
    /// </summary>
    public BuildingOperationRecord GenerateInvalidIdError(string id) =>
        Refusal(ErrorCodes.BuildingsInvalidId, id, null, time,
            $"Id {id} is not valid for new buildings. It should contain at least a letter.");

    public BuildingOperationRecord GenerateIdUsedError(string id) =>
        Refusal(ErrorCodes.BuildingUsedId, id, null, time, $"Id {id} is already in use by another building. Use unique Ids.");

    public BuildingOperationRecord GenerateInvalidStateError(string dataId, string templateId) =>
        Refusal(ErrorCodes.BuildingStateInvalid, dataId, templateId, time,
            $"Building {dataId} with template {templateId} is in a state where the operation can't be performed.");

    public BuildingOperationRecord GenerateWorkerNotAvailableError(string dataId, string templateId, int time) =>
        Refusal(ErrorCodes.BuildingsWorkerNotAvailable, dataId, templateId, time,
            $"Building {dataId} with template {templateId} needs a worker but there is none available.");

    /// <summary>
    /// The shortage concerns a kind of worker and not one building, so both ids are empty strings,
    /// where other refusals use null for an id they lack. With 2 in use and a capacity of 2, the
    /// message starts "There are 2/2 workers being used".
    /// </summary>
    public BuildingOperationRecord GenerateAllWorkersUsedError(int currentWorkersUsed, int workersCapacity, int workersInResources) =>
        Refusal(ErrorCodes.BuildingsMaxWorkersUsed, "", "", time,
            $"There are {currentWorkersUsed}/{workersCapacity} workers being used, so no more workers can be used. " +
            $"(Workers in resources = {workersInResources}");

    /// <summary>
    /// Being static, it can't read the controller's time, so each caller hands one in. It leaves
    /// success at its default, false.
    /// </summary>
    static BuildingOperationRecord Refusal(int errorCode, string? dataId, string? templateId, int time, string message) =>
        new() { errorCode = errorCode, buildingDataId = dataId, buildingTemplateId = templateId, time = time, message = message };

    /// <summary>
    /// Leaves message null, which is how a success differs from a refusal in that field.
    /// </summary>
    BuildingOperationRecord Success(string? dataId, string templateId) => new()
    {
        success = true, errorCode = ErrorCodes.BuildingsNone, buildingDataId = dataId, buildingTemplateId = templateId, time = time,
    };

    /// <summary>Publishes a refusal, and returns false for the refused operation to pass on.</summary>
    bool Refuse(BuildingOperationRecord refusal)
    {
        // The constant false lets a bool method publish and leave in one statement, as
        // IsWorkerAvailable does.
        lastOperation = refusal;
        return false;
    }

    /// <summary>Publishes the refusal, if there is one.</summary>
    bool IsRefused(BuildingOperationRecord? refusal)
    {
        // A null refusal keeps the record already there, so after a passed check lastOperation may
        // still describe an earlier operation.
        lastOperation = refusal ?? lastOperation;
        // True means stop, the opposite sense of Refuse, which returns false for the same outcome.
        return refusal != null;
    }

    /// <summary>
    /// Amounts are signed from the player's side or the building's loss: collecting 20 records +20,
    /// while removing 30 from a building that holds 20 records -20.
    /// </summary>
    void RecordSuccess(bool recordOperation, BuildingDynamicModel building, (string Resource, int Amount)[]? moved = null, int xp = 0)
    {
        // Internal calls pass false so that lastOperation keeps the record it had.
        if (!recordOperation)
            return;

        var record = Success(building.id, building.templateId);
        record.xp = xp;
        foreach (var (resource, amount) in moved ?? [])
        {
            // The two lists run in parallel: the amount at an index belongs to the resource at
            // that index, so add to both or neither.
            record.resources.Add(resource);
            record.amounts.Add(amount);
        }
        lastOperation = record;
    }
}
