using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Places children in equal cells, row by row.</summary>
public sealed class GridLayout : Component, ILayout
{
    public int Columns { get; init; } = 3;

    public float CellHeight { get; init; } = 100;

    public Vector2 Spacing { get; init; }

    public Padding Padding { get; init; }

    public Vector2 Measure(UIObject parent, float availableWidth)
    {
        var rows = (LayoutPass.Arranged(parent).Count() + Columns - 1) / Columns;
        return new Vector2(availableWidth, rows * CellHeight + Math.Max(0, rows - 1) * Spacing.Y + Padding.Height);
    }

    public void Arrange(UIObject parent)
    {
        var cell = new Vector2((parent.Rect.Width - Padding.Width - (Columns - 1) * Spacing.X) / Columns, CellHeight);
        var corner = new Vector2(Padding.Left, Padding.Top);
        var index = 0;
        foreach (var child in LayoutPass.Arranged(parent))
        {
            LayoutPass.Place(child, corner + new Vector2(index % Columns, index / Columns) * (cell + Spacing), cell);
            index++;
        }
    }
}
