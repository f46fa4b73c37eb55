/*
 * Holds a controller for each quest of the group that could be created, and claims them on the
 * server. Initialize empties the group and syncs it; a later sync updates known quests and creates
 * those that are new. A claim removes its quest after the server has agreed, then syncs to bring
 * in the successor, and only then calls back. The caller hears of failure through a null quest.
 */
using Autofac.Features.Indexed;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>The quests of one group, as the server has handed them out. Only a claim takes one away.</summary>
public sealed class QuestGroupController(
    IQuestDataService dataService, IIndex<string, QuestController> newQuests, CallFactory callFactory, EngineLog log)
{
    /// <summary>
    /// These two are the keys under which QuestsInstaller registers the controllers.
    /// </summary>
    public const string LocalQuest = "LOCAL";
    public const string ServerQuest = "SERVER";

    readonly Dictionary<string, QuestController> quests = [];

    string groupId = "";

    /// <summary>By id. One that is added after a claim takes the place of the claimed one.</summary>
    public IReadOnlyDictionary<string, QuestController> Quests => quests;

    public int TotalQuests => quests.Count;

    /// <summary>
    /// The server's own list, which can name quests that could not be created and so are missing
    /// from Quests.
    /// </summary>
    public IReadOnlyList<string> QuestsOrder { get; private set; } = [];

    public void Initialize(string id)
    {
        groupId = id;
        quests.Clear();
        SyncWithServer();
    }

    public void SyncWithServer()
    {
        // Without server data the group keeps the quests it has.
        if (dataService.GetQuestGroupServerModel(groupId) is not { } model)
        {
            log.Error($"Unable to find {groupId} in server data. Ignoring.");
            return;
        }
        QuestsOrder = model.quests;
        foreach (var id in QuestsOrder)
        {
            if (quests.TryGetValue(id, out var known))
                known.SyncWithServer();
            else if (CreateNewQuestFor(id) is { } quest)
                quests.Add(id, quest);
        }
    }

    public void Refresh()
    {
        foreach (var quest in quests.Values)
            quest.RefreshProgressAll();
    }

    public void Save()
    {
        foreach (var quest in quests.Values)
            quest.Save();
    }

    /// <param name="onClaimed">Gets null when the claim has failed.</param>
    public void Claim(string questId, Action<QuestController?> onClaimed) => ClaimWithRewards(questId, (quest, _) => onClaimed(quest));

    /// <inheritdoc cref="Claim"/>
    public void ClaimWithRewards(string questId, Action<QuestController?, QuestClaimCallData?> onClaimed)
    {
        // An unknown quest ends in the callback too, without a call to the server.
        if (!quests.TryGetValue(questId, out var quest))
        {
            Fail();
            return;
        }
        var claim = callFactory.Create<CallQuestsClaim>();
        (claim.QuestGroup, claim.QuestId) = (groupId, quest.GetDynamicModel().id);
        claim.Call(_ => Succeed(), _ =>
        {
            // An earlier claim has got through and only its reply was lost: what it brought is fetched now.
            if (claim.errorCode == ErrorCodes.QuestsAlreadyClaimed)
                callFactory.Create<CallQuestsRefresh>().Call(_ => Succeed(), _ => Fail());
            else
                Fail();
        });

        void Succeed()
        {
            // Of two claims for one quest that are under way together, the first removes it. The
            // second may still get here through the refresh, finds nothing to remove and ends as a
            // failure, so the caller can't reward the quest twice.
            if (!quests.Remove(questId))
            {
                Fail();
                return;
            }
            // Follows the removal, so that a new quest can take the freed place, and precedes the
            // callback, so that the caller already finds it in Quests.
            SyncWithServer();
            onClaimed(quest, claim.questGachaReward);
        }

        void Fail() => onClaimed(null, null);
    }

    /// <summary>
    /// Null means that a record or template is missing; the quest is left out, and the next sync
    /// tries again.
    /// </summary>
    QuestController? CreateNewQuestFor(string id)
    {
        if (dataService.GetQuestServerModel(id) is not { } record)
        {
            log.Error($"Unable to find quest {id} defined in quest group {groupId}. Ignoring");
            return null;
        }
        if (dataService.GetQuestDefinition(record.template_id) is not { } template)
        {
            log.Error($"Unable to create quest {id}. No static model with id {record.template_id} found.");
            return null;
        }
        // The template decides who measures the quest: the server or the game itself.
        var quest = newQuests[template.resolved_at_server ? ServerQuest : LocalQuest];
        quest.Initialize(record, template);
        // Needs the record and template that Initialize sets, and gives a local quest its progress
        // and texts before anyone reads them.
        quest.RefreshProgressAll();
        return quest;
    }
}
