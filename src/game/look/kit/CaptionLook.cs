using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>An icon and a text side by side in the middle of their box, as buttons, tags and prices carry them.</summary>
public static class CaptionLook
{
    const float Gap = 14;

    /// <param name="text">Set it for the box's width without <see cref="IconSpace"/>.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, TextLayout text, SKColor ink, SKPicture? icon = null)
    {
        var iconSize = IconSize(text.FontSize);
        var space = icon is null ? 0 : IconSpace(text.FontSize);
        var left = bounds.MidX - (text.Size.Width + space) / 2;
        if (icon is not null)
            canvas.Picture(icon, SKRect.Create(left, bounds.MidY - iconSize / 2, iconSize, iconSize));
        text.Paint(canvas, SKRect.Create(left + space, bounds.Top, text.Size.Width, bounds.Height), ink);
    }

    /// <summary>Width that an icon beside letters of that size takes, with its distance from them.</summary>
    public static float IconSpace(float letterSize) => IconSize(letterSize) + Gap;

    static float IconSize(float letterSize) => letterSize * 1.25f;
}
