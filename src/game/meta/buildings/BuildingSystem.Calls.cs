using orvanta.buildings;
using orvanta.buildings.records;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core;

// Telling the server. Its answer only goes to analytics: a failure takes nothing back.
public sealed partial class BuildingSystem
{
    T NewCall<T>(string id) where T : CallBuildingsBase
    {
        var call = calls.Create<T>();
        call.Id = id;
        return call;
    }

    CallBuildingsBase NewCreationCall(string id, string templateId)
    {
        if (id == engine.main_building_id)
            return calls.Create<CallCreateMainBuilding>();

        var call = NewCall<CallCreate>(id);
        call.StaticId = templateId;
        return call;
    }

    void Send(CallBuildingsBase call, Failure failure, Action? onReply = null)
    {
        call.Time = engine.time;
        call.Call(_ => onReply?.Invoke(), _ => analytics.SendEvent(new ErrorEvent(
            failure.EventName, ErrorEvent.ESeverity.Error, $"Failed to {failure.Attempt} with error code {call.errorCode}")));
    }

    static string Describe(BuildingOperationRecord record) => $"{record.buildingDataId}({record.buildingTemplateId})";

    Action Spent(BuildingOperationRecord record, Func<bool> when, string itemType = "Build", string itemPrefix = "") => FlowReport(
        record, when, ResourceEvent.EType.Substraction, itemType, itemPrefix + engine.buildings_templates[record.buildingTemplateId!].name);

    Action Gained(BuildingOperationRecord record, string itemType, Func<bool> when) =>
        FlowReport(record, when, ResourceEvent.EType.Addition, itemType, record.buildingTemplateId!);

    /// <summary>A reply handler that reports what the operation moved, if the building is as expected by then.</summary>
    Action FlowReport(BuildingOperationRecord record, Func<bool> when, ResourceEvent.EType flow, string itemType, string itemId) => () =>
    {
        if (!when())
            return;
        foreach (var (resource, amount) in record.GetMovements())
            analytics.SendEvent(new ResourceEvent(flow, itemType, itemId, amount, resource));
    };

    // The state that a reply must leave for its resource flow to be reported. These checks expect the level to rise when a construction
    // starts, but the engine raises it at the end, so they fail for a construction that takes time unless the reply raises the level.

    bool ValidateCreate(string id, string templateId) => CommonValidateCallCreate(dynamicModel.GetBuilding(id), templateId);

    static bool CommonValidateCallCreate(BuildingDynamicModel? record, string templateId) =>
        record is { level: 0 } && record.templateId == templateId;

    bool ValidateCreateInstantly(string id, string templateId) => ValidateCreate(id, templateId) && IsIdleAt(id, 0);

    bool ValidateBuild(string id, int newLevel) =>
        dynamicModel.GetBuilding(id) is { bIsBuilding: not 0 } record && record.level == newLevel;

    bool ValidateBuildInstantly(string id, int newLevel) => IsIdleAt(id, newLevel);

    bool ValidateCancelBuild(string id, int oldLevel) => oldLevel >= 0 && IsIdleAt(id, oldLevel);

    bool ValidateFinishBuildInstantly(string id, int level) => IsIdleAt(id, level);

    bool ValidateBoostProduction(string id) => dynamicModel.GetBuilding(id) is { bIsBoosted: not 0 };

    bool IsIdleAt(string id, int level) => dynamicModel.GetBuilding(id) is { bIsBuilding: 0 } record && record.level == level;

    /// <param name="Attempt">Follows "Failed to".</param>
    readonly record struct Failure(string EventName, string Attempt);
}
