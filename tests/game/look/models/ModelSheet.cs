/*
 * Draws each requested model into a square tile and joins the tiles into one PNG. The first Save
 * renders the tiles in parallel through Picture, lays them out in rows and hands the sheet to the
 * second Save, which writes any bitmap. Picture builds a small scene on the shared lawn, adding a
 * stage, a cast or several poses where the kind calls for them, and CameraFor frames it. Tiles
 * belong to the first Save, which disposes them after writing.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests;

/// <summary>Pictures of models side by side, each standing on its own piece of lawn.</summary>
static class ModelSheet
{
    const int Tile = 256, Columns = 6;

    /// <summary>
    /// Twelve rows of twelve slabs, each 3 wide. As 12 is even, slab parity depends only on the x
    /// position, which gives stripes and not a checkerboard. The lawn lies .01 below zero so that
    /// it does not coincide with surfaces at ground level.
    /// </summary>
    static readonly Mesh lawn = MeshBuilder.Build(mesh =>
    {
        for (var slab = 0; slab < 144; slab++)
        {
            var grass = slab % 2 == 0 ? WorldPalette.Grass : WorldPalette.MownGrass;
            mesh.Floor(slab % 12 * 3 - 16.5f, -.01f, slab / 12 * 3 - 16.5f, 3, 3, grass);
        }
    });

    public static void Save(string file, ModelCatalogue catalogue, IEnumerable<(string Name, int Level)> models)
    {
        // AsOrdered keeps the tiles in the order of the models although they are drawn in
        // parallel, and ToList completes them before the sheet is measured.
        var tiles = models.AsParallel().AsOrdered().Select(model => Picture(model.Name, model.Level, catalogue)).ToList();
        // Rounds up: 13 tiles give (13 + 5) / 6 = 3 rows.
        var rows = (tiles.Count + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Math.Min(Columns, tiles.Count) * Tile, rows * Tile);
        using (var canvas = new SKCanvas(sheet))
        {
            for (var i = 0; i < tiles.Count; i++)
                canvas.DrawBitmap(tiles[i], i % Columns * Tile, i / Columns * Tile, SKSamplingOptions.Default);
        }

        Save(file, sheet);
        tiles.ForEach(tile => tile.Dispose());
    }

    public static void Save(string file, SKBitmap picture)
    {
        // File.Create does not create missing folders, so this has to come first.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var output = File.Create(file);
        picture.Encode(output, SKEncodedImageFormat.Png, 100);
    }

    static SKBitmap Picture(string name, int level, ModelCatalogue catalogue)
    {
        var mesh = catalogue.Get(name, level);
        var kind = catalogue.KindOf(name);
        var scene = new LotScene();
        scene.Ground.Add((lawn, new Placement(Vector3.Zero)));
        switch (kind)
        {
            // A person is shown twice, walking and talking. The level is passed to the talking
            // motion, so that figure's argument differs between levels.
            case ModelKind.Person or ModelKind.DistantPerson:
                AddPerson(scene, mesh, name, Motions.Walk(.3f), new Vector3(-.6f, 0, 0), 35);
                AddPerson(scene, mesh, name, Motions.Talk(level), new Vector3(.8f, 0, -.3f), -10);
                break;
            case ModelKind.Ground:
                // Raised by .15 so that the lawn does not cover it.
                scene.Ground.Add((mesh, new Placement(new Vector3(0, .15f, 0))));
                break;
            case ModelKind.Scenery:
                // A set is shown on a stage one level higher than itself, so a set of level 1
                // needs stage level 2 to exist.
                scene.Models.Add((catalogue.Get("stage", level + 1), new Placement(Vector3.Zero)));
                // "set_western" looks for the cast "person_role_western"; the jump to default then
                // adds the set itself.
                AddCast(scene, catalogue, "person_role_" + name.Replace("set_", ""));
                goto default;
            default:
                scene.Models.Add((mesh, new Placement(Vector3.Zero)));
                break;
        }

        return LotPicture.Draw(scene, CameraFor(mesh, kind), Tile, Tile);
    }

    static LotCamera CameraFor(Mesh mesh, ModelKind kind) => kind switch
    {
        ModelKind.Person or ModelKind.DistantPerson => new(new Vector3(0, 1.1f, 0), 3.4f),
        ModelKind.Ground => new(Vector3.Zero, 52),
        ModelKind.Building or ModelKind.Headquarters => new(new Vector3(0, 5, 0), 23),
        ModelKind.Scenery => new(new Vector3(0, 3, 0), 19),
        _ => new(new Vector3(0, mesh.Max.Y * .42f, 0), Math.Clamp(mesh.Radius * 1.9f, 4, 26)),
    };

    static void AddCast(LotScene scene, ModelCatalogue catalogue, string role)
    {
        // A set without a matching person model is drawn without a cast.
        if (!catalogue.Names.Contains(role))
            return;
        // The x position doubles as the argument of the motion, so the three actors do not share
        // one pose. They stand at .64, the height SampleLot also uses for its cast.
        foreach (var (x, z, yaw) in (ReadOnlySpan<(float, float, float)>)[(1.2f, -.4f, 10), (-2.6f, .4f, 50), (3, .5f, -40)])
            AddPerson(scene, catalogue.Get(role), role, Motions.Act(x), new Vector3(x, .64f, z), yaw);
    }

    static void AddPerson(LotScene scene, Mesh body, string name, Pose pose, Vector3 place, float yaw)
    {
        // Expects a name that begins with "person_"; what follows is the costume.
        var costume = name["person_".Length..];
        // Seeding with the length of the costume's name keeps the choice of clothes the same from
        // run to run. A name unknown to the wardrobe is dressed as "walker".
        var look = Wardrobe.Dress(Wardrobe.Names.Contains(costume) ? costume : "walker", new Random(costume.Length));
        scene.Figures.Add((body, pose.At(place, yaw, look)));
    }
}
