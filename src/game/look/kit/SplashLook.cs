using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The evening before the premiere: a plum sky with rays of light, the studio's sign, and a long film.</summary>
public static class SplashLook
{
    public const float FrameWidth = 330;

    /// <summary>For the game's name alone.</summary>
    public static readonly TextStyle Lettering = new(132, FontWeight.Black) { Alignment = TextAlignment.Center };

    const float FrameMargin = 12;
    const float Edge = 62;
    const float HoleStep = 55;

    static readonly SKColor skyTop = new(0xFF5B3A96);
    static readonly SKColor skyBottom = new(0xFF24153F);
    static readonly SKColor ray = new(0x24FFE2A0);

    public static void PaintGround(SKCanvas canvas, SKRect bounds)
    {
        canvas.Gradient(bounds, skyTop, skyBottom);
        canvas.Save();
        canvas.ClipRect(bounds);
        GroundLook.PaintRays(canvas, new SKPoint(bounds.MidX, bounds.Bottom), bounds.Width + bounds.Height, ray, .13f);
        canvas.Restore();
    }

    public static void PaintSign(SKCanvas canvas, SKRect bounds) => canvas.Raised(bounds, Radii.Picture, Palette.Paper, .5f, 6);

    /// <summary>A film of scenes, side by side, as often as there is room.</summary>
    public static void PaintFilm(SKCanvas canvas, SKRect bounds, IReadOnlyList<string> scenes)
    {
        canvas.DrawRect(bounds, Brush.Fill(Palette.Ink));
        for (var x = bounds.Left; x < bounds.Right; x += HoleStep)
        {
            canvas.Box(SKRect.Create(x + 12, bounds.Top + 17, 30, 26), 7, Palette.Perforation);
            canvas.Box(SKRect.Create(x + 12, bounds.Bottom - 43, 30, 26), 7, Palette.Perforation);
        }
        for (var i = 0; i * FrameWidth < bounds.Width; i++)
        {
            var frame = SKRect.Create(bounds.Left + i * FrameWidth, bounds.Top + Edge, FrameWidth, bounds.Height - 2 * Edge);
            frame.Inflate(-FrameMargin, 0);
            canvas.Cover(Icons.Get(scenes[i % scenes.Count]), frame, Radii.Picture);
        }
    }
}
