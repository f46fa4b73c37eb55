using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// Pictures of the studio's buildings, whether they stand already or are still a dream. Each is painted once, beside the game's
/// own work, since that takes a moment.
/// </summary>
public sealed class BuildingPictures(ModelCatalogue models)
{
    const int Width = 840;
    const int Height = 350;

    readonly Dictionary<(string, int, string), Task<Sprite?>> pictures = [];

    /// <summary>Nothing for a building that nobody has designed.</summary>
    /// <param name="building">The name of its model.</param>
    /// <param name="level">A level beyond the last look shows the last one.</param>
    /// <param name="scenery">The theme of what is built up in a film set.</param>
    public Task<Sprite?> Get(string building, int level, string scenery = "")
    {
        if (!models.Names.Contains(building))
            return Task.FromResult<Sprite?>(null);
        var key = (building, Math.Clamp(level, 1, models.LevelsOf(building)), scenery);
        if (!pictures.TryGetValue(key, out var picture))
            pictures[key] = picture = Task.Run(() => Paint(key.building, key.Item2, scenery));
        return picture;
    }

    Sprite? Paint(string building, int level, string scenery)
    {
        var mesh = models.Get(building, level);
        Mesh[] parts = scenery == "" ? [mesh] : [mesh, models.Get("set_" + scenery, level)];
        using var bitmap = LotPicture.Draw(
            BuildingScene.Build(models, parts), BuildingScene.Camera(mesh, (float)Width / Height), Width, Height);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Width, Height));
        canvas.DrawImage(SKImage.FromBitmap(bitmap), 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        return new PictureSprite(recorder.EndRecording()) { Name = building };
    }
}
