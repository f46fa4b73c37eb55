using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.UnitWalk;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Lays out the town: blocks and streets, lamps and benches, the neighbours' houses, and open land around it.</summary>
sealed class CityGround(CityPlan plan, ModelCatalogue models, CityWays ways)
{
    /// <summary>Blocks of open land on each side of the town: more than can be seen from its last street.</summary>
    const int LandBlocks = 5;

    static readonly string[] trees = ["tree_round", "tree_round", "tree_slim", "tree_blossom", "tree_autumn"];

    /// <summary>The same town every time.</summary>
    readonly Random random = new(11);

    /// <summary>How trees differ from each other. It is drawn apart, so that the houses stay where they are.</summary>
    readonly Random leaves = new(5);

    /// <summary>What is meant to stand on the studio's plots, by column, row and side.</summary>
    readonly Dictionary<(int, int, PlotSide), string> buildings =
        plan.zones.ToDictionary(zone => (zone.block[0], zone.block[1], zone.side), zone => zone.building);

    public void AddAll(SceneObject city)
    {
        var pavements = new PavementBuilder(ways);
        var town = plan.town;
        for (var column = town.west - LandBlocks; column <= town.east + LandBlocks; column++)
        {
            for (var row = town.north - LandBlocks; row <= town.south + LandBlocks; row++)
            {
                var block = new SceneObject($"Block {column} {row}");
                block.Transform.LocalPosition = new Vector3(column * BlockPitchX, 0, row * BlockPitchZ);
                city.Add(block);
                AddStreets(block, column, row);
                if (!town.Has(column, row))
                {
                    AddLand(block);
                    continue;
                }
                AddBlock(block, column, row);
                pavements.AddBlock(column, row, plan.studio.Has(column, row), AislesOf(column, row, PlotSide.west),
                    AislesOf(column, row, PlotSide.east));
            }
        }
        foreach (var landmark in plan.landmarks)
            Add(city, landmark.model, landmark.at[0], landmark.at[1], landmark.level).Transform.Yaw = landmark.turn;
    }

    float[][][]? AislesOf(int column, int row, PlotSide side) =>
        buildings.GetValueOrDefault((column, row, side)) == "stage" ? plan.filmSet.aisles : null;

    /// <summary>Streets belong to the block west and north of them, and lead on through the open land.</summary>
    void AddStreets(SceneObject block, int column, int row)
    {
        var isAcross = column >= plan.town.west - 1 && column <= plan.town.east;
        var isAlong = row >= plan.town.north - 1 && row <= plan.town.south;
        if (isAcross && isAlong)
            AddGround(block, "street");
        else if (isAcross)
            AddGround(block, "road_north");
        else if (isAlong)
            AddGround(block, "road_east");
    }

    void AddBlock(SceneObject block, int column, int row)
    {
        var isStudio = plan.studio.Has(column, row);
        AddGround(block, isStudio ? "block_studio" : "block_town");
        // The middle one would stand before the star of a western plot.
        foreach (var along in (float[])[-16, 1.6f, 16])
            Add(block, "lamp", along, 10.2f);
        if (isStudio)
            AddGarden(block);
        foreach (var side in (PlotSide[])[PlotSide.west, PlotSide.east])
        {
            var middle = side == PlotSide.west ? -PlotOffset : PlotOffset;
            var building = buildings.GetValueOrDefault((column, row, side));
            if (isStudio && building != "stage")
                AddBackyard(block, middle);
            if (building is null && !HasLandmark(block.Transform.LocalPosition + new Vector3(middle, 0, 0)))
                AddNeighbour(block, middle);
        }
    }

    /// <summary>One at the very edge, such as a bus stop, leaves room for a house.</summary>
    bool HasLandmark(Vector3 plot) => plan.landmarks.Any(landmark =>
        MathF.Abs(landmark.at[0] - plot.X) < PlotSize / 2 - 1 && MathF.Abs(landmark.at[1] - plot.Z) < PlotSize / 2 - 1);

    /// <summary>The studio keeps its lawns like a film set.</summary>
    void AddGarden(SceneObject block)
    {
        Add(block, "hedge", 0, 0);
        Add(block, "bench", 0, 7.6f);
        Add(block, "hydrant", 19.2f, 10.2f);
        Add(block, "bin", .4f, 10.1f);
        foreach (var along in (float[])[-13.4f, -4.6f, 4.6f, 13.4f])
            Add(block, "flowers", along, 7.62f);
        foreach (var side in (float[])[-1, 1])
        {
            Add(block, "fence", side * PlotOffset, -7.9f);
            Add(block, "palm", side * 17.2f, 6.2f);
        }
    }

    /// <summary>Trees behind a house. Behind a film set they would grow through its painted walls.</summary>
    void AddBackyard(SceneObject block, float middle)
    {
        foreach (var side in (float[])[-1, 1])
            AddTree(block, middle + side * 5.5f, -7.4f, .82f);
    }

    /// <summary>A house of the town, and now and then a little park.</summary>
    void AddNeighbour(SceneObject block, float middle)
    {
        if (random.Next(7) == 0)
        {
            for (var i = 0; i < 8; i++)
                AddTree(block, middle - 6 + i % 4 * 4 + random.NextSingle(), -5 + i / 4 * 6 + random.NextSingle() * 2);
            return;
        }
        Add(block, "town_house", middle + TownHouseOffset, -1.5f, random.Next(models.LevelsOf("town_house")) + 1);
        AddTree(block, middle + 5.8f, 4.5f);
        AddTree(block, middle - 6.6f, -5.5f);
    }

    void AddLand(SceneObject block)
    {
        AddGround(block, "meadow");
        for (var i = 0; i < 8; i++)
        {
            var (x, z) = (random.NextSingle() - .5f, random.NextSingle() - .5f);
            AddTree(block, x * BlockWidth, z * BlockDepth, 1.25f, -.4f);
        }
    }

    void AddTree(SceneObject block, float x, float z, float scale = 1, float y = 0)
    {
        var tree = Add(block, trees[random.Next(trees.Length)], x, z);
        tree.Transform.LocalPosition = new Vector3(x, y, z);
        tree.Transform.LocalScale = new Vector3(scale * (.85f + .35f * random.NextSingle()));
        tree.Transform.Yaw = leaves.Next(4) * 90;
        tree.Get<ModelRenderer>()!.Shade = .94f + .1f * leaves.NextSingle();
    }

    SceneObject Add(SceneObject parent, string model, float x, float z, int level = 1)
    {
        var added = new SceneObject(model) { new ModelRenderer { Mesh = models.Get(model, level) } };
        added.Transform.LocalPosition = new Vector3(x, 0, z);
        parent.Add(added);
        return added;
    }

    void AddGround(SceneObject block, string model) =>
        block.Add(new SceneObject(model) { new ModelRenderer { Mesh = models.Get(model), IsGround = true } });
}
