using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game.SpecialEvents;

public sealed class SpecialEventsSpawnEventListener(IKinetraMainMenu mainMenu) : ISpecialEventsSpawnEventListener
{
    public void OnSpecialEventReady(SpecialEventController specialEvent) => mainMenu.NotifySpecialEventAlert(specialEvent);

    public void OnSpecialEventEnded(SpecialEventController specialEvent) => mainMenu.HideSpecialEvent(specialEvent);
}
