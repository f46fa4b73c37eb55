/*
 * Walks a drawing's elements in document order and paints each on the canvas, later ones over
 * earlier ones. Paint sorts them by tag: groups change the canvas and recurse through
 * PaintChildren, images go to Icons, and the rest become paths through SvgShapes. The root is kept
 * because gradients and clips are looked up by id anywhere in the drawing. Colors left open are
 * asked of the function given at construction. Drawing creates a painter for each recording or
 * layer, after SvgSubset has checked the elements.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Paints the elements of one drawing.</summary>
sealed partial class DrawingPainter(SKCanvas canvas, XElement root, Func<string, SKColor> colors)
{
    public void PaintChildren(XElement parent)
    {
        foreach (var element in parent.Elements())
            Paint(element);
    }

    public void Paint(XElement element)
    {
        switch (element.Name.LocalName)
        {
            // Definitions paint nothing where they stand; shapes and groups fetch them by id.
            case "linearGradient" or "clipPath":
                return;
            case "g":
                // Save and Restore keep the group's transform and clip from reaching its later
                // siblings.
                canvas.Save();
                // Before the clip, so that the clip's outline is measured in the group's own,
                // already moved coordinates.
                Turn(element);
                Clip(element);
                PaintChildren(element);
                canvas.Restore();
                return;
            case "image":
                PaintImage(element);
                return;
            default:
                PaintShape(element);
                return;
        }
    }

    /// <summary>Another drawing of the library, so that a pile of gems is made of the one gem.</summary>
    void PaintImage(XElement image)
    {
        // Folder and ending are dropped: "../gem.svg" asks for "gem".
        var name = Path.GetFileNameWithoutExtension(image.Attribute("href")?.Value ?? "");
        if (!Icons.Exists(name))
            throw new FormatException($"It shows \"{name}\", which nobody has drawn.");
        Icons.Paint(canvas, SKRect.Create(image.Number("x"), image.Number("y"), image.Number("width"), image.Number("height")), name);
    }

    void PaintShape(XElement shape)
    {
        using var path = SvgShapes.Outline(shape);
        var opacity = shape.Number("opacity", 1);
        // Black when neither the shape nor anything around it names a fill, as SVG has it.
        var fill = Inherited(shape, "fill") ?? "#000000";
        var shade = shape.Number("data-shade");
        // A gradient comes first, so data-shade has no effect on a shape filled with one.
        if (fill.StartsWith("url(", StringComparison.Ordinal))
            PaintGradient(path, Referenced(fill), opacity);
        else if (fill != "none" && shade > 0)
            Shading.Paint(canvas, path, Color(fill).Fade(opacity), shade);
        else if (fill != "none")
            canvas.DrawPath(path, Brush.Fill(Color(fill).Fade(opacity)));

        // After the fill, so that the whole width of the line stays visible.
        if (Inherited(shape, "stroke") is not (null or "none") and var stroke)
        {
            var width = SvgShapes.Numbers(Inherited(shape, "stroke-width") ?? "1")[0];
            canvas.DrawPath(path, Brush.Stroke(Color(stroke).Fade(opacity), width));
        }
    }

    /// <summary>From one color to the next, along a line given in shares of the path's width and height.</summary>
    void PaintGradient(SKPath path, XElement gradient, float opacity)
    {
        // A path from x 10 to 50 with x1 of .25 starts its gradient at x 20. Without any of the
        // four attributes it runs from left to right.
        var box = path.Bounds;
        var stops = gradient.Elements().ToList();
        // Stop colors are parsed directly, so they must be written out; an open color such as
        // var(--hair) would throw here.
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(box.Left + box.Width * gradient.Number("x1"), box.Top + box.Height * gradient.Number("y1")),
            new SKPoint(box.Left + box.Width * gradient.Number("x2", 1), box.Top + box.Height * gradient.Number("y2")),
            [.. stops.Select(stop => SKColor.Parse(stop.Attribute("stop-color")!.Value).Fade(stop.Number("stop-opacity", 1) * opacity))],
            [.. stops.Select(stop => stop.Number("offset"))],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }

    void Turn(XElement group)
    {
        // Steps apply in the written order, each within those before it: "translate(10 0)
        // scale(2)" takes x 3 to 16.
        foreach (Match step in Transformation().Matches(group.Attribute("transform")?.Value ?? ""))
        {
            var values = SvgShapes.Numbers(step.Groups["values"].Value);
            switch (step.Groups["name"].Value)
            {
                case "translate":
                    // A missing second value is 0, while a lone scale value counts for both
                    // directions.
                    canvas.Translate(values[0], values.ElementAtOrDefault(1));
                    break;
                case "scale":
                    canvas.Scale(values[0], values.Length > 1 ? values[1] : values[0]);
                    break;
                case "rotate":
                    // Without a center it turns around the origin.
                    canvas.RotateDegrees(values[0], values.ElementAtOrDefault(1), values.ElementAtOrDefault(2));
                    break;
            }
        }
    }

    void Clip(XElement group)
    {
        if (group.Attribute("clip-path")?.Value is not { } reference)
            return;
        // Only the first shape in the clipPath counts.
        using var outline = SvgShapes.Outline(Referenced(reference).Elements().First());
        canvas.ClipPath(outline, SKClipOperation.Intersect, true);
    }

    /// <summary>The element that <c>url(#id)</c> names.</summary>
    XElement Referenced(string url)
    {
        // "url(#glow)" becomes "glow". An id that the drawing lacks makes First throw.
        var id = url["url(#".Length..^1];
        return root.Descendants().First(element => element.Attribute("id")?.Value == id);
    }

    /// <summary>
    /// The nearest value wins, beginning with the shape's own. The search climbs to the root, so a
    /// layer painted alone still gets the colors set there.
    /// </summary>
    static string? Inherited(XElement shape, string attribute) =>
        shape.AncestorsAndSelf().Select(element => element.Attribute(attribute)?.Value).FirstOrDefault(value => value is not null);

    SKColor Color(string text)
    {
        // "#" colors are parsed, "var(--hair)" asks for "hair", and any other text, such as
        // "currentColor", is asked for as it stands.
        if (text.StartsWith('#'))
            return SKColor.Parse(text);
        return colors(text.StartsWith("var(--", StringComparison.Ordinal) ? text["var(--".Length..^1] : text);
    }

    [GeneratedRegex(@"(?<name>\w+)\((?<values>[^)]*)\)")]
    private static partial Regex Transformation();
}
