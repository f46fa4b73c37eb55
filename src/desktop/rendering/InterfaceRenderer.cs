using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Lays the pictures of all canvases over the lot, the lowest first.</summary>
sealed class InterfaceRenderer(GameEngine engine) : IDisposable
{
    /// <summary>Frames for which a hidden canvas keeps its cached texture, in case it is shown again.</summary>
    const int KeptFrames = 600;

    const float Faint = .5f;

    readonly LayerTextures textures = new();
    readonly LayerPainter painter = new();
    readonly Dictionary<Canvas, LayerPicture> pictures = [];
    readonly List<Canvas> painted = [];

    /// <summary>Brings the pictures of the visible canvases up to date.</summary>
    public void Paint()
    {
        painted.Clear();
        var window = new SKSize(engine.Screen.Width, engine.Screen.Height);
        textures.Follow(window.ToSizeI());
        foreach (var layer in engine.Interface.Layers)
        {
            if (!pictures.TryGetValue(layer, out var picture))
                pictures.Add(layer, picture = new LayerPicture(layer, textures));
            var wasShown = picture.LastShown == engine.Time.Frame - 1;
            picture.LastShown = engine.Time.Frame;
            if (!wasShown && CanWait(layer))
                continue;
            if (picture.NeedsPaint(window))
                picture.Paint(painter);
            painted.Add(layer);
        }
        ForgetClosed();
        if (textures.LacksPages && FindLongestHiddenPage() is { } hidden)
            Forget(hidden);
    }

    /// <summary>Shows what was painted last.</summary>
    public void Draw()
    {
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        foreach (var layer in painted)
            Show(layer);
        Raylib.EndBlendMode();
    }

    public void Dispose()
    {
        foreach (var picture in pictures.Values)
            picture.Dispose();
        textures.Dispose();
        painter.Dispose();
    }

    /// <summary>The frame in which a menu opens is spent on filling it. It is still faint then, so the next one paints it.</summary>
    static bool CanWait(Canvas layer) => layer.Alpha < Faint && layer.PlainColor is null;

    void Show(Canvas layer)
    {
        if (Interface.ClipOf(layer) is not { } clip)
        {
            pictures[layer].Show();
            return;
        }
        var pixels = SKRectI.Round(clip);
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(pixels.Left, (int)engine.Screen.Height - pixels.Bottom, Math.Max(0, pixels.Width), Math.Max(0, pixels.Height));
        pictures[layer].Show();
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableScissorTest();
    }

    Canvas? FindLongestHiddenPage()
    {
        (Canvas? Canvas, int LastShown) longest = (null, engine.Time.Frame);
        foreach (var (canvas, picture) in pictures)
            if (picture.HasPage && picture.LastShown < longest.LastShown)
                longest = (canvas, picture.LastShown);
        return longest.Canvas;
    }

    void ForgetClosed()
    {
        foreach (var (canvas, picture) in pictures)
            if (!canvas.IsAlive || engine.Time.Frame - picture.LastShown >= KeptFrames)
                Forget(canvas);
    }

    void Forget(Canvas canvas)
    {
        pictures[canvas].Dispose();
        pictures.Remove(canvas);
    }
}
