/*
 * Lays groups out in equal columns, filling lines from the left. Measure and Arrange both run
 * Divide, so the height reported and the places given follow the same rules. A changed span or
 * window shape calls LayoutChanged.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>How many columns of its <see cref="GroupGrid"/> a group takes.</summary>
public sealed class GridSpan : Component
{
    public int Columns
    {
        get;
        // The initial 1 goes straight to the backing field; only later assignments run this setter
        // and need Object.
        set
        {
            field = value;
            ((UIObject)Object).LayoutChanged();
        }
    } = 1;
}

/// <summary>Groups of cards in the columns of a <see cref="CardGrid"/>. A group that doesn't fit starts a new line.</summary>
public sealed class GroupGrid : UIObject
{
    public GroupGrid(int columnsInTall, int columnsInWide) : base("GroupGrid")
    {
        Add(new GroupLayout(columnsInTall, columnsInWide));
        this.Adapting(_ => LayoutChanged());
    }

    sealed class GroupLayout(int columnsInTall, int columnsInWide) : Component, ILayout
    {
        const float Gap = Spacing.Gap;

        public Vector2 Measure(UIObject parent, float availableWidth) =>
            new(availableWidth, Divide(parent, availableWidth).Select(cell => cell.Corner.Y + cell.Size.Y).DefaultIfEmpty().Max());

        public void Arrange(UIObject parent)
        {
            foreach (var (group, corner, size) in Divide(parent, parent.Rect.Width))
                LayoutPass.Place(group, corner, size);
        }

        IEnumerable<(UIObject Group, Vector2 Corner, Vector2 Size)> Divide(UIObject parent, float width)
        {
            var columns = Engine.Screen.IsLandscape ? columnsInWide : columnsInTall;
            // Each step holds one column and one gap, hence the added Gap: with two columns, a
            // span of 2 gets exactly the full width.
            var step = (width + Gap) / columns;
            var groups = LayoutPass.Arranged(parent).Release();
            var height = groups.Select(group => LayoutPass.Measure(group, SpanOf(group) * step - Gap).Y).DefaultIfEmpty().Max();
            var (column, line) = (0, 0);
            foreach (var group in groups)
            {
                if (column + SpanOf(group) > columns)
                    (column, line) = (0, line + 1);
                yield return (group, new Vector2(column * step, line * (height + Gap)), new Vector2(SpanOf(group) * step - Gap, height));
                column += SpanOf(group);
            }

            int SpanOf(UIObject group) => Math.Clamp(group.Get<GridSpan>()?.Columns ?? 1, 1, columns);
        }
    }
}
