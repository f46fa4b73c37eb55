using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>
/// Paints a part of the interface into one cached picture. Whatever changes often gets its own canvas, which is drawn above its parent
/// canvas unless it overrides sorting.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>From the lowest to the highest.</summary>
    public static readonly string[] SortingLayers = ["World", "Default", "UI", "Top"];

    SKRect changedArea;
    readonly HashSet<UIObject> changed = [];
    bool isLayoutStale = true;
    int order;

    /// <summary>Draws above canvases of the same layer with a lower order.</summary>
    public int Order
    {
        get => OverridesSorting || Outer is not { } outer ? order : outer.Order;
        set => order = value;
    }

    public string SortingLayer
    {
        get => OverridesSorting || Outer is not { } outer ? field : outer.SortingLayer;
        set;
    } = "Default";

    /// <summary>Whether a canvas inside another one has an order of its own.</summary>
    public bool OverridesSorting { get; set; }

    /// <summary>Pixels of the window for one unit. The root canvas decides for all in it.</summary>
    public float PixelsPerUnit
    {
        get => Outer?.PixelsPerUnit ?? field;
        set;
    } = 1;

    public bool IsRoot => Outer is null;

    /// <summary>Whether the cached picture is out of date.</summary>
    public bool IsStale
    {
        get
        {
            Root.Rect.Refresh();
            return changed.Count > 0 || !changedArea.IsEmpty;
        }
    }

    public UIObject Root => (UIObject)Object;

    Canvas? Outer => Object.Parent?.GetInParents<Canvas>();

    /// <summary>How visible the whole picture is, by the groups around it.</summary>
    public float Alpha
    {
        get
        {
            var alpha = 1f;
            for (SceneObject? at = Object; at is not null; at = at.Parent)
                alpha *= at.Get<CanvasGroup>()?.Alpha ?? 1;
            return alpha;
        }
    }

    /// <summary>The color of a <see cref="Veil"/>, if that is all the canvas paints.</summary>
    public SKColor? PlainColor => CanvasPainter.FindOnlyGraphic(Root) is Veil { Material: null } veil ? veil.Color : null;

    internal int SortingKey => Array.IndexOf(SortingLayers, SortingLayer) * 1_000_000 + Order;

    /// <summary>Everything that the canvas paints, in its own space.</summary>
    public SKRect MeasureArea() => CanvasPainter.Measure(Root);

    public void Paint(SKCanvas target) => CanvasPainter.Paint(Root, target);

    /// <summary>Returns the dirty area and clears it.</summary>
    public SKRect TakeChangedArea()
    {
        Root.Rect.Refresh();
        var area = changedArea;
        foreach (var node in changed)
            if (node.Canvas == this)
                area = Join(area, CanvasPainter.Measure(node, this));
        changed.Clear();
        changedArea = SKRect.Empty;
        return area;
    }

    /// <summary>Arranges everything that has changed its size or number.</summary>
    public void UpdateLayout()
    {
        if (!isLayoutStale)
            return;
        isLayoutStale = false;
        LayoutPass.Arrange(Root);
        isLayoutStale = false;
    }

    /// <summary>A resize moves all content relative to the pivot.</summary>
    internal void Resized() => Repaint(Root);

    internal void Repaint(UIObject node)
    {
        changedArea = Join(changedArea, node.PaintedArea);
        changed.Add(node);
    }

    internal void LayoutChanged()
    {
        isLayoutStale = true;
        Outer?.LayoutChanged();
    }

    protected override void OnEnable() => Engine.Interface.Add(this);

    protected override void OnDisable() => Engine.Interface.Remove(this);

    internal static SKRect Join(SKRect one, SKRect other) =>
        one.IsEmpty ? other : other.IsEmpty ? one : SKRect.Union(one, other);

    /// <summary>From the window's pixels, y downwards, to the space in which the whole interface stands.</summary>
    internal Vector2 FromPixels(Vector2 pixel) => new Vector2(pixel.X, Engine.Screen.Height - pixel.Y) / PixelsPerUnit;
}
