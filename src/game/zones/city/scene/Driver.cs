using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>
/// Keeps behind the car ahead, waits for its turn at crossings, and lets people pass. Leaving the town at one end, it comes in
/// again at the other.
/// </summary>
/// <param name="traffic">Everybody who drives in the town.</param>
sealed class Driver(Lane lane, float start, float usualSpeed, List<Driver> traffic) : Component, IUpdated
{
    const float Acceleration = 3, Braking = 12, Distance = 8.5f;

    /// <summary>From the middle of a car to that of a zebra before which it waits.</summary>
    const float BeforeZebra = 4.4f;

    /// <summary>How far ahead one looks for people.</summary>
    const float Sight = 4;

    /// <summary>Seconds in which a car that sets out before a zebra is over it.</summary>
    const float TimeToPass = 2.3f;

    float way = start, speed;

    Lane Lane => lane;

    [Inject]
    UnitWalkSystem People { get; set; } = null!;

    public void Update(float delta)
    {
        var wanted = Math.Clamp(Room() * 1.5f, 0, usualSpeed);
        speed = Math.Clamp(wanted, speed - Braking * delta, speed + Acceleration * delta);
        way = (way + speed * delta) % lane.Length;
        Transform.LocalPosition = lane.PlaceAt(way);
    }

    protected override void OnStart() => Transform.Yaw = lane.Yaw;

    /// <summary>How many metres one may go on.</summary>
    float Room()
    {
        var ahead = lane.Cars[(lane.Cars.IndexOf(this) + 1) % lane.Cars.Count];
        var room = ahead == this ? lane.Length : (ahead.way - way + lane.Length) % lane.Length - Distance;
        var crossing = lane.ToCrossing(way);
        return Math.Min(room, Math.Min(
            RoomBefore(crossing - Lane.ZebraOffset, isEntry: true), RoomBefore(crossing + Lane.ZebraOffset, isEntry: false)));
    }

    /// <param name="zebra">How far it is to the middle of a zebra.</param>
    /// <param name="isEntry">Whether the crossing lies behind it.</param>
    float RoomBefore(float zebra, bool isEntry)
    {
        var room = zebra - BeforeZebra;
        var mayPass = room is < 0 or > Sight
            || (!isEntry || MayEnter(way + zebra + Lane.ZebraOffset)) && !People.IsAnybodyIn(lane.ZebraAt(way + zebra), TimeToPass);
        return mayPass ? float.MaxValue : room;
    }

    bool MayEnter(float crossing)
    {
        if (!lane.IsItsTurn(Engine.Time.Now))
            return false;
        var area = lane.CrossingAt(crossing);
        foreach (var other in traffic)
            if (other.Lane.GoesEast != lane.GoesEast && area.Contains(other.Transform.LocalPosition))
                return false;
        return true;
    }
}
