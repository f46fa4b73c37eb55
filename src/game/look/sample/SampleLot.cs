/*
 * Builds a fixed demo scene: a studio of three by three blocks in a town of five by seven, ringed
 * by meadow. Open registers Build under a scene name and loads that scene; Build fills a private
 * lot, then adds its root, the camera, the card and two signs to the scene. Models pass through
 * Add or AddGround to Place, which hangs them under the shared root. The random generator has a
 * fixed seed and is shared with the crowd, so the number and order of draws decide how everything
 * drawn later looks.
 */
using System.Numerics;
using Orvanta.Kinetra.UI;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Look;

/// <summary>A busy studio and the town around it, always the same: what the window can do is seen and measured here.</summary>
public sealed class SampleLot
{
    /// <summary>
    /// Blocks on each side of the middle one: columns -2 to 2 and rows -3 to 3 are town.
    /// SampleWalker.ChooseNext repeats these limits as 2 and 3, so they must change together.
    /// </summary>
    const int BlocksEast = 2, BlocksSouth = 3;

    static readonly string[] trees = ["tree_round", "tree_round", "tree_slim", "tree_blossom", "tree_autumn"];

    readonly ModelCatalogue models = new();
    readonly Random random = new(11);
    readonly SceneObject root = new("Lot");

    SampleLot() { }

    public static void Open(GameEngine engine)
    {
        engine.Scenes.Register("SampleLot", Build);
        engine.Scenes.Load("SampleLot");
    }

    static void Build(Scene scene)
    {
        var lot = new SampleLot();
        lot.AddBlocks();
        lot.AddStudio();
        // The crowd gets the generator after AddBlocks has drawn from it, so one tree more or less
        // changes the numbers it receives.
        new SampleCrowd(lot.root, lot.models, lot.random).AddAll();
        new SampleTraffic(lot.root, lot.models).AddAll();
        scene.Add(lot.root);
        scene.Add(new SceneObject("Camera") { new Camera(), new SampleCamera() });
        scene.Add(SampleCard.Build());
        // Rows -1 and 1 at PlotOffset are where AddStudio puts the photo and script houses.
        foreach (var (icon, row) in (ReadOnlySpan<(string, int)>)[("photo", -1), ("script", 1)])
            scene.Add(BuildSign(icon, new Vector3(PlotOffset, 10.5f, row * BlockPitchZ)));
    }

    /// <summary>A picture that floats over a house.</summary>
    static SceneObject BuildSign(string icon, Vector3 place)
    {
        var sign = new UIObject("Sign", Anchors.BottomLeft, new Vector2(112), pivot: new Vector2(.5f, -.25f))
        {
            new Canvas { SortingLayer = "World" },
            new Painted((canvas, bounds) => BubbleLook.Paint(canvas, bounds), Painted.CardShadow),
            new Icon(icon, 84),
        };
        var holder = new SceneObject("Sign") { new HangingSign(sign) };
        holder.Transform.LocalPosition = place;
        return holder;
    }

    void AddStudio()
    {
        // These are the two plots of the block to the east; negated, they give those of the block
        // to the west. The method fills the 18 plots that AddBlocks leaves free in the nine studio
        // blocks.
        const float nearEast = BlockPitchX - PlotOffset, farEast = BlockPitchX + PlotOffset;
        Add("headquarters", -PlotOffset, -BlockPitchZ, level: 3);
        Add("photo", PlotOffset, -BlockPitchZ);
        AddStage("set_western", -PlotOffset, 0);
        AddStage("set_space", PlotOffset, 0);
        Add("sound", -PlotOffset, BlockPitchZ);
        Add("script", PlotOffset, BlockPitchZ);

        Add("fx", nearEast, 0);
        Add("lot_building", farEast, 0, level: 2);
        Add("research", nearEast, -BlockPitchZ);
        Add("warehouse", farEast, -BlockPitchZ);
        Add("lot_buildable", nearEast, BlockPitchZ);
        Add("marketing", farEast, BlockPitchZ);

        Add("lot_empty", -nearEast, 0);
        Add("water_tower", -farEast, 0);
        Add("marketing", -nearEast, -BlockPitchZ, level: 2);
        Add("warehouse", -farEast, -BlockPitchZ, level: 2);
        Add("lot_upgrading", -nearEast, BlockPitchZ);
        Add("lot_buildable", -farEast, BlockPitchZ);
        Add("gate", BlockPitchX / 2, BlockPitchZ + 1);
        Add("red_carpet", -PlotOffset, -BlockPitchZ);
    }

