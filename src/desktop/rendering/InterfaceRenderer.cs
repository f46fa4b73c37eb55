using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Lays the pictures of all canvases over the lot, the lowest first.</summary>
sealed class InterfaceRenderer(GameEngine engine) : IDisposable
{
    /// <summary>Frames for which a hidden canvas keeps its cached texture, in case it is shown again.</summary>
    const int KeptFrames = 600;

    readonly LayerPainter painter = new();
    readonly Dictionary<Canvas, LayerPicture> pictures = [];
    List<Canvas> layers = [];

    /// <summary>Brings the pictures of the visible canvases up to date.</summary>
    public void Paint()
    {
        layers = engine.Interface.Layers;
        var window = new SKSize(engine.Screen.Width, engine.Screen.Height);
        foreach (var layer in layers)
        {
            if (!pictures.TryGetValue(layer, out var picture))
                pictures.Add(layer, picture = new LayerPicture(layer));
            picture.LastShown = engine.Time.Frame;
            if (picture.NeedsPaint(window))
                picture.Paint(painter);
        }
        ForgetClosed();
    }

    /// <summary>Shows what was painted last.</summary>
    public void Draw()
    {
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        foreach (var layer in layers)
            Show(layer);
        Raylib.EndBlendMode();
    }

    public void Dispose()
    {
        foreach (var picture in pictures.Values)
            picture.Dispose();
        painter.Dispose();
    }

    void Show(Canvas layer)
    {
        if (Interface.ClipOf(layer) is not { } clip)
        {
            pictures[layer].Show();
            return;
        }
        var pixels = SKRectI.Round(clip);
        Raylib.BeginScissorMode(pixels.Left, pixels.Top, Math.Max(0, pixels.Width), Math.Max(0, pixels.Height));
        pictures[layer].Show();
        Raylib.EndScissorMode();
    }

    void ForgetClosed()
    {
        foreach (var (canvas, picture) in pictures)
        {
            if (canvas.IsAlive && engine.Time.Frame - picture.LastShown < KeptFrames)
                continue;
            picture.Dispose();
            pictures.Remove(canvas);
        }
    }
}
