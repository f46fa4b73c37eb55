using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Elements one below the other, all as wide as the column.</summary>
public class Column : UIObject
{
    public Column(
        float gap = Spacing.Gap, Padding padding = default, StackAlign align = StackAlign.Stretch, StackAlign justify = StackAlign.Start)
        : base("Column") =>
        Add(new StackLayout { Spacing = gap, Padding = padding, Align = align, Justify = justify });
}

/// <summary>Elements side by side, on one line through their middles.</summary>
public class Row : UIObject
{
    public Row(
        float gap = Spacing.Gap, Padding padding = default, StackAlign align = StackAlign.Center, StackAlign justify = StackAlign.Start)
        : base("Row") =>
        Add(new StackLayout { Direction = StackDirection.Right, Spacing = gap, Padding = padding, Align = align, Justify = justify });
}

/// <summary>Elements in equal cells.</summary>
public sealed class Grid : UIObject
{
    public Grid(int columns, float cellHeight, float gap = Spacing.Gap) : base("Grid") =>
        Add(new GridLayout { Columns = columns, CellHeight = cellHeight, Spacing = new(gap) });
}

/// <summary>Elements in equal cells, as many in a row as there is room for: a wider window shows more of them.</summary>
public sealed class TileGrid : UIObject
{
    /// <param name="cellHeight">Without one the cells are as high as the highest element needs.</param>
    public TileGrid(float minimumCellWidth, float? cellHeight = null, float gap = Spacing.Gap) : base("TileGrid") =>
        Add(new GridLayout { MinimumCellWidth = minimumCellWidth, CellHeight = cellHeight, Spacing = new(gap) });
}

/// <summary>A known number of cards that fill whole rows in either shape of the window, all as high as the highest.</summary>
public sealed class CardGrid : UIObject
{
    public CardGrid(int columnsInTall, int columnsInWide, float gap = Spacing.Gap) : base("CardGrid")
    {
        var layout = new GridLayout { Columns = columnsInTall, CellHeight = null, Spacing = new(gap) };
        Add(layout);
        this.Adapting(isWide =>
        {
            layout.Columns = isWide ? columnsInWide : columnsInTall;
            LayoutChanged();
        });
    }
}

/// <summary>Takes all space that nobody else wants, so that what follows stands at the end.</summary>
public sealed class Spacer : UIObject
{
    public Spacer() : base("Spacer") => Add(new LayoutElement { PreferredWidth = 0, PreferredHeight = 0, Grow = 1 });
}
