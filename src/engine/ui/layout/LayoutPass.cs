using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// Goes down a tree once: every object gets its size, then arranges its children. A layout measures and places them with it.
/// </summary>
public static class LayoutPass
{
    internal static void Arrange(UIObject node)
    {
        if (!node.IsActive)
            return;
        if (node.Get<FitContent>() is { } fit)
            Fit(node, fit);
        node.Get<ILayout>()?.Arrange(node);
        for (var i = 0; i < node.Children.Count; i++)
            if (node.Children[i] is UIObject below)
                Arrange(below);
    }

    /// <summary>The size that an object wants when it may be so wide.</summary>
    public static Vector2 Measure(UIObject node, float availableWidth)
    {
        var element = node.Get<LayoutElement>();
        if (element is { PreferredWidth: { } width, PreferredHeight: { } height })
            return new Vector2(width, height);
        var room = element is { Grow: 0, PreferredWidth: { } fixedWidth } ? fixedWidth : availableWidth;
        var content = MeasureContent(node, room);
        return new Vector2(element?.PreferredWidth ?? content.X, element?.PreferredHeight ?? content.Y);
    }

    /// <summary>The children that a layout places, in order.</summary>
    public static ArrangedChildren Arranged(UIObject parent) => new(parent);

    /// <summary>Places a child by its corner, measured from the parent's upper left.</summary>
    public static void Place(UIObject child, Vector2 corner, Vector2 size)
    {
        var rect = child.Rect;
        rect.Anchors = Anchors.TopLeft;
        rect.SizeDelta = size;
        rect.AnchoredPosition = new Vector2(corner.X + size.X * rect.Pivot.X, -corner.Y - size.Y * (1 - rect.Pivot.Y));
    }

    static Vector2 MeasureContent(UIObject node, float availableWidth)
    {
        if (node.Get<ILayout>() is { } layout)
            return layout.Measure(node, availableWidth);
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Graphic graphic && graphic.Measure(availableWidth) is { } wanted)
                return wanted;
        return node.Rect.SizeDelta;
    }

    static void Fit(UIObject node, FitContent fit)
    {
        var wanted = Measure(node, fit.Width ? float.MaxValue : node.Rect.Width);
        if (fit.Width)
            node.Rect.Width = wanted.X;
        if (fit.Height)
            node.Rect.Height = wanted.Y;
    }
}
