/*
 * Turns an object that SelectService reports as tapped into zone or film events. A film sign ends
 * the handling, whereas a zone click and a ready sign can both come from one tap.
 */
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Core;

/// <summary>Tells the studio which of its buildings, or of the signs over them, the player has tapped.</summary>
public sealed class SelectServiceEventsListener(
    GameTime time, IZonesSystem zonesSystem, IZonesEventsListenerProxy zoneEventsListener,
    IKinetraZonesEventsListener kinetraZonesEventsListener) : ISelectServiceEventsListener
{
    const double TIME_BETWEEN_TOUCHS = .1;

    double lastTouch;

    public void OnSceneObjectSelected(SceneObject sceneObject)
    {
        // Drops taps that follow too closely: after one accepted at 5.0, 5.05 is ignored and 5.2
        // counts. Ignored taps don't extend the wait.
        if (time.Now < lastTouch + TIME_BETWEEN_TOUCHS)
            return;
        lastTouch = time.Now;
        if (sceneObject.Get<IFilmInProcessWidget>() is { } filmSign)
        {
            kinetraZonesEventsListener.OnFilmInProcessTap(filmSign.FilmID);
            return;
        }
        if (sceneObject.GetInParents<IZoneView>() is { } view && zonesSystem.Find(view.Id) is KinetraZoneController zone)
            zoneEventsListener.OnZoneClicked(zone);
        if (sceneObject.Get<ILocalReadyWidget>() is { } sign)
            kinetraZonesEventsListener.OnLocalReadyTap(sign.FilmID);
    }
}
