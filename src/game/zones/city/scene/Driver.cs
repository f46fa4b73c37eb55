using System.Numerics;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>
/// Keeps behind the car ahead, waits for its turn at crossings, and lets people pass. Leaving the town at one end, it comes in
/// again at the other, unless it has somewhere to go.
/// </summary>
/// <param name="reach">From the middle of the car to its bumpers.</param>
/// <param name="traffic">Everybody who drives in the town.</param>
sealed class Driver(Lane lane, float start, float usualSpeed, float reach, List<Driver> traffic) : Component, IUpdated
{
    const float Acceleration = 3, Braking = 12;

    /// <summary>What one leaves free before a waiting car, and before the middle of a zebra.</summary>
    const float Gap = 4.2f, BeforeZebra = 2.2f;

    /// <summary>Whoever is as near to the goal has arrived.</summary>
    const float Nearness = .1f;

    /// <summary>How far ahead one looks for people.</summary>
    const float Sight = 4;

    /// <summary>Whoever is longer, such as a bus, can't wait between the zebras of a crossing without standing on one.</summary>
    const float LongestBetweenZebras = 5;

    /// <summary>Seconds in which the car, when it sets out before a zebra, is over it.</summary>
    readonly float timeToPass = MathF.Sqrt(2 * (BeforeZebra + 2 * reach + Lane.ZebraWidth) / Acceleration);

    readonly bool isLong = 2 * reach > LongestBetweenZebras;

    float way = start, speed;
    float goal = float.PositiveInfinity;
    Action? arrived;

    Lane Lane => lane;

    float Reach => reach;

    [Inject]
    UnitWalkSystem People { get; set; } = null!;

    /// <summary>Sets out from where the vehicle stands to a place further on in the lane, and stays there.</summary>
    public void DriveTo(Vector3 place, Action whenArrived)
    {
        Transform.Yaw = lane.Yaw;
        (way, goal, arrived) = (lane.WayTo(Transform.LocalPosition), lane.WayTo(place), whenArrived);
    }

    public void Update(float delta)
    {
        var wanted = Math.Clamp(Room() * 1.5f, 0, usualSpeed);
        speed = Math.Clamp(wanted, speed - Braking * delta, speed + Acceleration * delta);
        way = Math.Min(way + speed * delta, goal) % lane.Length;
        Transform.LocalPosition = lane.PlaceAt(way);
        if (arrived is not { } tell || goal - way > Nearness)
            return;
        arrived = null;
        tell();
    }

    protected override void OnEnable()
    {
        lane.Cars.Add(this);
        traffic.Add(this);
    }

    protected override void OnStart() => Transform.Yaw = lane.Yaw;

    protected override void OnDisable()
    {
        lane.Cars.Remove(this);
        traffic.Remove(this);
    }

    /// <summary>How many metres one may go on.</summary>
    float Room()
    {
        var crossing = lane.ToCrossing(way);
        return Math.Min(Math.Min(goal - way, RoomBehindNext()), Math.Min(
            RoomBefore(crossing - Lane.ZebraOffset, isEntry: true), RoomBefore(crossing + Lane.ZebraOffset, isEntry: false)));
    }

    float RoomBehindNext()
    {
        var next = lane.Cars[(lane.Cars.IndexOf(this) + 1) % lane.Cars.Count];
        return next == this ? lane.Length : (next.way - way + lane.Length) % lane.Length - next.Reach - Gap - reach;
    }

    /// <param name="zebra">How far it is to the middle of a zebra.</param>
    /// <param name="isEntry">Whether the crossing lies behind it.</param>
    float RoomBefore(float zebra, bool isEntry)
    {
        var room = zebra - BeforeZebra - reach;
        if (room is < 0 or > Sight)
            return float.MaxValue;
        var mayPass = isEntry ? MayEnter(zebra + Lane.ZebraOffset) && IsFree(zebra) : isLong || IsFree(zebra);
        return mayPass ? float.MaxValue : room;
    }

    /// <param name="from">In how many seconds one gets there.</param>
    bool IsFree(float zebra, float from = 0) => !People.WillAnybodyBeIn(lane.ZebraAt(way + zebra), from, from + timeToPass);

    /// <summary>Nobody drives onto a crossing before it is clear how to leave it, and out of turn only where nobody else comes.</summary>
    /// <param name="crossing">How far it is to its middle.</param>
    bool MayEnter(float crossing)
    {
        var exit = crossing + Lane.ZebraOffset;
        return RoomBehindNext() > exit + Lane.ZebraWidth + reach
            && !AreCarsFromTheSidesIn(lane.IsItsTurn(Engine.Time.Now) ? lane.CrossingAt(way + crossing) : lane.JunctionAt(way + crossing))
            && (!isLong || IsFree(exit, from: timeToPass));
    }

    bool AreCarsFromTheSidesIn(GroundArea area)
    {
        foreach (var other in traffic)
            if (other.Lane.GoesEast != lane.GoesEast && area.Contains(other.Transform.LocalPosition))
                return true;
        return false;
    }
}
