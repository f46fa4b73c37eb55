using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Paints parts of a canvas and uploads them to its texture. The drawing commands are recorded once and then rasterized in parallel
/// strips.
/// </summary>
sealed unsafe class LayerPainter
{
    const int BytesPerPixel = 4, StripPixels = 64 * 1024;

    byte[] sheet = [];

    /// <param name="toPixels">From the canvas's own space to the pixels of the texture.</param>
    /// <param name="part">The pixels to paint; the others stay as they are.</param>
    public void Paint(Canvas canvas, SKMatrix toPixels, uint texture, SKRectI part)
    {
        if (sheet.Length < part.Width * part.Height * BytesPerPixel)
            sheet = GC.AllocateUninitializedArray<byte>(part.Width * part.Height * BytesPerPixel);
        using var drawing = Record(canvas, toPixels, part);
        fixed (byte* pixels = sheet)
        {
            PaintStrips(drawing, (nint)pixels, part);
            Rlgl.UpdateTexture(texture, part.Left, part.Top, part.Width, part.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
        }
    }

    static SKPicture Record(Canvas canvas, SKMatrix toPixels, SKRectI part)
    {
        using var recorder = new SKPictureRecorder();
        var target = recorder.BeginRecording(part);
        target.Concat(toPixels);
        canvas.Paint(target);
        return recorder.EndRecording();
    }

    static void PaintStrips(SKPicture drawing, nint pixels, SKRectI part)
    {
        var count = Math.Clamp(part.Width * part.Height / StripPixels, 1, Environment.ProcessorCount);
        if (count == 1)
            PaintStrip(0);
        else
            Parallel.For(0, count, PaintStrip);

        void PaintStrip(int strip)
        {
            var (top, bottom) = (part.Height * strip / count, part.Height * (strip + 1) / count);
            var rowBytes = part.Width * BytesPerPixel;
            var format = new SKImageInfo(part.Width, bottom - top, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(format, pixels + top * rowBytes, rowBytes);
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.Translate(-part.Left, -part.Top - top);
            surface.Canvas.DrawPicture(drawing);
        }
    }
}
