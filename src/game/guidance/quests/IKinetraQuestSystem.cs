namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>The goals that the studio is after.</summary>
public interface IKinetraQuestSystem : IUnbuilt
{
    /// <summary>Takes up all goals that designers have written.</summary>
    void InitializeQuests();

    void RefreshActiveQuestGroup();

    /// <summary>Whether a reward waits for the player.</summary>
    bool IsAnyQuestComplete();
}
