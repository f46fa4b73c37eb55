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
        var (columns, cell) = Divide(parent, availableWidth);
        var rows = MathF.Ceiling((float)LayoutPass.Arranged(parent).Count() / columns);
        return new Vector2(availableWidth, rows * cell.Y + Math.Max(0, rows - 1) * Spacing.Y + Padding.Height);
    }

    public void Arrange(UIObject parent)
    {
        var (columns, cell) = Divide(parent, parent.Rect.Width);
        var corner = new Vector2(Padding.Left, Padding.Top);
        var index = 0;
        foreach (var child in LayoutPass.Arranged(parent))
        {
            LayoutPass.Place(child, corner + new Vector2(index % columns, index / columns) * (cell + Spacing), cell);
            index++;
        }
    }

    (int Columns, Vector2 Cell) Divide(UIObject parent, float width)
    {
        var room = width - Padding.Width + Spacing.X;
        var columns = MinimumCellWidth is { } minimum ? Math.Max(1, (int)(room / (minimum + Spacing.X))) : Columns;
        var cellWidth = room / columns - Spacing.X;
        var cellHeight = CellHeight
            ?? LayoutPass.Arranged(parent).Select(child => LayoutPass.Measure(child, cellWidth).Y).DefaultIfEmpty().Max();
        return (columns, new Vector2(cellWidth, cellHeight));
    }
}
