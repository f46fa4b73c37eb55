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

    public void Draw()
    {
        var layers = engine.Interface.Layers;
        Paint(layers);
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        foreach (var layer in layers)
            Show(layer);
        Raylib.EndBlendMode();
        ForgetClosed();
    }

    public void Dispose()
    {
        foreach (var picture in pictures.Values)
            picture.Dispose();
    }

    void Paint(List<Canvas> layers)
    {
        var window = new SKSize(engine.Screen.Width, engine.Screen.Height);
        foreach (var layer in layers)
        {
            if (!pictures.TryGetValue(layer, out var picture))
                pictures.Add(layer, picture = new LayerPicture(layer));
            picture.LastShown = engine.Time.Frame;
            if (picture.NeedsPaint(window))
                picture.Paint(painter);
        }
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
