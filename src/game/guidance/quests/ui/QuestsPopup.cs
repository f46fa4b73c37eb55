/*
 * Lists the active quests on pooled cards. SetData decides what is visible and deals the quests
 * out to the cards, and Refresh then writes their contents; the controller calls the two in that
 * order. While the popup ticks, it passes the tick on to the shown cards, which is how they notice
 * progress.
 */
using Orvanta.Kinetra.Modules.Quests;

namespace Orvanta.Kinetra.UI;

/// <summary>The studio's next goals, one card each.</summary>
public sealed partial class QuestsPopup : KinetraMenu
{
    readonly PooledRows<QuestWidget> questWidgets = new(() => new QuestWidget().Build());

    Label noteLabel = null!;
    UIObject questsGroup = null!;
    UIObject emptyGroup = null!;

    /// <summary>Rewards fly there.</summary>
    public override bool ShowHeader => true;

    [Inject]
    IKinetraQuestSystem Quests { get; set; } = null!;

    [Inject]
    IQuestsPopupEventsListener Listener { get; set; } = null!;

    public void SetData()
    {
        // Comes before the reads below, so that the note, the groups and the cards follow the
        // refreshed state.
        Quests.RefreshActiveQuestGroup();
        noteLabel.Object.IsActive = Quests.IsAnotherToCome;
        questsGroup.IsActive = Quests.ActiveQuests.Count > 0;
        emptyGroup.IsActive = !questsGroup.IsActive;
        questWidgets.Renew(Quests.ActiveQuests.Values, (card, quest) => card.SetData(Listener, quest));
    }

    public void Refresh()
    {
        foreach (var card in questWidgets.Shown)
            card.Refresh();
    }

    /// <summary>
    /// Throws when no shown card holds the quest.
    /// </summary>
    public QuestWidget FindCard(QuestController quest) => questWidgets.Shown.First(card => card.Quest == quest);

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        foreach (var card in questWidgets.Shown)
            card.Tick(deltaTime);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        questWidgets.Clear();
    }
}
