using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// The cached texture of one canvas. Only dirty areas are repainted; moving, fading and scaling just transform the quad. Of a canvas
/// larger than the window, only the part around the visible area is cached; one that is a single plain color needs no texture.
/// </summary>
sealed class LayerPicture(Canvas canvas, LayerTextures textures) : IDisposable
{
    /// <summary>Sizes are rounded up, so that a slightly longer text needs no new texture.</summary>
    public const int SizeStep = 32;

    LayerTexture? texture;
    SKSizeI size;
    SKRect area, content, stale;
    float scale, lastScale;
    SKColor? plainColor;
    bool isMeasured;
    bool? isFiltered;

    /// <summary>The last frame in which the canvas was visible.</summary>
    public int LastShown { get; set; }

    public bool HasPage => texture?.Size == textures.PageSize;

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
            if (HasPage)
                Dispose();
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
        // Filtering reads a row and a column beyond the picture, where the texture may hold what another canvas has left.
        var part = stale == area
            ? SKRectI.Create(size.Width + 1, size.Height + 1)
            : SKRectI.Intersect(SKRectI.Ceiling(toPixels.MapRect(stale), outwards: true), SKRectI.Create(size));
        if (!part.IsEmpty)
            painter.Paint(canvas, toPixels, texture!.Value.Id, part);
    }

    public void Show()
    {
        if (content.IsEmpty)
            return;
        var place = Interface.PlaceOf(canvas);
        if (plainColor is { } color)
            DrawQuad(textures.White, textures.White.Size, place, content, color);
        else if (texture is { } picture && !area.IsEmpty)
            ShowTexture(picture, place);
    }

    public void Dispose()
    {
        if (texture is { } used)
            textures.Return(used);
        texture = null;
    }

    void ShowTexture(LayerTexture picture, SKMatrix place)
    {
        var isAligned = place is { SkewX: 0, SkewY: 0 }
            && MathF.Abs(place.ScaleX - scale) < .0001f && MathF.Abs(place.ScaleY - scale) < .0001f;
        if (isFiltered != !isAligned)
            LayerTextures.Filter(picture, !isAligned);
        isFiltered = !isAligned;
        if (!isAligned)
        {
            DrawQuad(picture, size, place, area, SKColors.White);
            return;
        }

        // Whole pixels keep texts crisp.
        var corner = place.MapPoint(area.Left, area.Top);
        var pixels = SKRect.Create(new SKPoint(MathF.Round(corner.X), MathF.Round(corner.Y)), size);
        DrawQuad(picture, size, SKMatrix.Identity, pixels, SKColors.White);
    }

    void DrawQuad(LayerTexture picture, SKSize texels, SKMatrix place, SKRect quad, SKColor tint)
    {
        var alpha = Math.Clamp(canvas.Alpha, 0, 1) * tint.Alpha / 255;
        if (alpha == 0)
            return;
        var (right, bottom) = (texels.Width / picture.Size.Width, texels.Height / picture.Size.Height);
        Rlgl.SetTexture(picture.Id);
        Rlgl.Begin(DrawMode.Quads);
        Rlgl.Color4ub(Faded(tint.Red), Faded(tint.Green), Faded(tint.Blue), Faded(255));
        AddCorner(0, 0, place.MapPoint(quad.Left, quad.Top));
        AddCorner(0, bottom, place.MapPoint(quad.Left, quad.Bottom));
        AddCorner(right, bottom, place.MapPoint(quad.Right, quad.Bottom));
        AddCorner(right, 0, place.MapPoint(quad.Right, quad.Top));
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
        var margin = textures.Margin;
        var fits = content.Width * scale <= window.Width + 2 * margin && content.Height * scale <= window.Height + 2 * margin;
        return fits ? content : SKRect.Intersect(content, SKRect.Inflate(shown, margin / scale, margin / scale));
    }

    /// <summary>Gets a pixel-aligned texture for a part of the canvas.</summary>
    void MakeRoom(SKRect part)
    {
        var (left, top) = (MathF.Floor(part.Left * scale), MathF.Floor(part.Top * scale));
        var wanted = new SKSizeI(RoundUp(part.Right * scale - left), RoundUp(part.Bottom * scale - top));
        area = SKRect.Create(left / scale, top / scale, wanted.Width / scale, wanted.Height / scale);
        if (wanted == size && texture is not null)
            return;
        Dispose();
        size = wanted;
        (texture, isFiltered) = (textures.Take(size), null);

        static int RoundUp(float pixels) => ((int)MathF.Ceiling(pixels) + SizeStep - 1) / SizeStep * SizeStep;
    }
}
