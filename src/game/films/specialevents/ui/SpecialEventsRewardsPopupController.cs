using Orvanta.Core;
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows the outcome of an answered event, which ends when the player has read it.</summary>
public sealed class SpecialEventsRewardsPopupController : MenuController<SpecialEventsRewardsPopup>, ISpecialEventsRewardsPopupListener
{
    public void Show(SpecialEventController specialEvent, Sequence after)
    {
        menu.SetData(specialEvent);
        after.Append(() => ShowMenu());
    }

    public void OnCloseClicked()
    {
        menu.SpecialEvent?.EndEvent();
        HideMenu();
    }
}
