using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>All canvases that show at the moment: in their drawing order for painters, from the top for the pointer.</summary>
public sealed class Interface
{
    readonly List<Canvas> canvases = [], layers = [];

    /// <summary>The visible canvases, the lowest first. The list is reused by every call.</summary>
    public List<Canvas> Layers
    {
        get
        {
            Sort();
            layers.Clear();
            foreach (var canvas in canvases)
                if (canvas.Alpha > 0)
                    layers.Add(canvas);
            return layers;
        }
    }

    public SignPlaces Signs { get; } = new();

    internal List<Cover> Covers { get; } = [];

    /// <summary>Whether a header or a menu hides any of these pixels of the window.</summary>
    public bool IsCovered(SKRect pixels)
    {
        foreach (var cover in Covers)
            if (cover.Touches(pixels))
                return true;
        return false;
    }

    internal void Add(Canvas canvas) => canvases.Add(canvas);

    internal void Remove(Canvas canvas) => canvases.Remove(canvas);

    public void UpdateLayouts()
    {
        for (var i = 0; i < canvases.Count; i++)
            if (canvases[i].IsRoot)
                canvases[i].UpdateLayout();
    }

    /// <summary>The topmost object that takes a press at this pixel of the window.</summary>
    public UIObject? Pick(Vector2 pixel)
    {
        UpdateLayouts();
        var layers = Layers;
        for (var i = layers.Count - 1; i >= 0; i--)
            if (PointerTargets.Pick(layers[i], layers[i].FromPixels(pixel)) is { } hit)
                return hit;
        return null;
    }

    /// <summary>Paints the whole interface as the window shows it.</summary>
    public void Paint(SKCanvas target)
    {
        UpdateLayouts();
        foreach (var layer in Layers)
        {
            var saved = target.Save();
            if (ClipOf(layer) is { } clip)
                target.ClipRect(clip);
            target.Concat(PlaceOf(layer));
            using var fade = new SKPaint { ColorF = new SKColorF(1, 1, 1, layer.Alpha) };
            if (layer.Alpha < 1)
                target.SaveLayer(fade);
            layer.Paint(target);
            target.RestoreToCount(saved);
        }
    }

    /// <summary>From a canvas's own space to the window's pixels.</summary>
    public static SKMatrix PlaceOf(Canvas layer) => PlaceOf(layer, layer.Root);

    /// <summary>The pixels to which the masks around a canvas limit it, if there are any.</summary>
    public static SKRect? ClipOf(Canvas layer)
    {
        SKRect? clip = null;
        for (var at = layer.Object.Parent as UIObject; at is not null; at = at.Parent as UIObject)
        {
            if (at.Get<Mask>() is null)
                continue;
            var area = PlaceOf(layer, at).MapRect(at.Rect.Bounds);
            clip = clip is { } inner ? SKRect.Intersect(inner, area) : area;
        }
        return clip;
    }

    /// <summary>From the space of a part of a canvas to the window's pixels.</summary>
    public static SKMatrix PlaceOf(Canvas layer, UIObject node)
    {
        var world = node.Transform.ToWorld;
        var scale = layer.PixelsPerUnit;
        return new SKMatrix(
            world.M11 * scale, -world.M21 * scale, world.M41 * scale,
            -world.M12 * scale, world.M22 * scale, layer.Engine.Screen.Height - world.M42 * scale,
            0, 0, 1);
    }

    /// <summary>An insertion sort, since the order hardly changes between frames.</summary>
    void Sort()
    {
        for (var i = 1; i < canvases.Count; i++)
        {
            var (canvas, at) = (canvases[i], i);
            for (; at > 0 && Compare(canvases[at - 1], canvas) > 0; at--)
                canvases[at] = canvases[at - 1];
            canvases[at] = canvas;
        }
    }

    static int Compare(Canvas one, Canvas other) =>
        one.SortingKey.CompareTo(other.SortingKey) is var order and not 0 ? order : ComparePlace(one.Object, other.Object);

    /// <summary>Parents before children, siblings in their order.</summary>
    static int ComparePlace(SceneObject one, SceneObject other)
    {
        var depths = (One: DepthOf(one), Other: DepthOf(other));
        var (at, otherAt) = (one, other);
        for (var depth = depths.One; depth > depths.Other; depth--)
            at = at.Parent!;
        for (var depth = depths.Other; depth > depths.One; depth--)
            otherAt = otherAt.Parent!;
        if (at == otherAt)
            return depths.One.CompareTo(depths.Other);

        while (at.Parent != otherAt.Parent)
            (at, otherAt) = (at.Parent!, otherAt.Parent!);
        return at.SiblingIndex.CompareTo(otherAt.SiblingIndex);
    }

    static int DepthOf(SceneObject target)
    {
        var depth = 0;
        for (var at = target.Parent; at is not null; at = at.Parent)
            depth++;
        return depth;
    }
}
