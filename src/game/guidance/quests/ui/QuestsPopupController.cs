/*
 * Takes a claim from the click to the next quest's card. The click opens the loading popup, and
 * the server's answer either leads to the error popup or starts the reward's effects and a fade,
 * in the middle of which Fill deals the quests out again. The sequence field keeps the latest
 * fade; Show and the next successful claim complete it before they go on, so that two fades don't
 * work on the cards at once.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.ResourcesEffects;

namespace Orvanta.Kinetra.UI;

public interface IQuestsPopupEventsListener
{
    void OnClaimButtonClicked(QuestWidget questWidget);
}

/// <summary>Claims a finished quest from the server, lets its reward fly to the header, and brings in the next quest.</summary>
public sealed class QuestsPopupController : MenuController<QuestsPopup>, IQuestsPopupController, IQuestsPopupEventsListener
{
    const float FADE_OUT_DURATION = .75f;
    const float FADE_IN_DURATION = .25f;
    const string GEMS_RESOURCE_ID = "gems";

    Sequence? sequence;

    [Inject]
    IKinetraQuestSystem Quests { get; set; } = null!;

    [Inject]
    IResourcesEffectsService Effects { get; set; } = null!;

    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    [Inject]
    LoadingPopupController LoadingPopup { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    public void Show()
    {
        sequence?.Complete();
        Fill();
        ShowMenu();
    }

    public void OnClaimButtonClicked(QuestWidget questWidget)
    {
        // The fade of the claim before may hand this card another quest while the server is asked.
        var quest = questWidget.Quest;
        // The claim is sent only when the loading popup has opened, so the answer can't arrive
        // before there is a popup to hide.
        LoadingPopup.Show(onOpen: () => Quests.ClaimQuest(quest.GetDynamicModel().id, success => OnQuestClaimed(quest, success)));
    }

    /// <summary>
    /// Stops the fade, whose steps would otherwise go on changing the cards of a disposed menu.
    /// </summary>
    protected override void DisposeInternal() => sequence?.Kill();

    void OnQuestClaimed(QuestController quest, bool success)
    {
        if (!success)
        {
            // The error waits until the loading popup has gone. This path leaves the card alone
            // and pays nothing.
            LoadingPopup.Hide().OnComplete(() => ErrorPopup.Show(menu.Engine.Texts.Get("UI_PURCHASE_ERROR_DESCRIPTION")));
            return;
        }
        // Looked up before the earlier fade is completed, because a refill may take the claimed
        // quest off the cards, and FindCard would then throw.
        var card = menu.FindCard(quest);
        sequence?.Complete();
        ClaimResources(quest.GetStaticModel());
        if (uiSystem.MenusStack.Contains(LoadingPopup.menu))
            LoadingPopup.Hide();
        card.Refresh();
        // Fill runs between the two fades, when the card's alpha is 0, so the player doesn't see
        // the quest change: .75 seconds out and .25 in, one second in all.
        sequence = menu.Engine.Tweens.Sequence()
            .Append(Tween.Between(1f, 0, FADE_OUT_DURATION, alpha => card.group.Alpha = alpha))
            .Append(Fill)
            .Append(Tween.Between(0f, 1, FADE_IN_DURATION, alpha => card.group.Alpha = alpha));
    }

    /// <summary>The server has credited gems already; money is paid here.</summary>
    void ClaimResources(QuestStaticModel template)
    {
        // The first resource alone picks the case, and its amount is read at the same index. An
        // empty list or another id matches no case and has no effect.
        switch (template.reward_resource)
        {
            case [KinetraQuestSystem.MONEY_RESOURCE_ID, ..]:
                Effects.ShowMoneyExplosion();
                Effects.AddMoneyAnimated(
                    template.reward_amount[0], Vector2.Zero, KinetraQuestSystem.RewardReason, eCurrencyConcept.UNKNOWN, Header.Refresh);
                break;
            case [GEMS_RESOURCE_ID, ..]:
                Effects.ShowGemsExplosion();
                Effects.RefreshGemsAnimated(Vector2.Zero);
                break;
        }
    }

    void Fill()
    {
        menu.SetData();
        menu.Refresh();
    }
}
