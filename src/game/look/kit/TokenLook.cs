using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The round sign over a building: it fills while the building works and turns to its colour when it is ready.</summary>
public static class TokenLook
{
    const float RingWidth = 9;

    /// <summary>The lower edge of the bounds is the tip that touches the building.</summary>
    public static void Paint(SKCanvas canvas, SKRect bounds, SKPicture icon, float progress, SKColor colour)
    {
        var isReady = progress >= 1;
        var radius = bounds.Width / 2;
        var centre = new SKPoint(bounds.MidX, bounds.Top + radius);
        var ground = isReady ? colour : Palette.Paper;
        Shadows.Paint(canvas, Painting.Around(centre, radius), radius, Shadow.Pill);
        PaintTip(canvas, centre, radius, bounds.Bottom, ground);
        canvas.Disc(centre, radius, ground);
        if (isReady)
        {
            canvas.Disc(centre, radius - RingWidth, Palette.Paper);
        }
        else
        {
            canvas.Ring(centre, radius - RingWidth, Palette.Trough, RingWidth);
            canvas.Arc(centre, radius - RingWidth, progress, colour, RingWidth);
        }
        canvas.Picture(icon, Painting.Around(centre, radius * .6f));
    }

    static void PaintTip(SKCanvas canvas, SKPoint centre, float radius, float bottom, SKColor colour)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(centre.X - radius * .4f, centre.Y + radius * .8f);
        outline.LineTo(centre.X + radius * .4f, centre.Y + radius * .8f);
        outline.LineTo(centre.X, bottom);
        outline.Close();
        using var path = outline.Detach();
        canvas.DrawPath(path, Brush.Fill(colour));
    }
}
