/*
 * Ids printed by one button can be typed into the field that the other reads.
 */
using Orvanta.Kinetra.Modules.Quests;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Lists the active quests, and claims one by its id.</summary>
public sealed class QuestsHacks : Hacks
{
    public string QuestIdClaim = "";

    [Inject]
    IKinetraQuestSystem Quests { get; set; } = null!;

    public void PrintActiveQuestIds()
    {
        foreach (var quest in Quests.ActiveQuests.Values)
            Log.Info(quest.GetDynamicModel().id);
    }

    public void ClaimQuest()
    {
        // Copied to a local, so that the callback reports the id that was claimed even if the
        // field is edited meanwhile.
        var id = QuestIdClaim;
        if (!Quests.ActiveQuests.ContainsKey(id))
        {
            Log.Error($"No active quest found with id {id}");
            return;
        }
        Quests.ClaimQuest(id, isClaimed =>
        {
            // A refused claim leaves no line in the log.
            if (isClaimed)
                Log.Info($"Quest with id {id} claimed correctly");
        });
    }
}
