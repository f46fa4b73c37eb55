using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// The cached texture of one canvas. Only dirty areas are repainted; moving, fading and scaling just transform the quad. Of a canvas
/// much larger than the window, only the part around the visible area is cached; one that is a single plain color needs no texture.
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
    SKColor? plainColor;
    bool isMeasured, isFiltered;

    /// <summary>The last frame in which the canvas was visible.</summary>
    public int LastShown { get; set; }

    /// <summary>Works out the dirty area, and allocates the texture if needed.</summary>
    public bool NeedsPaint(SKSize window)
    {
        var place = Interface.PlaceOf(canvas);
        if (canvas.IsStale || !isMeasured)
            (content, plainColor, isMeasured) = (canvas.MeasureArea(), canvas.PlainColor, true);
        if (content.IsEmpty || plainColor is not null)
        {
            // Should a texture be needed again, all of it is repainted, so dirty areas need not be tracked until then.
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
        if (content.IsEmpty)
            return;
        var place = Interface.PlaceOf(canvas);
        if (plainColor is { } color)
            DrawQuad(Rlgl.GetTextureIdDefault(), place, content, color);
        else if (texture != 0)
            ShowTexture(place);
    }

    public void Dispose()
    {
        if (texture != 0)
            Rlgl.UnloadTexture(texture);
        texture = 0;
    }

    void ShowTexture(SKMatrix place)
    {
        var isAligned = place is { SkewX: 0, SkewY: 0 } && MathF.Abs(place.ScaleX - scale) < .0001f && MathF.Abs(place.ScaleY - scale) < .0001f;
        Filter(!isAligned);
        if (!isAligned)
        {
            DrawQuad(texture, place, area, SKColors.White);
            return;
        }

        // Whole pixels keep texts crisp.
        var corner = place.MapPoint(area.Left, area.Top);
        DrawQuad(texture, SKMatrix.Identity, SKRect.Create(new SKPoint(MathF.Round(corner.X), MathF.Round(corner.Y)), size), SKColors.White);
    }

    /// <summary>Where each texel meets one pixel, filtering changes nothing, and costs a software renderer much.</summary>
    void Filter(bool isOn)
    {
        if (isOn == isFiltered)
            return;
        isFiltered = isOn;
        Rlgl.TextureParameters(texture, OpenGl.MagFilter, isOn ? OpenGl.Linear : OpenGl.Nearest);
        Rlgl.TextureParameters(texture, OpenGl.MinFilter, isOn ? OpenGl.Linear : OpenGl.Nearest);
    }

    void DrawQuad(uint picture, SKMatrix place, SKRect quad, SKColor tint)
    {
        var alpha = Math.Clamp(canvas.Alpha, 0, 1) * tint.Alpha / 255;
        if (alpha == 0)
            return;
        Rlgl.SetTexture(picture);
        Rlgl.Begin(DrawMode.Quads);
        Rlgl.Color4ub(Faded(tint.Red), Faded(tint.Green), Faded(tint.Blue), Faded(255));
        AddCorner(0, 0, place.MapPoint(quad.Left, quad.Top));
        AddCorner(0, 1, place.MapPoint(quad.Left, quad.Bottom));
        AddCorner(1, 1, place.MapPoint(quad.Right, quad.Bottom));
        AddCorner(1, 0, place.MapPoint(quad.Right, quad.Top));
        Rlgl.End();
        Rlgl.SetTexture(0);

        byte Faded(byte channel) => (byte)MathF.Round(channel * alpha);
    }

    static void AddCorner(float x, float y, SKPoint place)
    {
        Rlgl.TexCoord2f(x, y);
        Rlgl.Vertex2f(place.X, place.Y);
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
        (texture, isFiltered) = (RenderTexture.CreateTexture(size.Width, size.Height), true);

        static int RoundUp(float pixels) => ((int)MathF.Ceiling(pixels) + SizeStep - 1) / SizeStep * SizeStep;
    }
}
