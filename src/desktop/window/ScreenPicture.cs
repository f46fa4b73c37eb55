using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Photographs what has been drawn into the window so far.</summary>
static unsafe class ScreenPicture
{
    /// <remarks>On a scaled screen, Raylib's own picture is larger than the window, and shows it in a corner.</remarks>
    public static SKBitmap Take()
    {
        var picture = new SKBitmap(Raylib.GetRenderWidth(), Raylib.GetRenderHeight(), SKColorType.Rgba8888, SKAlphaType.Opaque);
        var pixels = Rlgl.ReadScreenPixels(picture.Width, picture.Height);
        new ReadOnlySpan<byte>(pixels, picture.ByteCount).CopyTo(picture.GetPixelSpan());
        Raylib.MemFree(pixels);
        return picture;
    }
}
