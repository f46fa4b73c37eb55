using System.Numerics;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Drives a vehicle along a path, and tells its state machine and whoever sent it when it has arrived.</summary>
/// <remarks>A vehicle that is not in the world ignores all orders.</remarks>
public sealed class VehicleNavigationSubController(VehicleController vehicle) : INavigationEventsListener
{
    INavigationEventsListener? externalListener;

    /// <summary>Replaces the listener of the drive before.</summary>
    public void AddExternalListener(INavigationEventsListener? listener) => externalListener = listener;

    public void RemoveExternalListener() => externalListener = null;

    /// <summary>What is left of an earlier drive is dropped.</summary>
    public void MoveThrough(IReadOnlyList<Vector3> path)
    {
        if (vehicle.View is not { } view)
            return;
        view.WalkController.ForceStopWalk();
        view.IsMoving = true;
        vehicle.Drive(view, path);
        vehicle.SendEvent(VehicleEvents.NavigationStarted);
    }

    public void Stop()
    {
        vehicle.View?.IsMoving = false;
        vehicle.View?.WalkController.ForceStopWalk();
    }

    public void Teleport(Vector3 point, Quaternion rotation)
    {
        Stop();
        if (vehicle.View is { } view)
            (view.Position, view.Rotation) = (point, rotation);
    }

    /// <summary>Puts the vehicle on the first point with its back to the second. It turns round when it sets out.</summary>
    public void PrepareFor(IReadOnlyList<Vector3> path)
    {
        if (path is [var first, var second, ..] && vehicle.View is { } view)
            Teleport(first, first == second ? view.Rotation : (first - second).ToLookRotation());
    }

    public void OnNavigationCompleted()
    {
        Stop();
        vehicle.SendEvent(VehicleEvents.NavigationCompleted);
        vehicle.OnNavigationCompletedInternal();
        externalListener?.OnNavigationCompleted();
    }

    public void OnNavigationSegmentCompleted(Vector3 directionNextPoint)
    {
        if (directionNextPoint != Vector3.Zero)
            vehicle.View?.Rotation = directionNextPoint.ToLookRotation();
        externalListener?.OnNavigationSegmentCompleted(directionNextPoint);
    }

    public void OnNavigationError(string errorMessage) => externalListener?.OnNavigationError(errorMessage);
}
