/*
 * Hands special events to the alert widget, and slides its tab out only if it still shows the
 * event to be hidden, so that ending one event doesn't remove another's alert.
 */
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.UI;

partial class KinetraMainMenu
{
    Row alertPlace = null!;

    [Inject]
    ISpecialEventsAlertWidget SpecialEventsAlert { get; set; } = null!;

    public void NotifySpecialEventAlert(SpecialEventController specialEvent) => SpecialEventsAlert.Notify(specialEvent);

    public void HideSpecialEvent(SpecialEventController specialEvent)
    {
        if (SpecialEventsAlert.SpecialEvent == specialEvent)
            SpecialEventsAlert.SlideOutTab();
    }
}
