using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>What a layout says of its elements, written behind each of them.</summary>
public static class Elements
{
    /// <summary>Hands out a component of the element, its own or the first one below it: the menu works with it later.</summary>
    public static T As<T, TPart>(this T element, [NotNull] out TPart? part) where T : UIObject where TPart : class
    {
        part = element.GetInChildren<TPart>(includeInactive: true)
            ?? throw new InvalidOperationException($"{element.Name} has no {typeof(TPart).Name}.");
        return element;
    }

    /// <summary>Hands out the element itself.</summary>
    public static T Keep<T>(this T element, out T kept) where T : UIObject => kept = element;

    public static T With<T>(this T element, params ReadOnlySpan<Component> components) where T : UIObject
    {
        foreach (var component in components)
            element.Add(component);
        return element;
    }

    /// <summary>Holds one element for each thing of a list that never changes; see <see cref="PooledRows{TRow}"/> for others.</summary>
    public static T Holding<T>(this T element, IEnumerable<UIObject> children) where T : UIObject
    {
        foreach (var child in children)
            element.Add(child);
        return element;
    }

    /// <summary>Takes a share of the space that is left over.</summary>
    public static T Grow<T>(this T element, float share = 1) where T : UIObject
    {
        Wish(element).Grow = share;
        return element;
    }

    /// <summary>As wide as all others that say the same, whatever they hold.</summary>
    public static T Share<T>(this T element, float share = 1) where T : UIObject
    {
        Wish(element).PreferredWidth = 0;
        return element.Grow(share);
    }

    public static T Wide<T>(this T element, float width) where T : UIObject
    {
        Wish(element).PreferredWidth = width;
        return element;
    }

    public static T High<T>(this T element, float height) where T : UIObject
    {
        Wish(element).PreferredHeight = height;
        return element;
    }

    /// <summary>One width in a tall window, another in a wide one.</summary>
    public static T Wide<T>(this T element, float inTall, float inWide) where T : UIObject =>
        element.Wide(inTall).Adapting(isWide => element.Wide(isWide ? inWide : inTall));

    /// <summary>One height in a tall window, another in a wide one.</summary>
    public static T High<T>(this T element, float inTall, float inWide) where T : UIObject =>
        element.High(inTall).Adapting(isWide => element.High(isWide ? inWide : inTall));

    /// <summary>Is told whether the window is wide, when it appears and after every resize.</summary>
    public static T Adapting<T>(this T element, Action<bool> adapt) where T : UIObject => element.With(new WindowShape(adapt));

    /// <summary>Has larger letters in a wide window, where a screen has room to spare.</summary>
    public static Text Enlarged(this Text text, float inWide = 1.25f)
    {
        text.As(out Label label);
        var size = label.Style.Size;
        return text.Adapting(isWide => label.Style = label.Style with { Size = isWide ? size * inWide : size });
    }

    /// <summary>Goes on in new lines where it is too long for one, instead of shrinking.</summary>
    public static Text Wrapping(this Text text)
    {
        text.As(out Label label);
        label.Style = label.Style with { Wraps = true };
        return text;
    }

    /// <summary>A picture of something that the player doesn't have yet.</summary>
    public static Icon Grayed(this Icon icon)
    {
        icon.As(out Image image);
        (image.Material, image.Color) = (Materials.Grey, Palette.White.Fade(.5f));
        return icon;
    }

    public static T Hidden<T>(this T element) where T : UIObject
    {
        element.IsActive = false;
        return element;
    }

    /// <summary>Lies on a corner or edge of what holds it, outside the order of its neighbours.</summary>
    public static T On<T>(this T element, Anchors place, float right = 0, float up = 0) where T : UIObject
    {
        var wish = Wish(element);
        wish.IsIgnored = true;
        element.Rect.Anchors = place;
        element.Rect.Pivot = new Vector2(.5f);
        var size = element.Rect.SizeDelta;
        element.Rect.SizeDelta = new Vector2(wish.PreferredWidth ?? size.X, wish.PreferredHeight ?? size.Y);
        element.Rect.AnchoredPosition = new Vector2(right, up);
        return element;
    }

    /// <summary>Covers all of what holds it.</summary>
    public static T Filling<T>(this T element, float margin = 0) where T : UIObject
    {
        Wish(element).IsIgnored = true;
        element.Rect.FillParent(margin, margin, margin, margin);
        return element;
    }

    /// <summary>Keeps to the upper edge of what holds it, as wide as a column.</summary>
    public static T AtTop<T>(this T element, float height, float down = 0) where T : UIObject =>
        element.AtEdge(Anchors.FillTop, height, -down);

    /// <summary>Keeps to the lower edge of what holds it, as wide as a column.</summary>
    public static T AtBottom<T>(this T element, float height, float up = 0) where T : UIObject =>
        element.AtEdge(Anchors.FillBottom, height, up);

    /// <summary>Keeps to the left of its edge where the window is wider than a column.</summary>
    public static T AtLeft<T>(this T element) where T : UIObject
    {
        element.Rect.Pivot = element.Rect.Pivot with { X = 0 };
        return element;
    }

    /// <summary>Keeps to a corner of what holds it, and is as large as its content.</summary>
    public static T InCorner<T>(this T element, Anchors corner, float right, float up) where T : UIObject
    {
        element.Rect.Anchors = corner;
        element.Rect.Pivot = corner.NaturalPivot;
        element.Rect.AnchoredPosition = new Vector2(right, up);
        return element.With(new FitContent { Width = true });
    }

    /// <summary>Fades out while a sheet lies over any part of it, so that no half of it peeks out.</summary>
    public static T GivingWay<T>(this T element) where T : UIObject =>
        element.Get<Canvas>() is null ? element.With(new Canvas()).GivingWay() : element.With(new CanvasGroup(), new FadeWhenCovered());

    static T AtEdge<T>(this T element, Anchors edge, float height, float y) where T : UIObject
    {
        element.Rect.Anchors = edge;
        element.Rect.Pivot = edge.NaturalPivot;
        element.Rect.AnchoredPosition = new Vector2(0, y);
        element.Rect.SizeDelta = new Vector2(0, height);
        element.Rect.MaximumWidth = Spacing.ColumnWidth;
        return element;
    }

    static LayoutElement Wish(UIObject element) => element.Get<LayoutElement>() ?? element.AddComponent<LayoutElement>();
}
