using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// Pictures of the studio's buildings, whether they stand already or are still a dream. They are painted beside the game's own work,
/// since that takes a moment. Each takes a megabyte, so only the latest look of a building is kept.
/// </summary>
public sealed class BuildingPictures(ModelCatalogue models)
{
    const int Width = 840;
    const int Height = 350;

    /// <summary>Most cores stay free for the frames in which the building's menu opens.</summary>
    static readonly int cores = Math.Max(1, Environment.ProcessorCount / 4);

    readonly Dictionary<(string Building, (string, int)? Scenery), (int Look, Task<Sprite?> Picture)> pictures = [];

    /// <summary>Nothing for a building that nobody has designed.</summary>
    /// <param name="building">The name of its model.</param>
    /// <param name="level">A level beyond the last look shows the last one.</param>
    /// <param name="scenery">The model of what is built up in a film set, and its level.</param>
    public Task<Sprite?> Get(string building, int level, (string Model, int Level)? scenery = null)
    {
        if (!models.Names.Contains(building))
            return Task.FromResult<Sprite?>(null);
        var look = Math.Clamp(level, 1, models.LevelsOf(building));
        if (!pictures.TryGetValue((building, scenery), out var kept) || kept.Look != look)
            pictures[(building, scenery)] = kept = (look, Task.Run<Sprite?>(() => Paint(building, look, scenery)));
        return kept.Picture;
    }

    Sprite Paint(string building, int level, (string Model, int Level)? scenery)
    {
        var mesh = models.Get(building, level);
        Mesh[] parts = scenery is { } shown ? [mesh, models.Get(shown.Model, shown.Level)] : [mesh];
        using var bitmap = LotPicture.Draw(
            BuildingScene.Build(models, parts), BuildingScene.Camera(mesh, (float)Width / Height), Width, Height, cores);
        using var image = SKImage.FromBitmap(bitmap);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Width, Height));
        canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        return new PictureSprite(recorder.EndRecording()) { Name = building };
    }
}
