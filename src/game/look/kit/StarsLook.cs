using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>A rating in stars, halves and all.</summary>
public static class StarsLook
{
    const float Step = 1.08f;

    /// <summary>The stars stand side by side from the left, as high as the bounds.</summary>
    public static void Paint(SKCanvas canvas, SKRect bounds, float rating, int stars = 5)
    {
        var size = bounds.Height;
        for (var i = 0; i < stars; i++)
        {
            var star = SKRect.Create(bounds.Left + i * size * Step, bounds.Top, size, size);
            Icons.Paint(canvas, star, "star_glyph", Palette.DarkStar);
            var share = Math.Clamp(rating - i, 0, 1);
            if (share <= 0)
                continue;
            canvas.Save();
            canvas.ClipRect(star with { Right = star.Left + size * share });
            Icons.Paint(canvas, star, "reputation");
            canvas.Restore();
        }
    }

    public static float Width(float height, int stars = 5) => height * (1 + (stars - 1) * Step);
}
