using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>Where quests find what designers have written and what the server has handed out. Null when there is no such record.</summary>
public interface IQuestDataService
{
    QuestStaticModel? GetQuestDefinition(string staticId);

    QuestDynamicModel? GetQuestServerModel(string questId);

    List<string> GetQuestGroupList();

    QuestGroupDynamicModel? GetQuestGroupServerModel(string questGroupId);
}

/// <summary>Hears a quest, or one of its goals, being reached.</summary>
public interface IQuestEventListener
{
    void OnQuestComplete(QuestController quest);

    void OnQuestGoalCompleted(QuestController quest, int goalIndex);
}

/// <summary>Keeps the records of quests that are measured by the game itself.</summary>
public interface IQuestPersistentService
{
    void StartSave();

    void EndSave();

    QuestDynamicModel? LoadQuest(string questId);

    void SaveQuest(string questId, QuestDynamicModel model);
}

/// <summary>Measures one kind of goal; it is bound under the name by which quests ask for it.</summary>
public interface IGoalChecker
{
    int GetActualValue(string parameter);
}

/// <inheritdoc/>
public sealed class QuestDataServiceCore(IGameStaticModel gameStatic, IGameDynamicModel gameDynamic) : IQuestDataService
{
    public QuestStaticModel? GetQuestDefinition(string staticId) => gameStatic.GetQuest(staticId);

    public QuestDynamicModel? GetQuestServerModel(string questId) => gameDynamic.GetQuest(questId);

    public List<string> GetQuestGroupList() => [.. gameDynamic.QuestsGroups];

    public QuestGroupDynamicModel? GetQuestGroupServerModel(string questGroupId) => gameDynamic.GetQuestGroup(questGroupId);
}

/// <summary>Reads a statistic, whichever type of number it is kept in.</summary>
public sealed class GoalStatisticChecker(IStatisticsSystem statistics) : IGoalChecker
{
    public int GetActualValue(string parameter) =>
        statistics.GetInt(parameter) is var whole and not 0 ? whole
        : statistics.GetFloat(parameter) is var fraction and not 0 ? (int)fraction
        : (int)statistics.GetDouble(parameter);
}
