using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Controls that take a value: the text field, the box for a tick, the switch and the slider.</summary>
public static class FieldLook
{
    public const float Height = 96;
    public const float TextMargin = 28;

    static readonly Shadow knobShadow = new(10, 4, .3f);

    /// <param name="isActive">The player is writing in it.</param>
    public static void Paint(SKCanvas canvas, SKRect bounds, bool isActive = false, bool isEnabled = true)
    {
        canvas.Box(bounds, Radii.Tile, isEnabled ? Palette.White : Palette.Locked);
        canvas.Frame(bounds, Radii.Tile, isActive ? Palette.Teal : Palette.Line, isActive ? 6 : 4);
    }

    /// <summary>The small box for a tick.</summary>
    public static void PaintBox(SKCanvas canvas, SKRect bounds)
    {
        canvas.Box(bounds, Radii.Picture, Palette.White);
        canvas.Frame(bounds, Radii.Picture, Palette.Line, 4);
    }

    /// <param name="value">From 0 to 1.</param>
    public static void PaintSlider(SKCanvas canvas, SKRect bounds, float value, bool isEnabled = true)
    {
        var radius = bounds.Height / 2;
        var track = new SKRect(bounds.Left, bounds.MidY - radius * .36f, bounds.Right, bounds.MidY + radius * .36f);
        var x = SliderX(bounds, value);
        canvas.Box(track, track.Height / 2, Palette.Trough);
        canvas.Box(track with { Right = x }, track.Height / 2, isEnabled ? Palette.Teal : Palette.DisabledLip);
        PaintKnob(canvas, new SKPoint(x, bounds.MidY), radius - 3);
    }

    /// <summary>Where the slider's knob stands for a value.</summary>
    public static float SliderX(SKRect bounds, float value) =>
        bounds.Left + bounds.Height / 2 + (bounds.Width - bounds.Height) * Math.Clamp(value, 0, 1);

    /// <summary>The white knob of switches and sliders.</summary>
    public static void PaintKnob(SKCanvas canvas, SKPoint center, float radius)
    {
        Shadows.Paint(canvas, Painting.Around(center, radius), radius, knobShadow);
        canvas.Disc(center with { Y = center.Y + 2 }, radius, Palette.PaperLip);
        canvas.Disc(center with { Y = center.Y - 2 }, radius - 1, Palette.White);
    }
}
