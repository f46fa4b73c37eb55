using System.Xml.Linq;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// A picture as an artist writes it: an SVG file of flat shapes, see content/icons/README.md.
/// Colors may be left open, as <c>currentColor</c> or <c>var(--hair)</c>, and are chosen when it is painted.
/// </summary>
sealed class Drawing
{
    readonly XElement root;
    readonly SKRect box;

    Drawing(XElement root)
    {
        SvgSubset.Check(root);
        this.root = root;
        var numbers = SvgShapes.Numbers(root.Attribute("viewBox")?.Value ?? "0 0 100 100");
        box = SKRect.Create(numbers[0], numbers[1], numbers[2], numbers[3]);
    }

    public static Drawing Load(string path) => new(XElement.Load(path));

    /// <summary>Records the whole drawing in its box.</summary>
    /// <param name="colors">Gives the colors that the drawing leaves open, by their names.</param>
    public SKPicture Record(Func<string, SKColor> colors)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(box);
        if (root.Attribute("overflow")?.Value == "hidden")
            canvas.ClipRect(box);
        new DrawingPainter(canvas, root, colors).PaintChildren(root);
        return recorder.EndRecording();
    }

    /// <summary>Paints only the group of that id; a drawing without such a group adds nothing.</summary>
    public void PaintLayer(SKCanvas canvas, string id, Func<string, SKColor> colors)
    {
        if (root.Elements().FirstOrDefault(element => element.Attribute("id")?.Value == id) is { } layer)
            new DrawingPainter(canvas, root, colors).Paint(layer);
    }
}
