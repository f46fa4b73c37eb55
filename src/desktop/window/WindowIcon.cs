using Orvanta.Kinetra.Look;
using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The studio's film reel, for the title bar and the list of running programs.</summary>
static unsafe class WindowIcon
{
    const int Size = 64;

    public static void Show()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using (var surface = new SKCanvas(bitmap))
            Icons.Paint(surface, SKRect.Create(Size, Size), "reel");
        Raylib.SetWindowIcon(new Raylib_cs.Image
        {
            Data = (void*)bitmap.GetPixels(),
            Width = Size,
            Height = Size,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        });
    }
}
