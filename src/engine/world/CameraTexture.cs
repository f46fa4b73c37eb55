using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>What a camera draws into instead of the window. It is drawn in software, so it suits single pictures only.</summary>
public sealed class CameraTexture : IDisposable
{
    public int Width { get; set; } = 1;

    public int Height { get; set; } = 1;

    /// <summary>The latest picture; null before the first.</summary>
    public SKBitmap? Picture { get; private set; }

    public void Dispose()
    {
        Picture?.Dispose();
        Picture = null;
    }

    internal void Draw(LotScene scene, LotCamera view)
    {
        Picture?.Dispose();
        Picture = LotPicture.Draw(scene, view, Width, Height);
    }
}
