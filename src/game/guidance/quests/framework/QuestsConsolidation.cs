/*
 * Registers a Quest or QuestGroup for records that the warehouses don't know yet, pairing each
 * record with its static template. QuestsSystem runs it after each successful call, so a run must
 * be repeatable: known quests stay as they are, and known groups are renewed. References are
 * resolved last, when both warehouses are up to date.
 */
using Orvanta.Messaging;

namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>Brings the warehouses of quests and groups in step with the records that the server has sent.</summary>
public sealed class QuestsConsolidation(
    IGameDynamicModel dynamicModel,
    IGameStaticModel staticModel,
    IWarehouse<Quest> quests,
    IWarehouse<QuestGroup> groups,
    Quest.Factory createQuest,
    QuestGroup.Factory createGroup,
    GameSettings settings,
    IMessageBusGlobalSubscriber messageBus,
    EngineLog log)
{
    public void Run()
    {
        // Works on a copy of the values, so a change to the dictionary during the loop can't break
        // it. This runs even when the setting below turns the rebuilding off.
        foreach (var record in dynamicModel.quests.Values.ToArray())
            record?.InitSubscriptions(messageBus);
        if (settings.DISABLE_REBUILD_WAREHOUSES_IN_QUESTS)
            return;
        foreach (var id in dynamicModel.Quests)
            ConsolidateQuest(id);
        foreach (var id in dynamicModel.QuestsGroups)
            ConsolidateGroup(id);
        quests.ResolveAllReferences();
        groups.ResolveAllReferences();
    }

    /// <summary>
    /// A missing record or template is logged and skips just this quest; the others still go
    /// through.
    /// </summary>
    void ConsolidateQuest(string id)
    {
        if (dynamicModel.GetQuest(id) is not { } record)
            log.Error("No quest data found in game dynamic model with id " + id);
        else if (staticModel.GetQuest(record.template_id) is not { } template)
            log.Error($"No template with id {record.template_id} found for quest {id}");
        else if (quests.Find(record.id) is null)
            quests.Register(id, createQuest(template, record));
    }

    void ConsolidateGroup(string id)
    {
        if (dynamicModel.GetQuestGroup(id) is not { } record)
            log.Error("No quest group data found in game dynamic model with id " + id);
        else if (staticModel.GetQuestGroup(record.template_id) is not { } template)
            log.Error($"No template with id {record.template_id} found for quest group {id}");
        else if (groups.Find(id) is { } known)
            Renew(known, record);
        else
            groups.Register(id, createGroup(template, record));
    }

    /// <summary>Resolving its references fills the group again.</summary>
    static void Renew(QuestGroup group, QuestGroupDynamicModel record)
    {
        // The group object stays the same, so references to it remain valid. It takes over nothing
        // but the list of quests from the new record.
        group.Data.quests = record.quests;
        group.Quests.Clear();
    }
}
