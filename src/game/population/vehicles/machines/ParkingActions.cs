/*
 * Holds the steps by which a car backs into its parking spot and gives it up again. Both find the
 * spot by the car's id through the shared base class.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>A step that concerns the parking spot which a car holds, at whichever film set.</summary>
public abstract class VehicleParkingAction : VehicleStateBaseAction
{
    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    /// <summary>
    /// Searches the film sets themselves rather than asking the driver, so a spot is found even
    /// when the driver is gone.
    /// </summary>
    protected IParkingSpotView? FindSpot()
    {
        return Zones.FindFirst<LocalZoneController>(set => SpotAt(set) is not null) is { } found ? SpotAt(found) : null;

        IParkingSpotView? SpotAt(LocalZoneController set) => set.Parking.GetParkingSpotForVehicle(Vehicle.model.id);
    }
}

public sealed class VehicleFreeParkingSpot : VehicleParkingAction
{
    protected override void Act()
    {
        // Does nothing without a spot, as when a car that freed it on setting out comes here again
        // before it is despawned.
        FindSpot()?.Free();
        Finish();
    }
}

/// <summary>Pulls forward a little, and backs into the spot on a curve.</summary>
public sealed class VehicleParkInSlot : VehicleParkingAction
{
    const float PullDistance = 2, PullSeconds = .7f, CurveSeconds = 1;

    /// <summary>The share of the curve by which the car's tail looks ahead.</summary>
    const float LookAhead = .1f;

    Sequence? maneuver;

    public int curveResolution { get; init; } = 40;

    [Inject]
    Tweens Tweens { get; set; } = null!;

    protected override void Act()
    {
        if (FindSpot() is not { } spot || Vehicle.View?.Transform is not { } car)
        {
            Finish();
            return;
        }
        // The car's present place is the pivot, so the curve begins straight backwards. From z = 0
        // facing up the z axis, it pulls out to z = 2 and heads back towards 0.
        var curve = CalculateCurve(car.Position + PullDistance * car.Forward, car.Position, spot.Position);
        maneuver = Tweens.Sequence()
            .Append(Tween.To(() => car.Position, value => car.Position = value, curve[0], PullSeconds, Ease.OutCubic))
            .Append(Tween.Between(0f, 1f, CurveSeconds, share => BackAlong(curve, share, car), Ease.InOutCubic))
            .OnComplete(Finish);
    }

    /// <summary>
    /// Leaving the state midway must stop the tweens, or they would go on moving a pooled body.
    /// </summary>
    protected override void OnExit() => maneuver?.Kill();

    /// <summary>The points of a quadratic Bézier curve, both ends included.</summary>
    Vector3[] CalculateCurve(Vector3 start, Vector3 pivot, Vector3 end)
    {
        // At least one step avoids a division by zero and gives PointAt the two points it needs.
        var steps = Math.Max(1, curveResolution);
        return
        [
            .. from step in Enumerable.Range(0, steps + 1)
               let share = (float)step / steps
               select Vector3.Lerp(Vector3.Lerp(start, pivot, share), Vector3.Lerp(pivot, end, share), share),
        ];
    }

    static void BackAlong(Vector3[] curve, float share, Transform car)
    {
        // At share 0.95 this stops at 1, and the direction is taken from 0.9 to 1, so the two
        // points do not fall together at the end. The subtraction below turns the nose away from
        // the travel.
        var ahead = Math.Min(1, share + LookAhead);
        car.Position = PointAt(curve, share);
        car.Rotation = (PointAt(curve, ahead - LookAhead) - PointAt(curve, ahead)).ToLookRotation();
    }

    static Vector3 PointAt(Vector3[] curve, float share)
    {
        var place = share * (curve.Length - 1);
        // With 41 points, share 0.51 gives place 20.4, which is 0.4 of the way from point 20 to
        // 21. Share 1 is held to 39, so that a next point exists.
        var before = Math.Clamp((int)place, 0, curve.Length - 2);
        return Vector3.Lerp(curve[before], curve[before + 1], place - before);
    }
}
