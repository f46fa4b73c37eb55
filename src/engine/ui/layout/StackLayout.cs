/*
 * Lines up children in a column or row and shares out the space they leave. Measure and Arrange
 * both collect wanted sizes through MeasureChildren and add them up with Stack; Arrange then
 * compares the sum with the real room and stretches, shrinks or shifts the children before
 * LayoutPass places them. Along, Across and Join translate between x and y and the stack's own
 * direction, so the rest of the arithmetic serves both directions.
 */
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
        using var children = LayoutPass.Arranged(parent);
        Span<Vector2> wanted = stackalloc Vector2[children.All.Length];
        // The limit is a width in both directions; a column passes it to each child whole, a row
        // divides it.
        MeasureChildren(children.All, Math.Max(0, availableWidth - Padding.Width), wanted);
        return Stack(wanted) + new Vector2(Padding.Width, Padding.Height);
    }

    public void Arrange(UIObject parent)
    {
        var inner = parent.Rect.Size - new Vector2(Padding.Width, Padding.Height);
        using var arranged = LayoutPass.Arranged(parent);
        var children = arranged.All;
        Span<Vector2> wanted = stackalloc Vector2[children.Length];
        MeasureChildren(children, inner.X, wanted);
        // Negative when the children want more than there is. Spacing is already counted in Stack.
        var free = Along(inner) - Along(Stack(wanted));
        var shares = SumGrowth(children);
        // Only without growing children: where some grow, they take up the shortage themselves in
        // the loop below.
        if (free < 0 && shares == 0)
        {
            // In a row 100 wide without spacing, wishes of 80 and 40 lack 20, so the 80 becomes
            // 60.
            TakeFromLongest(wanted, -free);
            // Otherwise Center or End would turn the shortage into a start before the padding.
            free = 0;
        }
        // Growing children use up the free space, so Justify counts only when there are none.
        var at = shares > 0 ? 0 : free * ShareOf(Justify);

        for (var i = 0; i < children.Length; i++)
        {
            var length = Along(wanted[i]);
            // With 60 free and growths of 1 and 2, the children gain 20 and 40. With a negative
            // amount they shrink likewise, though not below 0.
            if (shares > 0)
                length = Math.Max(0, length + free * GrowthOf(children[i]) / shares);
            // Without Stretch a child keeps its own thickness, but never more than the inner
            // space.
            var thickness = Align == StackAlign.Stretch ? Across(inner) : Math.Min(Across(wanted[i]), Across(inner));
            var offset = (Across(inner) - thickness) * ShareOf(Align);
            LayoutPass.Place(children[i], new Vector2(Padding.Left, Padding.Top) + Join(at, offset), Join(length, thickness));
            at += length + Spacing;
        }
    }

    /// <summary>In a row, those that grow get what the others leave: a long text breaks where it will have to.</summary>
    void MeasureChildren(ReadOnlySpan<UIObject> children, float inner, Span<Vector2> wanted)
    {
        if (!IsRow)
        {
            for (var i = 0; i < children.Length; i++)
                wanted[i] = LayoutPass.Measure(children[i], inner);
            return;
        }

        // Children that don't grow are measured first, each with what those before it left. With
        // 300 inside, three children, spacing 10 and one fixed at 80, 200 remain, and two that
        // grow by 1 are measured at 100 each.
        var free = inner - Math.Max(0, children.Length - 1) * Spacing;
        var shares = SumGrowth(children);
        for (var i = 0; i < children.Length; i++)
        {
            if (GrowthOf(children[i]) > 0)
                continue;
            wanted[i] = LayoutPass.Measure(children[i], Math.Max(0, free));
            free -= wanted[i].X;
        }
        // A second pass, because the remainder is known only once all fixed children are measured.
        for (var i = 0; i < children.Length; i++)
            if (GrowthOf(children[i]) is var growth and > 0)
                wanted[i] = LayoutPass.Measure(children[i], Math.Max(0, free * growth / shares));
    }

    /// <summary>The room that these sizes take one after the other.</summary>
    Vector2 Stack(ReadOnlySpan<Vector2> sizes)
    {
        // Added up as double to lose less to rounding over many children.
        var (along, across) = (0d, 0f);
        foreach (var size in sizes)
            (along, across) = (along + Along(size), Math.Max(across, Across(size)));
        return Join((float)along + Math.Max(0, sizes.Length - 1) * Spacing, across);
    }

    /// <summary>Where there is too little room the longest gives way: it is a text, which can shrink.</summary>
    void TakeFromLongest(Span<Vector2> wanted, float missing)
    {
        if (wanted.Length == 0)
            return;
        var longest = 0;
        for (var i = 1; i < wanted.Length; i++)
            if (Along(wanted[i]) > Along(wanted[longest]))
                longest = i;
        // Gives up at most its whole length; a shortage beyond that still runs past the end.
        wanted[longest] = Join(Math.Max(0, Along(wanted[longest]) - missing), Across(wanted[longest]));
    }

    static float SumGrowth(ReadOnlySpan<UIObject> children)
    {
        var sum = 0f;
        foreach (var child in children)
            sum += GrowthOf(child);
        return sum;
    }

    static float GrowthOf(UIObject child) => child.Get<LayoutElement>()?.Grow ?? 0;

    /// <summary>
    /// The part of the free space that goes before the children. Stretch counts as 0, so as a
    /// Justify it acts like Start.
    /// </summary>
    static float ShareOf(StackAlign align) => align switch { StackAlign.Center => .5f, StackAlign.End => 1, _ => 0 };

    float Along(Vector2 size) => IsRow ? size.X : size.Y;

    float Across(Vector2 size) => IsRow ? size.Y : size.X;

    /// <summary>
    /// The reverse of Along and Across: in a column, a length of 30 and a thickness of 200 become x
    /// 200 and y 30.
    /// </summary>
    Vector2 Join(float along, float across) => IsRow ? new Vector2(along, across) : new Vector2(across, along);
}
