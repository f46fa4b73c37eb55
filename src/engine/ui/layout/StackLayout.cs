using System.Numerics;

namespace Orvanta.Engine;

public enum StackDirection { Down, Right }

public enum StackAlign { Start, Center, End, Stretch }

/// <summary>Places children one after the other, in a column or a row.</summary>
public sealed class StackLayout : Component, ILayout
{
    public StackDirection Direction { get; init; }

    public float Spacing { get; init; }

    public Padding Padding { get; init; }

    /// <summary>Where the children stand across the direction.</summary>
    public StackAlign Align { get; init; } = StackAlign.Stretch;

    /// <summary>Where they stand along it, when there is space left over that nobody wants.</summary>
    public StackAlign Justify { get; init; }

    bool IsRow => Direction == StackDirection.Right;

    public Vector2 Measure(UIObject parent, float availableWidth)
    {
        var inner = Math.Max(0, availableWidth - Padding.Width);
        var (along, across, count) = (0f, 0f, 0);
        foreach (var child in LayoutPass.Arranged(parent))
        {
            var wanted = LayoutPass.Measure(child, IsRow ? Math.Max(0, inner - along) : inner);
            along += Along(wanted);
            across = Math.Max(across, Across(wanted));
            count++;
        }
        along += Math.Max(0, count - 1) * Spacing;
        return Join(along, across) + new Vector2(Padding.Width, Padding.Height);
    }

    public void Arrange(UIObject parent)
    {
        var inner = parent.Rect.Size - new Vector2(Padding.Width, Padding.Height);
        var children = LayoutPass.Arranged(parent).ToArray();
        var wanted = Array.ConvertAll(children, child => LayoutPass.Measure(child, inner.X));
        var free = Along(inner) - wanted.Sum(Along) - Math.Max(0, children.Length - 1) * Spacing;
        var shares = children.Sum(GrowthOf);
        var at = shares > 0 ? 0 : free * ShareOf(Justify);

        for (var i = 0; i < children.Length; i++)
        {
            var length = Along(wanted[i]);
            if (shares > 0)
                length = Math.Max(0, length + free * GrowthOf(children[i]) / shares);
            var thickness = Align == StackAlign.Stretch ? Across(inner) : Math.Min(Across(wanted[i]), Across(inner));
            var offset = (Across(inner) - thickness) * ShareOf(Align);
            LayoutPass.Place(children[i], new Vector2(Padding.Left, Padding.Top) + Join(at, offset), Join(length, thickness));
            at += length + Spacing;
        }
    }

    static float GrowthOf(UIObject child) => child.Get<LayoutElement>()?.Grow ?? 0;

    static float ShareOf(StackAlign align) => align switch { StackAlign.Center => .5f, StackAlign.End => 1, _ => 0 };

    float Along(Vector2 size) => IsRow ? size.X : size.Y;

    float Across(Vector2 size) => IsRow ? size.Y : size.X;

    Vector2 Join(float along, float across) => IsRow ? new Vector2(along, across) : new Vector2(across, along);
}
