using System.Numerics;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>One side of a street, through the town and on into the land. Places on it are told in metres from its beginning.</summary>
/// <param name="isForward">Whether it leads eastwards or southwards.</param>
/// <param name="street">Where the middle of the street is.</param>
/// <param name="beyond">How many blocks it leads on at both ends of the town, without crossings.</param>
sealed class Lane(bool goesEast, bool isForward, float street, int firstBlock, int lastBlock, int beyond)
{
    /// <summary>From the middle of a crossing to that of its zebras, and from there to their edges.</summary>
    public const float ZebraOffset = 4.2f, ZebraWidth = 1;

    /// <summary>Half of the part of a zebra that lies before the cars of this lane.</summary>
    const float ZebraReach = 1.45f;

    const float Offset = 1.5f, CrossingReach = 7.5f, JunctionReach = 18;

    /// <summary>Seconds for which a crossing belongs to one of its streets, and in which cars may still drive onto it.</summary>
    const float Turn = 7, TimeToEnter = 5;

    readonly float pitch = goesEast ? BlockPitchX : BlockPitchZ;

    /// <summary>In the order in which they drive, the last one first; nobody overtakes.</summary>
    public List<Driver> Cars { get; } = [];

    public bool GoesEast => goesEast;

    public int Blocks => lastBlock - firstBlock + 2 * beyond;

    public float Length => MiddleOf(Blocks);

    public float Yaw => (goesEast ? 90 : 0) + (isForward ? 0 : 180);

    /// <summary>Where along the street the lane begins.</summary>
    float Beginning => (isForward ? firstBlock - beyond : lastBlock + beyond) * pitch;

    public float MiddleOf(int block) => block * pitch;

    public Vector3 PlaceAt(float way, float toTheRight = Offset)
    {
        var along = isForward ? Beginning + way : Beginning - way;
        var across = street + (isForward == goesEast ? toTheRight : -toTheRight);
        return goesEast ? new Vector3(along, StreetLevel, across) : new Vector3(across, StreetLevel, along);
    }

    /// <summary>How far it is from the beginning to a place on or beside the lane.</summary>
    public float WayTo(Vector3 place)
    {
        var along = goesEast ? place.X : place.Z;
        return isForward ? along - Beginning : Beginning - along;
    }

    /// <param name="point">Meters eastwards and southwards.</param>
    public bool Has(float[] point)
    {
        var place = new Vector3(point[0], StreetLevel, point[1]);
        return Vector3.Distance(PlaceAt(WayTo(place)), place) < Offset;
    }

    /// <summary>From a place to the middle of its block's crossing: below 0 when that lies behind, endless where there is none.</summary>
    public float ToCrossing(float way)
    {
        var block = (int)(way / pitch);
        return block < beyond || block >= Blocks - beyond ? float.PositiveInfinity : (block + .5f) * pitch - way;
    }

    /// <summary>The streets of a crossing take turns.</summary>
    public bool IsItsTurn(double now) => now % (2 * Turn) - (goesEast ? 0 : Turn) is >= 0 and < TimeToEnter;

    public GroundArea ZebraAt(float way) => AreaAt(way, Offset, ZebraWidth, ZebraReach);

    /// <summary>Where the middles of cars are that drive over the crossing from the sides. Those who wait before it are outside.</summary>
    public GroundArea CrossingAt(float way) => AreaAt(way, 0, StreetWidth / 2, CrossingReach);

    /// <summary>The same with all who wait before the crossing or will soon be there.</summary>
    public GroundArea JunctionAt(float way) => AreaAt(way, 0, StreetWidth / 2, JunctionReach);

    GroundArea AreaAt(float way, float toTheRight, float along, float across)
    {
        var middle = PlaceAt(way, toTheRight);
        var (x, z) = goesEast ? (along, across) : (across, along);
        return new GroundArea(middle.X - x, middle.Z - z, middle.X + x, middle.Z + z);
    }
}
