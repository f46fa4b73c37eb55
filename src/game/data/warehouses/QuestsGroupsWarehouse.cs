/*
 * Resolves a group by looking up each quest id of its data in the quest warehouse.
 */
using Orvanta.Core.Game.Base.Model.Quests;

namespace Orvanta.Core;

/// <summary>The groups of quests, each with its quests.</summary>
public sealed class QuestsGroupsWarehouse(IWarehouse<Quest> questsWarehouse, EngineLog log) : DataWarehouse<QuestGroup>(log)
{
    protected override bool Resolve(QuestGroup model)
    {
        var isComplete = true;
        foreach (var id in model.Data.quests ?? [])
        {
            // Found quests are stored under their id even if others are missing, so a retry
            // overwrites them instead of adding doubles.
            if (questsWarehouse.Find(id) is { } quest)
                model.Quests[quest.Id] = quest;
            else
                isComplete = false;
        }
        return isComplete;
    }
}
