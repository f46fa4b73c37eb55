/*
 * Keeps up to three quests of one group in play and sees each claim through to the save.
 * InitializeQuests sets up the groups, settles claims that an earlier session left open and then
 * fills the places; until it has run, a refresh does nothing. Later refreshes drop claimed quests
 * and activate the next ones of the group. Activating a quest also puts its record in the
 * persistence service. ClaimQuest hands the request to the group and acts on the answer in a
 * callback.
 */
using Orvanta.Core.Analytics;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Quests;

/// <inheritdoc cref="IKinetraQuestSystem"/>
public sealed class KinetraQuestSystem(
    Func<QuestOperator> createOperator,
    IQuestDataService dataService,
    KinetraQuestPersistenceService persistence,
    IAnalyticsProvider analytics,
    EngineLog log) : QuestSystem(createOperator, log), IKinetraQuestSystem
{
    public const int MAX_QUESTS_ACTIVE = 3;
    public const string ACTIVE_QUEST_GROUP = "NEW_QUEST_GROUP_MAIN";

    /// <summary>A reward of this resource is paid by the game; all others come from the server.</summary>
    public const string MONEY_RESOURCE_ID = "gold";

    public const string RewardReason = "Quests";

    Dictionary<string, QuestController> activeQuests = [];
    bool isInitialized;

    public IReadOnlyDictionary<string, QuestController> ActiveQuests => activeQuests;

    /// <summary>
    /// With five quests in the group and three active this is true; without a group the comparison
    /// with null gives false.
    /// </summary>
    public bool IsAnotherToCome => ActiveGroup?.TotalQuests > activeQuests.Count;

    QuestGroupController? ActiveGroup => GetQuestGroup(ACTIVE_QUEST_GROUP);

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    ICurrencyService Currencies { get; set; } = null!;

    public void Initialize() => activeQuests = [];

    public void InitializeQuests(IReadOnlyList<string>? groups = null)
    {
        Initialize(groups ?? [ACTIVE_QUEST_GROUP]);
        isInitialized = true;
        SettleInterruptedClaims();
        RefreshActiveQuestGroup();
    }

    public bool IsAnyQuestComplete() => activeQuests.Values.Any(quest => quest.IsCompleted);

    public void RefreshActiveQuestGroup()
    {
        if (!isInitialized)
            return;
        RefreshAllGroups();
        if (ActiveGroup is not { } group)
            return;

        // Claimed quests leave after the loop, so the count subtracts them: with three active and
        // one of them dropped, 3 - 1 = 2 leaves room for one more.
        List<string> dropped = [];
        foreach (var (id, quest) in group.Quests)
        {
            if (!quest.IsClaimed && !activeQuests.ContainsKey(id) && activeQuests.Count - dropped.Count < MAX_QUESTS_ACTIVE)
                Activate(quest);
            else if (quest.IsClaimed && activeQuests.ContainsKey(id))
                dropped.Add(id);
        }
        foreach (var id in dropped)
            activeQuests.Remove(id);
    }

    public void ClaimQuest(string questId, Action<bool> onCompleted)
    {
        // Stops an unknown quest here, since the group would report it as a failed claim.
        if (ActiveGroup is not { } group || !group.Quests.ContainsKey(questId))
            return;
        group.Claim(questId, quest =>
        {
            if (quest is null)
            {
                onCompleted(false);
                return;
            }
            MarkClaimed(quest.GetDynamicModel(), quest.GetStaticModel());
            // The group has already let go of the quest, so the refresh, which walks the group's
            // quests, would not drop it.
            activeQuests.Remove(questId);
            RefreshActiveQuestGroup();
            onCompleted(true);
            SaveService.Save();
        });
    }

    void Activate(QuestController quest)
    {
        var record = quest.GetDynamicModel();
        activeQuests.Add(record.id, quest);
        // Comes before Initialize, which loads the saved record again. The other way round, a
        // local quest without a saved record would go on counting on a fresh copy that the save
        // doesn't hold.
        persistence.SaveQuest(record.id, record);
        quest.Initialize(record, quest.GetStaticModel());
        quest.RefreshProgressAll();
    }

    /// <summary>A saved quest that the server no longer hands out was claimed, but the game ended before it could pay.</summary>
    void SettleInterruptedClaims()
    {
        // Without the group's data, quests missing from the server would all look claimed.
        if (dataService.GetQuestGroupServerModel(ACTIVE_QUEST_GROUP) is null)
            return;
        foreach (var record in persistence.GeneratePersistentData().quests.Values)
        {
            if (record.is_claimed || dataService.GetQuestServerModel(record.id) is not null
                || dataService.GetQuestDefinition(record.template_id) is not { } template)
                continue;
            // The mark keeps the next start from paying this record again.
            MarkClaimed(record, template);
            if (template.reward_resource is [MONEY_RESOURCE_ID, ..])
                Currencies.AddMoney(template.reward_amount[0], RewardReason, eCurrencyConcept.UNKNOWN);
        }
    }

    void MarkClaimed(QuestDynamicModel record, QuestStaticModel template)
    {
        record.is_claimed = true;
        analytics.SendQuestClaimedAnalyticsEvent(template);
    }
}
