/*
 * Walks the object tree of each root layer except the world's and gathers descriptions of
 * unreadable texts. Read goes down depth first and returns the pixels that a node and its content
 * fill; on the way it checks labels for shrinking and for leaving the window. Where a node has a
 * layout, Compare checks the areas of successive children for overlap. The faults pile up in one
 * list for the life of the object, so each reading takes a new instance.
 */
using SkiaSharp;

namespace Orvanta.Game.Tests;

/// <summary>Reads the whole screen as a picky player would: is anything too small, cut off or written over something else?</summary>
/// <param name="leastSize">The part of their size that letters have to keep.</param>
sealed class Proofreader(GameEngine engine, float leastSize)
{
    /// <summary>Units by which two neighbours may touch.</summary>
    const float Tolerance = 6;

    readonly List<string> faults = [];

    public IEnumerable<string> FindFaults()
    {
        // Layouts have to be current, as the sizes and places read below depend on them, for
        // instance just after the window was resized.
        engine.Interface.UpdateLayouts();
        foreach (var layer in engine.Interface.Layers.Where(layer => layer.IsRoot && layer.SortingLayer != "World").ToArray())
            Read(layer.Root, isInList: false);
        return faults.Distinct();
    }

    /// <returns>The pixels that an object fills with all that its layouts place below it.</returns>
    SKRect Read(UIObject node, bool isInList)
    {
        // Hidden nodes end the descent, so nothing below them can be at fault or take up room.
        if (!node.IsActive || node.Get<CanvasGroup>() is { Alpha: 0 })
            return SKRect.Empty;
        var filled = SKRect.Empty;
        foreach (var graphic in node.Components.OfType<Graphic>().Where(graphic => graphic.IsEnabled && graphic.Color.Alpha > 0))
            filled = Join(filled, graphic is Label label ? Read(label, isInList) : AreaOf(node, node.Rect.Bounds));

        // Set only after the node's own graphics were read: the content of a scroll view may lie
        // outside the window, since it can be scrolled into sight, but a label on the view itself
        // may not.
        isInList |= node.Get<ScrollView>() is not null;
        var neighbours = new List<(UIObject Node, SKRect Area)>();
        foreach (var child in node.Children.OfType<UIObject>().ToArray())
        {
            var area = Read(child, isInList);
            // The child was read first, so its texts are checked even if the layout ignores it;
            // only its area is left out.
            if (area.IsEmpty || child.Get<LayoutElement>() is { IsIgnored: true })
                continue;
            if (node.Get<ILayout>() is not null)
                neighbours.Add((child, area));
            filled = Join(filled, area);
        }
        for (var i = 1; i < neighbours.Count; i++)
            Compare(neighbours[i - 1], neighbours[i]);
        // A mask cuts off what sticks out, so the hidden part can't collide with a neighbour
        // further up.
        return node.Get<Mask>() is null ? filled : SKRect.Intersect(filled, AreaOf(node, node.Rect.Bounds));
    }

    SKRect Read(Label label, bool isInList)
    {
        var node = (UIObject)label.Object;
        if (label.Text == "")
            return SKRect.Empty;
        var (room, style) = (node.Rect.Bounds, label.Style);
        var layout = new TextLayout(label.Text, style, room.Size);
        // With a leastSize of .8, size 40 may shrink to 32 and size 30 only to 28, while size 20
        // may not shrink at all.
        if (layout.FontSize < Math.Max(style.Size * leastSize, Math.Min(style.Size, 28)))
            faults.Add($"\"{label.Text}\" has shrunk to {layout.FontSize} of {style.Size}");
        var left = style.Alignment switch
        {
            TextAlignment.Center => room.MidX - layout.Size.Width / 2,
            TextAlignment.Right => room.Right - layout.Size.Width,
            _ => room.Left,
        };
        var top = style.Vertical switch
        {
            VerticalAlignment.Middle => room.MidY - layout.Size.Height / 2,
            VerticalAlignment.Bottom => room.Bottom - layout.Size.Height,
            _ => room.Top,
        };
        // The area is that of the letters as laid out, not of the label's box, so empty room in a
        // box never counts as an overlap.
        var area = AreaOf(node, SKRect.Create(left, top, layout.Size.Width, layout.Size.Height));
        var window = SKRect.Inflate(SKRect.Create(engine.Screen.Width, engine.Screen.Height), 1, 1);
        if (!isInList && !window.Contains(area))
            faults.Add($"\"{label.Text}\" leaves the window");
        return area;
    }

    void Compare((UIObject Node, SKRect Area) one, (UIObject Node, SKRect Area) other)
    {
        var common = SKRect.Intersect(one.Area, other.Area);
        var tolerance = Tolerance * one.Node.Canvas!.PixelsPerUnit;
        // Both directions must exceed the tolerance, because neighbours that merely touch share a
        // long but very thin strip.
        if (common.Width > tolerance && common.Height > tolerance)
            faults.Add($"{Describe(one.Node)} and {Describe(other.Node)} lie one over the other");
    }

    static string Describe(UIObject node) =>
        node.GetAllInChildren<Label>().FirstOrDefault(label => label.Text != "") is { } label ? $"{node.Name} \"{label.Text}\"" : node.Name;

    static SKRect AreaOf(UIObject node, SKRect area) => Interface.PlaceOf(node.Canvas!, node).MapRect(area);

    /// <summary>
    /// An empty rectangle lies at the origin, so a plain union with it would stretch the area to
    /// the window's corner.
    /// </summary>
    static SKRect Join(SKRect one, SKRect other) => one.IsEmpty ? other : other.IsEmpty ? one : SKRect.Union(one, other);
}
