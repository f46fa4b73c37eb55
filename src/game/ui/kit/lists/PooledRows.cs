namespace Orvanta.Kinetra.UI;

/// <summary>Shows one row for each thing of a list, and keeps the rows for the next time. It stands on what holds the rows.</summary>
/// <param name="make">Makes a row; what the menu works with is a component on it or below.</param>
public sealed class PooledRows<TRow>(Func<UIObject> make) : Component where TRow : class
{
    readonly List<(UIObject Object, TRow Part)> rows = [];

    /// <summary>The rows that show something, in the order of the list.</summary>
    public IEnumerable<TRow> Shown => rows.Where(row => row.Object.IsActive).Select(row => row.Part);

    public void Show<T>(IEnumerable<T> things, Action<TRow, T> fill)
    {
        var count = 0;
        foreach (var thing in things)
        {
            if (count == rows.Count)
                rows.Add(Make());
            var (shown, part) = rows[count++];
            shown.IsActive = true;
            fill(part, thing);
        }
        foreach (var (unused, _) in rows.Skip(count))
            unused.IsActive = false;
    }

    public void HideAll()
    {
        foreach (var (row, _) in rows)
            row.IsActive = false;
    }

    (UIObject, TRow) Make()
    {
        var made = make().As(out TRow part);
        Object.Add(made);
        return (made, part);
    }
}
