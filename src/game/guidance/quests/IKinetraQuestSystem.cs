namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>The goals that the studio is after: the player sees three at a time.</summary>
public interface IKinetraQuestSystem
{
    /// <summary>By id; the next one takes the place of one that is claimed.</summary>
    IReadOnlyDictionary<string, QuestController> ActiveQuests { get; }

    /// <summary>Whether there is another one to take that place.</summary>
    bool IsAnotherToCome { get; }

    QuestGroupController? GetQuestGroup(string groupId);

    void Initialize();

    /// <summary>Takes up the quests that the server has handed out, once their saved records have been loaded.</summary>
    /// <param name="groups">Null for the studio's own group.</param>
    void InitializeQuests(IReadOnlyList<string>? groups = null);

    /// <param name="onCompleted">Runs before the claim is saved, and can pay into that save. Not called for an unknown quest.</param>
    void ClaimQuest(string questId, Action<bool> onCompleted);

    /// <summary>Measures all quests, and fills the free places.</summary>
    void RefreshActiveQuestGroup();

    void Dispose();

    /// <summary>Whether a reward waits for the player.</summary>
    bool IsAnyQuestComplete();
}
