/*
 * Takes its completion from the server's record at each sync, and tells the listener about it
 * once.
 */
namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>A quest that is complete when the server says so.</summary>
public sealed class QuestControllerServer(IQuestDataService dataService) : QuestController
{
    bool hasNotifiedCompleted;

    public override void SyncWithServer()
    {
        Model = dataService.GetQuestServerModel(Model.id) ?? Model;
        if (hasNotifiedCompleted || !IsCompleted)
            return;
        hasNotifiedCompleted = true;
        EventListener.OnQuestComplete(this);
    }

    /// <summary>
    /// A quest that is already complete when it is set up is not announced at a sync.
    /// </summary>
    protected override void Init() => hasNotifiedCompleted = IsCompleted;
}
