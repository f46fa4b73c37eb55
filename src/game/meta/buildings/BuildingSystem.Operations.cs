/*
 * Runs the player's building operations on the engine and carries their results to the account,
 * the stored model, the server and analytics. Change frames those that alter a building: it
 * updates, runs the engine call, takes the engine's record of it and, on success, hands that to
 * the operation's handler. The handler books resources first, then any change to the stored
 * building, and then sends the call, whose reply only drives analytics. Experience is added where
 * construction ends, which is at once for the instant operations. Collecting goes round Change,
 * since it returns an amount and not a code.
 */
using orvanta.buildings.records;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core;

// The operations that change a building return the engine's code at once. After a refusal nothing has changed and nothing is sent.
public sealed partial class BuildingSystem
{
    public int Create(string id, string templateId, bool spendResources) =>
        Change(() => engine.Create(id, templateId, spendResources), record =>
        {
            ApplyResourceCosts(record, spendResources);
            // Must come before Send, as the reply check reads the record that this stores in
            // dynamicModel.
            AddBuilding(id);
            Send(NewCreationCall(id, templateId),
                new("BUILDING_CREATE_FAILED", $"create building of type {templateId}"),
                Spent(record, when: () => ValidateCreate(id, templateId)));
        });

    public int CreateInstantly(string id, string templateId, bool spendResources) =>
        Change(() => engine.CreateInstantly(id, templateId, spendResources), record =>
        {
            ApplyResourceCosts(record, spendResources);
            AddBuilding(id);
            var call = NewCall<CallCreateInstantly>(id);
            call.StaticId = templateId;
            Send(call,
                new("BUILDING_CREATE_INSTANTLY_FAILED", $"create building of type {templateId} using premium"),
                Spent(record, when: () => ValidateCreateInstantly(id, templateId)));
            AddExperience(record);
        });

    /// <param name="level">The level that the building has now.</param>
    public int Build(string id, int level, bool spendResources) =>
        Change(() => engine.Build(id, level + 1, spendResources), record =>
        {
            // The engine was asked for the next level: from level 2, for level 3. Experience has
            // to wait for FinishBuild.
            ApplyResourceCosts(record, spendResources);
            Send(NewCall<CallLevelUp>(id),
                new("BUILDING_CREATE_FAILED", $"upgrade building {Describe(record)} to level {level}"),
                Spent(record, when: () => ValidateBuild(id, level + 1)));
        });

    /// <inheritdoc cref="Build"/>
    public int BuildInstantly(string id, int level, bool spendResources) =>
        Change(() => engine.BuildInstantly(id, level + 1, spendResources), record =>
        {
            ApplyResourceCosts(record, spendResources);
            Send(NewCall<CallLevelUpInstantly>(id),
                new("BUILDING_BUILD_INSTANTLY_FAILED", $"upgrade building {Describe(record)} to level {level} using premium"),
                Spent(record, when: () => ValidateBuildInstantly(id, level + 1)));
            AddExperience(record);
        });

    public int CancelBuild(string id)
    {
        // The engine refuses this without a record, and the last one may be that of a success.
        if (engine.GetData(id) is { bIsBuilding: 0 })
            return ErrorCodes.BuildingStateInvalid;

        // Read before the engine cancels, since a canceled creation leaves no data. A building
        // still being created is at -1, so this gives -2, which ValidateCancelBuild rejects.
        var oldLevel = LevelOf(id) - 1;
        return Change(() => engine.CancelBuild(id), record =>
        {
            ApplyResourceRewards(record);

            // The engine has dropped a canceled creation. Its record must go too, or the next load would bring it back.
            if (engine.GetData(id) == null)
                dynamicModel.RemoveBuilding(id);
            Send(NewCall<CallCancelLevelUp>(id),
                new("BUILDING_CANCEL_FAILED", $"cancel construction of building {Describe(record)}"),
                Gained(record, "Cancel", when: () => ValidateCancelBuild(id, oldLevel)));
        });
    }

    /// <summary>
    /// The engine isn't told of spendResources, which only decides whether the costs in the record
    /// are charged. Without a reply handler, analytics hears of this call only if it fails.
    /// </summary>
    public int FinishBuild(string id, bool spendResources) =>
        Change(() => engine.FinishBuild(id), record =>
        {
            ApplyResourceCosts(record, spendResources);
            Send(NewCall<CallFinishLevelUp>(id),
                new("BUILDING_FINISH_FAILED", $"finish construction of building {Describe(record)}"));
            AddExperience(record);
        });

