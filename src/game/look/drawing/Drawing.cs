using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// A picture as an artist writes it: an SVG file of flat shapes, see content/icons/README.md.
/// Colours may be left open, as <c>currentColor</c> or <c>var(--hair)</c>, and are chosen when it is painted.
/// </summary>
sealed partial class Drawing
{
    readonly XElement root;

    Drawing(XElement root)
    {
        this.root = root;
        float[] box = SvgShapes.Numbers(root.Attribute("viewBox")?.Value ?? "0 0 100 100");
        Box = SKRect.Create(box[0], box[1], box[2], box[3]);
    }

    public static Drawing Load(string path) => new(XElement.Load(path));

    public SKRect Box { get; }

    /// <summary>Records the whole drawing.</summary>
    /// <param name="colours">Gives the colours that the drawing leaves open, by their names.</param>
    public SKPicture Record(Func<string, SKColor> colours)
    {
        using var recorder = new SKPictureRecorder();
        Paint(recorder.BeginRecording(Box), colours);
        return recorder.EndRecording();
    }

    public void Paint(SKCanvas canvas, Func<string, SKColor> colours)
    {
        canvas.Save();
        if (root.Attribute("overflow")?.Value == "hidden")
            canvas.ClipRect(Box);
        PaintChildren(canvas, root, colours);
        canvas.Restore();
    }

    /// <summary>Paints only the group of that id; a drawing without such a group adds nothing.</summary>
    public void PaintLayer(SKCanvas canvas, string id, Func<string, SKColor> colours)
    {
        if (root.Elements().FirstOrDefault(element => element.Attribute("id")?.Value == id) is { } layer)
            PaintElement(canvas, layer, colours);
    }

    void PaintChildren(SKCanvas canvas, XElement parent, Func<string, SKColor> colours)
    {
        foreach (var element in parent.Elements())
            PaintElement(canvas, element, colours);
    }

    void PaintElement(SKCanvas canvas, XElement element, Func<string, SKColor> colours)
    {
        switch (element.Name.LocalName)
        {
            case "linearGradient" or "clipPath":
                return;
            case "g":
                canvas.Save();
                Turn(canvas, element);
                Clip(canvas, element);
                PaintChildren(canvas, element, colours);
                canvas.Restore();
                return;
            case "image":
                PaintImage(canvas, element);
                return;
            default:
                PaintShape(canvas, element, colours);
                return;
        }
    }

    /// <summary>Another drawing of the library, so that a pile of gems is made of the one gem.</summary>
    static void PaintImage(SKCanvas canvas, XElement image)
    {
        var bounds = SKRect.Create(image.Number("x"), image.Number("y"), image.Number("width"), image.Number("height"));
        Icons.Paint(canvas, bounds, Path.GetFileNameWithoutExtension(image.Attribute("href")?.Value ?? ""));
    }

    void PaintShape(SKCanvas canvas, XElement shape, Func<string, SKColor> colours)
    {
        using var path = SvgShapes.Outline(shape);
        float opacity = shape.Number("opacity", 1);
        string fill = Inherited(shape, "fill") ?? "#000000";
        float shade = shape.Number("data-shade");
        if (fill.StartsWith("url(", StringComparison.Ordinal))
            PaintGradient(canvas, path, Referenced(fill), opacity);
        else if (fill != "none" && shade > 0)
            Shading.Paint(canvas, path, Colour(fill, colours).Fade(opacity), shade);
        else if (fill != "none")
            canvas.DrawPath(path, Brush.Fill(Colour(fill, colours).Fade(opacity)));

        if (Inherited(shape, "stroke") is not (null or "none") and var stroke)
        {
            float width = SvgShapes.Numbers(Inherited(shape, "stroke-width") ?? "1")[0];
            canvas.DrawPath(path, Brush.Stroke(Colour(stroke, colours).Fade(opacity), width));
        }
    }

    /// <summary>From one colour to the next, along a line given in shares of the path's width and height.</summary>
    static void PaintGradient(SKCanvas canvas, SKPath path, XElement gradient, float opacity)
    {
        var box = path.Bounds;
        var stops = gradient.Elements().ToList();
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(box.Left + box.Width * gradient.Number("x1"), box.Top + box.Height * gradient.Number("y1")),
            new SKPoint(box.Left + box.Width * gradient.Number("x2", 1), box.Top + box.Height * gradient.Number("y2")),
            [.. stops.Select(stop => SKColor.Parse(stop.Attribute("stop-color")!.Value).Fade(stop.Number("stop-opacity", 1) * opacity))],
            [.. stops.Select(stop => stop.Number("offset"))],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }

    static void Turn(SKCanvas canvas, XElement group)
    {
        foreach (Match step in Transformation().Matches(group.Attribute("transform")?.Value ?? ""))
        {
            float[] values = SvgShapes.Numbers(step.Groups["values"].Value);
            switch (step.Groups["name"].Value)
            {
                case "translate":
                    canvas.Translate(values[0], values.ElementAtOrDefault(1));
                    break;
                case "scale":
                    canvas.Scale(values[0], values.Length > 1 ? values[1] : values[0]);
                    break;
                case "rotate":
                    canvas.RotateDegrees(values[0], values.ElementAtOrDefault(1), values.ElementAtOrDefault(2));
                    break;
            }
        }
    }

    void Clip(SKCanvas canvas, XElement group)
    {
        if (group.Attribute("clip-path")?.Value is not { } reference)
            return;
        using var outline = SvgShapes.Outline(Referenced(reference).Elements().First());
        canvas.ClipPath(outline, SKClipOperation.Intersect, true);
    }

    /// <summary>The element that <c>url(#id)</c> names.</summary>
    XElement Referenced(string url)
    {
        string id = url["url(#".Length..^1];
        return root.Descendants().First(element => element.Attribute("id")?.Value == id);
    }

    static string? Inherited(XElement shape, string attribute) =>
        shape.AncestorsAndSelf().Select(element => element.Attribute(attribute)?.Value).FirstOrDefault(value => value != null);

    static SKColor Colour(string text, Func<string, SKColor> colours)
    {
        if (text.StartsWith('#'))
            return SKColor.Parse(text);
        return colours(text.StartsWith("var(--", StringComparison.Ordinal) ? text["var(--".Length..^1] : text);
    }

    [GeneratedRegex(@"(?<name>\w+)\((?<values>[^)]*)\)")]
    private static partial Regex Transformation();
}