    void AddStage(string scenery, float x, float z)
    {
        Add("stage", x, z);
        Add(scenery, x, z);
    }

    void AddBlocks()
    {
        var houses = 0;
        // The grid reaches three cells beyond the town on each side: columns -5 to 5 and rows -6
        // to 6.
        for (var column = -BlocksEast - 3; column <= BlocksEast + 3; column++)
        {
            for (var row = -BlocksSouth - 3; row <= BlocksSouth + 3; row++)
            {
                var (x, z) = (column * BlockPitchX, row * BlockPitchZ);
                // Street tiles cover columns -3 to 2 and rows -4 to 3, one more on the low side
                // than the blocks, so some meadow cells get a street too.
                if (column is >= -BlocksEast - 1 and <= BlocksEast && row is >= -BlocksSouth - 1 and <= BlocksSouth)
                    AddGround("street", x, z);
                if (Math.Abs(column) > BlocksEast || Math.Abs(row) > BlocksSouth)
                {
                    AddLand(x, z);
                    continue;
                }
                var isStudio = Math.Abs(column) <= 1 && Math.Abs(row) <= 1;
                AddGround(isStudio ? "block_studio" : "block_town", x, z);
                AddStreetFurniture(x, z, isStudio);
                if (isStudio)
                    continue;
                AddTownPlot(x - PlotOffset, z, houses++);
                AddTownPlot(x + PlotOffset, z, houses++);
            }
        }
    }

    void AddTownPlot(float x, float z, int number)
    {
        // Plots 3, 10, 17 and so on up to 45 become groves, two rows of four trees. Tree 6, for
        // example, stands at x + 2 and z + 1 before the random shift.
        if (number % 7 == 3)
        {
            for (var i = 0; i < 8; i++)
                AddTree(x - 6 + i % 4 * 4 + random.NextSingle(), z - 5 + i / 4 * 6 + random.NextSingle() * 2);
            return;
        }
        // Keeps the level between 1 and the number of levels: if there are three, plots 0, 1 and 2
        // get levels 1, 3 and 2.
        Add("town_house", x - 1, z - 1.5f, level: number * 5 % models.LevelsOf("town_house") + 1);
        AddTree(x + 5.8f, z + 4.5f);
        AddTree(x - 6.6f, z - 5.5f);
    }

    void AddStreetFurniture(float x, float z, bool isStudio)
    {
        foreach (var along in (float[])[-16, 0, 16])
            Add("lamp", x + along, z + 9.6f);
        if (!isStudio)
            return;
        Add("hedge", x, z);
        Add("bench", x, z + 8.7f);
        Add("hydrant", x + 18.2f, z + 9.4f);
        foreach (var along in (float[])[-13, -4.6f, 4.6f, 13])
            Add("flowers", x + along, z + 7.2f);
        foreach (var side in (float[])[-1, 1])
        {
            Add("fence", x + side * PlotOffset, z - 7.9f);
            Add("palm", x + side * 17.6f, z + 6.2f);
        }
        for (var i = 0; i < 4; i++)
            AddTree(x - 16.5f + i * 11, z - 7.4f, .82f);
    }

    /// <summary>Meadows and trees end the picture.</summary>
    void AddLand(float x, float z)
    {
        AddGround("meadow", x, z);
        for (var i = 0; i < 8; i++)
            AddTree(x + (random.NextSingle() - .5f) * BlockPitchX, z + (random.NextSingle() - .5f) * BlockPitchZ, 1.25f, -.4f);
    }

    /// <summary>
    /// Draws twice, first the kind and then the size, which ends between .85 and 1.2 times the
    /// given scale. Place puts the tree at height 0, so the position is set again to apply y, which
    /// sinks meadow trees by .4.
    /// </summary>
    void AddTree(float x, float z, float scale = 1, float y = 0)
    {
        var tree = Add(trees[random.Next(trees.Length)], x, z);
        tree.Transform.LocalPosition = new Vector3(x, y, z);
        tree.Transform.LocalScale = new Vector3(scale * (.85f + .35f * random.NextSingle()));
    }

    SceneObject Add(string model, float x, float z, int level = 1) =>
        Place(new ModelRenderer { Mesh = models.Get(model, level) }, model, x, z);

    void AddGround(string model, float x, float z) =>
        Place(new ModelRenderer { Mesh = models.Get(model), IsGround = true }, model, x, z);

    SceneObject Place(ModelRenderer renderer, string name, float x, float z)
    {
        var placed = new SceneObject(name) { renderer };
        placed.Transform.LocalPosition = new Vector3(x, 0, z);
        root.Add(placed);
        return placed;
    }
}
