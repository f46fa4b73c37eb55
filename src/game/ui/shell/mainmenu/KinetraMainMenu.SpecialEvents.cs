using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.UI;

partial class KinetraMainMenu
{
    Row alertPlace = null!;

    /// <summary>Bound in development mode only.</summary>
    [Inject]
    SpecialEventsAlertWidget? SpecialEventsAlert { get; set; }

    (UIObject Place, IMainMenuWidget Widget)[] AlertPlaces => SpecialEventsAlert is { } alert ? [(alertPlace, alert)] : [];

    public void NotifySpecialEventAlert(SpecialEventController specialEvent) => SpecialEventsAlert?.Notify(specialEvent);

    public void HideSpecialEvent(SpecialEventController specialEvent)
    {
        if (SpecialEventsAlert?.SpecialEvent == specialEvent)
            SpecialEventsAlert.SlideOutTab();
    }
}
