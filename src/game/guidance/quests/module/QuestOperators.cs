namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>Does the work of the <see cref="QuestSystem"/> in one of its two states.</summary>
public interface IQuestOperator
{
    /// <param name="groups">The ids of the groups to use; null for all.</param>
    void Initialize(IReadOnlyList<string>? groups);

    void Save();

    void RefreshAllGroups();

    void RefreshById(string groupName);

    QuestGroupController? GetQuestGroup(string id);
}

/// <summary>Holds a controller for each group in use.</summary>
public sealed class QuestOperator(
    IQuestDataService dataService, IQuestPersistentService persistence, Func<QuestGroupController> createGroup) : IQuestOperator
{
    readonly Dictionary<string, QuestGroupController> questGroups = [];

    public void Initialize(IReadOnlyList<string>? groups)
    {
        questGroups.Clear();
        foreach (var id in dataService.GetQuestGroupList().Where(id => groups?.Contains(id) != false))
            (questGroups[id] = createGroup()).Initialize(id);
    }

    public void Save()
    {
        persistence.StartSave();
        try
        {
            foreach (var group in questGroups.Values)
                group.Save();
        }
        finally
        {
            persistence.EndSave();
        }
    }

    public void RefreshAllGroups()
    {
        foreach (var group in questGroups.Values)
            group.Refresh();
    }

    public void RefreshById(string groupName) => GetQuestGroup(groupName)?.Refresh();

    public QuestGroupController? GetQuestGroup(string id) => questGroups.GetValueOrDefault(id);
}

/// <summary>Takes over when the quests have been disposed: whoever still calls is told so in the log.</summary>
public sealed class QuestOperatorNull(EngineLog log) : IQuestOperator
{
    public void Initialize(IReadOnlyList<string>? groups) { }

    public void Save() => Report("save");

    public void RefreshAllGroups() => Report("refresh all groups on");

    public void RefreshById(string groupName) => Report("refresh one group on");

    public QuestGroupController? GetQuestGroup(string id) => null;

    void Report(string attempt) =>
        log.Error($"#Quests# Not an error really, but...trying to {attempt} a disposed QuestSystem. Nothing happens.");
}
