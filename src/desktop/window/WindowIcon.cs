using Orvanta.Kinetra.Look;
using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The studio's film reel, for the title bar and the list of running programs.</summary>
static unsafe class WindowIcon
{
    const int Size = 64;

    /// <summary>Needs no window yet, so it can be painted while that is being opened.</summary>
    public static SKBitmap Paint()
    {
        var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var canvas = new SKCanvas(bitmap);
        Icons.Paint(canvas, SKRect.Create(Size, Size), "reel");
        return bitmap;
    }

    public static void Show(SKBitmap bitmap) => Raylib.SetWindowIcon(new Raylib_cs.Image
    {
        Data = (void*)bitmap.GetPixels(),
        Width = bitmap.Width,
        Height = bitmap.Height,
        Mipmaps = 1,
        Format = PixelFormat.UncompressedR8G8B8A8,
    });
}
