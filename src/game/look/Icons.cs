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

    public static bool Exists(string name) => library.Value.Find(name) is not null;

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

    internal static Drawing? Find(string name) => library.Value.Find(name);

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
            Report(key.Name, $"cannot be painted ({error.Message})");
        }
        return placeholder.Value;
    }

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
