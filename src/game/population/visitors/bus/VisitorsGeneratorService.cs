/*
 * Takes a bus through its tour, partly by polling and partly by arrivals. Tick sends a bus when
 * none is listed; otherwise it lets visitors out, has the bus wait, and sends it off.
 * OnVehicleCurrentPathFinished handles the arrivals at the studio and at the edge of town. A bus
 * stays in the list until it is gone, which keeps a second from coming.
 */
using System.Numerics;
using Orvanta.Core.Audio;
using static Orvanta.Kinetra.Modules.Visitors.eVisitorVehicleState;

namespace Orvanta.Kinetra.Modules.Visitors;

public sealed class VisitorsGeneratorService(
    IVisitorsAvailabilityService availability,
    IVisitorsVehicleService busService,
    VisitorSettings settings,
    IVisitorSpawnService visitors,
    ISoundService sounds,
    GameTime time) : IVisitorsGeneratorService, IVisitorsVehicleNavigationListener
{
    readonly List<VisitorsVehicleController> buses = [];

    /// <summary>When the last visitor got off, or the bus arrived.</summary>
    double lastVisitorSpawnTime;

    /// <summary>When the last bus was gone.</summary>
    double lastDeparture;

    public VisitorsVehicleController? CurrentVisitorVehicle => buses.Find(bus => bus.State == WAITING_VISITORS);

    bool IsNextBusDue =>
        buses is [] && time.Now - lastDeparture >= settings.delayBetweenBusSpawning && availability.AreVisitorsAllowed();

    public void Initialize()
    {
        buses.Clear();
        lastVisitorSpawnTime = 0;
        // Makes the time since the last departure infinite, so the first bus waits for
        // availability alone and not for the delay.
        lastDeparture = double.NegativeInfinity;
    }

    public void Dispose() => buses.Clear();

    public void Tick(float deltaTime)
    {
        if (IsNextBusDue)
        {
            SendBus();
            return;
        }
        for (var i = 0; i < buses.Count; i++)
            Attend(buses[i]);
    }

    public VisitorsVehicleController? FindVechile(int vehicleAssignedID) =>
        buses.Find(bus => bus.model.id == vehicleAssignedID) ?? CurrentVisitorVehicle;

    public void OnVehicleCurrentPathFinished(VisitorsVehicleController vehicle)
    {
        if (vehicle.State == GO_TO_STUDIO_EXIT)
        {
            // The delay before the next bus counts from here, when this one has left town, and not
            // from when it left the studio.
            lastDeparture = time.Now;
            buses.Remove(vehicle);
            vehicle.SetListener(null);
            busService.RemoveVehicle(vehicle);
        }
        else if (vehicle.State == GO_TO_STUDIO_ENTRY)
        {
            // Starts the delay for the first visitor: after an arrival at 100 with a delay of 2,
            // visitors get off at about 102, 104 and so on.
            lastVisitorSpawnTime = time.Now;
            vehicle.OnStartPathFinished();
            sounds.PlaySound(Sounds.BusHorn);
        }
    }

    void SendBus()
    {
        // The list stays empty, so the next tick tries again.
        if (busService.CreateVisitorVehicle() is not { } bus)
            return;
        bus.SpawnInWorld();
        busService.StartPathToStudioEntry(bus, null);
        bus.SetListener(this);
        buses.Add(bus);
    }

    void Attend(VisitorsVehicleController bus)
    {
        switch (bus.State)
        {
            // Must stand before the case with the delay, or a full count would let out one visitor
            // too many. With an amount of 3, the bus begins to wait on the tick after the third.
            case SPAWNING_VISITORS when bus.TotalVisitorsSpawned >= settings.visitorsAmount:
                bus.WaitForVisitors();
                break;
            case SPAWNING_VISITORS when time.Now - lastVisitorSpawnTime >= settings.visitorSpawnDelay:
                LetVisitorOut(bus);
                break;
            // Asked only once everybody is out. Earlier, one visitor out and one back would look
            // complete with others still aboard.
            case WAITING_VISITORS when bus.HasPickedAllVisitors():
                busService.StartPathToExitCity(bus, null);
                break;
        }
    }

    /// <summary>Only a bus that is in the world ever arrives, so it has a door.</summary>
    void LetVisitorOut(VisitorsVehicleController bus)
    {
        var visitor = visitors.Spawn();
        // The visitor finds the way back to this bus by the id.
        visitor.VisitorModel.SetVehicleAssigned(bus.model.id);
        visitor.Navigation.Teleport(bus.View!.DoorPoint.Position, Quaternion.Identity);
        bus.OnVisitorSpawned();
        lastVisitorSpawnTime = time.Now;
    }
}
