/*
 * Draws the tree below one canvas, or works out the area it covers without drawing. Painting
 * recurses between PaintNode, which places and fades an object, and PaintContent, which draws its
 * graphics, clips to its mask and goes on to its children. Measuring follows the same order with
 * matrices alone, so both must treat masks, overflow and skipped children alike. Children that are
 * inactive or have a Canvas of their own are left out. Painting also stores each visited object's
 * PaintedArea, which Canvas.Repaint later adds to the dirty area.
 */
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Walks the tree below a canvas: paints it, and measures what it covers.</summary>
static class CanvasPainter
{
    /// <summary>
    /// The root's own place and fade aren't applied here: canvas space is the root's space, and
    /// Interface.Paint sets both before it calls.
    /// </summary>
    public static void Paint(UIObject root, SKCanvas target)
    {
        var painted = SKRect.Empty;
        PaintContent(root, target, SKMatrix.Identity, ref painted);
        root.PaintedArea = painted;
    }

    /// <summary>The area of an object and all below it, in the space of its canvas.</summary>
    public static SKRect Measure(UIObject node, Canvas? canvas = null)
    {
        var toCanvas = SKMatrix.Identity;
        // Climbs from the node to the canvas root, adding one parent's place at a time, so the
        // canvas must be above the node. Without a canvas the result stays in the node's own
        // space.
        for (var at = node; canvas is not null && at != canvas.Root; at = (UIObject)at.Parent!)
            toCanvas = toCanvas.PostConcat(PlaceOf(at));
        return MeasureContent(node, toCanvas);
    }

    /// <summary>The graphic on a canvas's own object, if there is just one and nothing is painted below it.</summary>
    public static Graphic? FindOnlyGraphic(UIObject root)
    {
        // One active child without its own canvas is enough for null, even if it paints nothing.
        foreach (var child in root.Children)
            if (child is UIObject { IsActive: true } visible && visible.Get<Canvas>() is null)
                return null;
        Graphic? only = null;
        foreach (var component in root.Components)
        {
            if (component is not Graphic { IsEnabled: true } graphic)
                continue;
            if (only is not null)
                return null;
            only = graphic;
        }
        return only;
    }

    /// <summary>From an object's own space to its parent's, y downwards.</summary>
    static SKMatrix PlaceOf(UIObject node)
    {
        var place = node.Rect.LocalPosition;
        var scale = node.Rect.LocalScale;
        var turn = node.Rect.LocalRotation;
        var matrix = SKMatrix.CreateScale(scale.X, scale.Y);
        // Negative because y points down here and up in the transforms. A quarter turn has Z = W ≈
        // 0.707, so Atan2 gives π/4 and the matrix turns by -π/2.
        if (!turn.IsIdentity)
            matrix = matrix.PostConcat(SKMatrix.CreateRotation(-2 * MathF.Atan2(turn.Z, turn.W)));
        return matrix.PostConcat(SKMatrix.CreateTranslation(place.X, -place.Y));
    }

    static void PaintNode(UIObject node, SKCanvas target, SKMatrix toCanvas, ref SKRect painted)
    {
        var alpha = node.Get<CanvasGroup>()?.Alpha ?? 1;
        var place = PlaceOf(node);
        toCanvas = place.PostConcat(toCanvas);
        var own = SKRect.Empty;
        var saved = target.Save();
        target.Concat(place);
        // A layer fades the object and its children as one picture, so overlapping parts don't
        // show through each other.
        if (alpha < 1)
        {
            using var fade = new SKPaint { ColorF = new SKColorF(1, 1, 1, Math.Max(0, alpha)) };
            target.SaveLayer(fade);
        }
        // At zero nothing below is visited, and the painted area becomes empty.
        if (alpha > 0)
            PaintContent(node, target, toCanvas, ref own);
        target.RestoreToCount(saved);
        node.PaintedArea = own;
        painted = Canvas.Join(painted, own);
    }

    static void PaintContent(UIObject node, SKCanvas target, SKMatrix toCanvas, ref SKRect painted)
    {
        var bounds = node.Rect.Bounds;
        foreach (var component in node.Components)
        {
            if (component is not Graphic { IsEnabled: true } graphic)
                continue;
            var area = SKRect.Inflate(bounds, graphic.Overflow, graphic.Overflow);
            // Joined before the reject test, so the stored area doesn't depend on the target's
            // current clip.
            painted = Canvas.Join(painted, toCanvas.MapRect(area));
            if (!target.QuickReject(area))
                PaintGraphic(graphic, target, bounds);
        }
        // Clips after the object's own graphics, so the mask limits only the children. The
        // caller's restore lifts it.
        var mask = node.Get<Mask>();
        if (mask is not null)
            Clip(target, mask);
        var below = SKRect.Empty;
        foreach (var child in node.Children)
            if (child is UIObject { IsActive: true } visible && visible.Get<Canvas>() is null)
                PaintNode(visible, target, toCanvas, ref below);
        painted = Canvas.Join(painted, Cut(below, mask, toCanvas));
    }

    static void PaintGraphic(Graphic graphic, SKCanvas target, SKRect bounds)
    {
        if (graphic.Material is null)
        {
            graphic.Paint(target, bounds);
            return;
        }
        // The filter acts on the finished layer, which includes the overflow so that shadows
        // aren't cut off.
        using var filtered = new SKPaint { ColorFilter = graphic.Material };
        target.SaveLayer(SKRect.Inflate(bounds, graphic.Overflow, graphic.Overflow), filtered);
        graphic.Paint(target, bounds);
        target.Restore();
    }

    static void Clip(SKCanvas target, Mask mask)
    {
        if (mask.Radius <= 0)
        {
            target.ClipRect(mask.Area);
            return;
        }
        using var outline = new SKRoundRect(mask.Area, mask.Radius);
        target.ClipRoundRect(outline, antialias: true);
    }

    /// <summary>The part of an area that a mask lets be seen.</summary>
    static SKRect Cut(SKRect area, Mask? mask, SKMatrix toCanvas) =>
        mask is null ? area : SKRect.Intersect(area, toCanvas.MapRect(mask.Area));

    /// <summary>
    /// Ignores CanvasGroup, so faded objects count in full.
    /// </summary>
    static SKRect MeasureContent(UIObject node, SKMatrix toCanvas)
    {
        var area = SKRect.Empty;
        var bounds = node.Rect.Bounds;
        foreach (var component in node.Components)
            if (component is Graphic { IsEnabled: true } graphic)
                area = Canvas.Join(area, toCanvas.MapRect(SKRect.Inflate(bounds, graphic.Overflow, graphic.Overflow)));
        var below = SKRect.Empty;
        foreach (var child in node.Children)
            if (child is UIObject { IsActive: true } visible && visible.Get<Canvas>() is null)
                below = Canvas.Join(below, MeasureContent(visible, PlaceOf(visible).PostConcat(toCanvas)));
        return Canvas.Join(area, Cut(below, node.Get<Mask>(), toCanvas));
    }
}
