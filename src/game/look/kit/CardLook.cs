using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>A card of paper that lies on a menu or floats over the city.</summary>
public static class CardLook
{
    const float PromotedFrame = 7;

    public static void Paint(SKCanvas canvas, SKRect bounds) => Paint(canvas, bounds, Palette.Paper);

    public static void Paint(SKCanvas canvas, SKRect bounds, SKColor color)
    {
        Shadows.Paint(canvas, bounds, Radii.Card, Shadow.Card);
        canvas.Box(bounds, Radii.Card, color);
    }

    /// <summary>A white card with a thin edge, for things on offer; the best offer has a frame of gold.</summary>
    public static void PaintOffer(SKCanvas canvas, SKRect bounds, bool isPromoted = false)
    {
        Paint(canvas, bounds, Palette.White);
        canvas.Frame(bounds, Radii.Card, isPromoted ? Palette.Gold : Palette.Line, isPromoted ? PromotedFrame : 3);
    }

    /// <summary>A card in one strong color, with rays of light that spread from its picture.</summary>
    /// <param name="raysFromRight">How far the picture's middle is from the right edge.</param>
    public static void PaintBanner(SKCanvas canvas, SKRect bounds, SKColor color, float raysFromRight)
    {
        Shadows.Paint(canvas, bounds, Radii.Card, Shadow.Card);
        canvas.Save();
        canvas.ClipBox(bounds, Radii.Card);
        canvas.Gradient(bounds, color, color.Darker(.45f));
        GroundLook.PaintRays(canvas, new SKPoint(bounds.Right - raysFromRight, bounds.MidY), bounds.Width, Palette.White.Fade(.09f));
        canvas.Restore();
    }

    /// <summary>A shallow field in a card, for values that belong together.</summary>
    public static void PaintInset(SKCanvas canvas, SKRect bounds) => canvas.Box(bounds, Radii.Tile, Palette.Inset);

    /// <summary>The pale gold field for rewards and good advice.</summary>
    public static void PaintHint(SKCanvas canvas, SKRect bounds) => canvas.Box(bounds, Radii.Tile, Palette.Hint);
}