    public int FinishBuildInstantly(string id, bool spendResources)
    {
        // Kept from before the finish: the reply reports the spending only if the building is then
        // idle at this level.
        var level = LevelOf(id);
        return Change(() => engine.FinishBuildInstantly(id, spendResources), record =>
        {
            ApplyResourceCosts(record, spendResources);
            Send(NewCall<CallFinishLevelUpInstantly>(id),
                new("BUILDING_FINISH_INSTANTLY_FAILED", $"finish building {Describe(record)} using premium"),
                Spent(record, when: () => ValidateFinishBuildInstantly(id, level)));
            AddExperience(record);
        });
    }

    public int BoostProduction(string id) =>
        Change(() => engine.BoostProduction(id), record =>
        {
            ApplyResourceCosts(record, spendResources: true);
            Send(NewCall<CallBoost>(id),
                new("BUILDING_BOOST_FAILED", $"boost production of building {Describe(record)}"),
                Spent(record, when: () => ValidateBoostProduction(id), itemType: "Boost", itemPrefix: "BOOST-"));
        });

    /// <summary>Like <see cref="CollectResources"/>, but the server is told to produce first.</summary>
    public int ProduceAndCollectResources(string id)
    {
        if (engine.GetData(id) is not { } building)
            return 0;

        Update();
        // This only tells the server; the engine itself produces in CollectResources.
        Send(NewCall<CallProduce>(id),
            new("BUILDING_PRODUCE_FAILED", $"produce resources from building {id}({building.templateId})"));
        return CollectResources(id);
    }

    /// <summary>Returns the amount collected, which reaches the account with the server's reply.</summary>
    public int CollectResources(string id)
    {
        if (engine.GetData(id) is not { } building || engine.GetTemplate(building.templateId) is not { } template)
            return 0;

        Update();
        // Production comes before collecting, so that the amount can include it; the template
        // decides which engine call does it.
        if (template.produce_when_full)
            engine.ProduceResources(id);
        else
            engine.ProduceCombinedResources(id);
        var amount = engine.CollectResources(id);
        // Taken after the collecting, so that it isn't the record of an earlier operation. The
        // call is sent even when the amount is 0.
        var record = engine.lastOperation!;
        Send(NewCall<CallCollect>(id),
            new("BUILDING_COLLECT_FAILED", $"collect resources from building {Describe(record)}"),
            Gained(record, "Collect", when: () => true));
        return amount;
    }

    int Change(Func<bool> operation, Action<BuildingOperationRecord> onSuccess)
    {
        Update();
        var isDone = operation();
        // Read before onSuccess runs, so that the handler and the returned code both belong to
        // this operation. A refusal skips the handler but still returns its code.
        var record = engine.lastOperation!;
        if (isDone)
            onSuccess(record);
        return record.errorCode;
    }

    /// <summary>
    /// An unknown building reads as -1, the same as one being created.
    /// </summary>
    int LevelOf(string id) => engine.GetData(id)?.level ?? -1;

    void ApplyResourceCosts(BuildingOperationRecord record, bool spendResources)
    {
        if (!spendResources)
            return;
        // The record holds a cost as a positive amount, so 200 is booked as -200.
        foreach (var (resource, amount) in record.GetMovements())
            account.AddResourceAmount(resource, -amount);
    }

    /// <summary>Refunds only what the player has room for.</summary>
    void ApplyResourceRewards(BuildingOperationRecord record)
    {
        foreach (var (resource, amount) in record.GetMovements())
        {
            // With a capacity of 1000 and 950 in the account, a refund of 100 adds 50. An account
            // already above its capacity gets 0 and loses nothing.
            var room = Math.Max(0, GetMaxCapacity(resource) - account.GetResourceAmount(resource));
            account.AddResourceAmount(resource, Math.Min(amount, room));
        }
    }

    void AddExperience(BuildingOperationRecord record) => user?.ExperiencePoints += record.xp;

    void AddBuilding(string id)
    {
        // The engine must hold the building by now, so this is called only after a successful
        // creation.
        var data = engine.buildings_data[id];
        var template = engine.buildings_templates[data.templateId];
        dynamicModel.SetBuilding(id, data);

        // A canceled creation leaves its wrapper behind, and the main building comes back under the same id.
        if (warehouse.Find(id) is { } building)
        {
            // Refilling the same wrapper lets whoever holds it see the new building.
            building.Init(template, data);
        }
        else
        {
            building = buildingFactory(template, data);
            warehouse.RegisterAndResolve(id, building);
        }

        // A reused wrapper may still be in the list, since CancelBuild doesn't take it out.
        if (!buildings.Contains(building))
            buildings.Add(building);
    }
}
