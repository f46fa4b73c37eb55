namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>The events that a vehicle's state machine receives from outside.</summary>
public static class VehicleEvents
{
    public const string EngineStarted = "ENGINE_STARTED", EngineTurnedOff = "ENGINE_TURNED_OFF";
    public const string NavigationStarted = "NAVIGATION_STARTED", NavigationCompleted = "NAVIGATION_COMPLETED";
    public const string NavigationError = "NAVIGATION_ERROR";

    /// <summary>The driver has got in.</summary>
    public const string GoToExit = "GO_TO_EXIT";
}
