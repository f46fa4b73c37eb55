namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>Turns the groups of quests that the server has handed out into controllers, and keeps them measured.</summary>
public class QuestSystem(Func<QuestOperator> createOperator, EngineLog log)
{
    IQuestOperator currentOperator = new QuestOperatorNull(log);

    /// <param name="groups">The ids of the groups to use; null for all.</param>
    public void Initialize(IReadOnlyList<string>? groups) => (currentOperator = createOperator()).Initialize(groups);

    public void Dispose() => currentOperator = new QuestOperatorNull(log);

    public void Save() => currentOperator.Save();

    public void RefreshAllGroups() => currentOperator.RefreshAllGroups();

    public void RefreshById(string groupName) => currentOperator.RefreshById(groupName);

    public QuestGroupController? GetQuestGroup(string questGroupId) => currentOperator.GetQuestGroup(questGroupId);
}
