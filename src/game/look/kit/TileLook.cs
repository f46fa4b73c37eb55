using SkiaSharp;

namespace Orvanta.Kinetra.Look;

public enum TileState { Normal, Chosen, Locked }

/// <summary>One of several choices. The chosen one stands out white, framed and ticked; a locked one says so.</summary>
public static class TileLook
{
    const float FrameWidth = 7;
    const float TickRadius = 23;
    const float TickRim = 5;

    public static void Paint(SKCanvas canvas, SKRect bounds, TileState state = TileState.Normal)
    {
        if (state != TileState.Chosen)
        {
            canvas.Box(bounds, Radii.Tile, state == TileState.Locked ? Palette.Locked : Palette.Inset);
            return;
        }
        Shadows.Paint(canvas, bounds, Radii.Tile, Shadow.Tile);
        canvas.Box(bounds, Radii.Tile, Palette.White);
        canvas.Frame(bounds, Radii.Tile, Palette.Coral, FrameWidth);
    }

    /// <summary>The tick on the upper right corner of the chosen tile; paint it after what the tile holds.</summary>
    public static void PaintTick(SKCanvas canvas, SKRect bounds)
    {
        var center = new SKPoint(bounds.Right - 10, bounds.Top + 10);
        canvas.Disc(center, TickRadius + TickRim, Palette.Paper);
        canvas.Disc(center, TickRadius, Palette.Coral);
        Icons.Paint(canvas, Painting.Around(center, 15), "check", Palette.White);
    }

    /// <summary>Veils a locked picture and lays a lock over it.</summary>
    public static void PaintLock(SKCanvas canvas, SKRect picture)
    {
        canvas.Box(picture, Radii.Picture, Palette.SecondInk.Fade(.55f));
        Icons.Paint(canvas, Painting.Around(new SKPoint(picture.MidX, picture.MidY), 30), "lock", Palette.White);
    }
}
