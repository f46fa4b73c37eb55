using System.Numerics;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.UnitWalk;

/// <summary>
/// Lays the ways for people through a city of blocks: around each block, over the zebra crossings to its neighbours, and from
/// the pavement to the door of each plot.
/// </summary>
public sealed class PavementBuilder(CityWays ways)
{
    const float CornerX = (BlockWidth - PavementWidth) / 2, CornerZ = (BlockDepth - PavementWidth) / 2;

    /// <summary>From the middle of a plot to the door in the town, and to the foot of the steps in the studio.</summary>
    const float TownDoorZ = 4.4f, StudioDoorZ = 6.2f;

    /// <summary>The corners laid so far, by column, row and side.</summary>
    readonly Dictionary<(int Column, int Row, int East, int South), int> corners = [];

    /// <summary>
    /// Lays the ways of a block; <see cref="CityWays.Open"/> opens them. Columns count towards +x and rows towards +z; block 0, 0 is
    /// in the middle.
    /// </summary>
    /// <param name="westAisles">Lines of points from the middle of that plot, in place of a door. No stroller goes there.</param>
    /// <param name="eastAisles">The same for the other plot.</param>
    public void AddBlock(int column, int row, bool isStudio, float[][][]? westAisles = null, float[][][]? eastAisles = null)
    {
        var door = isStudio ? new Vector2(0, StudioDoorZ) : new Vector2(TownDoorOffset, TownDoorZ);
        var middle = new Vector3(column * BlockPitchX, 0, row * BlockPitchZ);
        int northWest = AddCorner(-1, -1), northEast = AddCorner(1, -1), southEast = AddCorner(1, 1), southWest = AddCorner(-1, 1);
        Connect(southWest, AddPlace(-CornerX, 0), northWest, AddPlace(-PlotOffset, -CornerZ), AddPlace(PlotOffset, -CornerZ), northEast);
        Connect(northEast, AddPlace(CornerX, 0), southEast);
        Connect(southEast, AddDoor(PlotOffset, eastAisles), AddPlace(0, CornerZ), AddDoor(-PlotOffset, westAisles), southWest);

        foreach (var side in (int[])[-1, 1])
        {
            Cross((column, row, side, -1), (column + side, row, -side, -1));
            Cross((column, row, side, 1), (column + side, row, -side, 1));
            Cross((column, row, -1, side), (column, row + side, -1, -side));
            Cross((column, row, 1, side), (column, row + side, 1, -side));
        }

        int AddCorner(int east, int south) =>
            corners[(column, row, east, south)] = ways.Pavements.AddNode(middle + new Vector3(east * CornerX, 0, south * CornerZ));

        int AddPlace(float x, float z)
        {
            ways.Places.Add(middle + new Vector3(x, 0, z));
            return ways.Pavements.AddNode(ways.Places[^1]);
        }

        // The path to a door begins where it leaves the pavement.
        int AddDoor(float plot, float[][][]? aisles)
        {
            var onPavement = ways.Pavements.AddNode(middle + new Vector3(plot + door.X, 0, CornerZ));
            Connect(onPavement, aisles is null ? AddPlace(plot + door.X, door.Y) : AddAisles(middle + new Vector3(plot, 0, 0), aisles));
            return onPavement;
        }
    }

    /// <summary>Returns the node at which the first aisle begins.</summary>
    int AddAisles(Vector3 plot, float[][][] aisles)
    {
        var nodes = aisles.SelectMany(aisle => aisle).Select(point => new Vector3(point)).Distinct()
            .ToDictionary(point => point, point => ways.Pavements.AddNode(plot + point));
        foreach (var aisle in aisles)
            Connect([.. aisle.Select(point => nodes[new Vector3(point)])]);
        return nodes[new Vector3(aisles[0][0])];
    }

    void Cross((int, int, int, int) from, (int, int, int, int) to)
    {
        if (corners.TryGetValue(to, out var there))
            Connect(corners[from], there);
    }

    void Connect(params ReadOnlySpan<int> nodes)
    {
        for (var i = 1; i < nodes.Length; i++)
            ways.Pavements.Connect(nodes[i - 1], nodes[i]);
    }
}
