using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Paints shadows from small blurred images made once and stretched, since blurring anew costs far too much.</summary>
static class Shadows
{
    static readonly ConcurrentDictionary<(int Radius, int Blur), SKImage> images = new();

    /// <summary>Paints the shadow around a box; what the box itself will cover stays free.</summary>
    public static void Paint(SKCanvas canvas, SKRect bounds, float radius, Shadow shadow)
    {
        var blur = (int)shadow.Blur;
        var corner = (int)Math.Min(radius, Math.Min(bounds.Width, bounds.Height) / 2);
        var image = images.GetOrAdd((corner, blur), static key => Blur(key.Radius, key.Blur));
        var middle = image.Width / 2;
        var outside = SKRect.Inflate(bounds, blur * 2, blur * 2);
        outside.Offset(0, shadow.Drop);
        var covered = SKRect.Inflate(bounds, -corner / 3f - 1, -corner / 3f - 1);

        canvas.Save();
        canvas.ClipRect(covered, SKClipOperation.Difference);
        var stretched = new SKRectI(middle - 1, middle - 1, middle + 1, middle + 1);
        canvas.DrawImageNinePatch(image, stretched, outside, SKFilterMode.Linear, Brush.Fill(SKColors.White.Fade(shadow.Opacity)));
        canvas.Restore();
    }

    /// <summary>The shadow of the smallest box with such corners; its middle two pixels stretch.</summary>
    static SKImage Blur(int radius, int blur)
    {
        var margin = blur * 2;
        var size = 2 * (margin + radius + 3) + 2;
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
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
