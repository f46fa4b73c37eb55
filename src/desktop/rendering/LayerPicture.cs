using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// The cached texture of one canvas. Only dirty areas are repainted; moving, fading and scaling just transform the quad. Of a canvas
/// much larger than the window, only the part around the visible area is cached.
/// </summary>
sealed class LayerPicture(Canvas canvas) : IDisposable
{
    /// <summary>The largest canvas that is cached whole, in window sizes.</summary>
    const float LargestPart = 1.5f;

    /// <summary>Sizes are rounded up, so that a slightly longer text needs no new texture.</summary>
    const int SizeStep = 32;

    uint texture;
    SKSizeI size;
    SKRect area, content, stale;
    float scale, lastScale;
    bool isMeasured;

    /// <summary>The last frame in which the canvas was visible.</summary>
    public int LastShown { get; set; }

    /// <summary>Works out the dirty area, and allocates the texture if needed.</summary>
    public bool NeedsPaint(SKSize window)
    {
        var place = Interface.PlaceOf(canvas);
        if (canvas.IsStale || !isMeasured)
            (content, isMeasured) = (canvas.MeasureArea(), true);
        if (content.IsEmpty)
        {
            // The whole texture will be repainted, so dirty areas need not be tracked until then.
            canvas.TakeChangedArea();
            area = SKRect.Empty;
            return false;
        }
        if (!place.TryInvert(out var toCanvas))
            return false;
        var shown = toCanvas.MapRect(SKRect.Create(window));
        if (!shown.IntersectsWith(content))
            return false;

        var isNew = ChooseScale(place) || !area.Contains(SKRect.Intersect(shown, content));
        if (isNew)
            MakeRoom(ChooseArea(shown, window));
        var changed = canvas.IsStale ? canvas.TakeChangedArea() : SKRect.Empty;
        stale = isNew ? area : SKRect.Intersect(area, changed);
        return !stale.IsEmpty;
    }

    public void Paint(LayerPainter painter)
    {
        var toPixels = SKMatrix.CreateScaleTranslation(scale, scale, -area.Left * scale, -area.Top * scale);
        var part = SKRectI.Intersect(SKRectI.Ceiling(toPixels.MapRect(stale), outwards: true), SKRectI.Create(size));
        if (!part.IsEmpty)
            painter.Paint(canvas, toPixels, texture, part);
    }

    public void Show()
    {
        if (texture == 0 || content.IsEmpty)
            return;
        var (upperLeft, lowerLeft, lowerRight, upperRight) = Corners();
        var alpha = (byte)MathF.Round(Math.Clamp(canvas.Alpha, 0, 1) * 255);
        Rlgl.SetTexture(texture);
        Rlgl.Begin(DrawMode.Quads);
        Rlgl.Color4ub(alpha, alpha, alpha, alpha);
        AddCorner(0, 0, upperLeft);
        AddCorner(0, 1, lowerLeft);
        AddCorner(1, 1, lowerRight);
        AddCorner(1, 0, upperRight);
        Rlgl.End();
        Rlgl.SetTexture(0);
    }

    public void Dispose()
    {
        if (texture != 0)
            Rlgl.UnloadTexture(texture);
        texture = 0;
    }

    static void AddCorner(float x, float y, SKPoint place)
    {
        Rlgl.TexCoord2f(x, y);
        Rlgl.Vertex2f(place.X, place.Y);
    }

    /// <summary>Where the corners are in the window.</summary>
    (SKPoint UpperLeft, SKPoint LowerLeft, SKPoint LowerRight, SKPoint UpperRight) Corners()
    {
        var place = Interface.PlaceOf(canvas);
        var isPlain = place.SkewX == 0 && place.SkewY == 0 && MathF.Abs(place.ScaleX - scale) < .0001f && MathF.Abs(place.ScaleY - scale) < .0001f;
        if (!isPlain)
        {
            return (place.MapPoint(area.Left, area.Top), place.MapPoint(area.Left, area.Bottom),
                place.MapPoint(area.Right, area.Bottom), place.MapPoint(area.Right, area.Top));
        }

        // Whole pixels keep texts crisp.
        var corner = place.MapPoint(area.Left, area.Top);
        var (left, top) = (MathF.Round(corner.X), MathF.Round(corner.Y));
        var (right, bottom) = (left + size.Width, top + size.Height);
        return (new(left, top), new(left, bottom), new(right, bottom), new(right, top));
    }

    /// <summary>Follows the canvas's on-screen scale, but not at every step of a scale animation.</summary>
    bool ChooseScale(SKMatrix place)
    {
        var shown = MathF.Sqrt(place.ScaleX * place.ScaleX + place.SkewY * place.SkewY);
        var isAtRest = MathF.Abs(shown - lastScale) < .0001f;
        lastScale = shown;
        if (scale == 0)
            scale = canvas.PixelsPerUnit;
        else if (isAtRest && MathF.Abs(shown - scale) > .0001f)
            scale = shown;
        else
            return false;
        return true;
    }

    SKRect ChooseArea(SKRect shown, SKSize window)
    {
        var fits = content.Width * scale <= window.Width * LargestPart && content.Height * scale <= window.Height * LargestPart;
        return fits ? content : SKRect.Intersect(content, SKRect.Inflate(shown, shown.Width / 4, shown.Height / 4));
    }

    /// <summary>Allocates a pixel-aligned texture for a part of the canvas.</summary>
    void MakeRoom(SKRect part)
    {
        var (left, top) = (MathF.Floor(part.Left * scale), MathF.Floor(part.Top * scale));
        var wanted = new SKSizeI(RoundUp(part.Right * scale - left), RoundUp(part.Bottom * scale - top));
        area = SKRect.Create(left / scale, top / scale, wanted.Width / scale, wanted.Height / scale);
        if (wanted == size && texture != 0)
            return;
        Dispose();
        size = wanted;
        texture = RenderTexture.CreateTexture(size.Width, size.Height);

        static int RoundUp(float pixels) => ((int)MathF.Ceiling(pixels) + SizeStep - 1) / SizeStep * SizeStep;
    }
}
