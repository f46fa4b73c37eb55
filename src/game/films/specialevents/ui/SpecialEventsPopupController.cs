using Orvanta.Core;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Puts an event to the player, hands out what comes of the answer, and then shows the outcome.</summary>
public sealed class SpecialEventsPopupController(ISpecialEventRewardsService rewards, SpecialEventsRewardsPopupController outcome)
    : MenuController<SpecialEventsPopup>, ISpecialEventsPopupListener
{
    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    public void Show(SpecialEventController specialEvent)
    {
        menu.SetData(specialEvent);
        ShowMenu();
    }

    /// <summary>An event is answered once.</summary>
    public void OnOptionSelected(SpecialEventController specialEvent, string optionId)
    {
        if (specialEvent.Model.SelectedOptionId is not null)
            return;
        specialEvent.SelectOption(optionId);
        // Comes first: how much hype a film loses can only be read while it has it.
        outcome.Show(specialEvent, after: HideMenu());
        rewards.ApplyInstantRewards(specialEvent);
        SaveService.Save();
    }
}
