using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Paints shadows from small blurred images made once and stretched, since blurring anew costs far too much.</summary>
static class Shadows
{
    static readonly ConcurrentDictionary<(int Radius, int Blur), SKImage> corners = new();

    public static void Paint(SKCanvas canvas, SKRect bounds, float radius, Shadow shadow)
    {
        int blur = (int)shadow.Blur;
        int corner = (int)Math.Min(radius, Math.Min(bounds.Width, bounds.Height) / 2);
        var image = corners.GetOrAdd((corner, blur), static key => Blur(key.Radius, key.Blur));
        int fixedEdge = (image.Width - 2) / 2;
        var target = bounds;
        target.Inflate(blur * 2, blur * 2);
        target.Offset(0, shadow.Drop);
        var stretched = new SKRectI(fixedEdge, fixedEdge, fixedEdge + 2, fixedEdge + 2);
        var paint = Brush.Fill(SKColors.White.Fade(shadow.Opacity));
        canvas.DrawImageNinePatch(image, stretched, target, SKFilterMode.Linear, paint);
    }

    /// <summary>The shadow of the smallest box with such corners; its middle two pixels stretch.</summary>
    static SKImage Blur(int radius, int blur)
    {
        int margin = blur * 2;
        int size = 2 * (margin + radius + 3) + 2;
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = Palette.Shadow,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2f),
        };
        surface.Canvas.DrawRoundRect(new SKRect(margin, margin, size - margin, size - margin), radius, radius, paint);
        return surface.Snapshot();
    }
}
