using Newtonsoft.Json;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>
/// A city as designers lay it out. It is a grid of blocks, counted eastwards and southwards, with two plots on each; the file
/// content/cities/CITY_01.json explains the rest.
/// </summary>
[JsonObject(ItemRequired = Required.Always)]
public sealed record CityPlan
{
    public required Blocks town { get; init; }

    public required Blocks studio { get; init; }

    public required FirstLook firstLook { get; init; }

    /// <summary>The first look from a wide window: the header would hide buildings that are as near.</summary>
    public required FirstLook firstWideLook { get; init; }

    public required RoadsPlan roads { get; init; }

    /// <summary>Where visitors walk through the gate, in meters from the middle of the city.</summary>
    public required Spot studioEntry { get; init; }

    public required ZonePlan[] zones { get; init; }

    public required LandmarkPlan[] landmarks { get; init; }

    /// <summary>Where people stand at a building, by its kind.</summary>
    public required Dictionary<string, PlacePlan[]> places { get; init; }

    /// <summary>Where its workplaces are, by the kind of building.</summary>
    public required Dictionary<string, Spot[]> workplaces { get; init; }

    /// <summary>Where each manager stands once hired, by id, in meters from the middle of the city.</summary>
    public required Dictionary<string, Spot> managers { get; init; }

    public required FilmSetPlan filmSet { get; init; }

    /// <summary>Where finished units take off from a workplace.</summary>
    public required Spot tokenStart { get; init; }

    public int passersBy { get; init; }

    public int cars { get; init; }

    public PlacePlan[] PlacesOf(string building) => places.GetValueOrDefault(building) ?? places["building"];

    public Spot[] WorkplacesOf(string building) => workplaces.GetValueOrDefault(building) ?? workplaces["building"];
}

/// <summary>A rectangle of blocks, its borders included.</summary>
public sealed record Blocks(int west, int east, int north, int south)
{
    public bool Has(int column, int row) => column >= west && column <= east && row >= north && row <= south;
}

/// <summary>What the player sees first, in meters from the middle of the city.</summary>
/// <param name="zoom">0 for the nearest, 1 for the farthest view.</param>
public sealed record FirstLook(float[] at, float zoom);

/// <summary>The ways of cars and of the visitors' bus, as points in meters from the middle of the city.</summary>
public sealed record RoadsPlan(float[][] entry, float[][] exit, float[][] visitorsEntry, float[][] visitorsExit);

/// <summary>A building of the studio.</summary>
/// <param name="template">What it is in the game data, where that has another id.</param>
/// <param name="building">The model that shows it.</param>
/// <param name="block">Column and row.</param>
/// <param name="side">The plot of the block, west or east.</param>
/// <param name="level">What a new player finds.</param>
/// <param name="workplaces">Their ids.</param>
/// <param name="staffed">How many of them, from the first, stand when the building does.</param>
/// <param name="produces">What its workplaces make for films.</param>
/// <param name="backdrop">What a film set shows between films.</param>
public sealed record ZonePlan(
    string id, string building, int[] block, PlotSide side, string? template = null, int level = 0, string[]? workplaces = null,
    int staffed = 0, float zoom = .2f, eFilmResourceType produces = eFilmResourceType.UNKNOWN, int backdrop = 1);

/// <summary>The points of every film set.</summary>
/// <param name="sign">Where the sign of its film hangs.</param>
/// <param name="works">Where the builders' sign hangs, out of its way.</param>
/// <param name="gauge">Where the gauge hangs while scenery is built.</param>
/// <param name="crew">Where director and actors appear.</param>
/// <param name="aisles">Lines of points along which people cross the set; the first begins at the pavement.</param>
/// <param name="tokens">Where the departments' units land.</param>
/// <param name="parking">Where the crew's cars stand.</param>
/// <param name="entryRoad">Their way there, eastwards and southwards from the middle of the plot.</param>
/// <param name="exitRoad">Their way back.</param>
public sealed record FilmSetPlan(
    Spot sign, Spot works, Spot gauge, Spot crew, float[][][] aisles, Spot[] tokens, Spot[] parking, float[][] entryRoad,
    float[][] exitRoad);

public enum PlotSide { west, east }

/// <summary>A model that stands by itself.</summary>
/// <param name="at">Meters from the middle of the city, eastwards and southwards.</param>
public sealed record LandmarkPlan(string model, float[] at, float turn = 0, int level = 1);

/// <summary>A point of a plot: meters from its middle eastwards, upwards and southwards. Turned by 0, one looks south.</summary>
public record Spot(float[] at, float turn = 0);

/// <summary>A place for one person.</summary>
/// <param name="does">What may be seen of whoever stands there, by the names of motions.</param>
public sealed record PlacePlan(eSlotType type, float[] at, float turn = 0, string[]? does = null) : Spot(at, turn);
