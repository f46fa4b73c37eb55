using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Quests;

namespace Orvanta.Game.Tests.Pace;

/// <summary>What the <see cref="EagerPlayer"/> is after: what the open quests ask and, if curious, whatever has never been done.</summary>
sealed class Goals(OpenedStudio studio, bool isCurious)
{
    /// <summary>The value that each statistic has yet to reach.</summary>
    public Dictionary<string, double> Open => studio.Game.Get<IKinetraQuestSystem>()
        .GetQuestGroup(KinetraQuestSystem.ACTIVE_QUEST_GROUP)!.Quests
        .Where(quest => !quest.Value.IsCompleted && (IsOpen(quest.Key) || isCurious && quest.Value.GetActualAmount(0) == 0))
        .Select(quest => quest.Value.GetStaticModel())
        .GroupBy(quest => quest.goal_parameter[0], quest => (double)quest.goal_value[0])
        .ToDictionary(goal => goal.Key, goal => goal.Min());

    bool IsOpen(string quest) => studio.Game.Get<IKinetraQuestSystem>().ActiveQuests.ContainsKey(quest);
}
