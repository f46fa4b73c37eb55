using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A vertical list of any length that has objects only for its visible rows, and reuses them while it scrolls.</summary>
/// <param name="scroll">Its content holds the cells, and is made as high as all rows together.</param>
public sealed class RecyclingList(ScrollView scroll) : Component, ILateUpdated
{
    readonly Dictionary<int, IRecyclingListCell?> shown = [];
    readonly List<IRecyclingListCell> spare = [];

    /// <summary>The upper edge of every row, then the lower edge of the last.</summary>
    float[] edges = [0];

    public IRecyclingListSource? Delegate { get; set; }

    /// <summary>Asks the source for all rows again.</summary>
    /// <param name="position">Where to scroll to: 0 is the start, 1 the end.</param>
    public void ReloadData(float position = 0)
    {
        foreach (var row in shown.Keys.ToArray())
            Recycle(row);
        edges = new float[(Delegate?.GetNumberOfCells(this) ?? 0) + 1];
        for (var row = 0; row < edges.Length - 1; row++)
            edges[row + 1] = edges[row] + Delegate!.GetCellViewSize(this, row);
        scroll.Content.Rect.Height = edges[^1];
        scroll.StopMoving();
        scroll.NormalizedPosition = new Vector2(0, 1 - position);
        ShowVisibleRows();
    }

    /// <summary>A spare cell of the template, or a new one.</summary>
    public T GetCellView<T>(Template template) where T : Component, IRecyclingListCell
    {
        if (spare.Find(cell => cell.cellIdentifier == template.Name) is T reused)
        {
            spare.Remove(reused);
            return reused;
        }
        var made = template.Create(scroll.Content).Get<T>()
            ?? throw new InvalidOperationException($"The template {template.Name} has no {typeof(T).Name}.");
        made.cellIdentifier = template.Name;
        return made;
    }

    void ILateUpdated.LateUpdate(float delta) => ShowVisibleRows();

    void ShowVisibleRows()
    {
        var top = scroll.Offset.Y;
        var (first, last) = (Math.Max(0, RowAt(top)), Math.Min(edges.Length - 2, RowAt(top + ((UIObject)scroll.Object).Rect.Height)));
        foreach (var row in shown.Keys.Where(row => row < first || row > last).ToArray())
            Recycle(row);
        for (var row = first; row <= last; row++)
            if (!shown.ContainsKey(row))
                Show(row);
    }

    int RowAt(float depth)
    {
        var found = Array.BinarySearch(edges, depth);
        return found < 0 ? ~found - 1 : found;
    }

    void Show(int row)
    {
        if ((shown[row] = Delegate?.GetCellView(this, row, row)) is not { } cell)
            return;
        (cell.cellIndex, cell.dataIndex, cell.active) = (row, row, true);
        var view = ObjectOf(cell);
        view.Rect.Anchors = Anchors.FillTop;
        view.Rect.Pivot = Anchors.FillTop.NaturalPivot;
        view.Rect.SizeDelta = new Vector2(0, edges[row + 1] - edges[row]);
        view.Rect.AnchoredPosition = new Vector2(0, -edges[row]);
        view.IsActive = true;
    }

    void Recycle(int row)
    {
        if (!shown.Remove(row, out var cell) || cell is null)
            return;
        cell.active = ObjectOf(cell).IsActive = false;
        spare.Add(cell);
    }

    static UIObject ObjectOf(IRecyclingListCell cell) => (UIObject)((Component)cell).Object;
}
