/*
 * Draws progress in two ways, as a rounded bar and as a strip whose frames fill one after another,
 * and endless film without any progress. PaintFilmStrip leaves its perforation to PaintHoles,
 * while PaintFrames sets its own holes at a fixed pitch. All sizes come from the bounds except the
 * fixed frame pitch and small insets, and no state is kept.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Bars that fill: a plain one, and a film strip that is shot frame by frame. Where no end is known, exposed film runs.</summary>
public static class ProgressLook
{
    /// <summary>That of a frame in <see cref="PaintFrames"/>.</summary>
    public const float FrameWidth = 40;

    static readonly SKColor emptyFrame = new(0xFF5A4A80);

    /// <param name="progress">From 0 to 1.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, float progress, SKColor color)
    {
        var radius = bounds.Height / 2;
        canvas.Box(bounds, radius, Palette.Trough);
        if (progress <= 0)
            return;

        // The fill is never narrower than it is high, so its round ends stay whole: in a bar of
        // 400 by 40, a progress of .01 paints 40, not 4. This also keeps the width of the shine
        // positive.
        var width = Math.Max(bounds.Height, bounds.Width * Math.Min(progress, 1));
        canvas.Box(SKRect.Create(bounds.Left, bounds.Top, width, bounds.Height), radius, color);
        var shineWidth = width - radius * 1.4f;
        var shine = SKRect.Create(bounds.Left + radius * .7f, bounds.Top + bounds.Height * .18f, shineWidth, bounds.Height * .2f);
        canvas.Box(shine, shine.Height / 2, Palette.White.Fade(.35f));
    }

    public static void PaintFilmStrip(SKCanvas canvas, SKRect bounds, float progress, int frames = 8, SKColor? color = null)
    {
        canvas.Box(bounds, 10, Palette.Ink);
        PaintHoles(canvas, bounds);
        // The 8 taken off here, the start at 7 and the gap of 6 leave 7 free at both ends.
        var width = (bounds.Width - 8) / frames;
        for (var i = 0; i < frames; i++)
        {
            var frame = SKRect.Create(bounds.Left + 7 + i * width, bounds.Top + bounds.Height * .25f, width - 6, bounds.Height * .5f);
            canvas.Box(frame, 5, emptyFrame);
            // The share of this frame that is filled. With 8 frames, a progress of .3 makes 2.4:
            // two full frames, the third at .4, the rest empty. The clamp also takes care of
            // progress outside 0 to 1.
            var shot = Math.Clamp(progress * frames - i, 0, 1);
            if (shot <= 0)
                continue;
            var exposed = frame with { Right = frame.Left + frame.Width * shot };
            canvas.Box(exposed, 5, color ?? Palette.Exposed);
            canvas.Box(exposed with { Bottom = frame.Top + frame.Height * .3f }, 4, Palette.White.Fade(.27f));
        }
    }

    /// <summary>Exposed film, as long as the bounds.</summary>
    public static void PaintFrames(SKCanvas canvas, SKRect bounds)
    {
        canvas.DrawRect(bounds, Brush.Fill(Palette.Ink));
        // Frames are counted from the left edge and not cut at the right one. A width of 100
        // starts a third frame at 80 that ends at 116, so use multiples of FrameWidth or clip.
        for (var left = bounds.Left; left < bounds.Right; left += FrameWidth)
        {
            var frame = SKRect.Create(left + 4, bounds.Top + bounds.Height * .28f, FrameWidth - 8, bounds.Height * .44f);
            canvas.Box(frame, 4, Palette.Exposed);
            for (var hole = 0; hole < 2; hole++)
            {
                // Holes begin 7 and 27 into each frame, so they stay 20 apart across the seam to
                // the next.
                var x = left + FrameWidth * (hole + .35f) / 2;
                canvas.Box(SKRect.Create(x, bounds.Top + 3, 6, 4), 1, Palette.Hint);
                canvas.Box(SKRect.Create(x, bounds.Bottom - 7, 6, 4), 1, Palette.Hint);
            }
        }
    }

    static void PaintHoles(SKCanvas canvas, SKRect strip)
    {
        var size = strip.Height * .12f;
        var margin = strip.Height * .06f;
        // About one hole for every three sizes, and at least one on a short strip: 400 by 50 gives
        // size 6 and 22 holes. Margin and size together take .18 of the height, which stays clear
        // of the frames that begin at .25.
        var holes = Math.Max(1, (int)(strip.Width / (size * 3)));
        for (var i = 0; i < holes; i++)
        {
            var left = strip.Left + strip.Width * (i + .5f) / holes - size * .7f;
            canvas.Box(SKRect.Create(left, strip.Top + margin, size * 1.4f, size), size * .3f, Palette.Perforation);
            canvas.Box(SKRect.Create(left, strip.Bottom - margin - size, size * 1.4f, size), size * .3f, Palette.Perforation);
        }
    }
}
