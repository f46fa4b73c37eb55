/*
 * Assembles a large scene from catalogue models for the lot picture. Build lays the ground first,
 * then places the studio, the town around it, the traffic and finally the walkers, all into one
 * shared LotScene. Positions derive from the block pitch and plot offset: a column and row choose
 * a block, and side -1 or 1 chooses one of its two plots. People and trees draw from one seeded
 * random source, so the order of the calls is part of the result.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Game.Tests;

/// <summary>A grown studio with its neighbors, crews and traffic, as the game would show it on a busy morning.</summary>
sealed class SampleLot(ModelCatalogue catalogue)
{
    /// <summary>
    /// Belongs to the instance and is returned by Build, so a second call would add everything
    /// again to the same scene.
    /// </summary>
    readonly LotScene scene = new();
    /// <summary>
    /// The fixed seed makes the scene repeatable. An extra draw anywhere shifts the trees, poses,
    /// clothes and walkers that come after it.
    /// </summary>
    readonly Random random = new(11);

    public LotScene Build()
    {
        AddGround();
        AddStudio();
        AddTown();
        AddTraffic();
        for (var i = 0; i < 160; i++)
            AddWalker();
        return scene;
    }

    void AddGround()
    {
        for (var row = -4; row <= 4; row++)
        {
            for (var column = -3; column <= 3; column++)
            {
                // The grid has 9 rows and 7 columns. Its outer ring is meadow without streets,
                // which leaves 7 by 5 blocks for the town, the middle 3 by 3 of them for the
                // studio.
                var isTown = Math.Abs(row) < 4 && Math.Abs(column) < 3;
                var block = !isTown ? "meadow" : IsStudio(column, row) ? "block_studio" : "block_town";
                AddGround(block, column, row);
                if (isTown)
                    AddGround("street", column, row);
            }
        }
    }

    void AddGround(string name, int column, int row) =>
        scene.Ground.Add((catalogue.Get(name), new Placement(new Vector3(column * BlockPitchX, 0, row * BlockPitchZ))));

    static bool IsStudio(int column, int row) => Math.Abs(column) <= 1 && Math.Abs(row) <= 1;

    void AddStudio()
    {
        AddOnPlot("headquarters", 4, 0, -1, -1);
        AddOnPlot("photo", 3, 0, -1, 1);
        AddFilmSet("western", 0, 0, -1);
        AddFilmSet("space", 0, 0, 1);
        AddOnPlot("sound", 3, 0, 1, -1);
        AddOnPlot("script", 2, 0, 1, 1);
        AddOnPlot("fx", 3, 1, 0, -1);
        AddOnPlot("lot_building", 3, 1, 0, 1);
        AddOnPlot("research", 3, 1, -1, -1);
        AddOnPlot("warehouse", 3, 1, -1, 1);
        AddOnPlot("lot_buildable", 1, 1, 1, -1);
        AddOnPlot("marketing", 3, 1, 1, 1);
        // Same block and side as "marketing" above, so the two models stand in one place, as a set
        // does on its stage.
        AddOnPlot("lot_upgrading", 1, 1, 1, 1);
        AddOnPlot("lot_empty", 1, -1, 0, 1);
        AddFilmSet("medieval", -1, 0, -1);
        AddOnPlot("photo", 5, -1, -1, 1);
        AddOnPlot("water_tower", 1, -1, -1, -1);
        AddFilmSet("samurai", -1, 1, 1);
        AddOnPlot("warehouse", 4, -1, 1, -1);
        Add("gate", 1, BlockPitchX / 2, BlockPitchZ + 1);
        // The headquarters stand on the plot at -PlotOffset, -BlockPitchZ, so the carpet lies 8.1
        // in front of their middle.
        Add("red_carpet", 1, -PlotOffset, 8.1f - BlockPitchZ);
        for (var row = -1; row <= 1; row++)
        {
            for (var column = -1; column <= 1; column++)
                AddFurniture(column * BlockPitchX, row * BlockPitchZ);
        }
    }

    /// <summary>
    /// Takes the middle of a block; the offsets below are measured from there.
    /// </summary>
    void AddFurniture(float x, float z)
    {
        Add("hedge", 1, x, z);
        Add("bench", 1, x, z + 8.7f);
        Add("hydrant", 1, x + 18.2f, z + 9.4f);
        Add("bin", 1, x + 1.8f, z + 8.8f);
        foreach (var offset in (ReadOnlySpan<float>)[-13, -4.6f, 4.6f, 13])
            Add("flowers", 1, x + offset, z + 7.2f);
        foreach (var offset in (ReadOnlySpan<float>)[-16, 0, 16])
            Add("lamp", 1, x + offset, z + 9.6f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Add("fence", 1, x + side * PlotOffset, z - 7.9f);
            // Both sides test the middle of the block and not their own position, so a block gets
            // a matching pair. An odd negative sum leaves -1, which also selects the round tree.
            Add((int)(x + z) % 2 == 0 ? "palm" : "tree_round", 1, x + side * 17.6f, z + 6.2f);
        }
    }

    void AddTown()
    {
        var house = 0;
        for (var row = -3; row <= 3; row++)
        {
            for (var column = -2; column <= 2; column++)
            {
                // The middle nine blocks were filled by AddStudio. The other 26 get two houses
                // each.
                if (IsStudio(column, row))
                    continue;
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    float x = column * BlockPitchX + side * PlotOffset, z = row * BlockPitchZ;
                    // Steps through the levels by fives: 1, 6, 11, 4 and so on. As 5 and 12 share
                    // no divisor, all twelve appear before one repeats, and neighbors differ.
                    Add("town_house", house++ * 5 % 12 + 1, x + TownHouseOffset, z - 1.5f);
                    AddTree(x + 5.8f, z + 4.5f);
                    AddTree(x - 6.6f, z - 5.5f);
                }
            }
        }
    }

    void AddTree(float x, float z)
    {
        string[] kinds = ["tree_round", "tree_slim", "tree_blossom", "tree_autumn"];
        // Scale runs from .85 to just under 1.2 and shade from .94 to just under 1.04. These two
        // draws precede those for the turn and the kind; swapping them would change the trees.
        float scale = .85f + random.NextSingle() * .35f, shade = .94f + random.NextSingle() * .1f;
        var place = new Placement(new Vector3(x, 0, z), random.Next(360), scale, shade);
        scene.Models.Add((catalogue.Get(kinds[random.Next(kinds.Length)]), place));
    }

    void AddTraffic()
    {
        string[] vehicles = ["car_mint", "taxi", "truck", "car_coral", "studio_cart", "bus", "camper"];
        for (var i = 0; i < 18; i++)
        {
            // Roads run halfway between rows. The six values of i % 6 give -2.5 to 2.5 pitches, so
            // each road gets three of the 18 vehicles.
            var road = (i % 6 - 3) * BlockPitchZ + BlockPitchZ / 2;
            // As 6 is even, vehicles on the same road share their parity and so their direction.
            var direction = i % 2 == 0 ? 1 : -1;
            // The remainder spreads vehicles over x from -100 to below 100: number 6 gives 226.2 %
            // 200 - 100 = -73.8. The offset of 1.5 moves a vehicle off the middle of the road, to
            // a side that depends on its direction.
            Add(vehicles[i % vehicles.Length], 1, i * 37.7f % 200 - 100, road + direction * 1.5f, direction * 90, StreetLevel);
        }

        Add("star_car", 5, BlockPitchX / 2 - 1.5f, 8, 0, StreetLevel);
    }

    void AddFilmSet(string theme, int column, int row, int side)
    {
        AddOnPlot("stage", 3, column, row, side);
        // The set goes to the very spot of the stage, which it needs beneath it.
        AddOnPlot("set_" + theme, 3, column, row, side);
        float x = column * BlockPitchX + side * PlotOffset, z = row * BlockPitchZ;
        // Offsets are relative to the middle of the plot. The cast stands at .64 on the set, while
        // the crew below stands at .5, further out in z and turned roughly back towards it.
        foreach (var (dx, dz, yaw, motion) in (ReadOnlySpan<(float, float, float, string)>)
            [(1.2f, -.6f, 10, "act"), (2.9f, -1.2f, -50, "talk"), (-3.6f, .4f, 60, "point"), (-1.2f, .2f, 90, "act")])
            AddPerson("role_" + theme, motion, x + dx, z + dz, yaw, .64f);
        AddPerson("photo_employee", "hold", x, z + 6.2f, 180, .5f);
        AddPerson("director", "point", x - 2.6f, z + 5.6f, 165, .5f);
        AddPerson("sound_employee", "hold", x + 2.6f, z + 5.5f, 200, .5f);
        AddPerson("local_employee", "idle", x - 4.4f, z + 5, 150, .5f);
    }

    void AddWalker()
    {
        string[] kinds = ["walker", "walker_long_hair", "walker_bun", "walker_curls", "visitor", "visitor_sun_hat"];
        // Picks one of the three studio columns, then a place up to 18.5 to either side of the
        // block's middle.
        float x = random.Next(-1, 2) * BlockPitchX + (random.NextSingle() - .5f) * 37;
        // Keeps walkers 8.8 to 9.8 from the middle of the block, on either side, where they walk
        // along x.
        float z = random.Next(-1, 2) * BlockPitchZ + (random.Next(2) == 0 ? 9.3f : -9.3f) + random.NextSingle() - .5f;
        AddPerson(kinds[random.Next(kinds.Length)], "walk", x, z, random.Next(2) == 0 ? 90 : -90);
    }

    /// <summary>
    /// Takes the name without "person_", since the wardrobe knows people by the short form and only
    /// the catalogue needs the prefix. The random argument keeps people with the same motion from
    /// moving in step.
    /// </summary>
    void AddPerson(string name, string motion, float x, float z, float yaw, float y = 0)
    {
        var pose = Motions.ByName[motion](random.NextSingle() * 6);
        scene.Figures.Add((catalogue.Get("person_" + name), pose.At(new Vector3(x, y, z), yaw, Wardrobe.Dress(name, random))));
    }

    void AddOnPlot(string name, int level, int column, int row, int side) =>
        Add(name, level, column * BlockPitchX + side * PlotOffset, row * BlockPitchZ);

    void Add(string name, int level, float x, float z, float yaw = 0, float y = 0) =>
        scene.Models.Add((catalogue.Get(name, level), new Placement(new Vector3(x, y, z), yaw)));
}
