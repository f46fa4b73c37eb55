/*
 * Answers whether quests and groups are available and complete, and carries out claims. Goals are
 * measured by QuestGoals at the moment of asking, except those about another quest, which are
 * looked up in the warehouse. A claim changes the user's resources, the group, the warehouse and
 * the dynamic model before the server answers, and a failure undoes it. After Initialize, each
 * successful call makes QuestsConsolidation bring the warehouses up to date.
 */
using orvanta.coreserver.controllers;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>Quests for games that keep their models in the warehouses. The studio's own quests don't use it.</summary>
public sealed class QuestsSystem(
    IWarehouse<Quest> quests,
    IWarehouse<QuestGroup> groups,
    QuestsConsolidation consolidation,
    QuestGoals goals,
    IGameDynamicModel dynamicModel,
    UserController user,
    ITimeProvider serverTime,
    CallFactory callFactory,
    IMessageBusGlobalSubscriber messageBus,
    IAnalyticsProvider analytics)
{
    /// <summary>
    /// Handled here and not in QuestGoals, because its parameter is the id of a quest in the
    /// warehouse.
    /// </summary>
    const string QuestCompletedCheck = "CHECK_QUEST_COMPLETED";

    /// <summary>From now on the warehouses follow every reply of the server.</summary>
    public void Initialize() => messageBus.SubscribeToGlobalBus<CallSuccessEvent>(OnCallSuccess);

    /// <summary>Pays and removes the quest at once; a claim that fails takes both back.</summary>
    public void Claim(QuestGroup group, Quest quest, Action<CallBase>? onOk, Action<CallBase>? onFail)
    {
        quest.IsClaimed = true;
        AddRewards(quest, sign: 1);
        DeleteClaimedQuest(group, quest);

        var claim = callFactory.Create<CallQuestsClaim>();
        (claim.QuestGroup, claim.QuestId) = (group.Id, quest.Id);
        claim.Call(
            call =>
            {
                // Sent when the server has agreed, so a claim that is taken back leaves no event.
                analytics.SendQuestClaimedAnalyticsEvent(quest.Template);
                onOk?.Invoke(call);
            },
            call =>
            {
                Restore(group, quest);
                onFail?.Invoke(call);
            });
    }

    public void Refresh(Action<CallBase>? onOk, Action<CallBase>? onFail) => callFactory.Create<CallQuestsRefresh>().Call(onOk, onFail);

    /// <summary>
    /// All three places have to forget the quest: a record left in the dynamic model would be
    /// registered again by the next consolidation.
    /// </summary>
    public void DeleteClaimedQuest(QuestGroup group, Quest quest)
    {
        group.Quests.Remove(quest.Id);
        quests.Unregister(quest.Id);
        dynamicModel.RemoveQuest(quest.Id);
    }

    /// <summary>
    /// Both ends count: for a group from 100 to 200, times 100 and 200 are inside and 201 is not.
    /// </summary>
    public bool IsGroupAvailable(QuestGroup group) => group.StartTime <= serverTime.Time && serverTime.Time <= group.EndTime;

    public bool IsQuestAvailable(QuestGroup group, Quest quest) =>
        IsGroupAvailable(group) && serverTime.Time >= quest.StartTime && !quest.IsClaimed;

    /// <summary>
    /// A stored completion holds, even if a measured amount has fallen since.
    /// </summary>
    public bool IsQuestCompleted(Quest quest) => quest.IsCompleted || CheckQuestCompletion(quest);

    /// <summary>Measures the quest, and writes nothing.</summary>
    public bool CheckQuestCompletion(Quest quest) => quest.IsCheckedInServer
        ? quest.IsCompleted
        : Enumerable.Range(0, quest.ChecksCount)
            .All(goal => CheckGoal(quest.GetCheckType(goal), quest.GetParameter(goal), quest.GetTargetValue(goal)));

    /// <summary>
    /// A group without quests counts as complete.
    /// </summary>
    public bool CheckQuestsCompletion(QuestGroup group) => group.Quests.Values.All(IsQuestCompleted);

    /// <summary>Whether all groups that are available now are complete.</summary>
    public bool CheckQuestsCompletion() => groups.Where(IsGroupAvailable).All(CheckQuestsCompletion);

    /// <param name="targetValue">Is absolute, also for a goal whose progress is shown from its start amount.</param>
    public bool CheckGoal(string checkType, string parameter, int targetValue) => checkType == QuestCompletedCheck
        ? quests.Find(parameter) is { IsCompleted: true }
        : goals.Measure(checkType, parameter) >= targetValue;

    /// <summary>
    /// A LOCAL goal measured at 12 that started at 10 shows 2; with another context it shows 12.
    /// What can't be measured counts as 0.
    /// </summary>
    public int GetCurrentProgress(string checkType, Quest.EContext context, string parameter, int initialValue) =>
        (goals.Measure(checkType, parameter) ?? 0) - (context == Quest.EContext.LOCAL ? initialValue : 0);

    void OnCallSuccess(CallSuccessEvent success) => consolidation.Run();

    /// <summary>
    /// The sign lets a failed claim take back the very amounts that were paid.
    /// </summary>
    void AddRewards(Quest quest, int sign)
    {
        for (var reward = 0; reward < quest.RewardsCount; reward++)
            user.AddResourceAmount(quest.GetResourceRewardId(reward), sign * quest.GetResourceRewardAmount(reward));
    }

    void Restore(QuestGroup group, Quest quest)
    {
        AddRewards(quest, sign: -1);
        quest.IsClaimed = false;
        // A reply that arrived while the claim was pending may have registered the quest again;
        // then that one stays.
        if (quests.Find(quest.Id) is not null)
            return;
        dynamicModel.SetQuest(quest.Id, quest.Data);
        quests.Register(quest.Id, quest);
        group.Quests[quest.Id] = quest;
    }
}
