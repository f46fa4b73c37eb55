using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Quests;

namespace Orvanta.Game.Tests.Pace;

/// <summary>What the open quests ask of the <see cref="EagerPlayer"/>.</summary>
sealed class Goals(OpenedStudio studio)
{
    /// <summary>The value that each statistic has yet to reach.</summary>
    public Dictionary<string, double> Open => studio.Game.Get<IKinetraQuestSystem>().ActiveQuests.Values
        .Where(quest => !quest.IsCompleted)
        .Select(quest => quest.GetStaticModel())
        .GroupBy(quest => quest.goal_parameter[0], quest => (double)quest.goal_value[0])
        .ToDictionary(goal => goal.Key, goal => goal.Min());
}
