/*
 * Lays out children in rows of equally large cells. Measure and Arrange both get the column count
 * and cell size from Divide, so they agree as long as they are given the same width. The children
 * come in a pooled array that goes back when the method ends, so their span must not be kept.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Places children in equal cells, row by row.</summary>
public sealed class GridLayout : Component, ILayout
{
    public int Columns { get; set; } = 3;

    /// <summary>When set, there are as many columns as fit, instead of <see cref="Columns"/>.</summary>
    public float? MinimumCellWidth { get; init; }

    /// <summary>Null makes every cell as high as the highest child needs.</summary>
    public float? CellHeight { get; init; } = 100;

    public Vector2 Spacing { get; init; }

    public Padding Padding { get; init; }

    public Vector2 Measure(UIObject parent, float availableWidth)
    {
        using var children = LayoutPass.Arranged(parent);
        var (columns, cell) = Divide(children.All, availableWidth);
        // Divided as floats to round up: 7 children in 3 columns need 3 rows. No children give 0
        // rows, and the spacing below stays at 0.
        var rows = MathF.Ceiling((float)children.All.Length / columns);
        return new Vector2(availableWidth, rows * cell.Y + Math.Max(0, rows - 1) * Spacing.Y + Padding.Height);
    }

    public void Arrange(UIObject parent)
    {
        using var children = LayoutPass.Arranged(parent);
        var (columns, cell) = Divide(children.All, parent.Rect.Width);
        var corner = new Vector2(Padding.Left, Padding.Top);
        var index = 0;
        foreach (var child in children.All)
        {
            // In 3 columns, index 4 lands in column 1 of row 1, both counted from 0.
            LayoutPass.Place(child, corner + new Vector2(index % columns, index / columns) * (cell + Spacing), cell);
            index++;
        }
    }

    (int Columns, Vector2 Cell) Divide(ReadOnlySpan<UIObject> children, float width)
    {
        // One extra spacing lets every column count as cell plus spacing. At width 320, spacing 10
        // and a minimum of 100, 330 / 110 gives 3 columns, each 330 / 3 - 10 = 100 wide. At least
        // one column remains however narrow it gets.
        var room = width - Padding.Width + Spacing.X;
        var columns = MinimumCellWidth is { } minimum ? Math.Max(1, (int)(room / (minimum + Spacing.X))) : Columns;
        var cellWidth = room / columns - Spacing.X;
        return (columns, new Vector2(cellWidth, CellHeight ?? MeasureHighest(children, cellWidth)));
    }

    static float MeasureHighest(ReadOnlySpan<UIObject> children, float width)
    {
        // Measured at the final cell width, since a text's height depends on where it wraps.
        var highest = 0f;
        foreach (var child in children)
            highest = Math.Max(highest, LayoutPass.Measure(child, width).Y);
        return highest;
    }
}
