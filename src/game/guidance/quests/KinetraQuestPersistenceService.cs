using Orvanta.Core.Game.Base.Model.Quests;

namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>The quests in the save: every one that has been active, by id.</summary>
public sealed class KinetraQuestSystemPersistentModel
{
    public Dictionary<string, QuestDynamicModel> quests = [];
}

public interface IKinetraQuestPersistenceService
{
    KinetraQuestSystemPersistentModel GeneratePersistentData();

    void LoadPersistentData(KinetraQuestSystemPersistentModel? saved);
}

/// <summary>Holds the very records that the quests work on, so that every change is in the next save.</summary>
public sealed class KinetraQuestPersistenceService : IQuestPersistentService, IKinetraQuestPersistenceService
{
    KinetraQuestSystemPersistentModel persistentModel = new();

    public KinetraQuestSystemPersistentModel GeneratePersistentData() => persistentModel;

    public void LoadPersistentData(KinetraQuestSystemPersistentModel? saved) => persistentModel = saved ?? new();

    public void StartSave() => persistentModel = new();

    public void EndSave() { }

    public QuestDynamicModel? LoadQuest(string questId) => persistentModel.quests.GetValueOrDefault(questId);

    public void SaveQuest(string questId, QuestDynamicModel model) => persistentModel.quests[questId] = model;
}
