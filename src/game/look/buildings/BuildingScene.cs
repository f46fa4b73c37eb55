/*
 * Composes the street around a building and the camera that frames it, which BuildingPictures
 * hands to LotPicture to draw. The building stands at the origin, and all else is placed around it
 * from two fixed tables, so the same models give the same arrangement each time. Camera depends on
 * the building's measures alone, and Build on the meshes and the catalogue.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Look;

/// <summary>A building in its street on a fine morning, with people in front of it: what a menu promises.</summary>
static class BuildingScene
{
    /// <summary>
    /// The z at which people walk; the building is at z 0.
    /// </summary>
    const float Pavement = 9.3f;

    /// <summary>
    /// Look is the level asked of the catalogue, X and Z are measured from the building's center.
    /// </summary>
    static readonly (string Name, int Look, float X, float Z)[] surroundings =
    [
        ("hedge", 1, PlotOffset, 0), ("fence", 1, 0, -7.9f), ("flowers", 1, -4.4f, 7.62f), ("flowers", 1, 4.4f, 7.62f),
        ("lamp", 1, -7.2f, 9.6f), ("lamp", 1, PlotOffset, 9.6f), ("bench", 1, PlotOffset, 8.7f), ("hydrant", 1, 12, Pavement),
        ("palm", 1, -8.8f, 6.2f), ("tree_round", 1, -9, -5), ("tree_blossom", 1, 14, 3), ("tree_autumn", 1, 16, -6),
        ("town_house", 3, -27, 0), ("town_house", 6, -27, -27), ("town_house", 9, 0, -27), ("town_house", 2, 18, -27),
        ("tree_round", 1, -21, 4), ("tree_slim", 1, -6, -22), ("tree_round", 1, 12, -21), ("tree_blossom", 1, 25, -22),
    ];

    /// <summary>
    /// Names lack the "person_" that their models carry, since Wardrobe is asked for the bare name.
    /// The two walkers have opposite yaws, so they go opposite ways.
    /// </summary>
    static readonly (string Name, string Motion, float X, float Z, float Yaw)[] people =
    [
        ("walker", "walk", -5, Pavement, 90), ("director", "point", 1.8f, 8.4f, 190), ("visitor", "cheer", 3.4f, Pavement, 205),
        ("walker_bun", "walk", 11, Pavement - .4f, -90),
    ];

    /// <summary>As near as the whole building allows, seen from above and from a corner.</summary>
    public static LotCamera Camera(Mesh building, float aspect)
    {
        const float margin = 2;
        var size = building.Max - building.Min;
        // Weighs each side by how much it adds to the height in view. A building 10 wide, 8 high
        // and 10 deep gives 6.16 + 2.5 + 4.3 = 12.96, and 14.96 with the margin; the camera then
        // aims at a height of 2.64.
        var seenHeight = size.Y * .77f + size.X * .25f + size.Z * .43f;
        return new(new Vector3(0, size.Y * .33f, 0), seenHeight + margin, aspect);
    }

    /// <param name="models">Where everything around the building comes from.</param>
    /// <param name="building">With whatever stands in it.</param>
    public static LotScene Build(ModelCatalogue models, IEnumerable<Mesh> building)
    {
        var scene = new LotScene();
        scene.Models.AddRange(building.Select(part => (part, new Placement(Vector3.Zero))));
        // Nine blocks, three by three, so that the ground goes on behind and beside the building's
        // own.
        foreach (var column in (ReadOnlySpan<int>)[-1, 0, 1])
        {
            foreach (var row in (ReadOnlySpan<int>)[-1, 0, 1])
            {
                var place = new Placement(new Vector3(column * BlockPitchX + PlotOffset, 0, row * BlockPitchZ));
                scene.Ground.Add((models.Get("block_studio"), place));
                scene.Ground.Add((models.Get("street"), place));
            }
        }
        foreach (var (name, look, x, z) in surroundings)
            scene.Models.Add((models.Get(name, look), new Placement(new Vector3(x, 0, z))));
        foreach (var (name, motion, x, z, yaw) in people)
        {
            // The motion is given the person's x, so the two walkers, at -5 and 11, don't get the
            // same value.
            var pose = Motions.ByName[motion](x);
            // A new Random with the same seed for each person keeps the clothes alike from one
            // picture to the next.
            scene.Figures.Add((models.Get("person_" + name), pose.At(new Vector3(x, 0, z), yaw, Wardrobe.Dress(name, new Random(3)))));
        }
        return scene;
    }
}
