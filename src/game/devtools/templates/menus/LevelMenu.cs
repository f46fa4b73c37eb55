/*
 * Fills a recycling list with numbered levels and acts as its data source. InitializeInternal
 * creates the data and registers the menu as the list's delegate; the list can then ask for the
 * count, the row height and a filled row.
 */
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>One row of the <see cref="LevelMenu"/>.</summary>
public sealed class LevelData : IModel
{
    public string Id { get; set; } = "";

    public required string text { get; init; }
}

/// <summary>A thousand levels in a recycling list.</summary>
public sealed class LevelMenu : TemplateMenu, IRecyclingListSource
{
    const int Levels = 1000;
    const float RowHeight = 100;

    readonly Template cellTemplate = new("LevelCell", () => new LevelCellView().Build());
    readonly List<LevelData> _dataList = [];

    RecyclingList list = null!;

    public UIObject Build() => BuildRoot(new Sheet(new TitleBar(icon: "quests").Saying("Levels").As(out closeButton))
    {
        new RecyclingArea("Levels").As(out list),
    });

    public int GetNumberOfCells(RecyclingList scroller) => _dataList.Count;

    public float GetCellViewSize(RecyclingList scroller, int dataIndex) => RowHeight;

    /// <summary>
    /// The cell may have served another row, so it is given its data on each request.
    /// </summary>
    public IRecyclingListCell GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.GetCellView<LevelCellView>(cellTemplate);
        cell.UpdateView(_dataList[dataIndex]);
        return cell;
    }

    protected override void InitializeInternal()
    {
        // Repeated initialization leaves the existing rows alone.
        if (_dataList.Count > 0)
            return;
        list.Delegate = this;
        _dataList.AddRange(Enumerable.Range(0, Levels).Select(level => new LevelData { text = $"Level {level}" }));
        // Comes last, when both delegate and data are in place; the texts run from "Level 0" to
        // "Level 999".
        list.ReloadData();
    }
}
