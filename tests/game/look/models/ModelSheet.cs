using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests;

/// <summary>Pictures of models side by side, each standing on its own piece of lawn.</summary>
static class ModelSheet
{
    const int Tile = 420, Columns = 6;

    static readonly Mesh lawn = MeshBuilder.Build(mesh =>
    {
        for (var stripe = 0; stripe < 12; stripe++)
        {
            var grass = stripe % 2 == 0 ? WorldPalette.Grass : WorldPalette.MownGrass;
            mesh.Floor(stripe * 3 - 16.5f, -.01f, 0, 3, 36, grass);
        }
    });

    public static void Save(string file, IEnumerable<(Mesh Mesh, ModelKind Kind)> models)
    {
        var tiles = models.Select(model => Picture(model.Mesh, model.Kind)).ToList();
        var rows = (tiles.Count + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Math.Min(Columns, tiles.Count) * Tile, rows * Tile);
        using (var canvas = new SKCanvas(sheet))
        {
            for (var i = 0; i < tiles.Count; i++)
                canvas.DrawBitmap(tiles[i], i % Columns * Tile, i / Columns * Tile);
        }

        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var output = File.Create(file);
        sheet.Encode(output, SKEncodedImageFormat.Png, 100);
        tiles.ForEach(tile => tile.Dispose());
    }

    static SKBitmap Picture(Mesh mesh, ModelKind kind)
    {
        var scene = new LotScene();
        scene.Ground.Add((lawn, new Placement(Vector3.Zero)));
        if (kind is ModelKind.Person or ModelKind.DistantPerson)
            scene.Figures.Add((mesh, Motions.Walk(.3f).At(Vector3.Zero, 35, FigureLook.Any(new Random(mesh.Vertices.Length)))));
        else if (kind == ModelKind.Ground)
            scene.Ground.Add((mesh, new Placement(new Vector3(0, .15f, 0))));
        else
            scene.Models.Add((mesh, new Placement(Vector3.Zero)));
        var metres = kind switch
        {
            ModelKind.Person or ModelKind.DistantPerson => 3.4f,
            ModelKind.Ground => 52,
            _ => Math.Clamp(mesh.Radius * 1.9f, 5, 26),
        };
        return LotPicture.Draw(scene, new LotCamera(new Vector3(0, mesh.Max.Y * .42f, 0), metres), Tile, Tile);
    }
}
