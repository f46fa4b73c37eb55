using static Orvanta.Kinetra.Modules.Vehicles.VehicleEvents;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>What cars and the bus do from the moment they are spawned.</summary>
static class VehicleMachines
{
    const string NoRoom = "NO_ROOM", DriverIsOut = "DRIVER_IS_OUT", Rocked = "ANIMATION_FINISHED";

    /// <summary>A car brings its driver to the film set, waits there, and leaves the city. With nowhere to park it passes by.</summary>
    public static StateMachineGraph Car { get; } = Begin()
        .State("ARRIVE").Do(_ => new ReserveParkingSpot { NoEvent = NoRoom }).On(NoRoom, "PASS_BY").OnFinished("DRIVE_IN")
        .State("PASS_BY").Do<DriveThroughCity>().On(NavigationCompleted, "GONE")
        .State("DRIVE_IN").Do<MoveFromEnterToParking>().On(NavigationCompleted, "PARK")
        .State("PARK").Do<VehicleParkInSlot>().Then(_ => new VehicleTurnOffEngine()).On(EngineTurnedOff, "GET_OUT")
        .State("GET_OUT").Rock(then: "STEP_ASIDE")
        .State("STEP_ASIDE").Do<SpawnDriverInDoor>().Do(_ => new SendEventToDriver { eventToSend = DriverIsOut }).On(DriverIsOut, "PARKED")
        .State("PARKED").Do(_ => new WaitForDriver { onDriverGoneEvent = GoToExit }).On(GoToExit, "GET_IN")
        .State("GET_IN").Rock(then: "START")
        .State("START").Do<VehicleFreeParkingSpot>().Do<VehicleStartEngine>().On(EngineStarted, "DRIVE_OUT")
        .State("DRIVE_OUT").Do<MoveFromParkingToExit>().On(NavigationCompleted, "GONE")
        .State("GONE").Do<VehicleFreeParkingSpot>().Do<DespawnVehicle>()
        .OnAny(NavigationError, "GONE");

    /// <summary>The bus is steered from outside, and only rocks when it stops.</summary>
    public static StateMachineGraph Bus { get; } = Begin()
        .State("APPEAR").Do<StandAtEdgeOfCity>().OnFinished("STAND")
        .State("STAND")
        .State("DRIVE").On(NavigationCompleted, "BRAKE")
        .State("BRAKE").Rock(then: "STAND")
        .OnAny(NavigationStarted, "DRIVE");

    static StateMachineGraph Begin() => new StateMachineGraph()
        .Variable(VehicleController.IdVariable, 0)
        .Variable<SceneObject?>(VehicleController.AnimatorVariable, null);

    static StateMachineGraph Rock(this StateMachineGraph graph, string then) => graph
        .Do(_ => new PlayVehicleAnimation { animationName = StudioVehicles.RockAnimation, onAnimationFinishedEvent = Rocked })
        .On(Rocked, then);
}
