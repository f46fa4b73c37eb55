/*
 * The bus made by SpawnVisitorsVehicle is kept for the two path operations, so it must be spawned
 * first; until then they do nothing. This component is itself the listener for both paths.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.Visitors;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Drives an empty visitors' bus to the studio and out of town.</summary>
public sealed class VisitorsVehiclesHacks : Hacks, INavigationEventsListener
{
    /// <summary>
    /// Replaced by each spawn, so the paths steer only the latest bus.
    /// </summary>
    VisitorsVehicleController? bus;

    [Inject]
    IVisitorsVehicleService Buses { get; set; } = null!;

    public void SpawnVisitorsVehicle()
    {
        bus = Buses.CreateVisitorVehicle();
        bus?.SpawnInWorld();
    }

    public void GoToEntry()
    {
        if (bus is not null)
            Buses.StartPathToStudioEntry(bus, this);
    }

    public void GoToExit()
    {
        if (bus is not null)
            Buses.StartPathToExitCity(bus, this);
    }

    /// <summary>
    /// Explicit implementations aren't public methods of the class, which keeps these callbacks
    /// from becoming buttons in the panel.
    /// </summary>
    void INavigationEventsListener.OnNavigationCompleted() => Log.Info("#VisitorsVehicles# On Navigation Completed");

    void INavigationEventsListener.OnNavigationSegmentCompleted(Vector3 directionNextPoint) { }

    void INavigationEventsListener.OnNavigationError(string errorMessage) { }
}
