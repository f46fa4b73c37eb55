using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A film strip that runs for as long as something is under way. Only its place changes, so it is painted once.</summary>
public sealed class ScrollingStrip : UIObject
{
    const float FrameWidth = 40;

    readonly RectTransform strip;

    /// <param name="width">What is seen of it; the strip itself is longer.</param>
    public ScrollingStrip(float width, float height) : base("Strips")
    {
        var size = new Vector2(MathF.Ceiling(width / FrameWidth) * FrameWidth * 2, height);
        var frames = new UIObject("Strip", Anchors.Left, size, pivot: new Vector2(.5f))
        {
            new Canvas(),
            new Painted(PaintFrames) { IsPointerTarget = false },
        };
        strip = frames.Rect;
        Add(new Mask { Radius = 8 });
        Add(frames);
        this.Wide(width).High(height);
    }

    /// <summary>Both halves look the same, so it can go on for ever.</summary>
    public void Scroll(float distance)
    {
        var (at, half) = (strip.AnchoredPosition.X + distance, strip.SizeDelta.X / 2);
        strip.AnchoredPosition = strip.AnchoredPosition with { X = at > half ? at - half : at };
    }

    static void PaintFrames(SKCanvas canvas, SKRect bounds)
    {
        canvas.DrawRect(bounds, Brush.Fill(Palette.Ink));
        for (var left = bounds.Left; left < bounds.Right; left += FrameWidth)
        {
            var frame = SKRect.Create(left + 4, bounds.Top + bounds.Height * .28f, FrameWidth - 8, bounds.Height * .44f);
            canvas.Box(frame, 4, Palette.Exposed);
            for (var hole = 0; hole < 2; hole++)
            {
                var x = left + FrameWidth * (hole + .35f) / 2;
                canvas.Box(SKRect.Create(x, bounds.Top + 3, 6, 4), 1, Palette.Hint);
                canvas.Box(SKRect.Create(x, bounds.Bottom - 7, 6, 4), 1, Palette.Hint);
            }
        }
    }
}
