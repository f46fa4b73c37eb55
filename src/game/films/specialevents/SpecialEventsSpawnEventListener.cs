/*
 * Tells the main menu when an event begins, and when one ends has the menu hide it and then saves
 * the game.
 */
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game.SpecialEvents;

public sealed class SpecialEventsSpawnEventListener(IKinetraMainMenu mainMenu, IKinetraSaveService saveService)
    : ISpecialEventsSpawnEventListener
{
    public void OnSpecialEventReady(SpecialEventController specialEvent) => mainMenu.NotifySpecialEventAlert(specialEvent);

    public void OnSpecialEventEnded(SpecialEventController specialEvent)
    {
        mainMenu.HideSpecialEvent(specialEvent);
        // EndEvent has marked the model done by now, so LastEventEnd already gives the final end
        // time.
        saveService.Save();
    }
}
