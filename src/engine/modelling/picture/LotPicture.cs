/*
 * Renders a scene in stages, each of which needs the one before. Models near the focus are placed,
 * those that throw shadows are drawn into a map along the sun and one from overhead, and the light
 * on the ground is gathered from both. Then the corners are projected, and bands of rows are
 * shaded at twice the width and height and shrunk into one bitmap. Maps and light are freed when
 * Draw returns, while the bitmap passes to the caller.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>
/// Draws the lot into a bitmap without any window or graphics card: for screenshots of a game that runs unseen, and for
/// looking at models. Every pixel is the mean of four.
/// </summary>
public static class LotPicture
{
    const int Smoothing = 2, RowsPerBand = 16, FinestShadowMap = 2048;

    /// <param name="cores">How many it may keep busy; without a number, all.</param>
    public static SKBitmap Draw(LotScene scene, in LotCamera camera, int width, int height, int? cores = null)
    {
        var workers = new ParallelOptions { MaxDegreeOfParallelism = cores ?? Environment.ProcessorCount };
        // The longer side of the picture decides: 20 meters at an aspect of 2 or of 1/2 both give
        // 20 * 2 * 1.1 = 44, unless ShadowReach is less.
        var reach = MathF.Min(LotLight.ShadowReach, camera.Meters * MathF.Max(camera.Aspect, 1 / camera.Aspect) * 1.1f);
        var models = PlaceAll(scene, camera.Focus, reach * 1.5f);
        var mapSize = Math.Min(FinestShadowMap, Math.Max(width, height) * 2);
        using var shadows = new HeightMap(LotLight.ShadowMatrix(camera.Focus, reach), mapSize);
        using var roofs = new HeightMap(LotLight.OverheadMatrix(camera.Focus, reach), mapSize / 2);
        var casters = models.Where(model => model.Light != LightSource.Ground).ToArray();
        shadows.Draw(casters, workers);
        roofs.Draw(casters, workers);

        using var light = new GroundLight(shadows, roofs, reach, workers);
        // Lamps are added one after another because AddLamp multiplies texels in place, and before
        // the projection, which already reads them at the feet of figures.
        foreach (var (mesh, place) in scene.Models)
            foreach (var (middle, lampReach) in mesh.LampPoolsAt(place))
                light.AddLamp(middle, lampReach);
        var projection = new ScreenProjection(camera, width * Smoothing, height * Smoothing, shadows, light, scene.Light);
        // The order must survive the parallel work: of two equally near surfaces the one drawn
        // first stays, so a changing order could change the picture.
        var screen = models.AsParallel().AsOrdered().WithDegreeOfParallelism(workers.MaxDegreeOfParallelism)
            .Select(projection.Project).ToArray();

        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        Parallel.For(0, (height + RowsPerBand - 1) / RowsPerBand, workers, band =>
        {
            var top = band * RowsPerBand;
            var rows = Math.Min(RowsPerBand, height - top);
            using var canvas = new ScreenBand(width * Smoothing, top * Smoothing, rows * Smoothing, shadows, light, scene.Light);
            foreach (var mesh in screen)
                canvas.Draw(mesh);
            // The slices of two bands never overlap, so all may write to the bitmap at once.
            Smooth(canvas, MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).Slice(top * width, rows * width), width);
        });
        return bitmap;
    }

    static PlacedMesh[] PlaceAll(LotScene scene, Vector3 focus, float range)
    {
        // The scaled radius is added so that a large model stays in when only its edge comes
        // within range; figures are judged by their position alone.
        var models = scene.Models.Select(model => (model.Mesh, model.Place, Light: LightSource.Sun))
            .Concat(scene.Ground.Select(ground => (ground.Mesh, ground.Place, Light: LightSource.Ground)))
            .Where(model => Vector3.Distance(model.Place.Position, focus) < range + model.Mesh.Radius * model.Place.Scale)
            .Select(model => PlacedMesh.Of(model.Mesh, model.Place, model.Light));
        var figures = scene.Figures
            .Where(figure => Vector3.Distance(figure.Figure.Position, focus) < range)
            .Select(figure => PlacedMesh.Of(figure.Body, figure.Figure));
        return [.. models, .. figures];
    }

    static void Smooth(ScreenBand band, Span<uint> pixels, int width)
    {
        for (var i = 0; i < pixels.Length; i++)
        {
            int x = i % width * Smoothing, y = i / width * Smoothing;
            var color = band[x, y] + band[x + 1, y] + band[x, y + 1] + band[x + 1, y + 1];
            // Adding a half makes the cast round instead of cut off: .5 gives 127.5 + .5 = 128.
            color = Vector3.Clamp(color / 4, Vector3.Zero, Vector3.One) * 255 + new Vector3(.5f);
            pixels[i] = (uint)color.X | (uint)color.Y << 8 | (uint)color.Z << 16 | 0xFF000000;
        }
    }
}
