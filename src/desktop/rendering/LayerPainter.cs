using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Paints parts of a canvas on one reused sheet of pixels and uploads them to its texture. Of a large part, the drawing commands are
/// recorded once and then rasterized in parallel strips.
/// </summary>
sealed unsafe class LayerPainter : IDisposable
{
    const int StripPixels = 64 * 1024;

    SKBitmap sheet = new();

    /// <summary>One for each strip; all draw on the sheet.</summary>
    SKCanvas[] targets = [];

    /// <param name="toPixels">From the canvas's own space to the pixels of the texture.</param>
    /// <param name="part">The pixels to paint; the others stay as they are.</param>
    public void Paint(Canvas canvas, SKMatrix toPixels, uint texture, SKRectI part)
    {
        MakeRoom(part.Size);
        var toSheet = toPixels.PostConcat(SKMatrix.CreateTranslation(-part.Left, -part.Top));
        var strips = Math.Min(part.Width * part.Height / StripPixels, targets.Length);
        if (strips > 1)
            PaintStrips(canvas, toSheet, part.Size, strips);
        else
            PaintAtOnce(canvas, toSheet, part.Size);
        OpenGl.SetUploadRowLength(sheet.Width);
        Rlgl.UpdateTexture(
            texture, part.Left, part.Top, part.Width, part.Height, PixelFormat.UncompressedR8G8B8A8, (void*)sheet.GetPixels());
        OpenGl.SetUploadRowLength(0);
    }

    public void Dispose()
    {
        foreach (var target in targets)
            target.Dispose();
        sheet.Dispose();
    }

    void MakeRoom(SKSizeI size)
    {
        if (size.Width <= sheet.Width && size.Height <= sheet.Height)
            return;
        // Generous, so that few sheets follow: memory that is never painted on costs nothing.
        var (width, height) = (Grown(sheet.Width, size.Width), Grown(sheet.Height, size.Height));
        var format = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        Dispose();
        sheet = new SKBitmap(format);
        targets = [.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => new SKCanvas(sheet))];

        static int Grown(int side, int needed) => needed <= side ? side : needed * 5 / 4;
    }

    void PaintAtOnce(Canvas canvas, SKMatrix toSheet, SKSizeI size)
    {
        var target = BeginStrip(0, SKRectI.Create(size));
        target.Concat(toSheet);
        canvas.Paint(target);
    }

    void PaintStrips(Canvas canvas, SKMatrix toSheet, SKSizeI size, int count)
    {
        using var recorder = new SKPictureRecorder();
        var recording = recorder.BeginRecording(SKRectI.Create(size));
        recording.Concat(toSheet);
        canvas.Paint(recording);
        using var drawing = recorder.EndRecording();
        Parallel.For(0, count, strip =>
            BeginStrip(strip, new SKRectI(0, size.Height * strip / count, size.Width, size.Height * (strip + 1) / count))
                .DrawPicture(drawing));
    }

    /// <summary>Clears some pixels of the sheet, and returns a target that draws only there.</summary>
    SKCanvas BeginStrip(int strip, SKRectI pixels)
    {
        var target = targets[strip];
        target.RestoreToCount(1);
        target.Save();
        target.ClipRect(pixels);
        target.Clear(SKColors.Transparent);
        return target;
    }
}
