using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The box in which people of the studio speak, and what else leads the player's eye.</summary>
public static class DialogLook
{
    public const float BoxWidth = 1560;
    public const float BoxHeight = 320;
    public const float BoxMargin = 28;
    public const float TextMargin = 56;
    public const float PortraitWidth = 462;
    public const float PortraitHeight = 517;

    /// <summary>So much of a portrait is hidden behind the box.</summary>
    public const float PortraitOverlap = 24;

    public const float PictureSize = 420;

    /// <summary>Reaches from any place to every corner of any window.</summary>
    public const float DarknessReach = 10_000;

    public static readonly TextStyle Talk = TextStyles.Body with { Size = 44, LineHeight = 1.25f };
    public static readonly TextStyle Announcement = TextStyles.Title with { Wraps = true, Alignment = TextAlignment.Center };

    /// <summary>The tint of whoever only listens.</summary>
    public static readonly SKColor Unfocused = new(0xFFB9AED0);

    /// <summary>Calms the city behind the speakers.</summary>
    public static void PaintShade(SKCanvas canvas, SKRect bounds) => canvas.Gradient(bounds, Palette.Plum.Fade(0), Palette.Plum.Fade(.7f));

    public static void PaintShadow(SKCanvas canvas, SKRect bounds) => Shadows.Paint(canvas, bounds, Radii.Sheet, Shadow.Sheet);

    /// <summary>A sunny disc for the thing that is spoken of.</summary>
    public static void PaintPictureGround(SKCanvas canvas, SKRect bounds)
    {
        var (center, radius) = (new SKPoint(bounds.MidX, bounds.MidY), bounds.Width / 2);
        Shadows.Paint(canvas, bounds, radius, Shadow.Card);
        canvas.Disc(center, radius, Palette.Hint);
        canvas.Save();
        canvas.ClipBox(bounds, radius);
        GroundLook.PaintRays(canvas, center, bounds.Width, Palette.Gold.Fade(.35f));
        canvas.Restore();
        canvas.Frame(bounds, radius, Palette.Paper, 14);
    }

    /// <summary>Dims everything but the bounds, which get a frame of gold.</summary>
    public static void PaintFocus(SKCanvas canvas, SKRect bounds)
    {
        bounds.Inflate(Spacing.Gap, Spacing.Gap);
        using var window = new SKRoundRect(bounds, Radii.Card);
        canvas.Save();
        canvas.ClipRoundRect(window, SKClipOperation.Difference, antialias: true);
        GroundLook.PaintDim(canvas, SKRect.Inflate(bounds, DarknessReach, DarknessReach), .8f);
        canvas.Restore();
        canvas.Frame(bounds, Radii.Card, Palette.Gold, 7);
    }
}
