using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The studio's pictures by name, each drawn from its file once.</summary>
public static class Icons
{
    /// <summary>Where the drawings and their other names lie.</summary>
    internal static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content", "icons");

    static readonly Lazy<DrawingLibrary> library = new(() => new DrawingLibrary(Folder));
    static readonly ConcurrentDictionary<(string Name, SKColor Ink), SKPicture> named = new();
    static readonly ConcurrentDictionary<(Drawing Drawing, SKColor Ink), SKPicture> recorded = new();
    static readonly ConcurrentDictionary<string, bool> reported = new();
    static readonly Lazy<SKPicture> placeholder = new(RecordPlaceholder);

    /// <summary>The picture of that name; its <see cref="SKPicture.CullRect"/> is the box it was drawn in.</summary>
    public static SKPicture Get(string name) => Get(name, Palette.Ink);

    /// <summary>The picture in a color of the caller's choice, for the glyphs that stand on buttons.</summary>
    public static SKPicture Get(string name, SKColor ink) =>
        named.TryGetValue((name, ink), out var picture) ? picture : named.GetOrAdd((name, ink), Record);

    /// <summary>A damaged one exists too: it is painted as the placeholder.</summary>
    public static bool Exists(string name) => library.Value.Has(name);

    /// <summary>Draws all pictures ahead of their first use; for a worker thread.</summary>
    public static void Prepare()
    {
        foreach (var name in library.Value.FileNames)
            Get(name);
    }

    /// <summary>Paints an icon as large as fits into the bounds.</summary>
    public static void Paint(SKCanvas canvas, SKRect bounds, string name) => canvas.Picture(Get(name), bounds);

    /// <inheritdoc cref="Paint(SKCanvas, SKRect, string)"/>
    public static void Paint(SKCanvas canvas, SKRect bounds, string name, SKColor ink) => canvas.Picture(Get(name, ink), bounds);

    /// <summary>Paints one group of a drawing, as a part of a larger picture. A damaged part is left out.</summary>
    internal static void PaintLayer(SKCanvas canvas, string name, string layer, Func<string, SKColor> colors)
    {
        var depth = canvas.SaveCount;
        try
        {
            library.Value.Find(name)?.PaintLayer(canvas, layer, colors);
        }
        catch (Exception error)
        {
            canvas.RestoreToCount(depth);
            ReportDamage(name, error);
        }
    }

    static SKPicture Record((string Name, SKColor Ink) key)
    {
        try
        {
            if (library.Value.Find(key.Name) is { } drawing)
                return recorded.GetOrAdd((drawing, key.Ink), _ => drawing.Record(_ => key.Ink));
            Report(key.Name, "is missing");
        }
        catch (Exception error)
        {
            ReportDamage(key.Name, error);
        }
        return placeholder.Value;
    }

    static void ReportDamage(string name, Exception error) => Report(name, $"cannot be painted ({error.Message})");

    static void Report(string name, string problem)
    {
        if (reported.TryAdd(name, true))
            Debug.EngineLog.Warning($"The icon \"{name}\" {problem}.");
    }

    /// <summary>An empty frame with a question in it: nobody overlooks it.</summary>
    static SKPicture RecordPlaceholder()
    {
        var box = new SKRect(-50, -50, 50, 50);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(box);
        canvas.Box(box, Radii.Picture, SKColors.Magenta);
        new TextLayout("?", TextStyles.Hero with { Alignment = TextAlignment.Center }).Paint(canvas, box, SKColors.White);
        return recorder.EndRecording();
    }
}
