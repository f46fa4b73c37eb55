namespace Orvanta.Engine;

/// <summary>Tells a <see cref="RecyclingList"/> what it shows.</summary>
public interface IRecyclingListSource
{
    int GetNumberOfCells(RecyclingList scroller);

    /// <summary>The height of a row.</summary>
    float GetCellViewSize(RecyclingList scroller, int dataIndex);

    /// <summary>Fills a cell taken from <see cref="RecyclingList.GetCellView{T}"/>; null leaves the row empty.</summary>
    IRecyclingListCell? GetCellView(RecyclingList scroller, int dataIndex, int cellIndex);
}

/// <summary>The component on a row of a <see cref="RecyclingList"/>. The list sets its properties.</summary>
public interface IRecyclingListCell
{
    /// <summary>The name of the template that the cell was made from; only cells of one template replace each other.</summary>
    string cellIdentifier { get; set; }

    int cellIndex { get; set; }

    int dataIndex { get; set; }

    /// <summary>Whether the cell shows a row at the moment.</summary>
    bool active { get; set; }
}
